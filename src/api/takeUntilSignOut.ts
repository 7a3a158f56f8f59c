import type { UnknownAction } from "redux";
import { call, race, take, takeEvery } from "redux-saga/effects";
import { CustomerActionTypes } from "../account/CustomerActions";
import { StoreActionTypes } from "../store/StoreActions";

/** After these the store belongs to another customer or marketplace. */
export const endings: readonly string[] = [
  StoreActionTypes.STORE_RESET_ALL,
  CustomerActionTypes.CUSTOMER_SIGN_OUT_SUCCESS,
];

/**
 * Serves every request of one type, like `takeEvery`, for answers that show what belongs to the customer. A
 * sign-out, a reset of the store or one of `endedBy` ends what is under way: a late answer stores nothing and
 * calls nobody back.
 */
export function takeUntilSignOut<Action extends UnknownAction>(
  type: Action["type"],
  change: (action: Action) => Generator,
  endedBy: readonly string[] = [],
) {
  return takeEvery(type as string, function* (action: UnknownAction) {
    yield race([call(change, action as Action), take([...endings, ...endedBy])]);
  });
}
