import type { UnknownAction } from "redux";
import { all, type Effect, put, takeEvery } from "redux-saga/effects";
import { ownerChanges } from "./takeUntil";

/** Stores what a load brought, unless something newer has come in between. */
export type Keep = (result: UnknownAction) => Effect | undefined;

/**
 * Serves the requests of one type so that the newest wish wins. A load whose answer comes after a newer request,
 * a sign-out, a reset of the store or one of `overtakenBy` still calls back, but what it would `keep` is dropped.
 * For reading only: a payment or a change counts whenever its answer comes. `endings` are for what
 * outlives a reset or, like `shopChanges`, a sign-out.
 *
 *     function* getAddresses({ onSuccess }: Request, keep: Keep) {
 *       const { data } = yield call(AddressService.getAddresses);
 *       yield keep(AddressActions.getAddressesSuccess(data));
 *       onSuccess?.();
 *     }
 */
export function takeNewest<Action extends UnknownAction>(
  type: Action["type"],
  load: (action: Action, keep: Keep) => Generator,
  overtakenBy: readonly string[] = [],
  endings = ownerChanges,
) {
  let newest = 0;
  const overtake = () => {
    newest += 1;
  };
  return all([
    takeEvery([...endings, ...overtakenBy], overtake),
    takeEvery(type as string, function* (action: UnknownAction) {
      overtake();
      const mine = newest;
      yield* load(action as Action, (result) => (mine === newest ? put(result) : undefined));
    }),
  ]);
}
