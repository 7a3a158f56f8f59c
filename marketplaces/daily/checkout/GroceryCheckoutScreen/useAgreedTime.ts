import { useEffect, useRef } from "react";
import { Alert } from "react-native";
import { getDefaultApiError } from "../../../../src/api/getDefaultApiError";
import { showGenericError } from "../../../../src/api/showGenericError";
import { agreedTime, hasPassed } from "../../../../src/delivery/agreedTime";
import { I18n } from "../../../../src/i18n/I18n";
import { useAppSelector } from "../../../../src/store/AppHooks";
import { appStore } from "../../../../src/store/appStore";
import { present } from "../../../../src/utils/present";
import { orderEndOf } from "../../cart/orderEndOf";
import { GroceryCartActions } from "../../GroceryCartActions";
import { GroceryCartService, groceryBasket, isGroceryCart } from "../../GroceryCartService";
import { slotText } from "../../slots/slotText";

const slotNow = () => appStore.getState()?.groceryCart.cartData.deliverySlot;

/** The delivery time that the customer counts on, or has chosen since. */
export function useAgreedTime() {
  const slot = useAppSelector(({ groceryCart }) => groceryCart.cartData.deliverySlot);
  const agreed = useRef(slot);
  useEffect(() => {
    agreed.current = agreedTime(agreed.current, slot, orderEndOf);
  }, [slot]);

  /** The customer has heard of the cart's time, or has chosen it. */
  const agree = () => {
    agreed.current = slotNow();
  };

  /**
   * Whether the order may go out: only for that time. Where it has passed the server is asked, and the customer hears
   * why nothing is ordered.
   */
  const checkTime = async (): Promise<boolean> => {
    const seen = agreed.current;
    if (!hasPassed(orderEndOf(seen))) return true;
    try {
      const cart = await groceryBasket.load(() =>
        GroceryCartService.getCartData({ screen: "checkout_screen" }),
      );
      if (!isGroceryCart(cart)) throw new Error("The answer holds no cart");
      // Perhaps the server has forgotten the customer: what it says to the order leads to the sign-in.
      if (present(cart.items).length === 0) return true;
      appStore.dispatch(GroceryCartActions.getCartDataSuccess(cart));
      const next = slotText(cart.deliverySlot);
      if (next === slotText(seen)) return true;
      agree();
      Alert.alert(
        I18n.t("grocery_time_passed_title"),
        next ? I18n.t("grocery_time_passed", { slot: next }) : I18n.t("grocery_no_next_time"),
      );
    } catch (error) {
      showGenericError(getDefaultApiError(error));
    }
    return false;
  };

  return { agree, checkTime };
}
