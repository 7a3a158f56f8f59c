/*
 * Lists the customer's saved cards in a sheet of half the screen's height, and lets them choose
 * another or start a new one. The cards come out of the session's payment methods, and the choice
 * goes back through a callback. Either way the sheet is told to close before the callback runs,
 * and nothing is stored here.
 */
import { useEffect } from "react";
import { AnalyticsZAT } from "../../analytics/AnalyticsZAT";
import { I18n } from "../../i18n/I18n";
import { Overlay, useSheet } from "../../kit/Overlay";
import { ScrollView } from "../../kit/ScrollView";
import { Text } from "../../kit/Text";
import type { ScreenProps } from "../../navigation/screens";
import { PaymentMethods } from "../../payment/PaymentMethods";
import { SavedCards } from "../../payment/SavedCards";
import { StyleSheet } from "../../theme/StyleSheet";
import { present } from "../../utils/present";
import type { SessionCard, SessionPaymentMethod } from "../CheckoutSessionData";
import { savedCardOf } from "../savedCardOf";
import { styles as shared } from "../styles";

export interface CheckoutCardsSelectScreenProps extends ScreenProps {
  /**
   * All methods of the session. This screen picks the card method out of them itself.
   */
  paymentMethods: readonly SessionPaymentMethod[];
  /**
   * Not called for the card that is already selected.
   */
  onSelectCard: (card: SessionCard) => void;
  onCreateNewCard: () => void;
}

/** The customer's cards, to pay with another. */
export function CheckoutCardsSelectScreen(props: CheckoutCardsSelectScreenProps) {
  const { navigator, paymentMethods, onSelectCard, onCreateNewCard } = props;
  const { sheet, close } = useSheet();
  // Only the entry with the card code matters. If it is missing, or has no cards, `present` is
  // given nothing and the list is drawn without cards.
  const cards = present(paymentMethods.find(({ code }) => code === PaymentMethods.CC)?.cards);
  useEffect(() => AnalyticsZAT.track("select_cards_checkout"), []);

  // If card A is selected, a tap on A just closes the sheet, while a tap on B closes it and
  // reports B. This spares the caller a change that changes nothing.
  const select = (card: SessionCard) => {
    close();
    if (!card.isSelected) onSelectCard(card);
  };
  // The sheet is told to close first, so that whatever the caller opens next doesn't have to share
  // the screen with it.
  const create = () => {
    close();
    onCreateNewCard();
  };
  return (
    <Overlay
      scrollsItself
      {...sheet}
      navigator={navigator}
      shouldHandleKeyboard
      accessibilityLabel={I18n.t("checkout_payment_method")}
      contentContainerStyle={styles.sheet}
    >
      {() => (
        <>
          <Text accessibilityRole="header" style={[shared.total, styles.title]}>
            {I18n.t("checkout_payment_method")}
          </Text>
          <ScrollView offsetHeader="none" contentContainerStyle={styles.list}>
            <Text style={shared.note}>{I18n.t("checkout_saved_cards")}</Text>
            <SavedCards
              cards={cards.map(savedCardOf)}
              chosenId={cards.find(({ isSelected }) => isSelected)?.id}
              onChoose={select}
              onAdd={create}
            />
          </ScrollView>
        </>
      )}
    </Overlay>
  );
}

const styles = StyleSheet.create({
  sheet: { height: "0.5 * $screenHeight" },
  title: { padding: "$edgeSpacing" },
  list: { paddingHorizontal: "$edgeSpacing", paddingBottom: "$safeAreaBottomSpacing + 15", gap: 8 },
});
