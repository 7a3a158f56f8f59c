/*
 * Describes the instant cart in the store: its shape, its empty start and the actions that load or
 * change it. Each change can carry an onDone, through which the caller learns how it ended.
 * instantCartSaga listens for the changes, shows an error and calls onDone with nothing.
 */
import { names } from "../../src/store/names";
import { resettable } from "../../src/store/resettable";

/** The cart, as the server answers it. */
export interface InstantCartData {
  count: number;
  items: readonly { sku: string; qty?: number }[];
  bundles?: readonly { bundleCode: string; qty?: number }[];
  estimatedDeliveryText?: string;
  whCode?: string;
}

export interface InstantCartState {
  /**
   * The server's answer has no itemQtyMap, so whoever stores a cart has to work the map out and
   * put it beside the answer.
   */
  cartData: InstantCartData & {
    /** By SKU, over all lines of it. */
    itemQtyMap: ReadonlyMap<string, number>;
  };
}

declare module "../../src/store/AppState" {
  interface AppState {
    instantCart: InstantCartState;
  }
}

/**
 * instantCartSaga takes every name but INSTANT_CART_GET_DATA for a change, so a name added here is
 * refused there without further code.
 */
export const InstantCartActionTypes = names(
  "INSTANT_CART_GET_DATA",
  "INSTANT_CART_ADD_PRODUCT",
  "INSTANT_CART_REMOVE_PRODUCT",
  "INSTANT_CART_SET_ITEM_QTY",
  "INSTANT_CART_ADD_BUNDLE",
  "INSTANT_CART_SET_BUNDLE_QTY",
  "INSTANT_CART_REMOVE_BUNDLE",
);
const Types = InstantCartActionTypes;

/** Gets true and the whole new cart after success, and nothing after a failure. */
export type OnCartDone = (isDone?: true, cart?: InstantCartData) => void;

/**
 * What a caller sends must have a quantity, while in a line from the server it may be absent.
 */
interface Item {
  sku: string;
  qty: number;
}
interface Bundle {
  bundleCode: string;
  qty: number;
}

export const InstantCartActions = {
  getCartData: (options: Record<string, unknown> = {}) => ({ type: Types.INSTANT_CART_GET_DATA, options }),
  addToCart: (itemData: Item, onDone?: OnCartDone) => ({
    type: Types.INSTANT_CART_ADD_PRODUCT,
    itemData,
    onDone,
  }),
  removeFromCart: (itemData: Pick<Item, "sku">, onDone?: OnCartDone) => ({
    type: Types.INSTANT_CART_REMOVE_PRODUCT,
    itemData,
    onDone,
  }),
  // The payload's key is itemQtyData here but itemData for adding and removing, so a listener has
  // to read the right one.
  setItemQty: (itemQtyData: Item, onDone?: OnCartDone) => ({
    type: Types.INSTANT_CART_SET_ITEM_QTY,
    itemQtyData,
    onDone,
  }),
  addBundleToCart: (bundleData: Bundle, onDone?: OnCartDone) => ({
    type: Types.INSTANT_CART_ADD_BUNDLE,
    bundleData,
    onDone,
  }),
  setBundleQty: (bundleQtyData: Bundle, onDone?: OnCartDone) => ({
    type: Types.INSTANT_CART_SET_BUNDLE_QTY,
    bundleQtyData,
    onDone,
  }),
  removeBundleFromCart: (bundleData: Pick<Bundle, "bundleCode">, onDone?: OnCartDone) => ({
    type: Types.INSTANT_CART_REMOVE_BUNDLE,
    bundleData,
    onDone,
  }),
};

export const instantCartReducer = resettable<InstantCartState>({
  cartData: { count: 0, items: [], itemQtyMap: new Map() },
});
