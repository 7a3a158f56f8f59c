import type { UnknownAction } from "redux";
import { call, race, take, takeEvery } from "redux-saga/effects";
import { CustomerActionTypes } from "../account/CustomerActions";
import { StoreActionTypes } from "../store/StoreActions";

/** After these the store belongs to another marketplace. What is the same for everybody outlives a sign-out. */
export const shopChanges: readonly string[] = [StoreActionTypes.STORE_RESET_ALL];

/** After these the store belongs to another customer or marketplace. */
export const ownerChanges: readonly string[] = [
  ...shopChanges,
  CustomerActionTypes.CUSTOMER_SIGN_OUT_SUCCESS,
];

/**
 * Serves every request of a type, like `takeEvery`. What is under way when one of `endings` comes stores nothing
 * any more and calls nobody back.
 */
export function takeUntil<Action extends UnknownAction>(
  endings: readonly string[],
  type: Action["type"],
  handle: (action: Action) => Generator,
) {
  return takeEvery(type as string, function* (action: UnknownAction) {
    yield race([call(handle, action as Action), take([...endings])]);
  });
}
