import { act, renderHook, waitFor } from "@testing-library/react";
import { expect, test, vi } from "vitest";
import { useAPI } from "./useAPI";

test("loads on mount; a reload keeps the data until the answer, and a failure says why", async () => {
  const fetch = vi.fn(async (page: number) => ({ data: { page } }));
  const { result, rerender, unmount } = renderHook(({ page }) => useAPI(fetch, page), {
    initialProps: { page: 1 },
  });
  await waitFor(() => expect(result.current.slice(0, 3)).toEqual([{ page: 1 }, "SUCCESS", ""]));

  rerender({ page: 2 });
  fetch.mockRejectedValueOnce({ response: { status: 500, data: { message: "Closed" } } });
  let reloading: Promise<void> | undefined;
  act(() => {
    reloading = result.current[4]();
  });
  expect(result.current.slice(0, 2)).toEqual([{ page: 1 }, "LOADING"]);
  await act(async () => reloading);
  expect(result.current.slice(0, 3)).toEqual([{ page: 1 }, "ERROR", "Closed"]);
  expect(fetch).toHaveBeenLastCalledWith(1);

  unmount();
  await result.current[4]();
  expect(fetch).toHaveBeenCalledTimes(2);
});

test("initial data is shown and never fetched, unless it is empty", async () => {
  const fetch = vi.fn(async () => ({ data: ["server"] }));
  const given = renderHook(() => useAPI(fetch, undefined, ["given"]));
  await act(async () => given.result.current[4]());
  expect(given.result.current.slice(0, 2)).toEqual([["given"], "SUCCESS"]);
  expect(fetch).not.toHaveBeenCalled();
  const empty = renderHook(() => useAPI(fetch, undefined, []));
  await waitFor(() => expect(empty.result.current[0]).toEqual(["server"]));
});
