import { names } from "../store/names";

export const BackInStockSubscriptionActionTypes = names(
  "SUBSCRIBE",
  "GET_SUBSCRIBED_SKUS",
  "GET_SUBSCRIBED_SKUS_SUCCESS",
  "UPDATE_SUBSCRIBED_SKU_LIST",
);

export const BackInStockSubscriptionActions = {
  getSubscribedSkuList: () => ({ type: BackInStockSubscriptionActionTypes.GET_SUBSCRIBED_SKUS }),
};
