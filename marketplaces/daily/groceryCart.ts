/*
 * Reduces cart and payment-method actions to what the grocery screens know of the cart: its lines,
 * the state of the last load and three flags for requests under way. The reducer lets through the
 * action types it knows, changeBy turns each into a partial state, and that is laid over the old
 * one. Carts from answers pass through take, which adds the count and the lookup map, so items,
 * itemsMap and count change together. An action without a change gives back the same state object.
 */
import type { UnknownAction } from "redux";
import { getItemUniqueIdentifier } from "../../src/basket/getItemUniqueIdentifier";
import { CartActionTypes } from "../../src/cart/CartActions";
import { StoreActionTypes } from "../../src/store/StoreActions";
import { ScreenState } from "../../src/store/states";
import { amountOf } from "../../src/utils/amountOf";
import { present } from "../../src/utils/present";
import { type GroceryCheckoutActions, GroceryCheckoutActionTypes } from "./checkout/GroceryCheckoutActions";
import { type GroceryCartActions, GroceryCartActionTypes } from "./GroceryCartActions";
import type { GroceryCartData, GroceryCartItem } from "./GroceryCartData";
import { unitsIn } from "./unitsIn";

/**
 * A failed load or change leaves cartData as it was, so screens can go on showing the last good
 * cart beside an error.
 */
export interface GroceryCartState {
  screenState: ScreenState;
  /** Why the last load failed. */
  message: string;
  /** The last cart that the server gave, with its lines by `getItemUniqueIdentifier`. */
  cartData: GroceryCartData & { itemsMap: Readonly<Record<string, GroceryCartItem | undefined>> };
  isCouponLoading: boolean;
  /** Why the last coupon was refused, with mark-up; empty where the server doesn't say. */
  couponCodeError?: { message: string };
  experienceSwitchLoading: boolean;
  /** Until the server has answered nobody knows what would pay for an order. */
  isPaymentLoading: boolean;
}

/**
 * Adds to the shared type only. The reducer has to be mounted under this same key, because the
 * selectors in the saga read groceryCart from the state.
 */
declare module "../../src/store/AppState" {
  interface AppState {
    groceryCart: GroceryCartState;
  }
}

const initialState: GroceryCartState = {
  screenState: ScreenState.DEFAULT,
  message: "",
  cartData: { count: 0, items: [], itemsMap: {} },
  isCouponLoading: false,
  experienceSwitchLoading: false,
  isPaymentLoading: false,
};

/**
 * Takes the same three parts as the saga's look-up of a line, so both agree on what counts as one
 * line.
 */
const keyOf = ({ pskuCode, expiryLevel, freebieText }: GroceryCartItem) =>
  getItemUniqueIdentifier(pskuCode, expiryLevel, freebieText);

/** Nothing but a cart takes the place of one. */
function take(cart: GroceryCartData | undefined): Pick<GroceryCartState, "cartData"> | undefined {
  // Spreading undefined adds nothing. An answer without items therefore keeps the old cartData,
  // while the caller can still end its loading flag.
  if (cart?.items === undefined) return undefined;
  const items = present(cart.items).map((item) => ({ ...item, qty: amountOf(item.qty) }));
  // If two lines have the same key the later one wins in the map, while items keeps both.
  const itemsMap = Object.fromEntries(items.map((item) => [keyOf(item), item]));
  // count comes after the spread, so the figure from unitsIn replaces the one the server sent.
  return { cartData: { ...cart, count: unitsIn(cart), items, itemsMap } };
}

type Action =
  | ReturnType<(typeof GroceryCartActions)[keyof typeof GroceryCartActions]>
  | ReturnType<
      (typeof GroceryCheckoutActions)[
        | "setPaymentMethod"
        | "setPaymentMethodSuccess"
        | "setPaymentMethodFailure"]
    >;

function changeBy(action: Action): Partial<GroceryCartState> | undefined {
  switch (action.type) {
    case "GROCERY_CART_GET_DATA":
      // A reload is told apart from a first load so that the two can be shown differently. Either
      // one clears the message of an earlier failure.
      return { screenState: action.isReloading ? ScreenState.RELOADING : ScreenState.LOADING, message: "" };
    case "GROCERY_CART_GET_DATA_SUCCESS":
      return { ...take(action.cartData), screenState: ScreenState.SUCCESS, message: "" };
    case "GROCERY_CART_GET_DATA_FAILURE":
      return { screenState: ScreenState.ERROR, message: action.message };
    case "GROCERY_CART_SET_SCREEN_STATE":
      return { screenState: action.screenState };
    case "GROCERY_CART_SET_CHECKOUT_EXPERIENCE":
      return { experienceSwitchLoading: true };
    case "GROCERY_CART_SET_CHECKOUT_EXPERIENCE_SUCCESS":
      return { ...take(action.cartData), experienceSwitchLoading: false };
    case "GROCERY_CART_SET_CHECKOUT_EXPERIENCE_FAILURE":
      return { experienceSwitchLoading: false };
    case "GROCERY_CART_SET_COUPON_CODE":
      // The key has to be there with undefined: left out, the spread in the reducer would keep the
      // earlier refusal on show.
      return { isCouponLoading: true, couponCodeError: undefined };
    case "GROCERY_CART_SET_COUPON_CODE_SUCCESS": {
      // A coupon can be refused within a successful answer. The cart is then still taken, and an
      // error without a message gives an empty one, so that the refusal itself isn't lost.
      const error = action.cartData.discount?.error;
      return {
        ...take(action.cartData),
        isCouponLoading: false,
        couponCodeError: error ? { message: error.message ?? "" } : undefined,
      };
    }
    case "GROCERY_CART_SET_COUPON_CODE_FAILURE":
      return { isCouponLoading: false, couponCodeError: { message: action.message } };
    case "GROCERY_CART_CLEAR_COUPON_ERROR_MESSAGE":
      return { couponCodeError: undefined };
    case "GROCERY_CART_ADD_PRODUCT_SUCCESS":
    case "GROCERY_CART_REMOVE_PRODUCT_SUCCESS":
    case "GROCERY_CART_SET_ITEM_QTY_SUCCESS":
    case "GROCERY_CART_SET_DELIVERY_SLOT_SUCCESS":
      return take(action.cartData);
    case "GROCERY_CHECKOUT_PAYMENT_METHOD_SET":
      return { isPaymentLoading: true };
    case "GROCERY_CHECKOUT_PAYMENT_METHOD_SET_SUCCESS":
      return { ...take(action.cartData), isPaymentLoading: false };
    case "GROCERY_CHECKOUT_PAYMENT_METHOD_SET_FAILURE":
      return { isPaymentLoading: false };
    // Types that pass the reducer's filter but change nothing here end up at this branch, whatever
    // the cast to Action promises.
    default:
      return undefined;
  }
}

export function groceryCartReducer(state = initialState, action: UnknownAction): GroceryCartState {
  const { type } = action;
  // Comes before the filter below, which looks only at grocery types and isn't meant to catch
  // these two.
  if (type === StoreActionTypes.STORE_RESET_ALL || type === CartActionTypes.CART_CLEAR) return initialState;
  if (!Object.hasOwn(GroceryCartActionTypes, type) && !Object.hasOwn(GroceryCheckoutActionTypes, type)) {
    return state;
  }
  const change = changeBy(action as Action);
  return change ? { ...state, ...change } : state;
}
