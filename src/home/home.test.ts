/*
 * Tests the chores of the home without rendering it: the start, the return from the background and
 * the game's tab. Each test builds a context from a fake navigator and a store that records what
 * is dispatched, then moves fake time and feeds in app states or navigation events. The selected
 * marketplace, the open payment and the last location error are shared by the whole module graph,
 * so tests put them back when they are done.
 */
import { afterEach, beforeEach, expect, test, vi } from "vitest";
import { providePlatform } from "../../platform";
import { fakeNavigator } from "../../shell/testing/fakeNavigator";
import { type FakePlatform, fakePlatform } from "../../shell/testing/fakes";
import { LocationProviderV2 } from "../address/LocationProviderV2";
import { links } from "../app/links";
import { connectLinks } from "../links/linkConnections";
import { Marketplace } from "../marketplace/Marketplace";
import { openPayment } from "../marketplace/openPayment";
import type { AppStore } from "../store/appStore";
import { HeaderNudgesUtil } from "../switcher/HeaderNudgesUtil";
import { startUp } from "./startUp";
import { watchAppState } from "./useForeground";
import { watchGameTab } from "./watchGameTab";

// Vitest lifts this above the imports, so the modules under test already get the stub when they
// load.
vi.mock("../device/ImageCache", () => ({ ImageCache: { preloadExperienceSwitcherImages: vi.fn() } }));

const nudge = vi.spyOn(HeaderNudgesUtil, "present").mockImplementation(() => undefined);

let phone: FakePlatform;
let dispatch = vi.fn();
let state = {};

/** The home of a customer who has signed in, in front of a store that only listens. */
function home() {
  // `getState` reads `state` when it is called, so a test may replace it later. `dispatch` is
  // taken over as it is now, which is why a home has to be built after `beforeEach` has made the
  // new mock.
  const store = { dispatch, getState: () => state } as unknown as AppStore;
  return { store, navigator: fakeNavigator() };
}
/**
 * The recorded actions of one type, in the order they were dispatched.
 */
const sent = (type: string) => dispatch.mock.calls.map(([action]) => action).filter((a) => a.type === type);

beforeEach(() => {
  vi.useFakeTimers();
  phone = fakePlatform();
  providePlatform(phone);
  dispatch = vi.fn();
  const tests = { zur_entrypoint_v2: { config: { enabled: 1 } }, zur_v2: { config: { enabled: 1 } } };
  state = { whoami: { data: {} }, customer: { status: "SIGNED_IN" }, settings: { abTests: tests } };
  // Drops the recorded calls but keeps the empty implementation.
  nudge.mockClear();
});
afterEach(() => {
  vi.useRealTimers();
  // Tests that choose no marketplace rely on this one.
  Marketplace._selectedMarketplace = "zarn";
});

test.each([
  ["food", 299, undefined],
  ["food", 300, true],
  ["zarn", 900, undefined],
] as const)("back in %s after %i seconds, the address is found anew: %s", (marketplace, away, isAnew) => {
  Marketplace._selectedMarketplace = marketplace;
  const change = watchAppState(home());
  change("inactive");
  vi.advanceTimersByTime(60_000);
  // The later of the two counts, until the refresh.
  change("background");
  // For 299 this is 297 seconds, and the 2 after the return make 299. Counted from `inactive` it
  // would be 359, past the 300 at which food expects a new address.
  vi.advanceTimersByTime(away * 1000 - 2000);
  change("active");
  vi.advanceTimersByTime(2000);
  // Comparing the whole list also proves that exactly one refresh was sent.
  expect(sent("WHOAMI_GET").map(({ isAppStarting }) => isAppStarting)).toEqual([isAnew]);
});

test("the refresh waits until a payment has closed", () => {
  const change = watchAppState(home());
  const close = openPayment.begin();
  change("background");
  change("active");
  vi.advanceTimersByTime(60_000);
  expect(sent("WHOAMI_GET")).toEqual([]);
  // No time passes after closing, so the refresh that was held back has to go out at once.
  close();
  expect(sent("WHOAMI_GET")).toHaveLength(1);
});

test.each([
  [false, 1],
  [true, 0],
])(
  "after an hour away the default marketplace opens, unless a payment is open: %s",
  async (isPaying, times) => {
    Marketplace._selectedMarketplace = "food";
    // `appSessionTime` is in seconds: an hour away is 3600 against 60, so the session of food is
    // long over.
    const experiences = [
      { name: "food", config: {}, switcherConfig: { appSessionTime: 60 } },
      { name: "zarn", config: {}, switcherConfig: { isDefault: true } },
    ];
    state = { ...state, whoami: { data: { experiences } } };
    // Replaced by a stub, so that only the wish to switch is counted and nothing really opens.
    const open = vi.spyOn(Marketplace, "switchToMarketplace").mockResolvedValue(undefined);
    Marketplace.setMarketplaceLastActiveTime();
    const change = watchAppState(home());
    // The open payment is shared state. It is closed at the end so that it doesn't hold back the
    // tests that follow; without a payment, closing does nothing.
    const close = isPaying ? openPayment.begin() : () => undefined;
    change("background");
    vi.advanceTimersByTime(3_600_000);
    change("active");
    await vi.advanceTimersByTimeAsync(0);
    expect(open).toHaveBeenCalledTimes(times);
    open.mockRestore();
    close();
  },
);

