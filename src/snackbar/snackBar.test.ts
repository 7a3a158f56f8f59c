/*
 * Runs lists of actions through the snack bar reducer and checks visibility, content, the count of
 * outstanding shows and whether the bar may leave. A reset puts the count at 0 although a hide may
 * still follow, hence the expected counts of -1.
 */
import { expect, test } from "vitest";
import { StoreActions } from "../store/StoreActions";
import { SnackBarActions, shouldSnackBarLeave, snackBarReducer } from "./snackBar";

const { show, hide, showInstantSnackBar } = SnackBarActions;

// After the title come the actions, `isVisible`, `count` and the answer of `shouldSnackBarLeave`.
// In the fifth row the count goes 1, 0, -1, 0.
test.each([
  ["one show", [show("a")], true, 1, false],
  ["its hide", [show("a"), hide()], false, 0, true],
  ["two shows, one hide", [show("a"), show("b"), hide()], false, 1, false],
  ["a hide that comes after a reset", [show("a"), StoreActions.reset(), hide()], false, -1, true],
  ["the next bar after that", [show("a"), StoreActions.reset(), hide(), show("b")], true, 0, false],
  ["and its hide", [show("a"), StoreActions.reset(), hide(), show("b"), hide()], false, -1, true],
])("%s", (_, actions, isVisible, count, leaves) => {
  // An action that the reducer doesn't know, given with no state, yields its initial state.
  const state = actions.reduce(snackBarReducer, snackBarReducer(undefined, { type: "@@init" }));
  expect(state).toMatchObject({ isVisible, count });
  expect(shouldSnackBarLeave(state)).toBe(leaves);
});

test("a later bar replaces the content of its own form only", () => {
  const toast = { title: "Added", durationSeconds: 2 };
  const icon = () => "heart";
  const state = [show("Saved", icon, "Edit"), showInstantSnackBar(toast), show("Removed"), hide()].reduce(
    snackBarReducer,
    snackBarReducer(undefined, { type: "@@init" }),
  );
  // The second `show` names no icon or button, so its defaults replace the heart and "Edit".
  expect(state).toMatchObject({ message: "Removed", icon: null, buttonTitle: "", snackBarConfig: toast });
});
