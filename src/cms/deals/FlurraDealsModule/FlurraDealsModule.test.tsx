/*
 * Tests the row of timed deals with a mocked catalogue and a fake clock: when it asks the server
 * again, what it remembers when it is mounted anew, and which deals can be pressed. The helper
 * show mounts a row and returns ways to hide it or bring it back.
 */
import { act, fireEvent, render, screen } from "@testing-library/react";
import { Provider } from "react-redux";
import { afterEach, beforeEach, expect, test, vi } from "vitest";
import { providePlatform } from "../../../../platform";
import { fakeNavigator } from "../../../../shell/testing/fakeNavigator";
import { fakePlatform } from "../../../../shell/testing/fakes";
import { configureStore } from "../../../app/configureStore";
import { CatalogService } from "../../../catalog/CatalogService";
import { ModuleHelper } from "../../ModuleHelper";
import type { FlashDeal } from "../deals";
import { FlurraDealsModule } from ".";

const ask = vi.spyOn(CatalogService, "getFlurraDeals");
/**
 * Presses are recorded but lead nowhere.
 */
const press = vi.spyOn(ModuleHelper, "handlePress").mockImplementation(() => undefined);

// The fake timers also fake Date, so end times worked out from Date.now() move only with the
// helper after. Resetting ask drops the last test's answer, while clearing press keeps its empty
// implementation.
beforeEach(() => {
  providePlatform(fakePlatform());
  vi.useFakeTimers();
  ask.mockReset();
  press.mockClear();
});
afterEach(() => vi.useRealTimers());

const deal = (overlay: FlashDeal["overlay"], more: FlashDeal = {}): FlashDeal => ({
  title: { text: "Kettle" },
  offerCode: "o1",
  overlay,
  ...more,
});

/**
 * The async advance lets promises settle as well, so after(0) is enough for a mocked answer to be
 * drawn.
 */
const after = (seconds: number) => act(() => vi.advanceTimersByTimeAsync(seconds * 1000));

async function show(...deals: FlashDeal[]) {
  // Each deal gets a column of its own.
  ask.mockImplementation(async () => ({ data: { columns: deals.map((one) => [one]) } }) as never);
  const module = (isViewable: boolean) => (
    <Provider store={store}>
      <FlurraDealsModule data={data} navigator={navigator} isTrackable={false} isViewable={isViewable} />
    </Provider>
  );
  // Made once for each show, so a row that comes back gets the same data object, by which its
  // memory is looked up. The function above reads these names only when called, so it may stand
  // before them.
  const [store, navigator, data] = [configureStore(), fakeNavigator(), { path: "deals/flash", body: {} }];
  const { rerender, unmount } = render(module(true));
  await after(0);
  return {
    setViewable: (isViewable: boolean) => rerender(module(isViewable)),
    comeBack: () => {
      unmount();
      render(module(true));
    },
  };
}

test("a deal that stays locked past its time is asked for once, and then only after pauses", async () => {
  // The clock is at its end half a second early: until then the server has nothing new to say.
  const endTime = new Date(Date.now() + 2500).toISOString();
  // The server keeps answering with the same locked deal and the same end time.
  const { setViewable } = await show(deal({ statusCode: "locked", countdownTimer: { endTime } }));
  await after(2.4);
  expect(ask).toHaveBeenCalledTimes(1);
  // Three seconds have passed, so the end at 2.5 is behind and the second request is out.
  await after(0.6);
  expect(ask).toHaveBeenCalledTimes(2);
  // At 23 seconds the pause of 30 is still running.
  await after(20);
  expect(ask).toHaveBeenCalledTimes(2);
  // The second request fell between 2.4 and 3 seconds, so its pause is over by 33.
  await after(10);
  expect(ask).toHaveBeenCalledTimes(3);
  // Out of view the timer is cleared: ten pauses' worth of time brings no request.
  setViewable(false);
  await after(300);
  expect(ask).toHaveBeenCalledTimes(3);
});

// An empty answer counts as an answer, so neither the loader nor a second request may follow.
test("a row without deals is neither asked for nor awaited again when its list brings it back", async () => {
  const { comeBack } = await show();
  comeBack();
  expect(screen.queryByTestId("loader")).toBeNull();
  expect(ask).toHaveBeenCalledTimes(1);
});

test("a row that comes again with other deals shows those, also where an earlier one has just opened", async () => {
  const endTime = new Date(Date.now() + 2500).toISOString();
  ask.mockImplementation(async (path) => {
    // The late answer leaves a second in which the morning's deals would still show if they were
    // kept.
    if (path === "evening") await new Promise((resolve) => setTimeout(resolve, 1000));
    const locked = deal({ statusCode: "locked", countdownTimer: { endTime } }, { title: { text: path } });
    return { data: { columns: [[locked]] } } as never;
  });
  const [store, navigator] = [configureStore(), fakeNavigator()];
  const module = (path: string) => (
    <Provider store={store}>
      <FlurraDealsModule data={{ path, body: {} }} navigator={navigator} isTrackable={false} isViewable />
    </Provider>
  );
  const { rerender } = render(module("morning"));
  // The morning's clock has run out by now, but its end time has not passed, so its new request is
  // still waiting.
  await after(2.2);
  rerender(module("evening"));
  expect(screen.queryByText("morning")).toBeNull();
  // This passes the morning's end time too; its request must not displace the evening's deals.
  await after(1);
  expect(screen.getByText("evening")).toBeTruthy();
});

// All but the first two have a link, so for the closed states it is the status that stops the
// press, not a missing link.
test.each<[string, FlashDeal, opens: boolean]>([
  ["live", deal({ statusCode: "live" }), true],
  ["locked", deal({ statusCode: "locked" }), false],
  ["locked with a link", deal({ statusCode: "locked" }, { linkUrl: "/kettle" }), true],
  ["sold out", deal({ statusCode: "sold-out" }, { linkUrl: "/kettle" }), false],
  ["not live", deal({ statusCode: "not-live" }, { linkUrl: "/kettle" }), false],
  ["of a state unknown here", deal({ statusCode: "new" as never }, { linkUrl: "/kettle" }), false],
])("a deal that is %s", async (_name, one, opens) => {
  await show(one);
  fireEvent.click(screen.getByText("Kettle"));
  expect(press).toHaveBeenCalledTimes(opens ? 1 : 0);
});

test("a deal that is gone may lead elsewhere", async () => {
  const overlayLink = { text: "See similar" };
  await show(deal({ statusCode: "sold-out", overlayLink }, { linkUrl: "/kettles" }));
  fireEvent.click(screen.getByText("See similar"));
  // The overlay's link has only a text; the address comes from the deal itself.
  expect(press.mock.calls[0]?.[0]).toMatchObject({ linkUrl: "/kettles" });
});
