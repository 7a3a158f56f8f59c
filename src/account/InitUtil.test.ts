/*
 * Runs the gate in `InitUtil` against a store that never changes and a navigator that only records
 * what it is asked to open. `hold` sets up the state for a case, and `opened` and `passed` read
 * back which screens were requested and with which props. Since no reducer or saga answers, the
 * tests play the server and the screens themselves by calling the callbacks found in the actions
 * and props. The last tests cover the reload after a change of place and the choice of coordinates
 * for the instant marketplace.
 */
import { Alert } from "react-native";
import { legacy_createStore, type UnknownAction } from "redux";
import { afterEach, beforeEach, describe, expect, test, vi } from "vitest";
import { providePlatform } from "../../platform";
import { fakePlatform } from "../../shell/testing/fakes";
import type { AddressData } from "../address/AddressData";
import { EventEmitter } from "../links/EventEmitter";
import { Marketplace } from "../marketplace/Marketplace";
import type { MarketplaceKey } from "../marketplace/MarketplaceContext";
import type { Experience } from "../marketplace/WhoamiData";
import type { OpenRequest, ScreenNavigator } from "../navigation/ScreenNavigator";
import type { AppState } from "../store/AppState";
import { appStore } from "../store/appStore";
import { CustomerState, ScreenState } from "../store/states";
import { InitUtil } from "./InitUtil";

const verified: AddressData = { id: 1, requiresPhoneVerification: true, isPhoneVerified: true };
/**
 * Differs from `verified` in the one flag that makes the gate ask for a phone.
 */
const unverified: AddressData = { id: 2, requiresPhoneVerification: true, isPhoneVerified: false };

/**
 * Actions recorded since the last `hold`. The address action carries its callback as `onSuccess`,
 * the whoami action as `success`, hence both in the type.
 */
let dispatched: (UnknownAction & { onSuccess?: (value?: unknown) => void; success?: () => void })[] = [];

/**
 * What a case may vary. The defaults in `hold` describe a signed-in customer with a loaded but
 * empty address book and no phone.
 */
interface Held {
  status?: CustomerState;
  addresses?: AddressData[];
  isLoaded?: boolean;
  phone?: string;
  experiences?: Partial<Experience>[];
}

/**
 * Puts a new store in `appStore`. Its reducer returns the same state whatever is dispatched, so a
 * test sees no effect of an action beyond its entry in `dispatched`.
 */
function hold({
  status = CustomerState.SIGNED_IN,
  addresses = [],
  isLoaded = true,
  phone = "",
  experiences = [],
}: Held = {}) {
  const state = {
    customer: { status, primaryPhoneNumber: phone },
    address: { addresses, screenState: isLoaded ? ScreenState.SUCCESS : ScreenState.DEFAULT },
    settings: { abTests: {} },
    whoami: { data: { experiences }, selectedPin: { lat: 7, lng: 8 } },
  } as unknown as AppState;
  dispatched = [];
  appStore.set(
    legacy_createStore((_: AppState | undefined, action) => {
      dispatched.push(action);
      return state;
    }),
  );
  // Redux dispatches an action of its own while it creates a store. Dropping it makes the first
  // entry the first action of the code under test.
  dispatched = [];
}

const showModal = vi.fn(async (_request: OpenRequest): Promise<unknown> => undefined);
const navigator = { showModal } as unknown as ScreenNavigator;
const [retry, onComplete] = [vi.fn(), vi.fn()];
const opened = () => showModal.mock.calls.map(([{ screen }]) => screen);
/**
 * Reads the props of the latest modal, so it must be called after the modal was opened and again
 * after the next one.
 */
const passed = () => showModal.mock.lastCall?.[0].passProps as Record<string, (...values: unknown[]) => void>;

// The fake clock has to be in place before the gate runs, because it opens its modals through
// `setTimeout`. The marketplace is static state that the reload test changes, so it is set back
// here.
beforeEach(() => {
  vi.useFakeTimers();
  vi.clearAllMocks();
  providePlatform(fakePlatform());
  Marketplace._selectedMarketplace = "zarn";
});
afterEach(() => vi.useRealTimers());

