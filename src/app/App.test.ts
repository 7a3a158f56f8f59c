/*
 * Starts the whole app on a fake phone and checks the layouts that it hands to the navigation.
 * `launch` fills the storage, starts the app and waits for the first root; `dismissSplash` then
 * plays the part of the splash screen, and `start` joins the two around a given whoami answer.
 * `App` and its store are loaded once and shared by the tests, while the phone and the selected
 * marketplace are new for each. Where a test clears `setRoot`, an undefined `lastRoot()` means
 * that no root has been set since.
 */
import type { AxiosResponse } from "axios";
import { beforeEach, describe, expect, test, vi } from "vitest";
import { type ComponentLayout, type Layout, providePlatform } from "../../platform";
import { deliverLink } from "../../shell/react-native/Linking";
import { type FakePlatform, fakePlatform } from "../../shell/testing/fakes";
import { AnalyticsAdjust } from "../analytics/AnalyticsAdjust";
import { FlavorManager } from "../api/FlavorManager";
import { SettingsDeepLink } from "../api/SettingsDeepLink";
import { DeviceUtils } from "../device/DeviceUtils";
import { ImageUtil } from "../device/ImageUtil";
import { Visitor } from "../device/Visitor";
import { Marketplace } from "../marketplace/Marketplace";
import { getSelectedAddressCode } from "../marketplace/requestContext";
import { SettingsService } from "../marketplace/SettingsService";
import type { Experience, WhoamiData } from "../marketplace/WhoamiData";
import { WhoamiService } from "../marketplace/WhoamiService";
import { WhoamiActions } from "../marketplace/whoami";
import { ThemeManager } from "../theme/ThemeManager";
import type { SplashScreenProps } from "./splash/SplashScreen";

let phone: FakePlatform = fakePlatform();
providePlatform(phone);
/**
 * Loaded dynamically, because a static import would be evaluated before the lines above have
 * provided a platform.
 */
const { App } = await import("./App");

/**
 * One experience for each name, in the order given, with the Emirates as the country of each.
 */
const offer = (...names: string[]): WhoamiData => ({
  experiences: names.map((name) => ({ name, config: { country: { code: "AE" } } })),
});
const getWhoami = vi.spyOn(WhoamiService, "getWhoami");
/**
 * Stands for every later call until another answer is set; a `...Once` on the same spy goes before
 * it.
 */
const answer = (data: WhoamiData) => getWhoami.mockResolvedValue({ data } as AxiosResponse<WhoamiData>);

/** An answer that takes its time. */
const soon = <Data>(data?: Data) =>
  new Promise<AxiosResponse<Data>>((resolve) => setTimeout(resolve, 20, { data }));

const lastRoot = (): Layout | undefined => phone.navigation.setRoot.mock.lastCall?.[0].root;

/** The screen that is the whole root. */
function shown<Props extends object>(): (ComponentLayout & { passProps?: Props }) | undefined {
  // Gives undefined for a root of tabs, so a match on a name also proves that one screen fills the
  // root.
  const root = lastRoot();
  const child = root && "stack" in root ? root.stack.children[0] : undefined;
  return child && "component" in child
    ? (child.component as ComponentLayout & { passProps?: Props })
    : undefined;
}

const splash = () => {
  const props = shown<SplashScreenProps>()?.passProps;
  if (!props) throw new Error("No splash screen");
  return props;
};

/** Tab sets by id, each with the names of its tabs' first screens. */
function describeRoot(root = lastRoot()): unknown {
  // A stack goes by its first screen. A tab set with an id becomes `{ id: [...] }` and one without
  // an id a plain list, which tells the nested root from the flat one.
  if (!root) return undefined;
  if ("component" in root) return root.component.name.replace("zarn.", "");
  if ("stack" in root) return describeRoot(root.stack.children[0]);
  const { id, children } = root.bottomTabs;
  const tabs = children.map((child) => describeRoot(child));
  return id ? { [id]: tabs } : tabs;
}

