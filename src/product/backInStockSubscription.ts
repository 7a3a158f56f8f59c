import { resettable } from "../store/resettable";

export interface BackInStockSubscriptionState {
  skuListMap: Readonly<Record<string, true>>;
}

declare module "../store/AppState" {
  interface AppState {
    backInStockSubscription: BackInStockSubscriptionState;
  }
}

export const backInStockSubscriptionReducer = resettable<BackInStockSubscriptionState>({ skuListMap: {} });
