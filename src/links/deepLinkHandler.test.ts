/*
 * Hands links to `deepLinkHandler` as every tab root of a marketplace would get them, and compares
 * the complete, ordered record of what the tab roots did. A tab that acts out of turn therefore
 * fails a test just as a missing step does. `route` makes the record: its fake navigators and the
 * fake phone write a line for each call. Before each test the phone and the store are new, a
 * customer is signed in and both feature tests are on; single tests then change what they need.
 */
import type { AxiosResponse } from "axios";
import { Alert } from "react-native";
import { beforeEach, describe, expect, test, vi } from "vitest";
import { type Layout, providePlatform } from "../../platform";
import { fakeNavigator } from "../../shell/testing/fakeNavigator";
import { type FakePlatform, fakePlatform } from "../../shell/testing/fakes";
import { CustomerActions } from "../account/CustomerActions";
import { CustomerService } from "../account/CustomerService";
import { AddressService } from "../address/AddressService";
import { configureStore } from "../app/configureStore";
import { links } from "../app/links";
import { Marketplace } from "../marketplace/Marketplace";
import type { MarketplaceKey } from "../marketplace/MarketplaceContext";
import { openPayment } from "../marketplace/openPayment";
import { SettingsActions } from "../marketplace/settings";
import type { CustomerData, WhoamiData } from "../marketplace/WhoamiData";
import { WhoamiActions } from "../marketplace/whoami";
import type { OpenRequest } from "../navigation/ScreenNavigator";
import { type AppStore, appStore } from "../store/appStore";
import { StoreActions } from "../store/StoreActions";
import { WishlistService } from "../wishlist/WishlistService";
import type { DeepLinkEvent } from "./DeepLinkEvent";
import { deepLinkHandler } from "./deepLinkHandler";
import { connectLinks } from "./linkConnections";

/**
 * The number of tab roots that `route` plays for each marketplace.
 */
const tabCounts = { zarn: 5, daily: 5, food: 4, zarninstant: 5, money: 3, rerududire: 4 };
/**
 * The marketplaces on offer, with the link of the server's tab where there is one. That link
 * counts with its query: "/daily-deals?day=1" leads to zarn's tab 2, while plain "/daily-deals"
 * opens as a page.
 */
const whoami: WhoamiData = {
  experiences: [
    { name: "zarn", config: { dynamic_tab: { link_url: "/daily-deals?day=1" } } },
    { name: "food", config: { dynamic_tab: { link_url: "/offers" } } },
    { name: "money", config: {} },
  ],
};
const allTests = ["zur_v2", "club_entrypoint"];

let phone: FakePlatform;
let store: AppStore;
/** Of the modal that a tab has opened. */
let lastProps: { onSuccess?: () => void } = {};

beforeEach(() => {
  phone = fakePlatform();
  providePlatform(phone);
  store = configureStore();
  appStore.set(store);
  connectLinks(links);
  // `links` is one object for all the tests here, so what its game remembers of an earlier test is
  // cleared.
  links.game.removeModalVisibility();
  // A static field that outlives the test; several tests below leave it at "food" or "money".
  Marketplace._selectedMarketplace = "zarn";
  store.dispatch(WhoamiActions.getWhoamiSuccess(whoami));
  store.dispatch(CustomerActions.signInSuccess({ id: 1 }));
  turnOn(...allTests);
});

/**
 * Sends settings that hold just the named tests, each with the 1 that `isTestOn` looks for.
 * Without names it sends an empty set, which is how a test turns them all off.
 */
function turnOn(...tests: string[]): void {
  const ab_tests = Object.fromEntries(tests.map((name) => [name, { config: { enabled: 1 } }]));
  store.dispatch(SettingsActions.getSettingsSuccess({ ab_tests }));
}

/**
 * Writes props without quotes and outer braces: {brandCode: "x-box_1"} becomes brandCode:x-box_1.
 * JSON leaves out functions and undefined values, so callbacks never show in the record.
 */
