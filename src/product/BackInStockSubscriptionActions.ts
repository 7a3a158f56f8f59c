/*
 * Builds the plain actions for subscribing to a SKU and for fetching, delivering and updating the
 * list of subscribed SKUs. The creators have no effects of their own; the work is left to whatever
 * handles the types.
 */
import { names } from "../store/names";

export const BackInStockSubscriptionActionTypes = names(
  "SUBSCRIBE",
  "GET_SUBSCRIBED_SKUS",
  "GET_SUBSCRIBED_SKUS_SUCCESS",
  "UPDATE_SUBSCRIBED_SKU_LIST",
);

const types = BackInStockSubscriptionActionTypes;

export const BackInStockSubscriptionActions = {
  // Both callbacks travel inside the action, so it cannot be serialized as a whole.
  subscribe: (sku: string, onSuccess?: () => void, onFailure?: (error: unknown) => void) => ({
    type: types.SUBSCRIBE,
    sku,
    onSuccess,
    onFailure,
  }),
  getSubscribedSkuList: () => ({ type: types.GET_SUBSCRIBED_SKUS }),
  getSubscribedSkuListSuccess: (skuList: readonly string[]) => ({
    type: types.GET_SUBSCRIBED_SKUS_SUCCESS,
    skuList,
  }),
  updateSubscribedSkuList: (sku: string) => ({ type: types.UPDATE_SUBSCRIBED_SKU_LIST, sku }),
};
