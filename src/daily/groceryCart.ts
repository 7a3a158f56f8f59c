/*
 * Keeps the grocery cart's count and delivery slot in the store. `getCartData` only asks for them
 * and changes nothing in the reducer itself; the cart arrives with `getCartDataSuccess`.
 */
import type { UnknownAction } from "redux";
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
  /** `onDone` gets true once the cart is there, and nothing when that failed. */
  getCartData: (isRefresh?: boolean, options?: { screen?: string }, onDone?: (isLoaded?: true) => void) => ({
    type: GroceryCartActionTypes.GROCERY_CART_GET_DATA,
    isRefresh,
    options,
    onDone,
  }),
  getCartDataSuccess: (cartData: GroceryCartState["cartData"]) => ({
    type: GroceryCartActionTypes.GROCERY_CART_GET_DATA_SUCCESS,
    cartData,
  }),
  getCartDataFailure: () => ({ type: GroceryCartActionTypes.GROCERY_CART_GET_DATA_FAILURE }),
};

/**
 * Until a cart has arrived, the count is 0 and there is no slot.
 */
const reset = resettable<GroceryCartState>({ cartData: { count: 0 } });

export function groceryCartReducer(state: GroceryCartState | undefined, action: UnknownAction) {
  // Every other action goes to `reset`, the failure and the first call without a state among them.
  if (action.type !== GroceryCartActionTypes.GROCERY_CART_GET_DATA_SUCCESS) return reset(state, action);
  // The cast rests on the type check above. The cart is replaced and not merged, so a slot that
  // the new one lacks doesn't linger.
  return { cartData: (action as ReturnType<typeof GroceryCartActions.getCartDataSuccess>).cartData };
}
