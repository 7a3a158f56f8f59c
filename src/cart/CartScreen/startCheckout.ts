/*
 * Takes the customer from the cart to the checkout. startCheckout hands two callbacks to the
 * required-info step: one starts over, the other proceeds to the membership overlay or straight to
 * the checkout. A press counter shared by the whole module makes outdated callbacks do nothing.
 */
import { InitUtil } from "../../account/InitUtil";
import { getSelectedAddress } from "../../address/getSelectedAddress";
import { CheckoutRequestConfig } from "../../checkout/CheckoutRequestConfig";
import { VIPUtil } from "../../membership/VIPUtil";
import type { ScreenNavigator } from "../../navigation/ScreenNavigator";
import type { AppState } from "../../store/AppState";
import type { AppStore } from "../../store/appStore";
import { CustomerState } from "../../store/states";
import { CartActions } from "../CartActions";
import { trackCheckout } from "./tracking";

/** Something is left to ask before the customer can order. */
function isInfoMissing({ customer, address }: AppState): boolean {
  // The address count is checked first, so getSelectedAddress never gets an empty list from here.
  if (customer.status !== CustomerState.SIGNED_IN || address.addresses.length === 0) return true;
  const { requiresPhoneVerification, isPhoneVerified } = getSelectedAddress(address.addresses);
  return Boolean(requiresPhoneVerification) && !isPhoneVerified;
}

/**
 * The session is started before the checkout is tracked and its screen pushed. useCartScreen
 * destroys it when the cart appears again.
 */
function openCheckout(navigator: ScreenNavigator, store: AppStore): void {
  const state = store.getState();
  CheckoutRequestConfig.initCheckoutSession();
  trackCheckout(state);
  void navigator.push({
    screen: state.cart.gotoCheckoutV2 ? "zarn.CheckoutV2Screen" : "zarn.CheckoutScreen",
    options: { bottomTabs: { visible: false, drawBehind: true } },
  });
}

let presses = 0;

/** Sign-in, address and phone first, then perhaps the membership, then the checkout. */
export function startCheckout(navigator: ScreenNavigator, store: AppStore): void {
  // Noted before anything is asked: a customer who had to fill something in now goes straight to
  // the checkout, without the overlay.
  const wasInfoMissing = isInfoMissing(store.getState());
  presses += 1;
  const mine = presses;
  const proceed = () => {
    // Who got impatient and pressed again wants one checkout, not two.
    if (mine !== presses) return;
    // Read afresh, since the cart may have changed while the customer was giving the missing
    // details.
    const { cart, settings } = store.getState();
    const isOffered = cart.showVipPush && VIPUtil.isPassEnabled(settings.abTests);
    if (!isOffered || wasInfoMissing || cart.vipPushShown) {
      openCheckout(navigator, store);
      return;
    }
    const goToCheckout = () => openCheckout(navigator, store);
    void navigator.showOverlay({
      screen: "zarn.VIPCartOverlayScreen",
      passProps: {
        items: cart.vipPush?.items,
        date: cart.vipPush?.date,
        viewPlans: () => VIPUtil.showChangePlan(navigator, "/cart", goToCheckout),
        goToCheckout,
      },
    });
    store.dispatch(CartActions.setVipPushShown());
  };
  InitUtil.handleRequiredInfo(navigator, () => startCheckout(navigator, store), proceed);
}
