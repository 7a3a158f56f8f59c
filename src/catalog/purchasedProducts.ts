import { resettable } from "../store/resettable";

export interface PurchasedProductsState {
  /** The date of purchase by `sku_config`, for the last year. */
  purchasedProductsMap: Readonly<Record<string, string>>;
}

declare module "../store/AppState" {
  interface AppState {
    purchasedProducts: PurchasedProductsState;
  }
}

export const purchasedProductsReducer = resettable<PurchasedProductsState>({ purchasedProductsMap: {} });