const text = (props: object = {}) => JSON.stringify(props).replaceAll('"', "").slice(1, -1);

/** Hands the event to every tab root, as the event bus does, and tells in order what they do. */
async function route(event: DeepLinkEvent | string, marketplace: MarketplaceKey = "zarn"): Promise<string[]> {
  // The caller gets this very array, and it goes on growing: steps that a later callback causes
  // can be read from it after `route` has returned.
  const done: string[] = [];
  const tell = (what: string) => void done.push(what);
  // Modals are closed through the phone, not through a navigator, so this line can't name a tab.
  phone.navigation.dismissAllModals.mockImplementation(async () => tell("close modals"));
  // Only a layout with bottom tabs is recorded, along with the tab it starts on: "game 2".
  phone.navigation.showModal.mockImplementation(async (layout: Layout) => {
    if ("bottomTabs" in layout) tell(`game ${layout.bottomTabs.options?.bottomTabs?.currentTabIndex}`);
  });
  // Each tab root has a navigator of its own, and its index opens the line: "3 push" is the work
  // of tab 3, whereas "tab 3" is a switch to it.
  for (let tab = 0; tab < tabCounts[marketplace]; tab++) {
    const navigator = fakeNavigator();
    const opened =
      (how: string) =>
      async (request?: unknown): Promise<void> => {
        const { screen, passProps = {} } = request as OpenRequest;
        // Keeps the props themselves, since `text` drops the callbacks that a test may want to
        // call. The last screen opened wins.
        lastProps = passProps;
        tell(`${how} ${screen.replace("zarn.", "")} ${text(passProps)}`.trim());
      };
    navigator.push.mockImplementation(opened(`${tab} push`));
    navigator.showModal.mockImplementation(opened(`${tab} modal`));
    navigator.popToRoot.mockImplementation(async () => tell(`${tab} pop`));
    navigator.switchToTab.mockImplementation((index) => tell(`tab ${index}`));
    // The tab roots of zarn hand over no key; those of other marketplaces name theirs.
    const key = marketplace === "zarn" ? undefined : marketplace;
    deepLinkHandler(typeof event === "string" ? { link: event } : event, navigator, tab, store, key);
  }
  // A timer fires after the promise callbacks already queued. Without this wait, steps such as
  // those that `afterModals` runs once the modals are closed would be missing from the record.
  await new Promise((resolve) => setTimeout(resolve));
  return done;
}

/**
 * Tab 3 is the account tab in zarn and in food, so tests of both use this line.
 */
const signIn = "3 modal SingleLoginSignUpScreen";
/**
 * The record of a link that ends as a server page on tab 0. `path` is the address after
 * normalizing and `link` the one that came in: "/phones?q=a" for ".../en-ae/phones/?q=a". The
 * props stand in the order in which they are passed, since the comparison is one of text.
 */
const page = (path: string, link: string, sourceType = "DEEPLINK") =>
  `0 push DynamicLoaderScreen unstructured:${path},context:{link:${link},sourceType:${sourceType}},parentContext:{plx:deeplink}`;

