import type { AxiosResponse } from "axios";
import { call, put, takeEvery } from "redux-saga/effects";
import { isRecord } from "../utils/isRecord";
import { SmartAssistActions, SmartAssistActionTypes } from "./SmartAssistActions";
import { type HelpEntryPoints, SmartAssistService } from "./SmartAssistService";

function* getEntryPoints() {
  try {
    const { data }: AxiosResponse<HelpEntryPoints> = yield call(SmartAssistService.getEntryPoints);
    if (!isRecord(data)) throw new Error("No entry points");
    yield put(SmartAssistActions.getHelpEntryPointsSuccess(data));
  } catch {
    yield put(SmartAssistActions.getHelpEntryPointsFailure());
  }
}

/** Every request is served, and the last answer holds: the ways in are the same for everybody. */
export function* smartAssistSaga() {
  yield takeEvery(SmartAssistActionTypes.SMART_ASSIST_GET_ENTRY_POINTS, getEntryPoints);
}
