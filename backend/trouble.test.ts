// @vitest-environment node
import { expect, test, vi } from "vitest";
import { ask } from "./testing";

/**
 * Each call replaces the troubles still waiting. It and whoami use the same default visitor,
 * without which the trouble would wait for somebody else.
 */
const wish = (trouble: unknown) => ask("/trouble", { method: "POST", body: trouble });
const whoami = () => ask("/_svc/whoami-v1/whoami");

test("the next request to a path meets the trouble that was asked for, and the one after it none", async () => {
  // Only the first entry fits a GET. The second names POST and stays unused, so the next request
  // gets its 200.
  await wish({ "/whoami": 503, "POST /_svc/whoami-v1/whoami": "request" });
  expect(await whoami()).toMatchObject({ status: 503, data: { error: expect.any(String) } });
  expect((await whoami()).status).toBe(200);

  await wish({ whoami: "answer" });
  expect(await whoami()).toEqual({ status: 504, data: expect.stringContaining("<html>") });

  await wish({ whoami: "request" });
  await wish({});
  expect((await whoami()).status).toBe(200);
});

test("a late answer comes when the app has stopped waiting", async () => {
  // Has to come before the request, so that the backend's wait of 20 seconds runs on the fake
  // clock.
  vi.useFakeTimers();
  await wish({ whoami: "late" });
  const came = vi.fn();
  // Not awaited, as it can't settle until the clock is moved on: 19 seconds are too few, 21 are
  // enough.
  void whoami().then(came);
  await vi.advanceTimersByTimeAsync(19_000);
  expect(came).not.toHaveBeenCalled();
  await vi.advanceTimersByTimeAsync(2000);
  expect(came).toHaveBeenCalledWith(expect.objectContaining({ status: 200 }));
  vi.useRealTimers();
});

// An unknown word, a status below 400, an empty ending, which would fit every path, and a list in
// place of a record.
test.each([[{ whoami: "nonsense" }], [{ whoami: 200 }], [{ "": "answer" }], [["answer"]]])(
  "%j is no trouble",
  async (trouble) => {
    expect((await wish(trouble)).status).toBe(400);
  },
);
