/*
 * Loads the categories for both a first load and a refresh, and reports the outcome with the same
 * success and fail actions. Each of the two triggers names the other in its list and passes
 * `shopChanges` as well.
 */
import { all, call, type SagaReturnType } from "redux-saga/effects";
import { getDefaultApiError } from "../api/getDefaultApiError";
import { type Keep, takeNewest } from "../api/takeNewest";
import { shopChanges } from "../api/takeUntil";
import { CategoriesActions, CategoriesActionTypes } from "./CategoriesActions";
import { CategoriesService } from "./CategoriesService";

function* getCategoriesList(_action: object, keep: Keep) {
  try {
    const { data }: SagaReturnType<typeof CategoriesService.getCategoriesList> = yield call(
      CategoriesService.getCategoriesList,
    );
    // This stands inside the `try`, so an error thrown back here also ends as a fail.
    yield keep(CategoriesActions.getCategoriesListSuccess(data));
  } catch (error) {
    yield keep(CategoriesActions.getCategoriesListFail(getDefaultApiError(error)));
  }
}

const { CATEGORIES_GET, CATEGORIES_REFRESH } = CategoriesActionTypes;

export function* categoriesSaga() {
  yield all([
    takeNewest(CATEGORIES_GET, getCategoriesList, [CATEGORIES_REFRESH], shopChanges),
    takeNewest(CATEGORIES_REFRESH, getCategoriesList, [CATEGORIES_GET], shopChanges),
  ]);
}