const currentTabSet = () => {
  const root = lastRoot();
  return root && "bottomTabs" in root && root.bottomTabs.options?.bottomTabs?.currentTabIndex;
};

async function launch(stored: Record<string, string> = {}, locale = "en-ae") {
  // Storage and locale have to be filled before the start, which reads them to choose the first
  // screen.
  for (const [key, value] of Object.entries(stored)) phone.storage.items.set(key, value);
  phone.preferences.items.set("locale", locale);
  App.start();
  phone.navigation.emit.appLaunched();
  // The start is asynchronous. The first root is the welcome or the splash, not yet the tabs.
  await vi.waitFor(() => expect(lastRoot()).toBeDefined());
}

/**
 * With this entry stored, the start goes past the welcome to the splash.
 */
const welcomed = { "@ZarnAppStore:isOnboardingCompleted": "YES" };

/** What the splash screen does once it has shown. */
async function dismissSplash(onFailure = vi.fn()) {
  const { init, onDismiss } = splash();
  await init?.();
  // Forgets the splash as the last root, so that waiting for a root afterwards means waiting for
  // what follows it.
  phone.navigation.setRoot.mockClear();
  // Not awaited: whoever calls this waits for the root, or for whatever else is expected.
  onDismiss(onFailure);
}

async function start(whoami: WhoamiData, marketplace = "zarn") {
  answer(whoami);
  // The marketplace comes from the storage, as if it had been chosen in an earlier run.
  await launch({ ...welcomed, [Marketplace.ASYNC_STORAGE_MARKETPLACE_KEY]: marketplace });
  await dismissSplash();
  await vi.waitFor(() => expect(lastRoot()).toBeDefined());
}

const zarnTabs = ["HomeScreen", "CategoriesScreen", "DynamicTabScreen", "AccountScreen", "CartScreen"];
const moneyTabs = ["MoneyHomeScreen", "MoneyHistoryScreen", "MoneyAccountScreen"];

beforeEach(() => {
  // Clears the recorded calls but leaves the implementations, so an answer set for `getWhoami`
  // outlasts its test.
  vi.clearAllMocks();
  phone = fakePlatform();
  providePlatform(phone);
  // This static field would otherwise carry the choice of one test into the next.
  Marketplace._selectedMarketplace = undefined;
});

