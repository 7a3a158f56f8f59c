/*
 * Runs useOrders against a fake server to check how pages and years are joined into one list. The
 * helper `open` mounts the hook, waits for the first page and returns the server, the live result
 * and the order numbers, which the tests compare after each further load. The cases cover repeated
 * orders, empty years, a server that repeats itself, and a refresh that overtakes an older request
 * or fails.
 */
import { act, renderHook } from "@testing-library/react";
import type { PropsWithChildren } from "react";
import { Provider } from "react-redux";
import { legacy_createStore } from "redux";
import { afterEach, beforeEach, expect, test, vi } from "vitest";
import { providePlatform } from "../../../../platform";
import { fakeServer, later, Refused, type Reply } from "../../../../shell/testing/fakeServer";
import { fakePlatform } from "../../../../shell/testing/fakes";
import { rootReducer } from "../../../../src/app/configureStore";
import { ScreenState } from "../../../../src/store/states";
import { useOrders } from "./useOrders";

beforeEach(() => {
  // The hook starts at the current year, so the clock is fixed. Noon in the middle of the year
  // gives 2026 in every time zone.
  vi.useFakeTimers({ now: new Date("2026-06-01T12:00:00Z") });
  providePlatform(fakePlatform());
});
afterEach(() => vi.useRealTimers());

/**
 * Numbered in sequence: `orders(20, 5)` gives F20 to F24.
 */
const orders = (first: number, count: number) =>
  Array.from({ length: count }, (_, index) => ({ orderNr: `F${first + index}` }));

async function open(reply: (asked: { year: number; page: number }) => Reply) {
  // The reply is worked out from the body of the latest request, so it can depend on the year and
  // page asked for.
  const server = fakeServer({ "order/orders": () => reply(server.bodies.at(-1) as never) });
  const store = legacy_createStore(rootReducer);
  const wrapper = ({ children }: PropsWithChildren) => <Provider store={store}>{children}</Provider>;
  const { result } = renderHook(() => useOrders("C7"), { wrapper });
  // Lets the promises of the first load settle before a test looks at the result.
  await act(async () => undefined);
  const numbers = () => result.current.entries.map(({ orderNr }) => Number(orderNr.slice(1)));
  return { server, result, numbers };
}

test("the pages of a year follow each other, and then the years before it", async () => {
  // F20 is on both pages of 2026, so 20 + 5 answers make 24 entries. 2025 has none, and the next
  // load passes over it to F30 in 2024, the 25th entry.
  const history: Record<string, object[]> = {
    "2026-1": orders(1, 20),
    "2026-2": orders(20, 5),
    "2024-1": orders(30, 1),
  };
  const { server, result, numbers } = await open(({ year, page }) => ({
    data: history[`${year}-${page}`] ?? [],
  }));
  expect(server.bodies).toEqual([{ year: 2026, page: 1, limit: 20, customerCode: "C7" }]);
  await act(() => result.current.loadNextPage());
  // Number 20 was pushed onto the second page by an order placed in between.
  expect(numbers()).toEqual(orders(1, 24).map((_, index) => index + 1));
  await act(() => result.current.loadNextPage());
  expect(numbers().at(-1)).toBe(30);
  await act(() => result.current.loadNextPage());
  expect(result.current).toMatchObject({ hasNextPage: false, entries: { length: 25 } });
});

test("a server that always says the same isn't asked for ever", async () => {
  // Every page is full, so a short page can't end a year here. What ends it is a page without a
  // new number; the hook then tries the earlier years, finds nothing new there either and stops at
  // the first year.
  const { server, result, numbers } = await open(() => ({ data: orders(1, 20) }));
  await act(() => result.current.loadNextPage());
  await act(() => result.current.loadNextPage());
  expect(numbers()).toHaveLength(20);
  expect(server.asked.length).toBeLessThan(10);
});

test("a refresh begins at the first page, also where an old page answers late, and harms nothing if it fails", async () => {
  const slow = later();
  let reply: Reply = () => undefined;
  const { server, result, numbers } = await open(({ page }) =>
    page === 1 ? { data: orders(1, 20) } : reply,
  );
  reply = slow.reply;
  // Not awaited: the second page must still be open when the refresh starts.
  act(() => void result.current.loadNextPage());
  await act(() => result.current.load(ScreenState.REFRESHING));
  // The old second page brings F21 to F40 after the refresh. If those counted as seen, F21 to F23
  // from the next load would be filtered out and the list would stay at 20 instead of 23.
  slow.answer({ data: orders(21, 20) });
  reply = { data: orders(21, 3) };
  await act(() => result.current.loadNextPage());
  expect(server.bodies.at(-1)).toMatchObject({ page: 2 });
  expect(numbers()).toHaveLength(23);

  // A failed refresh must leave the entries, the success state and the way to the next page as
  // they were.
  server.replies["order/orders"] = new Refused("Down", 500);
  await act(() => result.current.load(ScreenState.REFRESHING));
  expect(result.current).toMatchObject({
    screenState: "SUCCESS",
    entries: { length: 23 },
    hasNextPage: true,
  });
});
