/*
 * Tests the frame of a page from outside: which part it shows in each state of a load, which
 * events it sends, and what the phone's back key does. Navigators are fakes whose `appear` and
 * `disappear` stand for a tab coming to the front or leaving it. The spy on `track` is shared by
 * the whole module and cleared before each test.
 */
import { act, screen } from "@testing-library/react";
import { Text } from "react-native";
import { beforeEach, expect, test, vi } from "vitest";
import { pressBack } from "../../../shell/react-native/backHandler";
import { fakeNavigator } from "../../../shell/testing/fakeNavigator";
import { press, show } from "../../../shell/testing/showScreen";
import { AnalyticsZAT } from "../../analytics/AnalyticsZAT";
import { ScreenState } from "../../store/states";
import { ZURScreenView } from "./ZURScreenView";

/**
 * The empty implementation keeps events from being sent; `mockClear` below forgets the calls but
 * leaves it in place.
 */
const track = vi.spyOn(AnalyticsZAT, "track").mockImplementation(() => undefined);
beforeEach(() => track.mockClear());

const { DEFAULT, LOADING, SUCCESS, RELOADING, REFRESHING, ERROR } = ScreenState;

// Each row is a state, an error text and the parts expected. The last one is a failure without a
// text, which leaves only the header.
test.each([
  [DEFAULT, "", []],
  [LOADING, "", ["loader"]],
  [SUCCESS, "", ["content"]],
  [RELOADING, "", ["content"]],
  [REFRESHING, "", ["content"]],
  [ERROR, "No luck", ["retry"]],
  [ERROR, "", []],
] as const)("in the state %s with the error %j the frame shows %j", async (status, error, parts) => {
  const navigator = fakeNavigator();
  await show(
    <ZURScreenView navigator={navigator} pageName="page" status={status} error={error}>
      <Text>Content</Text>
    </ZURScreenView>,
    { navigator },
  );
  const shown = {
    loader: screen.queryByRole("progressbar"),
    content: screen.queryByText("Content"),
    retry: screen.queryByRole("button", { name: "Try again" }),
  };
  // The names come out in the order of the keys in `shown`, and a part that wasn't found is
  // dropped.
  expect(Object.entries(shown).flatMap(([name, part]) => (part ? [name] : []))).toEqual(parts);
  // The event depends on the state alone: it is expected for `ERROR` with an empty text too,
  // though nothing is shown then.
  expect(track.mock.calls).toEqual(status === ERROR ? [["rsl_error", { pn: "page" }]] : []);
  if (shown.retry) {
    await press("Try again");
    expect(track).toHaveBeenLastCalledWith("rsl_retry", { pn: "page" });
  }
});

test("the back key acts in the tab that is in front, once, and stays within the game", async () => {
  const covered = fakeNavigator();
  const navigator = fakeNavigator();
  const { phone } = await show(<ZURScreenView navigator={navigator} canGoBack />, { navigator });
  // Shown on the same `phone`, so both screens are mounted at once and could both hear the key.
  await show(<ZURScreenView navigator={covered} isHomeScreen />, { navigator: covered, phone });
  act(covered.disappear);
  expect(pressBack()).toBe(true);
  // The pushed screen went back. Had the covered home screen acted as well, it would have left the
  // game through `dismissAllModals`.
  expect(navigator.pop).toHaveBeenCalledOnce();
  expect(phone.navigation.dismissAllModals).not.toHaveBeenCalled();
  act(navigator.disappear);
  act(covered.appear);
  expect(pressBack()).toBe(true);
  expect(phone.navigation.dismissAllModals).toHaveBeenCalledOnce();
});
