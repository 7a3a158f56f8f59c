/*
 * Loads the customer's money info and turns the answer, or its failure, into actions for the
 * reducer. Only the newest request may report back, and a change of customer ends the one that is
 * running. In that case a second watcher asks again, provided somebody was still waiting.
 */
import { all, call, put, type SagaReturnType, select, takeEvery } from "redux-saga/effects";
import { CustomerActionTypes } from "../../src/account/CustomerActions";
import { getDefaultApiError } from "../../src/api/getDefaultApiError";
import { type Keep, takeNewest } from "../../src/api/takeNewest";
import type { AppState } from "../../src/store/AppState";
import { isRecord } from "../../src/utils/isRecord";
import { withoutNulls } from "../../src/utils/withoutNulls";
import { MoneyInfoActions, MoneyInfoActionTypes } from "./MoneyInfoActions";
import { MoneyService } from "./MoneyServices";

/** Balances that are asked for here belong to somebody else afterwards. A mere reset of the store leaves them true. */
const endings = [
  CustomerActionTypes.CUSTOMER_SIGN_OUT_SUCCESS,
  CustomerActionTypes.CUSTOMER_DELETE_ACCOUNT_SUCCESS,
  CustomerActionTypes.CUSTOMER_SIGN_UP_SUCCESS,
];

function* fetchInfo(_request: unknown, keep: Keep) {
  yield put(MoneyInfoActions.fetchInfoRequest());
  try {
    const { data }: SagaReturnType<typeof MoneyService.getInfo> = yield call(MoneyService.getInfo);
    if (!isRecord(data)) throw new Error("The answer is no record");
    // Nulls are taken out first, because the reducer spreads what it gets over the state and a
    // null would replace a known value.
    yield keep(MoneyInfoActions.fetchInfoSuccess(withoutNulls(data)));
  } catch (error) {
    yield keep(MoneyInfoActions.fetchInfoError(getDefaultApiError(error)));
  }
}

/** Who is here now still waits for an answer. */
function* askAgain() {
  const { isLoading }: AppState["moneyInfo"] = yield select((state: AppState) => state.moneyInfo);
  // The reducer has handled the same action before this runs. It empties everything but
  // `isLoading`, which is why the flag still tells of the load that was cut off.
  if (isLoading) yield put(MoneyInfoActions.fetchInfo());
}

export function* moneyInfoSaga() {
  yield all([
    takeNewest(MoneyInfoActionTypes.FETCH_INFO, fetchInfo, [], endings),
    takeEvery(endings, askAgain),
  ]);
}
