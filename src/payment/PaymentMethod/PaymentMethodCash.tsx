/*
 * Draws the choice of paying in cash. Two texts can join it: a note with the fee under the title,
 * and a message from the checkout state in the details below. Both appear only while cash is the
 * chosen method, the first by a check here and the second because the row asks for details only
 * when it is selected.
 */
import { getFormattedPrice } from "../../i18n/getFormattedPrice";
import { I18n } from "../../i18n/I18n";
import { Text } from "../../kit/Text";
import { useAppSelector } from "../../store/AppHooks";
import { ThemeManager } from "../../theme/ThemeManager";
import { PaymentMethods } from "../PaymentMethods";
import { type PaymentMethodInputs, PaymentMethodRow } from "./PaymentMethodRow";
import { styles } from "./styles";

interface Props extends PaymentMethodInputs {
  /** What it costs to pay this way. */
  feePayment?: number;
}

/**
 * Without a fee the default of 0 fails the check for more than 0 below, so no note about costs is
 * drawn.
 */
export function PaymentMethodCash({ feePayment = 0, ...inputs }: Props) {
  const currency = useAppSelector(({ settings }) => settings.country.currencyName);
  const message = useAppSelector(({ checkout }) => checkout.oc?.codMessage);
  const isSelected = inputs.currentPaymentMethod === PaymentMethods.COD;
  return (
    <PaymentMethodRow
      {...inputs}
      code={PaymentMethods.COD}
      title={I18n.t("pay_with_cash")}
      icon={ThemeManager.icons.cod()}
      onPress={() => inputs.onChange(PaymentMethods.COD)}
      renderDetails={() =>
        message ? (
          <Text allowFontScaling style={styles.message}>
            {message}
          </Text>
        ) : null
      }
    >
      {isSelected && feePayment > 0 ? (
        <Text allowFontScaling style={styles.note}>
          {I18n.t("cod_message", { feePayment: getFormattedPrice(feePayment, currency) })}
        </Text>
      ) : null}
    </PaymentMethodRow>
  );
}
