/*
 * Runs the grouped order list on a fake clock against a fake server. The tests cover the timed
 * refresh, the delayed search, a return to the screen, double presses and recovery from failed
 * requests. Each opens the screen with one answer, moves the clock with settle, and then looks at
 * the screen, the requests or the tracking.
 */
import { act, fireEvent, screen } from "@testing-library/react";
import { afterEach, beforeEach, expect, test, vi } from "vitest";
import { Refused } from "../../../shell/testing/fakeServer";
import { press, settle, showScreen } from "../../../shell/testing/showScreen";
import { AnalyticsZAT } from "../../analytics/AnalyticsZAT";
import type { OrderListData } from "../OrderData";
import { OrdersV2Screen } from "./OrdersV2Screen";

/**
 * Both are replaced by empty functions, so nothing is sent and the calls can be checked.
 */
const trackPage = vi.spyOn(AnalyticsZAT, "trackPage").mockImplementation(() => undefined);
const track = vi.spyOn(AnalyticsZAT, "track").mockImplementation(() => undefined);

beforeEach(() => {
  vi.useFakeTimers();
  // Forgets earlier calls but keeps the empty functions in place. The tests that expect exactly
  // one call depend on it.
  vi.clearAllMocks();
});
afterEach(() => void vi.useRealTimers());

/**
 * Turned into a string, the reviews member reads "[object Object]". A search that treated every
 * member as text would therefore match "object", which the second search below rules out.
 */
const shirt = { title: "Linen shirt", quantity: 2, reviews: { entries: [] } };
const phone = { title: "Phone", quantity: 1 };
const list: OrderListData = {
  dataGroups: [
    {
      dataGroup: "processing",
      title: "In progress",
      itemCount: 3,
      data: [
        { orderNr: "N1", status: { highStatusCode: "packed" }, items: [shirt] },
        { orderNr: "N2", status: { highStatusCode: "confirmed" }, items: [phone] },
      ],
    },
    { dataGroup: "completed", title: "Completed", itemCount: 0, data: [{ orderNr: "N3", items: [phone] }] },
  ],
  filters: {
    year: [
      { key: "recent", name: "Last 3 months" },
      { key: "2025", name: "2025" },
    ],
  },
};
/**
 * The helper hands back the fake server and navigator, through which a test changes later answers
 * or hides the screen.
 */
const open = (answer: unknown) => showScreen(OrdersV2Screen, {}, { answers: { "v2/orders": answer } });
/** The years of which the list was asked for. */
const years = ({ server }: Awaited<ReturnType<typeof open>>) =>
  (server.params as { year?: string }[]).map((params) => params.year);

test("what is open is listed and counted once, and asked for again by the year that is shown", async () => {
  const shown = await open({ ...list, metadata: { pageRefreshSec: 20 } });
  expect(screen.getByText("N1")).toBeDefined();
  expect(screen.queryByText("Completed")).toBeNull();
  // One second more than the 20 the answer asks for, so exactly one refresh falls due.
  await settle(21_000);
  // The first request names no year. The answer's first choice, recent, is then the one shown, and
  // the refresh asks for it by key.
  expect(years(shown)).toEqual([undefined, "recent"]);
  // Two loads have taken place by now, yet the page may be counted only once.
  expect(trackPage).toHaveBeenCalledExactlyOnceWith(
    "order_listing",
    expect.objectContaining({ pc: 2, cc: 1, oc: 0, ipc: 3, cb: false }),
  );
});

// The first query differs from the title in case, so the search has to ignore it.
test.each([
  ["SHIRT", ["N1"], true],
  ["object", [], false],
])("a search for %s finds %j", async (query, found, fb) => {
  await open(list);
  fireEvent.change(screen.getByPlaceholderText("Find an item"), { target: { value: query } });
  // Longer than the 250 ms that the screen waits after the last letter.
  await settle(300);
  expect(["N1", "N2"].filter((number) => screen.queryByText(number))).toEqual(found);
  expect(track).toHaveBeenCalledExactlyOnceWith("search_order_listing", { fb, fv: query });
  // The field has to outlast a search without results, or the customer could not correct the
  // query.
  expect(screen.getByPlaceholderText("Find an item")).toBeDefined();
});

test("who ordered meanwhile finds it in the list that was left open", async () => {
  const { server, navigator } = await open({ dataGroups: [] });
  // This answer names no refresh time, so neither this minute nor the one spent hidden may cause a
  // request. Only the return to the screen does.
  await settle(60_000);
  act(() => navigator.disappear());
  await settle(60_000);
  server.replies["v2/orders"] = list;
  expect(server.asked).toHaveLength(1);
  act(() => navigator.appear());
  await settle();
  expect(screen.getByText("N1")).toBeDefined();
  expect(server.asked).toHaveLength(2);
});

test("two fingers on two orders open one", async () => {
  const { navigator } = await open(list);
  // Both clicks come before the first push has settled.
  for (const number of ["N1", "N2"]) fireEvent.click(screen.getByText(number));
  expect(navigator.push).toHaveBeenCalledOnce();
});

test("a list that failed to load again comes back by itself", async () => {
  const shown = await open({ ...list, metadata: { pageRefreshSec: 20 } });
  // A refresh that fails must leave the orders already on the screen alone.
  shown.server.replies["v2/orders"] = new Refused("Busy", 500);
  await settle(21_000);
  expect(screen.getByText("N1")).toBeDefined();

  await press(/^Period/);
  const [{ passProps }] = shown.navigator.showOverlay.mock.lastCall as [
    { passProps: { onSelectValue: (value: string, index: number) => void } },
  ];
  // Here the failure meets another year, and the orders of the former one may not stay under it.
  act(() => passProps.onSelectValue("2025", 1));
  await settle();
  expect(screen.queryByText("N1")).toBeNull();
  // No press follows: the next timed refresh has to bring the list back, and it has to ask for
  // 2025, the year chosen before the failure.
  shown.server.replies["v2/orders"] = list;
  await settle(21_000);
  expect(screen.getByText("N1")).toBeDefined();
  expect(years(shown).at(-1)).toBe("2025");
});
