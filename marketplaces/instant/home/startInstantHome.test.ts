/*
 * Runs the start of the instant home against a fake phone, server and navigator, with the clock in
 * the tests' hands. Most cases go through start, which lets the first requests settle and then
 * reads which overlays were shown, in order. The callbacks handed to those screens are called by
 * hand to play the customer. The last cases cover the return to the app and the pause between two
 * offers of the membership.
 */
import { AppState } from "react-native";
import { afterEach, beforeEach, expect, test, vi } from "vitest";
import { providePlatform } from "../../../platform";
import { fakeNavigator } from "../../../shell/testing/fakeNavigator";
import { fakeServer, Refused } from "../../../shell/testing/fakeServer";
import { type FakePlatform, fakePlatform } from "../../../shell/testing/fakes";
import { followUncaught } from "../../../shell/testing/followUncaught";
import { AnalyticsZAT } from "../../../src/analytics/AnalyticsZAT";
import { configureStore } from "../../../src/app/configureStore";
import { Marketplace } from "../../../src/marketplace/Marketplace";
import { openPayment } from "../../../src/marketplace/openPayment";
import { InstantVIPCartOverlayUtil } from "../cart/InstantVIPCartOverlayUtil";
import { startInstantHome } from "./startInstantHome";

const track = vi.spyOn(AnalyticsZAT, "track").mockImplementation(() => undefined);
let phone: FakePlatform;
/**
 * Kept out here so that afterEach can stop the home even when a test fails halfway. The membership
 * rows start no home and so call an earlier stop once more, which it has to bear.
 */
let stop: () => void = () => undefined;

beforeEach(() => {
  vi.useFakeTimers();
  vi.setSystemTime("2026-03-05T12:00:00Z");
  phone = fakePlatform();
  providePlatform(phone);
  // The chosen marketplace is static and outlives a test, so afterEach sets it back.
  Marketplace._selectedMarketplace = "zarninstant";
  track.mockClear();
});
afterEach(() => {
  stop();
  vi.useRealTimers();
  Marketplace._selectedMarketplace = "zarn";
});

/** What each screen is given to call back with is its own. */
interface Opened {
  screen: string;
  passProps: Record<string, (value?: unknown) => void>;
}

/**
 * Joins the arguments of all calls into one list. That gives one entry a call only because these
 * methods are called with a single request object.
 */
const openedBy = (open: { mock: { calls: unknown[][] } }) => open.mock.calls.flat() as Opened[];
/**
 * The props of the screen opened last, or an empty object if none was, in which case the optional
 * calls in the tests do nothing.
 */
const givenTo = (open: Parameters<typeof openedBy>[0]): Opened["passProps"] =>
  openedBy(open).at(-1)?.passProps ?? {};

const onboarding = { onboardingKey: "k1", popUp: { title: "New" } };

async function start(callout: unknown) {
  const server = fakeServer({ "rating-callout": callout, "instant/config": { account: {}, onboarding } });
  const navigator = fakeNavigator();
  // The real store's dispatch is used here; the test about coming back passes a mock instead, to
  // count actions.
  stop = startInstantHome(navigator, configureStore().dispatch);
  const wait = (time = 3000) => vi.advanceTimersByTimeAsync(time);
  // Three seconds of fake time let the answers arrive and the queue show its first overlay before
  // a test looks.
  await wait();
  const overlays = () => openedBy(navigator.showOverlay);
  const shown = () => overlays().map(({ screen }) => screen.replace("zarn.Instant", ""));
  const last = () => givenTo(navigator.showOverlay);
  return { server, navigator, wait, shown, last };
}

test.each([
  ["there is none", {}],
  ["it can't be asked for", new Refused("Closed", 500)],
])("what is new is told, and only once, where %s to rate", async (_, callout) => {
  // Both rows must end alike: an empty answer and a refused request each let the queue go on to
  // the onboarding.
  const first = await start(callout);
  expect(first.shown()).toEqual(["FeatureOnboardingScreen"]);
  expect(first.last()).toMatchObject(onboarding);
  stop();
  // The second start has a new server, navigator and store but the same phone, as beforeEach makes
  // a new one only between rows. Nothing may be shown again.
  expect((await start(callout)).shown()).toEqual([]);
});

test("what is new waits until the last order is rated or put off", async () => {
  const { server, shown, last, wait } = await start({ orderNr: "N1", title: "How was it?" });
  expect(shown()).toEqual(["OrderRatingCalloutScreen"]);
  // Dismissing without a star counts as putting off: it is tracked with no star, and the server is
  // asked once to hide the callout.
  last().onDismiss?.();
  await wait(0);
  expect(shown()).toEqual(["OrderRatingCalloutScreen", "FeatureOnboardingScreen"]);
  expect(track).toHaveBeenCalledExactlyOnceWith("cancel_rating", {
    oid: "N1",
    lc: "rating_callout",
    star: undefined,
  });
  expect(server.asked.filter((path) => path.endsWith("hide-rating-callout"))).toHaveLength(1);
});