describe("before an order", () => {
  // Each row gives a name, the held state, the gate's options, the screens expected and the
  // arguments of each completion. `[[true]]` means one call with true, and `[]` means no call at
  // all.
  test.each<[string, Held, { checkPrimaryNumber?: boolean }, string[], unknown[][]]>([
    ["nothing is missing", { addresses: [verified] }, {}, [], [[true]]],
    [
      "the address has no verified phone",
      { addresses: [unverified] },
      {},
      ["zarn.PhoneVerificationScreen"],
      [],
    ],
    [
      "the customer's own phone is enough",
      { addresses: [unverified], phone: "5" },
      { checkPrimaryNumber: true },
      [],
      [[true]],
    ],
    [
      "the customer has no phone",
      { addresses: [verified] },
      { checkPrimaryNumber: true },
      ["zarn.PhoneVerificationScreen"],
      [],
    ],
    ["there is no address", {}, {}, ["zarn.AddressMapScreen"], []],
    ["nobody is signed in", { status: CustomerState.SIGNED_OUT }, {}, ["zarn.SignInScreen"], []],
  ])("%s", (_, state, options, screens, completions) => {
    hold(state);
    InitUtil.handleRequiredInfo(navigator, retry, onComplete, options);
    // Exactly the delay of the gate's modals, so those that are due have opened by the next line.
    vi.advanceTimersByTime(800);
    expect(opened()).toEqual(screens);
    expect(onComplete.mock.calls).toEqual(completions);
  });

  test("the action starts over after a sign-in", () => {
    hold({ status: CustomerState.SIGNED_OUT });
    InitUtil.handleRequiredInfo(navigator, retry, onComplete);
    // The clock hasn't moved here: the sign-in screen is requested at once, unlike the address and
    // phone screens.
    passed().onSuccess?.();
    expect([retry.mock.calls.length, onComplete.mock.calls.length]).toEqual([1, 0]);
  });

  test("the address book is loaded first, and a failure stops the action", () => {
    hold({ isLoaded: false });
    const alert = vi.spyOn(Alert, "alert").mockImplementation(() => {});
    InitUtil.handleRequiredInfo(navigator, retry, onComplete);
    // With the address book not loaded, the first action must be the request for it. Its two
    // callbacks are then called by hand, first the failure and then the success.
    const [load] = dispatched as unknown as {
      onSuccess(list: AddressData[]): void;
      onFailure(e: unknown): void;
    }[];
    load?.onFailure({ request: {} });
    expect(alert).toHaveBeenCalledWith("generic_error_title", "common_request_failed");
    expect(onComplete).not.toHaveBeenCalled();
    load?.onSuccess([verified]);
    expect(onComplete).toHaveBeenCalledWith(true);
  });

  // The empty address book leads to the map, which gets the held pin 7, 8 as latitude and
  // longitude. The address it reports is unverified, so a second delay later the phone screen
  // follows.
  test("a first address made on the map goes through the phone check too", () => {
    hold();
    InitUtil.handleRequiredInfo(navigator, retry, onComplete);
    vi.advanceTimersByTime(800);
    expect(passed().location).toEqual({ latitude: 7, longitude: 8 });
    passed().onCreateAddress?.([unverified]);
    vi.advanceTimersByTime(800);
    expect(opened()).toEqual(["zarn.AddressMapScreen", "zarn.PhoneVerificationScreen"]);
    passed().onVerify?.();
    // One completion without arguments. It can be checked right away because in zarn `onVerify`
    // awaits nothing before it completes and reloads the addresses.
    expect(onComplete.mock.calls).toEqual([[]]);
    expect(dispatched.map(({ type }) => type)).toEqual(["ADDRESSES_GET"]);
  });

  // The held customer has no phone, so the gate asks for one although the address is verified.
  // Verifying it only sends requests, and the completion waits for the whoami callback.
  test("a new phone of the customer counts once whoami knows it", () => {
    hold({ addresses: [verified] });
    InitUtil.handleRequiredInfo(navigator, retry, onComplete, { checkPrimaryNumber: true });
    vi.advanceTimersByTime(800);
    passed().onVerify?.();
    expect(onComplete).not.toHaveBeenCalled();
    dispatched.find(({ type }) => type === "WHOAMI_GET")?.success?.();
    expect(onComplete).toHaveBeenCalledWith(true);
  });
});

// Each row gives a marketplace and the actions expected from it. `isFirst` turns `_isDailyV2` off,
// and daily then reloads `CART_GET_DATA` instead of its grocery cart. For money nothing is
// dispatched, yet both events are still heard.
test.each<[MarketplaceKey, string[], isFirst?: boolean]>([
  ["zarn", ["CART_GET_DATA"]],
  ["daily", ["GROCERY_CART_GET_DATA"]],
  ["daily", ["CART_GET_DATA"], true],
  ["zarninstant", ["INSTANT_CART_GET_DATA"]],
  ["food", ["FOOD_FAVORITES_CODES_GET"]],
  ["money", []],
])("a new place reloads what depends on it in %s", (key, types, isFirst = false) => {
  hold();
  Marketplace._selectedMarketplace = key;
  Marketplace._isDailyV2 = !isFirst;
  const heard = vi.fn();
  const subscriptions = [EventEmitter.onCatalogReload(heard), EventEmitter.onRestaurantReload(heard)];
  InitUtil.triggerCartAndCatalogReload();
  // Removed before the assertions, so a failing row can't leave its listeners behind for the next
  // one.
  for (const subscription of subscriptions) subscription.remove();
  expect(dispatched.map(({ type }) => type)).toEqual(types);
  expect(heard).toHaveBeenCalledTimes(2);
});

// Goes down the order of preference: the instant entry's own address 3, 4, then the address 1, 2
// of the selected zarn, and with no experiences at all the selected pin 7, 8.
test("the instant marketplace has a place of its own, else that of the selected one", () => {
  const selected = { name: "zarn", selectedAddress: { lat: 1, lng: 2 } };
  hold({ experiences: [selected, { name: "zarninstant", selectedAddress: { lat: 3, lng: 4 } }] });
  expect(InitUtil.getInstantSavedLatLng()).toEqual({ lat: 3, lng: 4 });
  hold({ experiences: [selected, { name: "zarninstant" }] });
  expect(InitUtil.getInstantSavedLatLng()).toEqual({ lat: 1, lng: 2 });
  hold();
  expect(InitUtil.getInstantSavedLatLng()).toEqual({ lat: 7, lng: 8 });
});