// Each row is a link and then every step it causes. "/gamecards/brand/x-box_1" opens the brand's
// own screen, but "/gamecards/brand/a/b" has a slash too many for a brand code and becomes a page.
// Parameters arrive decoded: "lucky%2F1" is passed on as lucky/1. The host is compared as a whole:
// notzarn.example gets a page and not the web view with shared cookies. For the server's tab both
// tab 1 and tab 2 act, and each switches to tab 2.
test.each<[link: DeepLinkEvent | string, ...done: string[]]>([
  ["/zur/schedule/today", "close modals", "game 2"],
  ["/zur", "close modals", "game 0"],
  ["/saudi-pro-league?date=0512&screen=win", "close modals", "tab 0", "game 4"],
  ["/gamecards/brand/x-box_1", "tab 0", "0 push GameCardsStoreScreen brandCode:x-box_1"],
  ["/gamecards/brand/a/b", "tab 0", page("/gamecards/brand/a/b", "/gamecards/brand/a/b")],
  ["/uae-en/gamecards/", "tab 0", "0 push GameCardsLandingScreen"],
  ["/gamecards/orders", "tab 0", "0 push GameCardsLandingScreen", "0 push GameCardsPastOrdersScreen"],
  ["/spin-the-wheel/lucky%2F1", "close modals", "0 modal SpinTheWheelScreen wheelCode:lucky/1"],
  ["/reset-limit?token=a%2Bb", "tab 3", "close modals", `${signIn} resetToken:a+b`],
  ["/sign-in-now", "tab 3", "close modals", signIn],
  [
    "/we-are-the-club-episode/7?s=1",
    "tab 2",
    "2 push DynamicLoaderScreen unstructured:/we-are-the-club-episode/7?s=1," +
      "context:{link:/we-are-the-club-episode/7?s=1},parentContext:{plx:deeplink}",
  ],
  ["/we-are-the-club", "tab 2"],
  [
    "zarn://www.zarn.example/wallet?webviewWithSession=1",
    "close modals",
    "tab 0",
    "0 modal WebViewScreenWithCancel uri:https://www.zarn.example/wallet?webviewWithSession=1,sharedCookiesEnabled:true",
  ],
  [
    "https://notzarn.example/wallet?webviewWithSession=1",
    "tab 0",
    page("/wallet?webviewWithSession=1", "https://notzarn.example/wallet?webviewWithSession=1"),
  ],
  [
    "https://www.zarn.example/hajj-live-youtube",
    "tab 0",
    "0 modal WebViewScreenWithCancel uri:https://video.zarn.example/hajj-live?autoplay=1&playsinline=1",
  ],
  ["/daily-deals?day=1", "close modals", "1 pop", "tab 2", "close modals", "2 pop", "tab 2"],
  ["/dynamic-tab", "close modals", "1 pop", "tab 2", "close modals", "2 pop", "tab 2"],
  ["/daily-deals", "tab 0", page("/daily-deals", "/daily-deals")],
  [
    "zarn://www.zarn.example/en-ae/phones/?q=a",
    "tab 0",
    page("/phones?q=a", "zarn://www.zarn.example/en-ae/phones/?q=a", "FOOD_IN_ZARN"),
  ],

  ["zarn://www.zarn.example/", "close modals", "0 pop", "tab 0"],
  ["zarn://cart", "close modals", "4 pop", "tab 4"],
  ["zarn://www.zarn.example/account", "close modals", "3 pop", "tab 3"],
  ["/account/wishlist", "close modals", "3 pop", "tab 3", "tab 3", "3 push WishlistScreen"],
  [
    "https://share.zarn.example/wishlist/share/a%2Fb?utm_source=C1",
    "tab 0",
    "0 push WishlistScreen sharedLink:a/b",
  ],
  [
    "/account/orders/N-1",
    "close modals",
    "3 pop",
    "tab 3",
    "tab 3",
    "3 push OrdersV2Screen",
    "3 push OrderDetailsScreen orderNumber:N-1",
  ],
  [{ link: "/vip", tab: 4 }, "tab 4", page("/vip", "/vip").replace("0", "4")],
  [{ link: "/search-screen", tab: 2 }, "tab 2", "2 push SearchScreen"],
  [
    { link: "/store", tab: 1, storeLink: "https://www.zarn.example/uae-en/toys-r?sort=new" },
    "tab 1",
    "1 push DynamicLoaderScreen unstructured:/toys-r?sort=new,parentContext:{plx:deeplink}",
  ],
  ["/gift-cards/eid?u=1", "tab 0", "0 push GiftCardsCategoryScreen categoryCode:eid,parentContext:{u:1}"],
  ["/gift-cards/orders/G1", "tab 0", "0 push GiftCardsOrderDetailsScreen orderId:G1,parentContext:{}"],
  ["/gift-cards/orders/", "tab 0", "0 push GiftCardsOrderHistoryScreen parentContext:{}"],
])("%j opens once, on its own tab", async (link, ...done) => {
  // Compares the whole list, so one extra step from another tab fails the row.
  expect(await route(link)).toEqual(done);
});