test("only the time away counts, not the time in the marketplace, nor a home that is built again", async () => {
  Marketplace._selectedMarketplace = "daily";
  const experiences = [
    { name: "daily", config: {}, switcherConfig: { appSessionTime: 1800 } },
    { name: "zarn", config: {}, switcherConfig: { isDefault: true } },
  ];
  state = { ...state, whoami: { data: { experiences } } };
  const open = vi.spyOn(Marketplace, "switchToMarketplace").mockResolvedValue(undefined);
  // Lets pending promises settle first, since the switch may be decided asynchronously.
  const opened = async () => {
    await vi.advanceTimersByTimeAsync(0);
    return open.mock.calls.length;
  };
  const pass = (seconds: number) => vi.advanceTimersByTime(seconds * 1000);
  const change = watchAppState(home());
  const leave = () => ["inactive", "background"].forEach(change);
  leave();
  pass(3600);
  // The app was ended meanwhile: this is its first home.
  startUp(home());
  expect(await opened()).toBe(1);
  change("active");
  await opened();
  // From here the count starts at zero again.
  open.mockClear();
  // These 3600 seconds are spent inside the app, so neither the rebuilt home nor the one second
  // away that follows may open another marketplace.
  pass(3600);
  startUp(home());
  leave();
  pass(1);
  change("active");
  expect(await opened()).toBe(0);
  leave();
  // One second more than the session of 1800, counted from this last leave alone.
  pass(1801);
  change("active");
  expect(await opened()).toBe(1);
  open.mockRestore();
});

test("the grocery cart loads again after the background, and not after a glance at a message", () => {
  Marketplace._selectedMarketplace = "daily";
  const change = watchAppState(home());
  for (const next of ["inactive", "active"]) change(next);
  expect(sent("GROCERY_CART_GET_DATA")).toHaveLength(0);
  // Only this round passes through `background`. The calls add up, so a single one at the end
  // means that the first round added none.
  for (const next of ["inactive", "background", "active"]) change(next);
  expect(sent("GROCERY_CART_GET_DATA")).toHaveLength(1);
});

test.each([
  [false, true, 1],
  [true, true, 0],
  [false, false, 0],
])("an invitation at the start (skipped: %s, home in front: %s)", (isSkipped, isVisible, shown) => {
  const context = home();
  startUp(context, isSkipped);
  // The home leaves after the start but before the timer is due, so being in front at the start is
  // not enough for an invitation.
  if (!isVisible) context.navigator.disappear();
  vi.advanceTimersByTime(501);
  expect(nudge).toHaveBeenCalledTimes(shown);
});

test("the food home asks for the place once it is in front, and not over what a link opens", () => {
  Marketplace._selectedMarketplace = "food";
  LocationProviderV2.lastErrorState = "denied";
  const context = home();
  // The names of the screens shown as overlays so far, in order.
  const asked = () =>
    context.navigator.showOverlay.mock.calls.map(([shown]) => (shown as { screen: string }).screen);
  // Makes the start look as if a link had just been followed, whose target then covers the home.
  Marketplace.linkFollowedAt = Date.now();
  startUp(context);
  vi.advanceTimersByTime(1000);
  context.navigator.disappear();
  vi.advanceTimersByTime(60_000);
  expect(asked()).toEqual([]);
  context.navigator.appear();
  // A link may also open a sheet, beneath which the home stays visible.
  const sheet = { componentId: "sheet", componentName: "zarn.Sheet" };
  phone.navigation.emit.screenAppeared(sheet);
  vi.advanceTimersByTime(60_000);
  expect(asked()).toEqual([]);
  phone.navigation.emit.screenDisappeared(sheet);
  // No further time is needed: the question has been waiting, and comes as soon as the sheet is
  // gone.
  vi.advanceTimersByTime(0);
  expect(asked()).toEqual(["zarn.FoodLocationDisabledScreen"]);
  LocationProviderV2.lastErrorState = undefined;
});

test("the game opens from its tab, and not while it is open", async () => {
  connectLinks(links);
  const { emit, showModal } = phone.navigation;
  const game = watchGameTab(home());
  const press = async (tabIndex: number) => {
    emit.tabPressed({ tabIndex, bottomTabsId: "", rootComponentIds: [] });
    await vi.advanceTimersByTimeAsync(0);
  };
  const screen = { componentId: "z", componentName: "zarn.ZURHomeScreen" };
  await press(1);
  emit.screenAppeared(screen);
  await press(2);
  // Covers both presses: the first tab is not the game's, and the second is pressed while the
  // game's screen is up.
  expect(showModal).not.toHaveBeenCalled();
  emit.screenDisappeared(screen);
  await press(2);
  expect(showModal).toHaveBeenCalledOnce();
  game.remove();
  await press(2);
  // The count stays at one, as the press after `remove` is no longer heard.
  expect(showModal).toHaveBeenCalledOnce();
});
