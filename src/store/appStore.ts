import type { Store, UnknownAction } from "redux";
import type { AppState } from "./AppState";

export type AppStore = Store<AppState, UnknownAction>;

let current: AppStore | undefined;

/** The one store of the process, for code that is no component; absent until start-up has made it. */
export const appStore = {
  get: (): AppStore | undefined => current,
  set(store: AppStore | undefined): void {
    current = store;
  },
  getState: (): AppState | undefined => current?.getState(),
  dispatch(action: UnknownAction): void {
    current?.dispatch(action);
  },
};
