import { CartActionTypes } from "../store/actionTypes";
import { resettable } from "../store/resettable";
import { ScreenState } from "../store/states";

export interface CartItem {
  quantity: number;
  quantityTotal?: number;
  quantityMax?: number;
}

/** The main shop's cart, as the server last gave it. */
export interface CartState {
  count: number;
  /** By offer code. */
  itemsMap: Readonly<Record<string, CartItem | undefined>>;
  screenState: ScreenState;
}

declare module "../store/AppState" {
  interface AppState {
    cart: CartState;
  }
}

export const CartActions = {
  getCartData: () => ({ type: CartActionTypes.CART_GET_DATA }),
  /** `onDone` gets true once the item is in the cart, and nothing when that failed. */
  addToCart: (
    offerCode: string,
    quantity: number,
    options?: Record<string, unknown>,
    onDone?: (isAdded?: true) => void,
    data?: Record<string, unknown>,
  ) => ({ type: CartActionTypes.CART_ADD_PRODUCT, offerCode, quantity, options, onDone, data }),
};

export const cartReducer = resettable<CartState>({
  count: 0,
  itemsMap: {},
  screenState: ScreenState.DEFAULT,
});