test("a star leads to the form, the thanks, and then to what is new", async () => {
  const { server, navigator, shown, last, wait } = await start({ orderNr: "N1" });
  const callout = last();
  callout.onStarPress?.(4);
  // The callout also closes after a star was pressed. That must not count as putting off, which
  // the last line checks: nothing tracked and no request to hide.
  callout.onDismiss?.();
  const form = givenTo(navigator.showModal);
  expect(form).toMatchObject({ location: "rating_callout", orderNumber: "N1", selectedRating: 4 });
  form.onRatingSubmitSuccess?.({ title: "Thanks" });
  // A whole minute passes to show that the thanks hold the queue until onLeave, not until some
  // timer runs out.
  await wait(60_000);
  expect(shown()).toEqual(["OrderRatingCalloutScreen", "OrderRatingSuccessScreen"]);
  last().onLeave?.();
  await wait(0);
  expect(shown().at(-1)).toBe("FeatureOnboardingScreen");
  expect([track.mock.calls, server.asked.filter((path) => path.includes("hide"))]).toEqual([[], []]);
});

test("who closes the form while the rating is on its way goes on to what is new, and is left alone", async () => {
  const { navigator, shown, last, wait } = await start({ orderNr: "N1" });
  last().onStarPress?.(4);
  const form = givenTo(navigator.showModal);
  // The form closes first and the success comes later. Closing has already let the queue go on, so
  // the late success must not bring up the thanks.
  form.onModalClose?.();
  await wait(0);
  form.onRatingSubmitSuccess?.({ title: "Thanks" });
  await wait();
  expect(shown()).toEqual(["OrderRatingCalloutScreen", "FeatureOnboardingScreen"]);
});

test("where the form can't be shown the phone hears of it, and what is new follows", async () => {
  const uncaught = followUncaught();
  const { navigator, shown, last, wait } = await start({ orderNr: "N1" });
  const failure = new Error("offline");
  // Only the next showModal fails. The queue must still move on, and the error must reach the
  // handler of uncaught errors instead of being lost.
  navigator.showModal.mockRejectedValueOnce(failure);
  last().onStarPress?.(4);
  await wait(0);
  expect(shown().at(-1)).toBe("FeatureOnboardingScreen");
  expect(uncaught.mock.calls.map(([first]) => first)).toEqual([failure]);
});

test("who comes back to the app gets the shop's settings anew after 2 seconds, once no payment is open", async () => {
  const listen = vi.spyOn(AppState, "addEventListener");
  const dispatch = vi.fn();
  fakeServer({});
  stop = startInstantHome(fakeNavigator(), dispatch);
  // Plays the return to the app by calling the listener that was registered last with "active".
  const comeBack = () => listen.mock.lastCall?.[1]("active");
  // Counts by type, since the start dispatches other actions too, such as the one for the cart.
  const asked = () => dispatch.mock.calls.flat().filter(({ type }) => type === "WHOAMI_GET").length;
  comeBack();
  // 1900 ms are too early, and the 100 ms after them make up the 2 seconds.
  await vi.advanceTimersByTimeAsync(1900);
  expect(asked()).toBe(0);
  await vi.advanceTimersByTimeAsync(100);
  expect(asked()).toBe(1);
  // With a payment open the 2 seconds pass and the count stays at 1. Closing it sends the held
  // request at once, without another wait, so the count is 2.
  const close = openPayment.begin();
  comeBack();
  await vi.advanceTimersByTimeAsync(2000);
  expect(asked()).toBe(1);
  close();
  expect(asked()).toBe(2);
});

const HOUR = 3_600_000;
// Each row gives the hours since the last offer, the pause in hours and whether the offer shows.
// Rows two and three leave the pause out and enclose its default: 48.004 hours are 48 h 14.4 s and
// still too soon, 48.0101 are 48 h 36.4 s and enough. A pause of null lets the offer show after
// only 72 seconds.
test.each<[string, number | undefined, number | null | undefined, boolean]>([
  ["never shown before", undefined, 48, true],
  ["48.004 hours ago", 48.004, undefined, false],
  ["48.01 hours ago", 48.0101, undefined, true],
  ["a minute ago, without a pause", 0.02, null, true],
])("the membership is offered over the cart: %s", async (_, hours, interval, isShown) => {
  const { ASYNC_STORAGE_KEY: key, present } = InstantVIPCartOverlayUtil;
  if (hours !== undefined)
    await phone.storage.setItem(key, new Date(Date.now() - hours * HOUR).toISOString());
  const navigator = fakeNavigator();
  const details = { title: "One" };
  // Two calls at once may show one overlay at most; Number turns the expected true or false into 1
  // or 0.
  await Promise.all([present(navigator, interval, details, 20), present(navigator, interval, details, 20)]);
  expect(navigator.showOverlay).toHaveBeenCalledTimes(Number(isShown));
  if (!isShown) return;
  // The time is stored with minutes and seconds at zero. The hour and offset are left open because
  // they depend on the time zone of the machine.
  expect(await phone.storage.getItem(key)).toMatch(/^2026-03-05T\d\d:00:00[+-]\d\d:\d\d$/);
  const passProps = givenTo(navigator.showOverlay);
  expect(passProps).toMatchObject({ modalDetails: details, orderSubtotal: 20 });
  passProps.onDismiss?.();
  await present(navigator, 0, {}, 20);
  expect(navigator.showOverlay).toHaveBeenCalledOnce();
});