test("routes behind a test that is off leave their links to the pages", async () => {
  // No names, so both tests that `beforeEach` turned on are off again. With them on,
  // "/saudi-pro-league" opens a game and "/we-are-the-club" shows tab 2.
  turnOn();
  for (const link of ["/saudi-pro-league", "/we-are-the-club", "/we-are-the-club-episode"]) {
    expect(await route(link)).toEqual(["tab 0", page(link, link)]);
  }
});

test.each(["", "zarn:/"])("a help link starts its chat once (%s)", async (scheme) => {
  expect(await route(`${scheme}/freshdesk-chat?channelId=orders`)).toEqual([]);
  // The list of calls holds exactly one although five tab roots got the link, and the channel id
  // "orders" has become "order-support".
  expect(phone.freshdeskChat.startChat.mock.calls).toEqual([[{ channel: "order-support" }]]);
});

describe("the sign-in gate", () => {
  test("asks a signed-out customer once, and the link then goes on", async () => {
    store.dispatch(CustomerActions.signOutSuccess());
    const done = await route("/saudi-pro-league");
    expect(done).toEqual(["0 modal SignInScreen"]);
    // Plays a successful sign-in through the callback that the modal was given.
    lastProps.onSuccess?.();
    // The first entry is the sign-in modal. The rest must be there at once, as nothing is awaited
    // between the callback and this check.
    expect(done.slice(1)).toEqual(["tab 0", "tab 0", "game 4"]);
  });

  test("finds out once who the customer is", async () => {
    // After the reset the store can't tell whether the customer is signed in, so the gate has to
    // ask the server.
    store.dispatch(StoreActions.reset());
    // What the worker loads along with the customer.
    vi.spyOn(AddressService, "getAddresses").mockRejectedValue(new Error("down"));
    // Both lists fail on purpose: the link has to open even so.
    vi.spyOn(WishlistService, "getUserWishlists").mockRejectedValue(new Error("down"));
    const getCustomer = vi
      .spyOn(CustomerService, "getCustomer")
      .mockResolvedValue({ data: { id: 1 } } as AxiosResponse<CustomerData>);
    expect(await route("/zur")).toEqual(["close modals", "game 0"]);
    // One request, although all five tab roots were handed the link.
    expect(getCustomer).toHaveBeenCalledTimes(1);
  });
});

