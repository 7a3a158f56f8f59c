/*
 * Runs the link and notification services against a fake phone and listens where the tabs would. A
 * link comes in by the launch address, a saved address, the running app or a notification; `heard`
 * shows what reached the tabs and `trackDeeplink` what was counted. The helpers play the life of
 * the app: `render` starts the services and adds seven tab roots, and `showSplash` takes the roots
 * away. Time is faked, so waiting links move on only as a test advances the clock.
 */
import { Alert, Platform } from "react-native";
import { afterEach, beforeEach, expect, test, vi } from "vitest";
import { providePlatform } from "../../platform";
import { deliverLink } from "../../shell/react-native/Linking";
import { type FakePlatform, fakePlatform } from "../../shell/testing/fakes";
import { Analytics } from "../analytics/Analytics";
import { configureStore } from "../app/configureStore";
import { Marketplace } from "../marketplace/Marketplace";
import { MarketplaceActions } from "../marketplace/marketplaceSlice";
import { openPayment } from "../marketplace/openPayment";
import { WhoamiActions } from "../marketplace/whoami";
import { appStore } from "../store/appStore";
import { DeepLinkManager } from "./DeepLinkManager";
import { EventEmitter } from "./EventEmitter";
import { PushNotifications } from "./PushNotifications";
import { PushNotificationsFirebase } from "./PushNotificationsFirebase";

/**
 * Replaced, so that a test counts the calls and nothing is sent.
 */
const trackDeeplink = vi.spyOn(Analytics, "trackDeeplink").mockImplementation(() => undefined);
/**
 * Changes the one `Platform` object that all modules share, which is why `afterEach` sets it back
 * to iOS.
 */
const use = (OS: "ios" | "android") => Object.assign(Platform, { OS });

let phone: FakePlatform;
let tabRoots: { remove(): void }[] = [];
/** What the first tab root heard. */
let heard: string[] = [];

beforeEach(() => {
  vi.useFakeTimers();
  phone = fakePlatform();
  providePlatform(phone);
  appStore.set(configureStore());
  appStore.dispatch(WhoamiActions.getWhoamiSuccess({ experiences: [{ name: "money", config: {} }] }));
  // The choice is set in the store and on `Marketplace` too, so that both say "food" when a test
  // begins.
  appStore.dispatch(MarketplaceActions.setSelectedMarketplaceInCommonBottomTab("food"));
  Marketplace._selectedMarketplace = "food";
  tabRoots = [];
  heard = [];
  trackDeeplink.mockClear();
});
afterEach(() => {
  use("ios");
  vi.useRealTimers();
});

/** As the app does at each full render: the services first, then the tabs. */
function startServices(): void {
  PushNotifications.init();
  PushNotificationsFirebase.init();
  DeepLinkManager.init();
}

/**
 * Every root listens, but only the first of a set writes down what it hears; a link sent to all
 * seven would otherwise appear seven times. Adding six and then one still leaves a single writer.
 */
async function addTabRoots(count: number): Promise<void> {
  for (let added = 0; added < count; added++) {
    const isFirst = tabRoots.length === 0;
    tabRoots.push(EventEmitter.onDeepLink(({ link }) => isFirst && heard.push(link)));
  }
  await vi.advanceTimersByTimeAsync(10);
}

/**
 * `splice(0)` empties the list as it removes the listeners, so the next root to be added is the
 * first again and writes to `heard`.
 */
async function showSplash(): Promise<void> {
  for (const root of tabRoots.splice(0)) root.remove();
  await vi.advanceTimersByTimeAsync(10);
}

async function render(): Promise<void> {
  startServices();
  await addTabRoots(7);
}

/**
 * As on a phone, the address stays the same however often it is asked for, until it is cleared.
 */
function launchWith(link: string): void {
  phone.application.getURL.mockResolvedValue(link);
  phone.application.clearUrl.mockImplementation(() => void phone.application.getURL.mockResolvedValue(""));
}

