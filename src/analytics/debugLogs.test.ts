/*
 * Pushes log lines through a real redux store and checks their order, their text and that a reset
 * leaves them in place.
 */
import { combineReducers, legacy_createStore } from "redux";
import { expect, test } from "vitest";
import { type AppStore, appStore } from "../store/appStore";
import { StoreActions } from "../store/StoreActions";
import { DebugLogsUtil } from "./DebugLogsUtil";
import { debugLogs } from "./debugLogs";

test("the newest line is the first; a store reset keeps them all", () => {
  DebugLogsUtil.push("before there is a store");
  appStore.set(legacy_createStore(combineReducers({ debugLogs })) as unknown as AppStore);
  DebugLogsUtil.push('say "A"');
  DebugLogsUtil.push({ sku: "Z1" }, 2);
  appStore.dispatch(StoreActions.reset());
  // The line pushed before a store was set is absent, and two values join without a separator.
  expect(appStore.getState()?.debugLogs.logs).toEqual(['{"sku":"Z1"}2', '"say \\"A\\""']);
});