describe("the start", () => {
  test("prepares everything in order, whatever fails on the way", async () => {
    const order: string[] = [];
    // Each step notes its name and then fails, so a complete list proves that no failure stopped
    // the steps after it.
    const fail = (label: string) => async () => {
      order.push(label);
      throw new Error(label);
    };
    const spies = [
      vi.spyOn(SettingsDeepLink, "handleDeepLinkEnv").mockImplementation(fail("environment")),
      vi.spyOn(DeviceUtils, "init").mockImplementation(fail("device")),
      vi.spyOn(FlavorManager, "init").mockImplementation(fail("flavour")),
      vi.spyOn(ThemeManager, "configure").mockImplementation(fail("theme")),
      vi.spyOn(Visitor, "init").mockImplementation(fail("visitor")),
      vi.spyOn(ImageUtil, "init").mockImplementation(fail("pictures")),
    ];
    App.start();
    phone.deviceInfo.getSafeAreaInsets.mockImplementationOnce(fail("insets"));
    phone.navigation.constants.mockImplementationOnce(fail("bars"));
    // Reads of the storage go into the same list, without their prefix, which shows where they
    // fall between the steps. The null also means that the welcome hasn't been completed.
    phone.storage.getItem.mockImplementation(async (key) => {
      order.push(key.replace("@ZarnAppStore:", ""));
      return null;
    });
    phone.navigation.emit.appLaunched();
    await vi.waitFor(() => expect(shown()?.name).toBe("zarn.OnboardingScreen"));
    // Clearing mocks doesn't bring the real methods back, and the later tests need them.
    for (const spy of spies) spy.mockRestore();
    expect(order).toEqual([
      "environment",
      "marketplace",
      "insets",
      "device",
      "flavour",
      "bars",
      "theme",
      "visitor",
      "pictures",
      "isOnboardingCompleted",
    ]);
    // Nothing is asked of the server while the welcome still shows.
    expect(getWhoami).not.toHaveBeenCalled();
  });

  test.each<[string, (link: string) => void]>([
    ["a link", deliverLink],
    ["a notification", (link) => phone.cloudMessaging.emit.opened({ data: { link } })],
  ])("keeps %s that comes during the welcome", async (_, follow) => {
    await launch();
    expect(shown()?.name).toBe("zarn.OnboardingScreen");
    // Link and notification end in the same place: the address is saved for later, and the welcome
    // isn't interrupted.
    follow("zarn://gamecards");
    expect(await Marketplace.getSavedUrl()).toBe("zarn://gamecards");
  });

  // The marketplace alone doesn't decide: zarn has a picture in en-ae and a video in ar-eg.
  test.each([
    ["zarn", "en-ae", "Image"],
    ["zarn", "ar-eg", "Video"],
    ["food", "en-sa", "Video"],
    ["money", "en-eg", "Custom"],
    ["daily", "en-eg", "Image"],
  ])("shows %s in %s with the splash %s", async (marketplace, locale, screen) => {
    await launch({ ...welcomed, [Marketplace.ASYNC_STORAGE_MARKETPLACE_KEY]: marketplace }, locale);
    expect(shown()).toMatchObject({ name: "zarn.SplashScreen", passProps: { loadWhoami: true, screen } });
  });

  test("a failed load comes back to the splash, whose retry works", async () => {
    getWhoami.mockRejectedValueOnce(new Error("down"));
    await launch(welcomed);
    const { onDismiss } = splash();
    phone.navigation.setRoot.mockClear();
    const onFailure = vi.fn();
    onDismiss(onFailure);
    await vi.waitFor(() => expect(onFailure).toHaveBeenCalled());
    // The failure is reported to the splash through the callback, and no root replaces it.
    expect(lastRoot()).toBeUndefined();
    answer(offer("zarn"));
    // The same `onDismiss` serves again, so a retry needs no new splash.
    onDismiss(onFailure);
    await vi.waitFor(() =>
      expect(describeRoot()).toEqual({ TOP_LEVEL_BOTTOM_TABS: [{ ALL_MPS_BOTTOM_TABS: zarnTabs }] }),
    );
    // Taken from the country in the settings of the answer.
    expect(phone.storage.items.get("savedCountryCode")).toBe("AE");
  });

  test("a tracking service that fails doesn't keep the tabs away", async () => {
    vi.spyOn(AnalyticsAdjust, "init").mockImplementationOnce(() => {
      throw new Error("no tracking");
    });
    await start(offer("zarn"));
    expect(describeRoot()).toBeDefined();
  });
});

