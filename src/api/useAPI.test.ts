/*
 * Renders the hook over fake fetches and reads its result by position: data, state, error, mounted
 * and reload. The tests follow one load through to its answer, then let loads overlap, and last
 * look at initial data and nulls.
 */
import { act, renderHook, waitFor } from "@testing-library/react";
import { expect, test, vi } from "vitest";
import { useAPI } from "./useAPI";

test("loads on mount; a reload keeps the data until the answer, and a failure says why", async () => {
  const fetch = vi.fn(async (page: number) => ({ data: { page } }));
  const { result, unmount } = renderHook(() => useAPI(fetch, 1));
  await waitFor(() => expect(result.current.slice(0, 3)).toEqual([{ page: 1 }, "SUCCESS", ""]));

  fetch.mockRejectedValueOnce({ response: { status: 500, data: { message: "Closed" } } });
  let reloading: Promise<void> | undefined;
  // The promise is carried out of `act` unawaited, so that the state in the middle of the reload
  // can be seen.
  act(() => {
    reloading = result.current[4]();
  });
  expect(result.current.slice(0, 2)).toEqual([{ page: 1 }, "LOADING"]);
  await act(async () => reloading);
  expect(result.current.slice(0, 3)).toEqual([{ page: 1 }, "ERROR", "Closed"]);

  unmount();
  // After unmounting, `reload` returns before it fetches. The two calls are the one on mount and
  // the one that failed.
  await result.current[4]();
  expect(fetch).toHaveBeenCalledTimes(2);
});

test("other parameters load anew, and a slower answer for the old ones changes nothing", async () => {
  const answers = new Map<string, (answer: { data: string }) => void>();
  const fetch = vi.fn(
    ({ sort }: { sort: string }) => new Promise<{ data: string }>((resolve) => answers.set(sort, resolve)),
  );
  const { result, rerender } = renderHook(({ sort }) => useAPI(fetch, { sort }), {
    initialProps: { sort: "newest" },
  });
  // A new object with the same content gives the same JSON text, so this asks for nothing. The two
  // calls belong to "newest" and "cheapest".
  rerender({ sort: "newest" });
  rerender({ sort: "cheapest" });
  expect(fetch).toHaveBeenCalledTimes(2);
  await act(async () => answers.get("cheapest")?.({ data: "cheap" }));
  // This load had turn 1 and the hook is at turn 2 by now, so the late answer is dropped.
  await act(async () => answers.get("newest")?.({ data: "new" }));
  expect(result.current.slice(0, 2)).toEqual(["cheap", "SUCCESS"]);
});

test("initial data stands for the first load only, unless it is empty", async () => {
  const fetch = vi.fn(async () => ({ data: ["server"] }));
  const given = renderHook(() => useAPI(fetch, undefined, ["given"]));
  expect(given.result.current.slice(0, 2)).toEqual([["given"], "SUCCESS"]);
  expect(fetch).not.toHaveBeenCalled();
  // The given data has used up the first load; an explicit reload goes to the server.
  await act(async () => given.result.current[4]());
  expect(given.result.current[0]).toEqual(["server"]);
  const empty = renderHook(() => useAPI(fetch, undefined, []));
  await waitFor(() => expect(empty.result.current[0]).toEqual(["server"]));
});

test("what the server sent as null is missing", async () => {
  const answer = { chosen: [null, "a"], options: [{ name: null, code: "a" }] };
  const { result } = renderHook(() => useAPI(async () => ({ data: answer }), undefined));
  await waitFor(() => expect(result.current[0]).toEqual({ chosen: ["a"], options: [{ code: "a" }] }));
});
