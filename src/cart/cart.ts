import type { CmsPage } from "../cms/CmsPage";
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
  /** Sections that came with the cart, each for the place that its position names. */
  cms?: CmsPage;
  /** The checkout mode of the first daily generation. */
  dailyExperience?: string;
}

declare module "../store/AppState" {
  interface AppState {
    cart: CartState;
  }
}

export const CartActions = {
  getCartData: (
    dismissMessages?: boolean,
    isReloading?: boolean,
    onSuccess?: () => void,
    onFailure?: (message: string) => void,
  ) => ({ type: CartActionTypes.CART_GET_DATA, dismissMessages, isReloading, onSuccess, onFailure }),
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