describe("the root", () => {
  test("keeps Money in a tab set of its own", async () => {
    await start(offer("zarn", "money", "food"));
    // Food adds no set of its own to the top level; Money does, and comes second.
    expect(describeRoot()).toEqual({
      TOP_LEVEL_BOTTOM_TABS: [{ ALL_MPS_BOTTOM_TABS: zarnTabs }, { money_MP_BOTTOM_TABS: moneyTabs }],
    });
    expect(currentTabSet()).toBe(0);
    expect(App.store.getState().marketplace.selectedMarketplaceInCommonBottomTab).toBe("zarn");
  });

  test("has only a logo in the common set while Money is selected", async () => {
    await start(offer("zarn", "money"), "money");
    // The common set keeps its place with a single logo screen, so Money still has index 1.
    expect(describeRoot()).toEqual({
      TOP_LEVEL_BOTTOM_TABS: [{ ALL_MPS_BOTTOM_TABS: ["Logo"] }, { money_MP_BOTTOM_TABS: moneyTabs }],
    });
    expect(currentTabSet()).toBe(1);
    expect(App.store.getState().marketplace.selectedMarketplaceInCommonBottomTab).toBeUndefined();
  });

  test("has no common set when Money is all there is", async () => {
    await start(offer("money"), "money");
    expect(describeRoot()).toEqual({ TOP_LEVEL_BOTTOM_TABS: [{ money_MP_BOTTOM_TABS: moneyTabs }] });
    // Without a common set before it, Money moves from index 1 to 0.
    expect(currentTabSet()).toBe(0);
  });

  test("is flat when the server says so, and Money then comes through the splash", async () => {
    await start({ ...offer("zarn", "money"), isNestedBottomTabsDisabled: true });
    // A plain list: the flat root is one tab set without an id, and Money has no tabs in it.
    expect(describeRoot()).toEqual(zarnTabs);
    await Marketplace.switchToMarketplace("money");
    // There is no tab set to turn to here, so Money takes the way through the splash.
    expect(shown()?.name).toBe("zarn.SplashScreen");
  });

  test("waits for the first location where one is asked for", async () => {
    const whoami = offer("zarn");
    // The action on the experiences is what puts the map before the tabs.
    answer({ experiences: whoami.experiences?.map((one) => ({ ...one, action: "set_location" })) });
    await launch(welcomed);
    await dismissSplash();
    await vi.waitFor(() => expect(shown()?.name).toBe("zarn.InitMapScreenWithoutCancel"));
    // The map hands over an answer of its own. Money is in that one alone, so its tab set proves
    // that the root is drawn from the fresh answer and not from the first.
    shown<{ renderApp: (fresh: WhoamiData) => void }>()?.passProps?.renderApp(offer("zarn", "money"));
    expect(describeRoot()).toMatchObject({
      TOP_LEVEL_BOTTOM_TABS: [{}, { money_MP_BOTTOM_TABS: moneyTabs }],
    });
  });
});

test("a guest's own address goes with the requests", async () => {
  const selectedAddress = { addressCode: "marina" };
  const { experiences } = offer("zarn");
  // The address is put on the experience itself; nobody signs in during this test.
  await start({ experiences: experiences?.map((experience) => ({ ...experience, selectedAddress })) });
  expect(getSelectedAddressCode()).toBe("marina");
});

