import { names } from "../../src/store/names";
import type { MoneyInfoData } from "./MoneyData";

export const MoneyInfoActionTypes = names(
  "FETCH_INFO",
  "FETCH_INFO_REQUEST",
  "FETCH_INFO_SUCCESS",
  "FETCH_INFO_FAILURE",
);
const Types = MoneyInfoActionTypes;

/** Screens ask with `fetchInfo`; the others are the worker's. */
export const MoneyInfoActions = {
  /** The customer's balances and limits, for whichever marketplace needs them next. */
  fetchInfo: () => ({ type: Types.FETCH_INFO }),
  fetchInfoRequest: () => ({ type: Types.FETCH_INFO_REQUEST }),
  fetchInfoSuccess: (data: Partial<MoneyInfoData>) => ({ type: Types.FETCH_INFO_SUCCESS, data }),
  fetchInfoError: (errorMessage: string) => ({ type: Types.FETCH_INFO_FAILURE, errorMessage }),
};
