/*
 * Keeps the skus that the customer wants to hear about, as a map that makes a look-up by sku
 * direct. The reducer replaces the map when the server's list arrives, adds one entry after a
 * subscription and empties it on a store reset.
 */
import type { UnknownAction } from "redux";
import { StoreActionTypes } from "../store/StoreActions";
import {
  type BackInStockSubscriptionActions,
  BackInStockSubscriptionActionTypes,
} from "./BackInStockSubscriptionActions";

export interface BackInStockSubscriptionState {
  /** What the customer wants to hear of when it is back; other skus have no entry. */
  skuListMap: Readonly<Record<string, true>>;
}

declare module "../store/AppState" {
  interface AppState {
    backInStockSubscription: BackInStockSubscriptionState;
  }
}

type Action = ReturnType<
  (typeof BackInStockSubscriptionActions)[keyof typeof BackInStockSubscriptionActions]
>;

const initialState: BackInStockSubscriptionState = { skuListMap: {} };

export function backInStockSubscriptionReducer(
  state = initialState,
  unknownAction: UnknownAction,
): BackInStockSubscriptionState {
  // Checked before the cast, because the reset doesn't belong to this module's own Action union.
  if (unknownAction.type === StoreActionTypes.STORE_RESET_ALL) return initialState;
  const action = unknownAction as Action;
  switch (action.type) {
    case BackInStockSubscriptionActionTypes.GET_SUBSCRIBED_SKUS_SUCCESS:
      // ["a", "b", "a"] becomes { a: true, b: true }: duplicates fall together.
      return { skuListMap: Object.fromEntries(action.skuList.map((sku) => [sku, true])) };
    case BackInStockSubscriptionActionTypes.UPDATE_SUBSCRIBED_SKU_LIST:
      return { skuListMap: { ...state.skuListMap, [action.sku]: true } };
    default:
      return state;
  }
}
