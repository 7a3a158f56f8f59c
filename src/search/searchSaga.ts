/*
 * Loads the content that a search screen shows ahead of a search, for the instant and the food
 * marketplace, each on a store action of its own. A worker calls its service, flattens the answer
 * into modules and puts them into the store with a success action. No action tells the store of a
 * failure.
 */
import { all, call, put, type SagaReturnType, takeEvery } from "redux-saga/effects";
import { FoodSearchSuggestionsService } from "../../marketplaces/food/FoodSearchSuggestionsService";
import { InstantCatalogService } from "../../marketplaces/instant/catalog/InstantCatalogService";
import { StaticPageUtil } from "../cms/StaticPageUtil";
import { present } from "../utils/present";
import { SearchActions, SearchActionTypes } from "./SearchActions";

// A search screen does without its page, or keeps the one it had.
function* getPresearchCMS() {
  // The try spans the flattening too. An error that escaped from here would end the watchers of
  // both marketplaces, since they run under one `all`.
  try {
    const { data }: SagaReturnType<typeof InstantCatalogService.getPresearchCMS> = yield call(
      InstantCatalogService.getPresearchCMS,
    );
    yield put(SearchActions.getPresearchCMSSuccess(StaticPageUtil.getFlatModules(present(data?.results))));
  } catch {}
}

function* getPresearchCMSFood() {
  try {
    const { data }: SagaReturnType<typeof FoodSearchSuggestionsService.getPresearchCMS> = yield call(
      FoodSearchSuggestionsService.getPresearchCMS,
    );
    // The modules are taken from the body itself here, not from its `results`.
    yield put(SearchActions.getPresearchCMSFoodSuccess(StaticPageUtil.getFlatModules(present(data))));
  } catch {}
}

export function* searchSaga() {
  yield all([
    takeEvery(SearchActionTypes.SEARCH_GET_PRESEARCH_CMS, getPresearchCMS),
    takeEvery(SearchActionTypes.SEARCH_GET_PRESEARCH_CMS_FOOD, getPresearchCMSFood),
  ]);
}
