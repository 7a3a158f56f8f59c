/*
 * Shows the total of the cart, a switch for the customer's credits and, while these are used, the
 * balance still to pay. The figures come from the invoice in the store and nothing is subtracted
 * here. The switch keeps no state of its own either: it sends a preference and shows what the
 * store says.
 */
import { View } from "react-native";
import { CartActions } from "../../../../../src/cart/CartActions";
import { getFormattedPrice } from "../../../../../src/i18n/getFormattedPrice";
import { I18n } from "../../../../../src/i18n/I18n";
import { Price } from "../../../../../src/kit/Price";
import { RadioRow } from "../../../../../src/kit/RadioRow";
import { Text } from "../../../../../src/kit/Text";
import { VATMessage } from "../../../../../src/kit/VATMessage";
import { useAppDispatch, useAppSelector } from "../../../../../src/store/AppHooks";
import { amountOf } from "../../../../../src/utils/amountOf";
import { Sum } from "../../cart/Sum";
import { styles } from "./styles";

/** What the order costs, and what is left of it once the customer's credits have paid their part. */
export function PriceSummary() {
  const dispatch = useAppDispatch();
  // May be missing, so its fields are read with care. The total prefers `taxableTotal` and takes
  // `total` only if that is null or undefined: a 0 stays 0. With 100 and 80, the first row says
  // 100 and the balance 80.
  const invoice = useAppSelector(({ cart }) => cart.invoice);
  // The switch and the balance both need more than 0 here.
  const availableCredit = useAppSelector(({ cart }) => amountOf(cart.dailyAvailableCredit));
  const isCreditUsed = useAppSelector(({ cart }) => Boolean(cart.dailyPreference?.credit));
  const currencyName = useAppSelector(({ settings }) => settings.country.currencyName);
  // The preference is sent as text, "0" to stop using credits and "1" to use them.
  const setCreditsState = () =>
    dispatch(CartActions.setDailyCartPreference("credit", isCreditUsed ? "0" : "1"));
  return (
    <>
      <View style={styles.row}>
        <Text allowFontScaling style={styles.label}>
          {I18n.t("daily_cart_payment_order_total")} <VATMessage />
        </Text>
        <Sum price={invoice?.taxableTotal ?? invoice?.total} style={styles.total} />
      </View>
      {availableCredit > 0 ? (
        <RadioRow
          isMulti
          isSelected={isCreditUsed}
          title={I18n.t("daily_use_credits", { price: getFormattedPrice(availableCredit, currencyName) })}
          onPress={setCreditsState}
          style={styles.credits}
        />
      ) : null}
      {availableCredit > 0 && isCreditUsed ? (
        <View style={styles.row}>
          <Text allowFontScaling style={styles.label}>
            {I18n.t("balance")}
          </Text>
          <Price allowFontScaling price={invoice?.total} style={styles.total} />
        </View>
      ) : null}
    </>
  );
}
