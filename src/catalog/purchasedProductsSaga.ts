import { call, put, takeEvery } from "redux-saga/effects";
import { CatalogService } from "./CatalogService";
import { PurchasedProductsActions, PurchasedProductsTypes } from "./purchasedProducts";

function* getPurchasedProducts() {
  try {
    const { data }: Awaited<ReturnType<typeof CatalogService.getPurchasedProducts>> = yield call(
      CatalogService.getPurchasedProducts,
    );
    yield put(PurchasedProductsActions.getPurchasedProductsForLastYearSuccess(data ?? []));
  } catch {
    // What is known of earlier purchases stays.
  }
}

export function* purchasedProductsSaga() {
  yield takeEvery(PurchasedProductsTypes.GET_PURCHASED_PRODUCTS, getPurchasedProducts);
}
