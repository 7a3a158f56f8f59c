/*
 * Stays below the list with the amount to pay and the button that places the order. The chosen
 * payment method decides between Apple Pay and the ordinary button, and both end in
 * `placeOrderRequestAnimation`. Two tests of the state control them: `isOrderable` is enough for
 * Apple Pay, while the ordinary button also waits for `isPlaceOrderButtonEnabled`. When only the
 * second fails, an unseen touch area covers the disabled button and leads to the payment section,
 * so the press isn't lost.
 */
import { View } from "react-native";
import { I18n } from "../../../../src/i18n/I18n";
import { Price } from "../../../../src/kit/Price";
import { PrimaryButton } from "../../../../src/kit/PrimaryButton";
import { Text } from "../../../../src/kit/Text";
import { Touchable } from "../../../../src/kit/Touchable";
import { useTotalAnnouncement } from "../../../../src/ordering/useTotalAnnouncement";
import { WhenOnline } from "../../../../src/ordering/WhenOnline";
import { ApplePay } from "../../../../src/payment/ApplePay";
import { PaymentMethods } from "../../../../src/payment/PaymentMethods";
import { fill } from "../../../../src/theme/fill";
import { StyleSheet } from "../../../../src/theme/StyleSheet";
import { ThemeManager } from "../../../../src/theme/ThemeManager";
import { toAmount } from "../../../../src/utils/toAmount";
import type { FoodPlacement } from "../FoodPlacement";
import { isOrderable, isPlaceOrderButtonEnabled } from "../isPlaceOrderButtonEnabled";
import { correctAddress } from "../sessionChanges";
import { useCheckoutState } from "../useCheckoutState";

/** What there is to pay, and the press that orders it. */
export function PlaceOrderBar({ placement }: { placement: FoodPlacement }) {
  // Apple Pay asks `correctAddress` before it starts and is ready only if that returns something
  // falsy. The ordinary button has no such step here. Its press is wrapped in a function so that
  // the press event doesn't arrive as an argument, whereas `onPay` hands over whatever it is
  // called with.
  const state = useCheckoutState(placement.checkout);
  const { data, selectedPaymentMethod } = state;
  // The same number is shown as the price and given to Apple Pay as the invoice total, so the two
  // can't differ.
  const total = toAmount(data?.orderPaymentAmount);
  useTotalAnnouncement(data?.orderPaymentAmount);
  return (
    <View style={styles.bar}>
      <View style={styles.total}>
        <Text style={styles.label}>{I18n.t("food_to_pay")}</Text>
        <Price price={total} style={styles.amount} />
      </View>
      <WhenOnline style={styles.button}>
        {selectedPaymentMethod === PaymentMethods.APPLE_PAY ? (
          <ApplePay
            disabled={!isOrderable(state)}
            borderRadius={14}
            style={[styles.button, styles.corners]}
            invoice={{ total }}
            isReady={() => !correctAddress(placement.checkout)}
            onPay={placement.placeOrderRequestAnimation}
          />
        ) : (
          <View style={styles.button}>
            <PrimaryButton
              title={I18n.t("food_checkout_place_order")}
              disabled={!isPlaceOrderButtonEnabled(state)}
              onPress={() => placement.placeOrderRequestAnimation()}
              style={styles.corners}
            />
            {isOrderable(state) && !isPlaceOrderButtonEnabled(state) ? (
              <Touchable
                accessibilityLabel={I18n.t("food_payment_method")}
                onPress={placement.checkout.showPayment}
                style={fill}
              />
            ) : null}
          </View>
        )}
      </WhenOnline>
    </View>
  );
}

/**
 * `button` is used at each level of nesting, because each must stretch for the innermost to fill
 * the width beside the total.
 */
const styles = StyleSheet.create({
  bar: {
    flexDirection: "row",
    alignItems: "center",
    gap: 16,
    paddingHorizontal: "$edgeSpacing",
    paddingTop: 10,
    paddingBottom: "$safeAreaBottomSpacing + 10",
    backgroundColor: "$whiteColor",
    ...ThemeManager.styles.shadow(0.14),
  },
  total: { gap: 2 },
  label: { fontSize: 13, color: "$foodSlateGray" },
  amount: { fontSize: 17, fontWeight: "bold", color: "$foodChineseBlack" },
  button: { flex: 1 },
  corners: { borderRadius: 14 },
});
