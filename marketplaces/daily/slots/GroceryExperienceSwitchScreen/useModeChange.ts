/*
 * Works out which mode the sheet offers and carries out the change to it. A press runs change,
 * which lets InitUtil ask for a missing sign-in or phone check and then leads to send. send
 * compares with the cart as it is by then, dispatches the request, and on success reports, reloads
 * and calls onConfirm.
 */
import { useState } from "react";
import { InitUtil } from "../../../../src/account/InitUtil";
import { GroceryAnalytics } from "../../../../src/analytics/GroceryAnalytics";
import { useAppSelector } from "../../../../src/store/AppHooks";
import { appStore } from "../../../../src/store/appStore";
import { DailyExperiences } from "../../../../src/store/DailyExperiences";
import { CustomerState } from "../../../../src/store/states";
import { GroceryCartActions } from "../../GroceryCartActions";
import { isAutoCheckout } from "../../isAutoCheckout";
import type { GroceryExperienceSwitchScreenProps } from "./GroceryExperienceSwitchScreen";

const { AUTO_CHECKOUT, MANUAL_CHECKOUT } = DailyExperiences;

/**
 * Read at the time of the call, because send can run long after the render that made it, for
 * instance after signing in.
 */
const cartNow = () => appStore.getState()?.groceryCart.cartData;

/** Something is asked of the customer first, on screens that this sheet would cover. */
function isInfoMissing(): boolean {
  const { customer, address } = appStore.getState() ?? {};
  // Without a default address, place is undefined, and the phone counts as not verified.
  const place = address?.addresses.find(({ defaultShipping }) => defaultShipping);
  return customer?.status !== CustomerState.SIGNED_IN || place?.isPhoneVerified !== true;
}

/** Changes the cart's mode to the one that it doesn't have when the customer agrees. */
export function useModeChange(props: GroceryExperienceSwitchScreenProps, close: () => void) {
  const { navigator, gmmSlot, manualCheckoutSlot, trackSource, onConfirm } = props;
  const mode = useAppSelector(({ groceryCart }) => groceryCart.cartData.checkoutMode);
  const [chosen, setChosen] = useState<string>();
  // MANUAL_CHECKOUT, in upper or lower case, leads to AUTO_CHECKOUT; anything else, also an absent
  // mode, leads to MANUAL_CHECKOUT. Once chosen, the target stays: otherwise the sheet would
  // switch to the opposite page and button as soon as the store has the new mode.
  const target = chosen ?? (mode?.toUpperCase() === MANUAL_CHECKOUT ? AUTO_CHECKOUT : MANUAL_CHECKOUT);

  const send = () => {
    const cart = cartNow();
    // Who has signed in meanwhile may have it already.
    if (cart?.checkoutMode?.toUpperCase() === target) {
      close();
      return;
    }
    const isOn = isAutoCheckout(target);
    appStore.dispatch(
      GroceryCartActions.setCheckoutExperience(
        { checkoutMode: target },
        gmmSlot,
        manualCheckoutSlot,
        navigator,
        (isDone, changed) => {
          // A failed change skips these three steps, yet the sheet closes either way.
          if (isDone) {
            GroceryAnalytics.trackGmmActivation(isOn, cart?.deliverySlot?.code, trackSource);
            InitUtil.triggerCartAndCatalogReload();
            onConfirm?.(target, changed);
          }
          close();
        },
      ),
    );
  };
  const change = () => {
    setChosen(target);
    if (isInfoMissing()) close();
    // change is passed as the way back in once the missing answer is there. It belongs to this
    // render, so it still holds the target of the first press.
    InitUtil.handleRequiredInfo(navigator, change, send);
  };
  return { isTurningOn: isAutoCheckout(target), change };
}
