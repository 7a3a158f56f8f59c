import type { UnknownAction } from "redux";
import { resettable } from "../../src/store/resettable";
import { type GroceryCartActions, GroceryCartActionTypes } from "./GroceryCartActions";

export interface GroceryCartState {
  cartData: { count: number; deliverySlot?: { code?: string } };
}

declare module "../../src/store/AppState" {
  interface AppState {
    groceryCart: GroceryCartState;
  }
}

const reset = resettable<GroceryCartState>({ cartData: { count: 0 } });

export function groceryCartReducer(state: GroceryCartState | undefined, action: UnknownAction) {
  if (action.type !== GroceryCartActionTypes.GROCERY_CART_GET_DATA_SUCCESS) return reset(state, action);
  return { cartData: (action as ReturnType<typeof GroceryCartActions.getCartDataSuccess>).cartData };
}
