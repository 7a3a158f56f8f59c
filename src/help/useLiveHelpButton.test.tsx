/*
 * Drives the hook through a real store and watches what it merges into the navigation options of a
 * fake platform. Entry points arrive and vanish by dispatched actions, as they would from the
 * saga.
 */
import { act, renderHook } from "@testing-library/react";
import type { ReactNode } from "react";
import { Provider } from "react-redux";
import { legacy_createStore } from "redux";
import { expect, test } from "vitest";
import { providePlatform } from "../../platform";
import { fakeNavigator } from "../../shell/testing/fakeNavigator";
import { fakePlatform } from "../../shell/testing/fakes";
import { rootReducer } from "../app/configureStore";
import { appStore } from "../store/appStore";
import { SmartAssistActions } from "./SmartAssistActions";
import { useLiveHelpButton } from "./useLiveHelpButton";

test("the button comes with the entry, also after the screen, and goes with it", () => {
  const platform = fakePlatform();
  providePlatform(platform);
  // One store serves both ways of reading: the provider is for the hook's selectors, `appStore`
  // for code outside React such as `findHelpEntry`.
  const store = legacy_createStore(rootReducer);
  appStore.set(store);
  const wrapper = ({ children }: { children: ReactNode }) => <Provider store={store}>{children}</Provider>;
  renderHook(() => useLiveHelpButton(fakeNavigator(), "orders"), { wrapper });
  const { mergeOptions } = platform.navigation;
  expect(mergeOptions).not.toHaveBeenCalled();

  // Without `is_enabled` or `next_page_code` the entry would not count as offered.
  const entry = { entry_point_code: "orders", is_enabled: true, next_page_code: "a", title: "Help" };
  act(() => void store.dispatch(SmartAssistActions.getHelpEntryPointsSuccess({ entry_points: [entry] })));
  expect(mergeOptions).toHaveBeenLastCalledWith(expect.anything(), {
    topBar: { rightButtons: [expect.objectContaining({ id: "zarn.HeaderButton" })] },
  });
  // A failure empties the map, so the page code becomes undefined and the effect's cleanup clears
  // the buttons.
  act(() => void store.dispatch(SmartAssistActions.getHelpEntryPointsFailure()));
  expect(mergeOptions).toHaveBeenLastCalledWith(expect.anything(), { topBar: { rightButtons: [] } });
});
