/*
 * Draws the choice of paying by card. A press on the row and a pick in the card list run through
 * the same function, which resolves the card from the store and reports it together with the
 * method's code. One checkout setting decides on the instalment tag, the card list and the plans
 * together, while the message about cards is shown independently of it.
 */
import { I18n } from "../../i18n/I18n";
import { Text } from "../../kit/Text";
import type { ScreenNavigator } from "../../navigation/ScreenNavigator";
import { useAppSelector, useAppStore } from "../../store/AppHooks";
import { EMITagTypes } from "../../store/statuses";
import { ThemeManager } from "../../theme/ThemeManager";
import { EMIPlans } from "../EMIPlans";
import { EMITag } from "../EMITag";
import { getSelectedPaymentCard } from "../getSelectedPaymentCard";
import { PaymentCardsSelect } from "../PaymentCardsSelect";
import { PaymentMethods } from "../PaymentMethods";
import { type PaymentMethodInputs, PaymentMethodRow } from "./PaymentMethodRow";
import { styles } from "./styles";

interface Props extends PaymentMethodInputs {
  navigator: ScreenNavigator;
}

export function PaymentMethodCard({ navigator, ...inputs }: Props) {
  // The store itself is kept, not a selected value, so that choose reads the cards at the moment
  // of the call and not those of the last render.
  const store = useAppStore();
  const emi = useAppSelector(({ settings }) => settings.emi);
  const { invoice, selectCards, noCardsMessage, emiPlans } = useAppSelector(({ checkout }) => checkout);
  // Only an explicit false takes the card list away; undefined leaves it in place.
  const isCardChosenHere = selectCards !== false;
  // A card that was just added is in the store before this component is drawn with it.
  const choose = (id?: string) =>
    inputs.onChange(PaymentMethods.CC, getSelectedPaymentCard(store.getState().paymentCard.cards, id));
  return (
    <PaymentMethodRow
      {...inputs}
      code={PaymentMethods.CC}
      title={I18n.t("pay_with_card")}
      icon={ThemeManager.icons.card()}
      onPress={() => choose()}
      renderDetails={() =>
        isCardChosenHere ? (
          <>
            <PaymentCardsSelect navigator={navigator} onCreateOrSelectCard={choose} />
            <EMIPlans plans={emiPlans} />
          </>
        ) : null
      }
    >
      {isCardChosenHere ? (
        <EMITag
          emi={emi}
          price={invoice?.total}
          type={EMITagTypes.CHECKOUT}
          showIcon={false}
          style={styles.tag}
          textStyle={styles.tagText}
        />
      ) : null}
      {noCardsMessage ? (
        <Text allowFontScaling style={styles.note}>
          {noCardsMessage}
        </Text>
      ) : null}
    </PaymentMethodRow>
  );
}
