/*
 * Follows a StreamingAccess through its life against a fake server and fake timers: renewal, odd
 * intervals, refusals and answers that come too late. The helper below collects the reported
 * states and events in shared lists, which are emptied before each test. Time moves only when a
 * test advances it, so the number of requests shows exactly when a renewal took place.
 */
import { afterEach, beforeEach, expect, test, vi } from "vitest";
import { fakeServer, Refused, silence } from "../../../../shell/testing/fakeServer";
import { type AccessState, StreamingAccess } from "./StreamingAccess";

let states: AccessState[];
let events: string[];
let server: ReturnType<typeof fakeServer>;

beforeEach(() => {
  vi.useFakeTimers();
  states = [];
  events = [];
  server = fakeServer({ token: { token: "a" } });
});
afterEach(() => {
  vi.useRealTimers();
});

/**
 * Waits for the first answer, so the timer for the first renewal is already running when a test
 * receives the object.
 */
const open = async (interval?: number) => {
  const access = new StreamingAccess(interval, {
    onChange: (state) => states.push(state),
    onRefusal: (event) => events.push(event),
  });
  await access.getCookie();
  return access;
};
const last = () => states.at(-1);

test("the token is renewed unseen, at the pace that the answers set, until the player is gone", async () => {
  const access = await open();
  server.replies.token = { token: "b", tokenRefreshIntervalV2: 1000 };
  await vi.advanceTimersByTimeAsync(59_999);
  expect(server.asked).toHaveLength(1);
  // Requests go out at 60 000 ms and, at the new pace of 1000, at 61 000: three with the first.
  await vi.advanceTimersByTimeAsync(1001);
  expect(server.asked).toHaveLength(3);
  server.replies.token = { token: "c", tokenRefreshIntervalV2: 0 };
  await vi.advanceTimersByTimeAsync(2000);
  // An interval of 0 is not taken, so the pace of 1000 goes on, with requests at 62 000 and 63
  // 000.
  expect([access.token, server.asked.length]).toEqual(["c", 5]);
  // The first state is the loading one; from then on renewals must not bring it back, or the
  // player would give way to the loader.
  expect(new Set(states.slice(1).map(({ status }) => status))).toEqual(new Set(["SUCCESS"]));
  access.end();
  await vi.advanceTimersByTimeAsync(60_000);
  expect(server.asked).toHaveLength(5);
});

// The value is tried both as the first interval and in an answer. 3 000 000 000 is beyond the 2
// 147 483 647 ms that a timer can hold and would fire at once.
test.each([3_000_000_000, -5, "1000"])("an interval of %j leaves the one in force", async (odd) => {
  await open(odd as number);
  server.replies.token = { token: "b", tokenRefreshIntervalV2: odd };
  await vi.advanceTimersByTimeAsync(60_000);
  expect(server.asked).toHaveLength(2);
  await vi.advanceTimersByTimeAsync(59_999);
  expect(server.asked).toHaveLength(2);
});

test.each([
  [new Refused("", 400), "multiple_devices", "rsl_video_screen_limit"],
  [new Refused("", 401), "subscription", "rsl_video_subscription_invalid"],
  [new Refused("", 403), "login", "rsl_video_login_error"],
  [new Refused("", 500), "general", "rsl_video_error"],
  [silence, "general", "rsl_video_error"],
])(
  "a refused renewal (%#) ends in %s, and nothing is asked before the customer acts",
  async (no, type, event) => {
    const access = await open(1000);
    server.replies.token = no;
    await vi.advanceTimersByTimeAsync(60_000);
    // The refusal comes after 1000 ms; the other 59 seconds bring no further request.
    expect(server.asked).toHaveLength(2);
    expect([last(), events]).toEqual([{ status: "ERROR", errorType: type }, [event]]);
    server.replies.token = { token: "b" };
    access.restart(true);
    await vi.advanceTimersByTimeAsync(0);
    expect(last()).toEqual({ status: "SUCCESS" });
  },
);

test("an answer that comes after the player has gone changes nothing", async () => {
  let answer: (value: object) => void = () => undefined;
  server.replies.token = () => new Promise((resolve) => (answer = resolve));
  const opened = open();
  await vi.advanceTimersByTimeAsync(0);
  const access = new StreamingAccess(undefined, { onChange: () => undefined, onRefusal: () => undefined });
  const waiting = access.getCookie();
  await vi.advanceTimersByTimeAsync(0);
  // The request is still under way here, so its answer meets a number that is no longer the
  // latest.
  access.end();
  answer({ token: "late" });
  await waiting;
  expect(access.token).toBeUndefined();
  await vi.advanceTimersByTimeAsync(120_000);
  // One request from each of the two objects, and no timer from the late answer.
  expect(server.asked).toHaveLength(2);
  void opened;
});
