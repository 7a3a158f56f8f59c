/*
 * Keeps when each product was last bought, looked up by its sku_config. The request action leaves
 * the state alone, the success action brings a list that replaces the whole map, and a reset of
 * the store empties it.
 */
import type { UnknownAction } from "redux";
import { names } from "../store/names";
import { StoreActionTypes } from "../store/StoreActions";

export interface PurchasedProduct {
  sku_config: string;
  purchase_date: string;
}

export interface PurchasedProductsState {
  /** The date of purchase by `sku_config`, for the last year. */
  purchasedProductsMap: Readonly<Record<string, string>>;
}

/**
 * This adds only the type of the slice. The reducer has to be registered under the same key for
 * the state to be there.
 */
declare module "../store/AppState" {
  interface AppState {
    purchasedProducts: PurchasedProductsState;
  }
}

export const PurchasedProductsTypes = names("GET_PURCHASED_PRODUCTS", "GET_PURCHASED_PRODUCTS_SUCCESS");

export const PurchasedProductsActions = {
  getPurchasedProductsForLastYear: () => ({ type: PurchasedProductsTypes.GET_PURCHASED_PRODUCTS }),
  getPurchasedProductsForLastYearSuccess: (productList: readonly PurchasedProduct[]) => ({
    type: PurchasedProductsTypes.GET_PURCHASED_PRODUCTS_SUCCESS,
    productList,
  }),
};

const initialState: PurchasedProductsState = { purchasedProductsMap: {} };

export function purchasedProductsReducer(
  state = initialState,
  action: UnknownAction,
): PurchasedProductsState {
  switch (action.type) {
    case PurchasedProductsTypes.GET_PURCHASED_PRODUCTS_SUCCESS: {
      const { productList } = action as ReturnType<
        typeof PurchasedProductsActions.getPurchasedProductsForLastYearSuccess
      >;
      // Where a product is listed twice, the later entry wins: dates d1 and then d2 for one
      // sku_config leave d2, so the order of the list matters.
      const entries = productList.map(({ sku_config, purchase_date }) => [sku_config, purchase_date]);
      // Nothing is merged with the old map, so a product that the new list lacks is forgotten.
      return { purchasedProductsMap: Object.fromEntries(entries) };
    }
    case StoreActionTypes.STORE_RESET_ALL:
      return initialState;
    default:
      return state;
  }
}
