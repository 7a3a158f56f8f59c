/*
 * Answers each request for the purchases by calling the service and handing a success action to
 * `keep`. A failed call ends quietly, without any action to tell of it.
 */
import type { UnknownAction } from "redux";
import { call } from "redux-saga/effects";
import { type Keep, takeNewest } from "../api/takeNewest";
import { CatalogService } from "./CatalogService";
import { PurchasedProductsActions, PurchasedProductsTypes } from "./purchasedProducts";

function* getPurchasedProducts(_request: UnknownAction, keep: Keep) {
  try {
    const { data }: Awaited<ReturnType<typeof CatalogService.getPurchasedProducts>> = yield call(
      CatalogService.getPurchasedProducts,
    );
    // An answer without data counts as an empty list, which clears the stored map, unlike a
    // failure, which leaves it.
    yield keep(PurchasedProductsActions.getPurchasedProductsForLastYearSuccess(data ?? []));
  } catch {
    // What is known of earlier purchases stays.
  }
}

export function* purchasedProductsSaga() {
  yield takeNewest(PurchasedProductsTypes.GET_PURCHASED_PRODUCTS, getPurchasedProducts);
}
