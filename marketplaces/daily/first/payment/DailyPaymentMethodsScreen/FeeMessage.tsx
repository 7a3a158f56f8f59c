/*
 * Shows what a way to pay costs on top, in the currency of the customer's country and with two
 * decimals.
 */
import { getFormattedPrice } from "../../../../../src/i18n/getFormattedPrice";
import { I18n } from "../../../../../src/i18n/I18n";
import { Text } from "../../../../../src/kit/Text";
import { useAppSelector } from "../../../../../src/store/AppHooks";
import { amountOf } from "../../../../../src/utils/amountOf";
import { styles } from "./styles";

/** What the chosen way to pay costs, if it does. */
export function FeeMessage({ fee }: { fee: number | string | undefined }) {
  const currencyName = useAppSelector(({ settings }) => settings.country.currencyName);
  const amount = amountOf(fee);
  // A fee of 5 reads as 5.00, and one of 0 leaves no empty line. The return stays below the
  // selector, because hooks have to run on each render.
  if (amount <= 0) return null;
  return (
    <Text allowFontScaling style={styles.fee}>
      {I18n.t("daily_payment_method_fee_message", { fee: getFormattedPrice(amount, currencyName, 2) })}
    </Text>
  );
}
