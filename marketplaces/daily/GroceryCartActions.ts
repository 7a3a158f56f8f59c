import { names } from "../../src/store/names";
import type { GroceryCartState } from "./groceryCart";

export const GroceryCartActionTypes = names(
  "GROCERY_CART_GET_DATA",
  "GROCERY_CART_GET_DATA_SUCCESS",
  "GROCERY_CART_GET_DATA_FAILURE",
  "GROCERY_CART_SET_DATA",
  "GROCERY_CART_ADD_PRODUCT",
  "GROCERY_CART_ADD_PRODUCT_SUCCESS",
  "GROCERY_CART_ADD_PRODUCT_FAILURE",
  "GROCERY_CART_REMOVE_PRODUCT",
  "GROCERY_CART_REMOVE_PRODUCT_SUCCESS",
  "GROCERY_CART_REMOVE_PRODUCT_FAILURE",
  "GROCERY_CART_SET_DELIVERY_SLOT",
  "GROCERY_CART_SET_DELIVERY_SLOT_SUCCESS",
  "GROCERY_CART_SET_DELIVERY_SLOT_FAILURE",
  "GROCERY_CART_SET_ITEM_QTY",
  "GROCERY_CART_SET_ITEM_QTY_SUCCESS",
  "GROCERY_CART_SET_ITEM_QTY_FAILURE",
  "GROCERY_CART_SET_SCREEN_STATE",
  "GROCERY_CART_SET_CHECKOUT_EXPERIENCE",
  "GROCERY_CART_SET_CHECKOUT_EXPERIENCE_SUCCESS",
  "GROCERY_CART_SET_CHECKOUT_EXPERIENCE_FAILURE",
  "GROCERY_CART_SET_COUPON_CODE",
  "GROCERY_CART_SET_COUPON_CODE_SUCCESS",
  "GROCERY_CART_SET_COUPON_CODE_FAILURE",
  "GROCERY_CART_CLEAR_COUPON_ERROR_MESSAGE",
);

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
