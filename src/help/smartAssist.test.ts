/*
 * Runs the reducer through success, loading, reset and failure, and checks what is left of the map
 * of entry points.
 */
import { expect, test } from "vitest";
import { StoreActions } from "../store/StoreActions";
import { SmartAssistActions as Actions } from "./SmartAssistActions";
import { smartAssistReducer } from "./smartAssist";

test("entry points are kept by code, through loading and a reset, until a load fails", () => {
  const entry = (entry_point_code: string, title = "Help") => ({ entry_point_code, title });
  // The null and the entry with an empty code are to be dropped, and the later "a" replaces the
  // earlier, so five elements leave two keys.
  const entry_points = [entry("a", "Old"), null, entry(""), entry("a", "New"), entry("b")];
  const loaded = smartAssistReducer(undefined, Actions.getHelpEntryPointsSuccess({ entry_points }));
  expect(loaded.entryPoints).toEqual({ a: entry("a", "New"), b: entry("b") });
  expect(smartAssistReducer(loaded, Actions.getHelpEntryPoints()).entryPoints).toBe(loaded.entryPoints);
  // `toBe` asks for the very same object, not an equal one.
  expect(smartAssistReducer(loaded, StoreActions.reset())).toBe(loaded);
  expect(smartAssistReducer(loaded, Actions.getHelpEntryPointsFailure()).entryPoints).toEqual({});
  expect(smartAssistReducer(undefined, Actions.getHelpEntryPointsSuccess({}))).toMatchObject({
    status: "SUCCESS",
    entryPoints: {},
  });
});
