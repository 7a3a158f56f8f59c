/*
 * Mounts the recently viewed row with mocked answers and lets the screen appear again and again.
 * The answers are queued one at a time before the appearance that uses them up, so their order in
 * a test matters. Checks cover short, failed and partly null answers, and the setting that turns
 * the row off.
 */
import { act, render, screen } from "@testing-library/react";
import { Provider } from "react-redux";
import { beforeEach, expect, test, vi } from "vitest";
import { providePlatform } from "../../../../platform";
import { fakeNavigator } from "../../../../shell/testing/fakeNavigator";
import { fakePlatform } from "../../../../shell/testing/fakes";
import { configureStore } from "../../../app/configureStore";
import { SettingsActions } from "../../../marketplace/settings";
import { ModuleHelper } from "../../ModuleHelper";
import { RecentlyViewedCarouselModule } from ".";

const ask = vi.spyOn(ModuleHelper, "getRecentlyViewedProducts");
const answer = (many: number) => {
  // The name carries the size of its answer, so "6/0" on the screen proves that the answer of six
  // is the one shown.
  const data = Array.from({ length: many }, (_, index) => ({ sku: `${index}`, name: `${many}/${index}` }));
  ask.mockResolvedValueOnce({ data } as never);
};

beforeEach(() => {
  providePlatform(fakePlatform());
  // Clears call counts and unused answers, which would otherwise leak into the next test.
  ask.mockReset();
});

async function show(show_last_seen = true) {
  const store = configureStore();
  const ab_tests = { google_vs_last_seen: { config: { show_last_seen } } };
  store.dispatch(SettingsActions.getSettingsSuccess({ ab_tests }));
  const navigator = fakeNavigator();
  const { unmount } = render(
    <Provider store={store}>
      <RecentlyViewedCarouselModule item={{ moduleHeader: { titleText: "Seen" } }} navigator={navigator} />
    </Provider>,
  );
  // An empty async act lets the pending answer settle and render before the test looks.
  await act(async () => undefined);
  return { appear: () => act(async () => navigator.appear()), unmount };
}

test("shows the last answer that was worth a row, and asks again at each appearance", async () => {
  // Four is one below the least that makes a row, so no header shows.
  answer(4);
  const { appear, unmount } = await show();
  expect(screen.queryByText("Seen")).toBeNull();
  answer(6);
  await appear();
  expect(screen.getByText("6/0")).toBeTruthy();
  // Neither a short answer nor the failure after it may replace the six products.
  answer(4);
  await appear();
  ask.mockRejectedValueOnce(new Error("offline"));
  await appear();
  expect(screen.getByText("6/0")).toBeTruthy();
  unmount();
  // One request from the first showing and one for each of the three appearances.
  expect(ask).toHaveBeenCalledTimes(4);
});

test("leaves out a product that is no longer there", async () => {
  // Null and five products: exactly enough is left for a row once the null is gone.
  const others = Array.from({ length: 5 }, (_, index) => ({ sku: `${index}`, name: `Seen ${index}` }));
  ask.mockResolvedValueOnce({ data: [null, ...others] } as never);
  await show();
  expect(screen.getAllByText(/^Seen \d/)).toHaveLength(5);
});

test("asks nothing where the test has it off", async () => {
  await show(false);
  expect(ask).not.toHaveBeenCalled();
});
