import { names } from "../../src/store/names";
import { resettable } from "../../src/store/resettable";

export interface InstantCartState {
  cartData: { count: number; estimatedDeliveryText?: string; whCode?: string };
}

declare module "../../src/store/AppState" {
  interface AppState {
    instantCart: InstantCartState;
  }
}

export const InstantCartActionTypes = names("INSTANT_CART_GET_DATA");

export const InstantCartActions = {
  getCartData: (options: Record<string, unknown> = {}) => ({
    type: InstantCartActionTypes.INSTANT_CART_GET_DATA,
    options,
  }),
};

export const instantCartReducer = resettable<InstantCartState>({ cartData: { count: 0 } });