// First: this is a launch, of which there is one.
test.each(["ios", "android"] as const)(
  "the notification that started the app opens its link once, whatever %s says later",
  async (OS) => {
    use(OS);
    // The first question to each service fails and later ones give the link. So the link has to
    // come from another attempt, and it is still on offer at each later render.
    phone.notifications.getInitialLink.mockRejectedValueOnce(new Error("Not ready"));
    phone.notifications.getInitialLink.mockResolvedValue("zarn://orders");
    phone.cloudMessaging.getInitial.mockRejectedValueOnce(new Error("Not ready"));
    phone.cloudMessaging.getInitial.mockResolvedValue({ data: { link: "zarn://orders" } });
    // Three rounds of tabs and splash, each of which could open the link once more.
    for (let renders = 0; renders < 3; renders++) {
      await render();
      await showSplash();
    }
    expect(heard).toEqual(["zarn://orders"]);
    expect(trackDeeplink.mock.calls).toEqual([["zarn://orders"]]);
    // A link that starts the app finds nothing over the tabs, so nothing is closed.
    expect(phone.navigation.dismissAllModals).not.toHaveBeenCalled();
  },
);

test("the launch link and a saved one wait until all tab roots listen, and open once", async () => {
  launchWith("https://food.zarn.example/outlet/1");
  await Marketplace.saveUrl("zarn://account");
  startServices();
  await addTabRoots(6);
  // Six roots are one too few. A link sent now would be missed by the tab that is still to come.
  expect(heard).toEqual([]);
  await addTabRoots(1);
  expect(heard.sort()).toEqual(["/account", "https://food.zarn.example/outlet/1"]);
  await showSplash();
  await render();
  expect(heard).toHaveLength(2);
});

test("a link that comes during the start takes the place of the one that started the app", async () => {
  launchWith("https://food.zarn.example/outlet/1");
  startServices();
  await addTabRoots(3);
  // Comes after three of seven roots, while the launch link still waits. Just the newer one is
  // heard.
  deliverLink("https://food.zarn.example/outlet/2");
  await addTabRoots(4);
  expect(heard).toEqual(["https://food.zarn.example/outlet/2"]);
});

test("a layout with fewer tabs than offered doesn't keep a link for ever", async () => {
  launchWith("zarn://account");
  startServices();
  // The count of seven is never reached here, so time has to release the link: it is held at first
  // and heard within the 2000 ms that follow.
  await addTabRoots(4);
  expect(heard).toEqual([]);
  await vi.advanceTimersByTimeAsync(2000);
  expect(heard).toEqual(["/account"]);
});

test("a link that arrives during a splash is kept for the next tabs", async () => {
  await render();
  await showSplash();
  deliverLink("zarn://account");
  // Without tabs there is nothing to close, and the link can't be opened yet.
  expect(phone.navigation.dismissAllModals).not.toHaveBeenCalled();
  await render();
  expect(heard).toEqual(["/account"]);
  // Once opened, the link must not stay saved, or it would open again at the next start.
  expect(await Marketplace.getSavedUrl()).toBeNull();
});

test("a link to the running app closes what lies over the tabs, and counts where it belongs", async () => {
  await render();
  // An empty link is ignored: it neither closes anything nor reaches the tabs.
  deliverLink("");
  expect(phone.navigation.dismissAllModals).not.toHaveBeenCalled();
  deliverLink("https://food.zarn.example/outlet/1");
  deliverLink("https://daily.zarn.example/milk");
  expect(heard).toEqual(["https://food.zarn.example/outlet/1", "https://daily.zarn.example/milk"]);
  expect(phone.navigation.dismissAllModals).toHaveBeenCalledTimes(2);
  expect(phone.navigation.dismissAllOverlays).toHaveBeenCalledTimes(2);
  // Both links are heard, but only the one to "food", the selected marketplace, is counted here.
  expect(trackDeeplink.mock.calls).toEqual([["https://food.zarn.example/outlet/1"]]);
});

