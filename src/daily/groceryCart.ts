import { GroceryCartActionTypes } from "../store/actionTypes";
import { resettable } from "../store/resettable";

export interface GroceryCartState {
  cartData: { count: number; deliverySlot?: { code?: string } };
}

declare module "../store/AppState" {
  interface AppState {
    groceryCart: GroceryCartState;
  }
}

export const GroceryCartActions = {
  getCartData: (isRefresh?: boolean, options?: { screen?: string }) => ({
    type: GroceryCartActionTypes.GROCERY_CART_GET_DATA,
    isRefresh,
    options,
  }),
};

export const groceryCartReducer = resettable<GroceryCartState>({ cartData: { count: 0 } });
