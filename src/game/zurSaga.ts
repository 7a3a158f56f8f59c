/*
 * Fetches the game's settings on request and gives them to the store, then to the caller's
 * callback.
 */
import { call, put, takeEvery } from "redux-saga/effects";
import { isRecord } from "../utils/isRecord";
import { withoutNulls } from "../utils/withoutNulls";
import { ZURActions, ZURActionTypes } from "./ZURActions";
import { ZURService } from "./ZURService";
import type { ZURConfig } from "./zur";

function* getConfig({ onSuccess, onFailure }: ReturnType<typeof ZURActions.getConfig>) {
  let config: Partial<ZURConfig>;
  try {
    const { data }: { data: Partial<ZURConfig> } = yield call(ZURService.getConfig);
    // Thrown inside the `try`, so that a text or null takes the same way as a failed request.
    if (!isRecord(data)) throw new Error("The answer is no record");
    // A null would overwrite a known value when the reducer spreads the answer.
    config = withoutNulls(data);
  } catch (error) {
    yield put(ZURActions.getConfigFailure());
    onFailure?.(error);
    return;
  }
  yield put(ZURActions.getConfigSuccess(config));
  onSuccess?.(config);
}

/** Every request is served, and the last answer holds. */
export function* zurSaga() {
  yield takeEvery(ZURActionTypes.GET_CONFIG, getConfig);
}