test("during a payment nothing is closed or opened: the last link is offered afterwards", async () => {
  await render();
  const ask = vi.spyOn(Alert, "alert").mockReturnValue(undefined);
  // `begin` returns the function that ends the payment.
  const close = openPayment.begin();
  deliverLink("https://food.zarn.example/outlet/a");
  PushNotifications.openLink("https://food.zarn.example/outlet/b");
  await vi.advanceTimersByTimeAsync(10);
  // Both links came during the payment, one from outside and one by a notification, and neither
  // may disturb it.
  expect([heard, phone.navigation.dismissAllModals.mock.calls]).toEqual([[], []]);
  close();
  expect([heard, ask.mock.calls.length]).toEqual([[], 1]);
  // The buttons are the third argument of `Alert.alert`, and the last of them stands for opening
  // the link. The second link has replaced the first, so "b" is heard and "a" is not.
  ask.mock.calls[0]?.[2]?.at(-1)?.onPress?.();
  expect(heard).toEqual(["https://food.zarn.example/outlet/b"]);
});

test("a link that leads to another marketplace counts once, and again when it is followed again", async () => {
  const link = "https://food.zarn.example/outlet/1";
  // Plays the change of marketplace: the link is saved, the splash comes, and the new tabs open it
  // from where it was saved.
  const followThere = async () => {
    await Marketplace.saveUrl(link);
    await showSplash();
    await render();
  };
  await render();
  PushNotifications.handleOpenURL({ url: link });
  await followThere();
  // Heard once by the old tabs and once by the new ones, yet counted a single time.
  expect(heard).toEqual([link, link]);
  expect(trackDeeplink.mock.calls).toEqual([[link]]);

  // Now the link arrives while "zarn" is selected and is opened again under "food". The two steps
  // together add one count, not two and not none.
  Marketplace._selectedMarketplace = "zarn";
  deliverLink(link);
  Marketplace._selectedMarketplace = "food";
  await followThere();
  expect(trackDeeplink.mock.calls).toEqual([[link], [link]]);
});

test("a pressed notification closes what lies over the tabs", async () => {
  await render();
  phone.cloudMessaging.emit.opened({ data: { link: "zarn://orders" } });
  // Moves no time, but lets the promises behind the notification settle.
  await vi.advanceTimersByTimeAsync(0);
  expect(phone.navigation.dismissAllModals).toHaveBeenCalledOnce();
  expect(phone.navigation.dismissAllOverlays).toHaveBeenCalledOnce();
  expect(heard).toEqual(["zarn://orders"]);
});

test("a notification pressed during a splash waits for the tabs", async () => {
  await render();
  await showSplash();
  phone.cloudMessaging.emit.opened({ data: { link: "zarn://orders" } });
  // No time passes between the press and this render, so the link has to outlast the start of the
  // services.
  await render();
  expect(heard).toEqual(["zarn://orders"]);
});

test.each<[way: string, follow: (link: string) => void]>([
  ["a link", deliverLink],
  ["a notification", (link) => phone.cloudMessaging.emit.opened({ data: { link } })],
])(
  "a customer who comes back by %s after hours stays in the marketplace that it opened in",
  async (_, follow) => {
    const whoami = {
      experiences: [
        { name: "food", config: {}, switcherConfig: { appSessionTime: 1800 } },
        { name: "zarn", config: {}, switcherConfig: { isDefault: true } },
      ],
    };
    await render();
    // Leaves the app for two hours and comes back, with or without a link, and returns the
    // marketplace that the customer ends up in.
    const comeBack = async (link?: string) => {
      Marketplace.setMarketplaceLastActiveTime();
      vi.setSystemTime(Date.now() + 7_200_000);
      // The home screen asks whether the customer was away for too long, and the link comes right after.
      const isAsked = Marketplace.switchToDefaultMarketPlace(whoami);
      // Comes before the `await`, so the link lands while the switch to the default marketplace
      // may still be under way.
      if (link) follow(link);
      await isAsked;
      return Marketplace.getSelectedMarketplace();
    };
    expect(await comeBack("https://food.zarn.example/outlet/1")).toBe("food");
    // The counterpart: the same absence without a link does lead to the default, so it was the
    // link that kept the customer in "food" above.
    expect(await comeBack()).toBe("zarn");
  },
);