describe("a link of another marketplace", () => {
  test.each<[selected: MarketplaceKey, link: string, target: MarketplaceKey]>([
    ["zarn", "https://food.zarn.example/outlet/12", "food"],
    ["zarn", "zarn://money.zarn.example/requests/a1", "money"],
    ["money", "https://www.zarn.example/account", "zarn"],
    ["food", "zarn://cart", "zarn"],
  ])(
    "in %s %s waits for the switch to %s, and that is offered after a payment",
    async (selected, link, target) => {
      // The starting point of the row; `route` below plays the tab roots of this same marketplace.
      Marketplace._selectedMarketplace = selected;
      // The switch is only recorded. The selected marketplace stays as it is, so the same link can
      // be routed a second time further down.
      const switchTo = vi.spyOn(Marketplace, "switchToMarketplace").mockResolvedValue();
      const ask = vi.spyOn(Alert, "alert").mockImplementation(() => undefined);
      // Opens a payment and returns the function that closes it.
      const closePayment = openPayment.begin();
      // An earlier link during the same payment. `afterPayment` keeps just the last one, so the
      // question below must be about `link`.
      await route("https://quickos.zarn.example/milk", selected);
      expect(await route(link, selected)).toEqual([]);
      expect(ask).not.toHaveBeenCalled();
      closePayment();
      // Two links came during the payment, yet there is one question.
      expect(ask).toHaveBeenCalledOnce();
      expect(switchTo).not.toHaveBeenCalled();
      // The third argument of the alert is its list of buttons, and the last of them opens the
      // link.
      ask.mock.calls[0]?.[2]?.at(-1)?.onPress?.();
      // The switch comes some promises after the button, hence the waiting. The exact list also
      // shows that just one tab root asked for it.
      await vi.waitFor(() => expect(switchTo.mock.calls).toEqual([[target]]));
      // The link is stored as well, where `readSavedLink` finds it for the next tab roots.
      expect(await Marketplace.getSavedUrl()).toBe(link);
      // Forgets the first switch, so that the check below can only be met by the second.
      switchTo.mockClear();
      // No payment is open now, and nobody presses a button: the link has to start the switch by
      // itself.
      await route(link, selected);
      await vi.waitFor(() => expect(switchTo.mock.calls).toEqual([[target]]));
      ask.mockRestore();
      switchTo.mockRestore();
    },
  );

  test("opens here when that marketplace isn't offered, or when any will do", async () => {
    // `whoami` has no entry for this host's marketplace, so there is nothing to switch to and zarn
    // shows the path as a page.
    const link = "https://quickos.zarn.example/milk";
    expect(await route(link)).toEqual(["tab 0", page("/milk", link)]);
    Marketplace._selectedMarketplace = "food";
    // The host is zarn's, but signing in works in every marketplace: food stays selected and its
    // own tab 3 opens the modal.
    expect(await route("https://www.zarn.example/sign-in", "food")).toEqual([
      "tab 3",
      "close modals",
      signIn,
    ]);
  });
});

test("each marketplace has its own place for the server's tab", async () => {
  Marketplace._selectedMarketplace = "food";
  // In food the server's tab is at position 1, against 2 in zarn. Again tabs 1 and 2 both act, and
  // each switches to that position.
  const done = ["close modals", "1 pop", "tab 1", "close modals", "2 pop", "tab 1"];
  expect(await route("/offers", "food")).toEqual(done);
  expect(await route("https://food.zarn.example/dynamic-tab", "food")).toEqual(done);
});

test("a marketplace's own links come before the shop's", async () => {
  // Stands in for food's own router: true means that it has taken the link, and the shared routes
  // then leave it alone.
  const ask = vi.fn((event: DeepLinkEvent) => event.link.startsWith("/orders/F"));
  // Replaces the routers only; `beforeEach` connects the usual links again for the next test.
  connectLinks({ ...links, routers: { food: ask } });
  // With zarn selected the link becomes a page, and food's router isn't asked.
  expect(await route("/orders/F-1")).toEqual(["tab 0", page("/orders/F-1", "/orders/F-1")]);
  Marketplace._selectedMarketplace = "food";
  expect(await route("/orders/F-1", "food")).toEqual([]);
  // The third argument is the tab index. Food's four tab roots asked once each, and the list would
  // be longer had zarn's asked before.
  expect(ask.mock.calls.map(([, , tab]: unknown[]) => tab)).toEqual([0, 1, 2, 3]);
});

test("tabs behind those of another marketplace leave the link to them", async () => {
  // Zarn is selected here, so the three tab roots of money stay still; the next check has it the
  // other way round.
  expect(await route("/account", "money")).toEqual([]);
  Marketplace._selectedMarketplace = "money";
  expect(await route("/account", "zarn")).toEqual([]);
  // Now the selected marketplace and the tab roots agree, and the link opens money's account tab,
  // the last of three.
  expect(await route("/account", "money")).toEqual(["close modals", "2 pop", "tab 2"]);
});
