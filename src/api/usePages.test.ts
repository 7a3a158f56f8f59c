/*
 * Drives the list hook with requests that stay open until a test settles them, so that answers can
 * come late, out of order or not at all. Each request is recorded in `asked`, and the tests check
 * both which pages were asked for and what is shown in the end. Mounting the hook already makes
 * the first request, so index 0 is page 1 of the first load.
 */
import { act, renderHook, waitFor } from "@testing-library/react";
import { Alert } from "react-native";
import { beforeEach, expect, test, vi } from "vitest";
import { providePlatform } from "../../platform";
import { fakePlatform } from "../../shell/testing/fakes";
import { usePages } from "./usePages";

interface Answer {
  items?: (string | null)[] | null;
  totalPages?: number;
  title?: string;
  sum?: number;
}

type Settle = { resolve: (data: Answer | null) => void; reject: () => void };
/**
 * In the order of asking, over all loads of a test: the index is not the page number.
 */
let asked: ({ page: number } & Settle)[];

const list = () =>
  renderHook(() =>
    usePages<Answer, string>(
      (page) =>
        new Promise((resolve, reject) => {
          asked.push({
            page,
            // The cast lets a test send null as the whole body, which the hook has to refuse.
            resolve: (data) => resolve({ data: data as Answer }),
            reject: () => reject(new Error("no answer")),
          });
        }),
      ({ items }) => items,
    ),
  ).result;

const answer = (index: number, data: Answer | null) => act(async () => asked[index]?.resolve(data));

beforeEach(() => {
  providePlatform(fakePlatform());
  asked = [];
});

test("asks for each page once, and for one that failed again", async () => {
  const alert = vi.spyOn(Alert, "alert").mockImplementation(() => undefined);
  // `loadNextPage` keeps its identity between renders, so the one from the first render serves the
  // whole test.
  const { current } = list();
  // The first page is still on its way, so this asks for nothing.
  act(() => void current.loadNextPage());
  await answer(0, { items: ["a", null], totalPages: 3 });
  // The first call marks the list as busy in a ref, at once and without waiting for a render, so
  // the second one returns.
  act(() => {
    void current.loadNextPage();
    void current.loadNextPage();
  });
  expect(asked.map(({ page }) => page)).toEqual([1, 2]);
  await act(async () => asked[1]?.reject());
  expect(alert).toHaveBeenCalledOnce();
  act(() => void current.loadNextPage());
  // The page now says 2 in all instead of 3. Page 2 is therefore the last, and the next call asks
  // for nothing.
  await answer(2, { items: ["b"], totalPages: 2 });
  act(() => void current.loadNextPage());
  expect(asked.map(({ page }) => page)).toEqual([1, 2, 2]);
});

test("what a further page leaves out stays as an earlier one has said it", async () => {
  const result = list();
  await answer(0, { items: ["a"], totalPages: 2, title: "All", sum: 1 });
  act(() => void result.current.loadNextPage());
  // It names no count, so the 2 of the first page still holds: 2 > 2 is false, and there is no
  // next page.
  await answer(1, { items: ["b"], sum: 2 });
  const shown = { answer: { title: "All", sum: 2 }, entries: ["a", "b"], hasNextPage: false };
  expect(result.current).toMatchObject(shown);
  act(() => void result.current.load("RELOADING"));
  // With two pages shown, a reload asks for page 1 first and for page 2 once that has come, hence
  // indexes 2 and 3.
  await answer(2, { items: ["a"], totalPages: 2, title: "All", sum: 1 });
  await answer(3, { items: ["b"], sum: 2 });
  expect(result.current).toMatchObject(shown);
});

test("a page of the old list doesn't join the new one", async () => {
  const result = list();
  await answer(0, { items: ["old 1"], totalPages: 2 });
  act(() => void result.current.loadNextPage());
  act(() => void result.current.load());
  await answer(2, { items: ["new 1"], totalPages: 2 });
  // A newer load has begun since this page was asked for, so it neither joins the list nor moves
  // the page count.
  await answer(1, { items: ["old 2"], totalPages: 2 });
  expect(result.current.entries).toEqual(["new 1"]);
  act(() => void result.current.loadNextPage());
  await answer(3, { items: ["new 2"], totalPages: 2 });
  expect(result.current).toMatchObject({ entries: ["new 1", "new 2"], hasNextPage: false });
});

test("what is shown is loaded again with all its pages", async () => {
  const result = list();
  await answer(0, { items: ["a"], totalPages: 3 });
  act(() => void result.current.loadNextPage());
  await answer(1, { items: ["b"], totalPages: 3 });
  act(() => void result.current.load("RELOADING"));
  await answer(2, { items: ["new 1"], totalPages: 3 });
  await answer(3, { items: ["new 2"], totalPages: 3 });
  expect(result.current).toMatchObject({ entries: ["new 1", "new 2"], hasNextPage: true });
  // The reload has counted both pages as shown, so the list goes on with 3 and not with 2.
  act(() => void result.current.loadNextPage());
  expect(asked.at(-1)?.page).toBe(3);
});

test("of a list that has become shorter only the pages that are left are loaded again", async () => {
  const result = list();
  await answer(0, { items: ["a"], totalPages: 2 });
  act(() => void result.current.loadNextPage());
  await answer(1, { items: ["b"], totalPages: 2 });
  act(() => void result.current.load("RELOADING"));
  // Two pages were shown but one is left: min(2, 1) is 1, so the reload ends after its first
  // request.
  await answer(2, { items: ["a"], totalPages: 1 });
  expect(asked).toHaveLength(3);
  expect(result.current).toMatchObject({ screenState: "SUCCESS", entries: ["a"], hasNextPage: false });
});

test("a first page without a record is a failure, and one without a count goes on until a page is empty", async () => {
  const result = list();
  await answer(0, null);
  await waitFor(() => expect(result.current.screenState).toBe("ERROR"));
  act(() => void result.current.load());
  // Without a count, a page with entries promises one more: 1 + 1 = 2.
  await answer(1, { items: ["a"] });
  act(() => void result.current.loadNextPage());
  // An empty page 2 sets the total to 2, so the call after it finds 2 >= 2 and asks for nothing.
  await answer(2, { items: null });
  act(() => void result.current.loadNextPage());
  expect(asked).toHaveLength(3);
  expect(result.current.entries).toEqual(["a"]);
});

// The numbers are the pages in the order of asking. A pending page 2 is dropped by the refresh and
// so asked for anew after it; a failed one is no longer due, and its error stays while there is a
// next page.
test.each([
  ["a page on its way is asked for again", "pending", [1, 2, 1, 2], undefined],
  ["one that failed waits for the customer", "failed", [1, 2, 1], "common_something_went_wrong"],
])("where the list is loaded again, %s", async (_, standing, pages, pageError) => {
  vi.spyOn(Alert, "alert").mockImplementation(() => undefined);
  const result = list();
  await answer(0, { items: ["a"], totalPages: 2 });
  act(() => void result.current.loadNextPage());
  if (standing === "failed") await act(async () => asked[1]?.reject());
  act(() => void result.current.load("REFRESHING"));
  await answer(2, { items: ["a"], totalPages: 2 });
  expect(asked.map(({ page }) => page)).toEqual(pages);
  expect(result.current.pageError).toBe(pageError);
});
