/*
 * Fetches the instant configuration on request and hands a usable answer to the reducer. Errors
 * end here silently, so a failed load changes nothing in the state.
 */
import { call } from "redux-saga/effects";
import { type Keep, takeNewest } from "../../../src/api/takeNewest";
import { isRecord } from "../../../src/utils/isRecord";
import { InstantConfigActions, InstantConfigActionTypes } from "./InstantConfigActions";
import { type InstantConfigData, InstantConfigService } from "./InstantConfigService";

/** Without an answer the account tab shows what it has. */
function* getInstantConfig(_request: unknown, keep: Keep) {
  try {
    const { data }: { data?: InstantConfigData } = yield call(InstantConfigService.getInstantConfig);
    // The reducer reads a field of the data straight away, so an answer without an object as its
    // body is passed over.
    if (isRecord(data)) yield keep(InstantConfigActions.getInstantConfigSuccess(data));
  } catch {}
}

export function* instantConfigSaga() {
  yield takeNewest(InstantConfigActionTypes.GET_INSTANT_CONFIG, getInstantConfig);
}