describe("a switch", () => {
  test("to Money leaves the root alone, also while a refresh is under way", async () => {
    await start(offer("zarn", "money"));
    phone.navigation.setRoot.mockClear();
    // This promise never settles, so the refresh is still under way throughout the switch.
    getWhoami.mockReturnValueOnce(new Promise(() => {}));
    App.store.dispatch(WhoamiActions.getWhoami());
    await Marketplace.switchToMarketplace("money");
    // The switch only turns the outer tab set to its second tab, so the screens in both sets stay
    // as they are.
    expect(phone.navigation.mergeOptions).toHaveBeenCalledWith("TOP_LEVEL_BOTTOM_TABS", {
      bottomTabs: { currentTabIndex: 1 },
    });
    expect(phone.crashReporter.setTag).toHaveBeenLastCalledWith("mp", "money");
    expect(lastRoot()).toBeUndefined();
    // One call at the start and one for the refresh; the switch adds none.
    expect(getWhoami).toHaveBeenCalledTimes(2);
  });

  test("to another marketplace draws it from the answer already held", async () => {
    await start(offer("zarn", "food"));
    await Marketplace.switchToMarketplace("food");
    // The answer at hand already has food, so the splash is told not to load and shows a mere
    // loader.
    expect(shown()).toMatchObject({
      name: "zarn.SplashScreen",
      passProps: { loadWhoami: false, screen: "Loader" },
    });
    await dismissSplash();
    await vi.waitFor(() => expect(JSON.stringify(describeRoot())).toContain("FoodHomeScreen"));
    expect(phone.images.clearMemoryCache).toHaveBeenCalled();
    expect(getWhoami).toHaveBeenCalledTimes(1);
  });

  test("to a marketplace without settings shows it all the same", async () => {
    const { experiences = [] } = offer("zarn");
    // The cast is needed because this experience has a name and no `config`.
    await start({ experiences: [...experiences, { name: "food" } as Experience] });
    await Marketplace.switchToMarketplace("food");
    await dismissSplash();
    await vi.waitFor(() => expect(JSON.stringify(describeRoot())).toContain("FoodHomeScreen"));
  });

  test("takes away what lies over the screens that it leaves, also what comes while the splash shows", async () => {
    const { dismissAllOverlays } = phone.navigation;
    await start(offer("zarn", "food"));
    // Drops the calls made during the start, so that the counts below belong to the switch.
    dismissAllOverlays.mockClear();
    await Marketplace.switchToMarketplace("food");
    expect(dismissAllOverlays).toHaveBeenCalledTimes(1);
    await dismissSplash();
    // The second call comes with the new root and takes away what was opened over the splash.
    await vi.waitFor(() => expect(dismissAllOverlays).toHaveBeenCalledTimes(2));
  });

  test("to a marketplace that the held answer lacks asks for a fresh one", async () => {
    await start(offer("zarn"));
    // Food is in this second answer alone, so its home screen can't come from the one held since
    // the start.
    answer(offer("zarn", "food"));
    await Marketplace.switchToMarketplace("food");
    await dismissSplash();
    await vi.waitFor(() => expect(JSON.stringify(describeRoot())).toContain("FoodHomeScreen"));
    expect(getWhoami).toHaveBeenCalledTimes(2);
  });

  // The 9 comes with the grocery settings; 1 is what the store holds when they can't be loaded.
  // The tabs appear either way.
  test.each([
    ["with the grocery settings", () => soon({ version: 9 }), 9],
    ["without them when they fail", () => Promise.reject(new Error("down")), 1],
  ])("to daily goes on %s", async (_, load, version) => {
    await start(offer("zarn", "daily"));
    // Set after the start, so that the one prepared answer is left for the switch.
    vi.spyOn(SettingsService, "getGrocerySettings").mockImplementationOnce(load);
    await Marketplace.switchToMarketplace("daily");
    await dismissSplash();
    await vi.waitFor(() => expect(JSON.stringify(describeRoot())).toContain("GroceryHomeScreen"));
    expect(App.store.getState().settings.version).toBe(version);
  });

  test("to daily shows its first generation where the phone asks for that", async () => {
    // Has to be in place before the start. The rest of `application` is copied, so the launch
    // argument is the one difference.
    providePlatform({ application: { ...phone.application, launchArguments: { hasFirstGroceries: true } } });
    await start(offer("zarn", "daily"));
    vi.spyOn(SettingsService, "getGrocerySettings").mockImplementationOnce(() => soon({ version: 9 }));
    await Marketplace.switchToMarketplace("daily");
    await dismissSplash();
    await vi.waitFor(() => expect(JSON.stringify(describeRoot())).toContain("DailyCartScreen"));
  });

  test("forgets what an earlier one still waits for", async () => {
    await start(offer("zarn", "food"));
    // Answers after 20 ms, which leaves time for the second switch to begin before it.
    getWhoami.mockImplementationOnce(() => soon(offer("zarn", "food")));
    await Marketplace.switchToMarketplace("food", { loadWhoami: true });
    await dismissSplash();
    await Marketplace.switchToMarketplace("zarn", { loadWhoami: true });
    phone.navigation.setRoot.mockClear();
    // This timer starts later than that of the slow answer and is just as long, so the answer has
    // come by now. The second splash hasn't been dismissed, so a root set here could come from the
    // first switch alone.
    await soon();
    expect(lastRoot()).toBeUndefined();
  });
});
