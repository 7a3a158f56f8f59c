/*
 * Shows the number of items and the amount to pay beside the button for the next step. The count
 * is worked out here from the shipments, the amount is the session's own figure, and what a press
 * does is left to NextStep, which gets the whole checkout.
 */
import { View } from "react-native";
import { I18n } from "../../i18n/I18n";
import { Price } from "../../kit/Price";
import { Text } from "../../kit/Text";
import type { ScreenNavigator } from "../../navigation/ScreenNavigator";
import { StyleSheet } from "../../theme/StyleSheet";
import { amountOf } from "../../utils/amountOf";
import { present } from "../../utils/present";
import { toAmount } from "../../utils/toAmount";
import { styles as shared } from "../styles";
import { NextStep } from "./NextStep";
import type { Checkout } from "./useCheckout";

interface Props {
  checkout: Checkout;
  navigator: ScreenNavigator;
}

/** The amount, and the one press that orders. */
export function Footer({ checkout, navigator }: Props) {
  // Without a session the count is 0. Lines priced 10 and 0 add only the first one's quantity, and
  // a line with no quantity counts as one.
  const { session } = checkout;
  // Presents come on top, as in the cart.
  const count = present(session?.shipments)
    .flatMap(({ items }) => present(items))
    .reduce(
      (sum, { quantity = 1, unitPrice }) => (toAmount(unitPrice) === 0 ? sum : sum + amountOf(quantity)),
      0,
    );
  return (
    <View style={styles.footer}>
      <View>
        <Text style={shared.note}>{I18n.t("item", { count })}</Text>
        <Price price={session?.orderPaymentAmount} style={shared.total} />
      </View>
      <View style={shared.grow}>
        <NextStep checkout={checkout} navigator={navigator} />
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  footer: {
    flexDirection: "row",
    alignItems: "center",
    gap: 16,
    paddingHorizontal: "$edgeSpacing",
    paddingTop: 10,
    paddingBottom: "$safeAreaBottomSpacing + 10",
    backgroundColor: "$whiteColor",
  },
});
