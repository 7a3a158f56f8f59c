/*
 * Opens the payment methods modal behind a customer check. customerStatusHandler gets two
 * callbacks: one starts this function over with the same arguments, the other shows the modal.
 */
import { customerStatusHandler } from "../../../../src/account/customerStatusHandler";
import { oneAtATime } from "../../../../src/navigation/oneAtATime";
import type { ScreenNavigator } from "../../../../src/navigation/ScreenNavigator";
import { appStore } from "../../../../src/store/appStore";
import type { DailyPaymentMethodsScreenProps } from "./DailyPaymentMethodsScreen";

/** Lets the customer choose how the cart is paid. Guests, who have no cards yet, sign in first. */
export function showPaymentMethods(
  navigator: ScreenNavigator,
  onSelectCardSuccess: DailyPaymentMethodsScreenProps["onSelectCardSuccess"],
): void {
  const show = () => {
    // Read when the modal opens, not earlier, so a cart that changed during sign-in counts.
    // Without a state or list it is empty.
    const validPaymentMethods = appStore.getState()?.cart.dailyValidPaymentMethods ?? [];
    void oneAtATime(navigator).showModal({
      screen: "zarn.DailyPaymentMethodsScreen",
      passProps: { validPaymentMethods, onSelectCardSuccess },
    });
  };
  customerStatusHandler(navigator, () => showPaymentMethods(navigator, onSelectCardSuccess), show);
}
