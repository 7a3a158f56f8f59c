import { useStore } from "react-redux";
import { CartActions } from "../../../../src/cart/CartActions";
import { ShippingPreferencesUtil } from "../../../../src/checkout/ShippingPreferencesUtil";
import type { AppStore } from "../../../../src/store/appStore";
import type { DailyShippingPreference } from "../DailyCartData";

/** Turns a wish about the delivery on or off. All of them go to the server together, as the cart has them now. */
export function useShippingPreference() {
  const store = useStore() as AppStore;
  return (pressed: DailyShippingPreference) => {
    const { dailyShippingPreferences } = store.getState().cart;
    store.dispatch(
      CartActions.setDailyCartShippingPreferences({
        shippingPreferences: ShippingPreferencesUtil.dailyCreateRequestBody(
          dailyShippingPreferences,
          pressed,
        ),
      }),
    );
  };
}
