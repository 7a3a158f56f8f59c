/*
 * Keeps the instant cart in the store: the last one received, two lookups by SKU derived from it,
 * and the state of the cart's screen. Loads move the screen's state, while a changed cart only
 * replaces the data. Actions that aren't the instant cart's own are ignored, except for the two
 * that empty it.
 */
import type { UnknownAction } from "redux";
import { CartActionTypes } from "../../../src/cart/CartActions";
import { StoreActionTypes } from "../../../src/store/StoreActions";
import { ScreenState } from "../../../src/store/states";
import { type InstantCartActions, InstantCartActionTypes } from "./InstantCartActions";
import type { InstantCartData, InstantCartLine, InstantCouponNudge } from "./InstantCartData";

export interface InstantCartState {
  /** Of the cart's screen, which loading, paying and ordering share. */
  screenState: ScreenState;
  /** Why the last load failed. */
  message: string;
  /** The last cart that the server gave, with its lines and how many there are by SKU. */
  cartData: InstantCartData & {
    itemsMap: ReadonlyMap<string, readonly InstantCartLine[]>;
    /**
     * Products that aren't in the cart have no entry, so readers have to expect undefined.
     */
    itemQtyMap: ReadonlyMap<string, number>;
  };
  cartCouponNudge?: InstantCouponNudge;
}

declare module "../../../src/store/AppState" {
  interface AppState {
    instantCart: InstantCartState;
  }
}

const initialState: InstantCartState = {
  screenState: ScreenState.DEFAULT,
  message: "",
  cartData: { count: 0, items: [], itemsMap: new Map(), itemQtyMap: new Map() },
};

/**
 * Both maps are built anew from the lines, so they can't drift from `items`. Lines of 2 and 3 with
 * one SKU give a list of two and a quantity of 5. Free items count here, unlike in `countOf`.
 */
function take(cart: InstantCartData): Pick<InstantCartState, "cartData"> {
  const { items, bundles = [] } = cart;
  const itemsMap = new Map<string, InstantCartLine[]>();
  const itemQtyMap = new Map<string, number>();
  for (const line of items) {
    const { sku, qty } = line;
    itemsMap.set(sku, [...(itemsMap.get(sku) ?? []), line]);
    itemQtyMap.set(sku, (itemQtyMap.get(sku) ?? 0) + (qty || 0));
  }
  return { cartData: { ...cart, items, bundles, itemsMap, itemQtyMap } };
}

type Action = ReturnType<(typeof InstantCartActions)[keyof typeof InstantCartActions]>;

function changeBy(action: Action): Partial<InstantCartState> | undefined {
  switch (action.type) {
    case "INSTANT_CART_GET_DATA":
      return { screenState: action.isReload ? ScreenState.RELOADING : ScreenState.LOADING };
    case "INSTANT_CART_GET_DATA_SUCCESS":
      return { ...take(action.cartData), screenState: ScreenState.SUCCESS };
    case "INSTANT_CART_GET_DATA_FAILURE":
      // The cart is left out on purpose of this change: after a failed load the last known one
      // stays in the store.
      return { message: action.message, screenState: ScreenState.ERROR };
    case "INSTANT_GET_CART_COUPON_NUDGE_SUCCESS":
      return { cartCouponNudge: action.cartCouponNudge };
    case "INSTANT_CART_SET_SCREEN_STATE":
      return { screenState: action.screenState };
    default:
      // Successful changes share this branch: an action that carries `cartData` replaces the cart
      // and leaves the screen's state alone. One without it changes nothing.
      return "cartData" in action ? take(action.cartData) : undefined;
  }
}

export function instantCartReducer(state = initialState, action: UnknownAction): InstantCartState {
  const { type } = action;
  if (type === StoreActionTypes.STORE_RESET_ALL || type === CartActionTypes.CART_CLEAR) return initialState;
  // The type is checked first because the default case above goes by the field alone, and a
  // foreign action might have a `cartData` too.
  const change = Object.hasOwn(InstantCartActionTypes, type) ? changeBy(action as Action) : undefined;
  // Returning the same object tells subscribers that nothing has changed.
  return change ? { ...state, ...change } : state;
}
