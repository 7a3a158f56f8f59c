/*
 * Offers the one control that places the order, chosen by the payment method: Apple Pay's own
 * button, or the general one. Both stay disabled until the preview has loaded successfully.
 */
import { Platform } from "react-native";
import { useTotalAnnouncement } from "../../ordering/useTotalAnnouncement";
import { ApplePay } from "../../payment/ApplePay";
import { PaymentMethods } from "../../payment/PaymentMethods";
import { useAppSelector } from "../../store/AppHooks";
import { ScreenState } from "../../store/states";
import { AndroidHapticsStyles } from "../../utils/AndroidHapticsStyles";
import { IOSHapticsStyles } from "../../utils/IOSHapticsStyles";
import { PlaceOrderButton } from "../CheckoutV2Screen/PlaceOrderButton";
import type { CheckoutState } from "../checkout";
import { canPlaceOrder } from "./canPlaceOrder";
import type { PlaceOrder } from "./usePlaceOrder";

/** The press that orders, or that asks first what a way to pay still needs. */
export function NextStep({ checkout, order }: { checkout: CheckoutState; order: PlaceOrder }) {
  const paymentCard = useAppSelector((state) => state.paymentCard);
  const { paymentMethod, invoice, screenState } = checkout;
  const isReady = screenState === ScreenState.SUCCESS;
  // Called before the branch below, because a hook may not depend on which button is shown.
  useTotalAnnouncement(invoice?.total);

  // Apple Pay must be handled before the general button: `canPlaceOrder` answers false for it, and
  // its order needs the token that paying yields.
  if (paymentMethod === PaymentMethods.APPLE_PAY) {
    return (
      <ApplePay
        height={48}
        disabled={!isReady}
        invoice={{ ...invoice, total: invoice?.total }}
        onPay={(token) => order.placeOrder(token)}
      />
    );
  }
  // For Valu the press leads to the choice of a tenure first. Other methods that pass
  // `canPlaceOrder` order directly, without a token.
  return (
    <PlaceOrderButton
      loop
      hapticsStyle={Platform.OS === "ios" ? IOSHapticsStyles.IMPACT_MEDIUM : AndroidHapticsStyles.CONFIRM}
      isEnabled={isReady && canPlaceOrder(checkout, paymentCard)}
      onPress={() => (paymentMethod === PaymentMethods.VALU ? order.selectValuTenure() : order.placeOrder())}
    />
  );
}
