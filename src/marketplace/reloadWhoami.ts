import { call, put, race, take } from "redux-saga/effects";
import { StoreActionTypes } from "../store/StoreActions";
import type { WhoamiData } from "./WhoamiData";
import { WhoamiActions } from "./whoami";

/**
 * For workers that go on with what whoami now says: loads it and waits until its settings are in the store.
 * Answers nothing when that failed, or led to another marketplace.
 */
export function* reloadWhoami(): Generator<unknown, WhoamiData | undefined, { whoami?: WhoamiData }> {
  let tell: (whoami?: WhoamiData) => void = () => undefined;
  const loaded = new Promise<WhoamiData | undefined>((resolve) => {
    tell = resolve;
  });
  yield put(WhoamiActions.getWhoami(tell, () => tell()));
  const { whoami } = yield race({ whoami: call(() => loaded), left: take(StoreActionTypes.STORE_RESET_ALL) });
  return whoami;
}
