/*
 * Drives ZatSdk with a fake axios adapter and fake timers, so that batches and delays run without
 * a network. Each POST lands in `batches` and then waits for `answer`, which a test swaps to make
 * the host fail or stay silent. With one-letter event names, `sent()` shows a batch as a string
 * such as "abcde".
 */
import axios, { type InternalAxiosRequestConfig } from "axios";
import { beforeEach, expect, test, vi } from "vitest";
import { providePlatform } from "../../platform";
import { fakePlatform } from "../../shell/testing/fakes";
import { type TrackerEvent, type TrackerOptions, ZatSdk } from "./zatSdk";

const HOST = "https://track.zarn.example";

/** The batches that reached the host, and how it answers the next ones. */
let batches: TrackerEvent[][];
let answer: () => Promise<unknown>;

axios.defaults.adapter = async (request: InternalAxiosRequestConfig) => {
  // The GET to /init passes through here too and is answered without being recorded.
  if (request.method === "post") {
    expect(request).toMatchObject({ url: `${HOST}/track/v2/`, timeout: 10_000 });
    expect(request.headers.getContentType()).toContain("json");
    batches.push(JSON.parse(request.data));
    await answer();
  }
  return { data: {}, status: 204, statusText: "", headers: {}, config: request };
};

beforeEach(() => {
  // The clock must be fake before a tracker exists: its constructor reads the time and init()
  // starts intervals.
  vi.useFakeTimers({ now: 1_700_000_000_000 });
  providePlatform(fakePlatform());
  batches = [];
  answer = async () => undefined;
});

function start(options?: TrackerOptions): ZatSdk {
  const tracker = new ZatSdk();
  tracker.init(HOST, "zarn", "visitor-1", "en-ae", "ios", options);
  return tracker;
}

/**
 * Even with no time to pass, this lets pending promises run, which the tracker's queue needs
 * before it posts.
 */
const settle = (time = 0) => vi.advanceTimersByTimeAsync(time);
const sent = () => batches.map((batch) => batch.map(({ ev }) => ev).join(""));
const trackAll = (tracker: ZatSdk, events: string) => {
  for (const event of events) tracker.track(event);
};

test("the fifth event sends the batch, the timer sends the rest, each event once", async () => {
  const tracker = start();
  trackAll(tracker, "abcdef");
  await settle();
  expect(sent()).toEqual(["abcde"]);
  await settle(2000);
  expect(sent()).toEqual(["abcde", "f"]);
  await settle(10_000);
  expect(sent()).toEqual(["abcde", "f"]);
});

test("an event after a pause leaves at once, with what waited", async () => {
  const tracker = start();
  await settle(1500);
  tracker.track("a");
  await settle();
  // Moves the clock without firing timers: 1500 + 600 = 2100 ms since the tracker was created is
  // over 2000, so "b" itself triggers the batch, not the interval.
  vi.setSystemTime(Date.now() + 600);
  tracker.track("b");
  await settle();
  expect(sent()).toEqual(["ab"]);
});

test("a record holds who, where and when, without empty entries", async () => {
  const tracker = start({ bufferLimit: 1 });
  await settle();
  tracker.updateCustomerCode("c-1");
  tracker.track("search", {
    q: "oud",
    page: 0,
    isAd: false,
    sku: "",
    curl: null,
    ix: undefined,
    wn: "undefined",
  });
  // The search event copied "c-1" when it was tracked, so only the next record goes without a uid.
  tracker.updateCustomerCode(null);
  tracker.updateLocale("ar-ae");
  tracker.track("signout");
  await settle();
  const [[search], [signout]] = batches as [[TrackerEvent], [TrackerEvent]];
  // The order matches how a record is built: its own three keys, then the identity, with uid last
  // because it is added after init().
  expect(Object.keys(search)).toEqual(["em", "ev", "ts", "pc", "vid", "lo", "pf", "d", "uid"]);
  expect(search).toMatchObject({
    em: { q: "oud", page: 0, isAd: false },
    ts: 1_700_000_000_000,
    vid: "visitor-1",
    uid: "c-1",
    d: { dm: "Apple iPhone 15", dos: "ios 17.4", idfa: "ad-1", idfv: "vendor-1" },
  });
  expect(Object.keys(search.em)).toHaveLength(3);
  expect(signout).toMatchObject({ lo: "ar-ae" });
  expect(signout).not.toHaveProperty("uid");
});

test("a batch that fails is dropped; what was tracked meanwhile leaves after it", async () => {
  let fail = () => {};
  // `fail` gets its real function only once a post is waiting, which lets the test choose when the
  // host gives up.
  answer = () => new Promise((_, reject) => (fail = () => reject(new Error("timeout"))));
  const tracker = start();
  trackAll(tracker, "abcdefg");
  await settle(9000);
  expect(sent()).toEqual(["abcde"]);
  // Must be set before the failure, as the flushes that queued up behind the first post send "fg"
  // right after it.
  answer = async () => undefined;
  fail();
  await settle(2000);
  expect(sent()).toEqual(["abcde", "fg"]);
});

test("an event that can't be written does not hold up later ones", async () => {
  const tracker = start({ bufferLimit: 1 });
  const circle: Record<string, unknown> = {};
  // The circle makes JSON serialisation throw inside the post; the batch of one is then dropped
  // like any other failure.
  circle.self = circle;
  tracker.track("a", { circle });
  tracker.track("b");
  await settle();
  expect(sent()).toEqual(["b"]);
});

test.each([
  [undefined, 5],
  [3, 3],
  [9, 5],
  [0, 1],
  ["2", 5],
  [2.5, 5],
])("with a limit of %j a batch holds %i", async (bufferLimit, size) => {
  trackAll(start({ bufferLimit }), "abcdefghij");
  await settle();
  expect(batches[0]).toHaveLength(size);
});

test("before a restart the waiting events leave, but a slow network holds it up for a second only", async () => {
  const tracker = start();
  tracker.track("a");
  // The fake clock stands still here, so it is the post that ends this wait and not the one-second
  // limit.
  await tracker.sendNow();
  expect(sent()).toEqual(["a"]);

  answer = () => new Promise(() => {});
  tracker.track("b");
  const restart = vi.fn();
  void tracker.sendNow().then(restart);
  await settle(999);
  expect(restart).not.toHaveBeenCalled();
  await settle(1);
  expect(restart).toHaveBeenCalled();
});
