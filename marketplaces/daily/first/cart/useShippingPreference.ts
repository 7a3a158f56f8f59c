import { useStore } from "react-redux";
import { CartActions } from "../../../../src/cart/CartActions";
import { cartBasket } from "../../../../src/cart/CartService";
import { ShippingPreferencesUtil } from "../../../../src/checkout/ShippingPreferencesUtil";
import type { AppStore } from "../../../../src/store/appStore";
import type { DailyShippingPreference } from "../DailyCartData";

/**
 * Turns a wish about the delivery on or off. All of them go to the server together, as the cart has them once it has
 * answered the press before.
 */
export function useShippingPreference() {
  const store = useStore() as AppStore;
  return (pressed: DailyShippingPreference) => {
    const send = () =>
      new Promise<unknown>((resolve) => {
        const { dailyShippingPreferences } = store.getState().cart;
        const shippingPreferences = ShippingPreferencesUtil.dailyCreateRequestBody(
          dailyShippingPreferences,
          pressed,
        );
        store.dispatch(CartActions.setDailyCartShippingPreferences({ shippingPreferences }, resolve));
      });
    void cartBasket.inTurn(send);
  };
}
