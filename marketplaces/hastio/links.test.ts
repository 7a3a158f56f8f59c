/*
 * Tests which links this marketplace takes as its own, what they open, and the helpers behind
 * that. `follow` sends one link through the handler and gathers what was pushed or shown as a
 * modal, so a case needn't say which of the two it was. The handler remembers the last link beyond
 * a single test, so following the very same link again may open nothing.
 */
import { beforeEach, expect, test } from "vitest";
import { providePlatform } from "../../platform";
import { fakeNavigator } from "../../shell/testing/fakeNavigator";
import { fakePlatform } from "../../shell/testing/fakes";
import type { AppStore } from "../../src/store/appStore";
import { hastioDeepLinkHandler } from "./links";
import { htNavigation } from "./navigation/htNavigation";
import { getQueryParams, getURLParams } from "./utils/getURLParams";

// Replaces what an earlier test provided, so that no calls are carried over.
beforeEach(() => providePlatform(fakePlatform()));

const shop = "https://hastio.zarn.example/";

/**
 * The link names no tab of its own, so the handler expects the home tab; `tab` is the one that
 * asks. In `opened`, pushes stand before modals, whatever their order in time.
 */
function follow(link: string, tab = 0) {
  const navigator = fakeNavigator();
  const isOwn = hastioDeepLinkHandler({ link }, navigator, tab, {} as AppStore);
  const opened = [navigator.push, navigator.showModal].flatMap(({ mock }) => mock.calls.flat());
  return { isOwn, opened };
}

// Some rows also pin down how parameters are read: of two `order_nr` the last wins, "AB+12%2B"
// becomes "AB 12+", and the lone percent sign in "100%" stays as it is. A department without a
// code opens the listing with an empty one.
test.each<[query: string, screen: string, passProps: object]>([
  ["screen=department", "HTStoreListingScreen", { data: { storeType: "", title: undefined } }],
  [
    "screen=stores-by-department&department_code=7&department_name=Flowers",
    "HTStoreListingScreen",
    { data: { storeType: "7", title: "Flowers" } },
  ],
  ["screen=order_details&order_nr=1", "HTOrderDetails", { orderNr: "1" }],
  ["order_nr=1&screen=order_tracking&order_nr=2", "HTTrackOrderScreen", { orderNr: "2", origin: undefined }],
  ["screen=replacement_review&order_nr=1", "HTReplacementScreen", { orderNr: "1" }],
  ["screen=payment_review&order_nr=1", "HTPaymentReview", { orderNr: "1" }],
  [
    "screen=zarn_web_view&promotional_url=https%3A%2F%2Fwww.zarn.example%2Feid",
    "WebViewScreen",
    { uri: "https://www.zarn.example/eid" },
  ],
  ["screen=store_screen&store_code=AB+12%2B", "HTStoreHomePage", { storeCode: "AB 12+" }],
  ["screen=store_screen&store_code=100%", "HTStoreHomePage", { storeCode: "100%" }],
  [
    "screen=store_category&store_code=a&super_category_code=b",
    "HTStoreCategory",
    { storeCode: "a", categoryItem: { superCategoryCode: "b" } },
  ],
  [
    "screen=collection&collection_key=k&collection_name=Eid",
    "HTGlobalSearchResultsScreen",
    { collectionKey: "k", collectionName: "Eid" },
  ],
  ["screen=zarn_one&a=b", "VIPSubscriptionScreen", { source: "/" }],
])("%s opens %s from the first tab alone", (query, screen, passProps) => {
  // Matches loosely, because many requests also carry options that hide the tabs.
  expect(follow(`${shop}?${query}`)).toMatchObject({
    isOwn: true,
    opened: [{ screen: `zarn.${screen}`, passProps }],
  });
  // Another tab recognises the link but leaves the opening to the first. It returns before the
  // link is noted as followed.
  expect(follow(`${shop}?${query}`, 1)).toEqual({ isOwn: true, opened: [] });
  expect(follow(`https://a.example/?${query}`)).toEqual({ isOwn: false, opened: [] });
  // The shop's address inside a parameter is enough for the link to count as its own.
  expect(follow(`https://a.example/?to=${shop}&${query}`).isOwn).toBe(true);
});

// In the second address the host is what follows the @, and in the third it is the whole name up
// to its end, so neither belongs to the shop. The links are still recognised, but open nothing.
test.each([
  "https://evil.example/",
  "https://zarn.example@evil.example/",
  "https://zarn.example.evil.example/",
  "javascript:alert(1)",
  "",
])("a link to %j opens no page inside the app", (address) => {
  // Encoded, so that signs within the address can't end the parameter.
  const link = `${shop}?screen=zarn_web_view&promotional_url=${encodeURIComponent(address)}`;
  expect(follow(link)).toEqual({ isOwn: true, opened: [] });
});

test("the orders have a tab of their own", () => {
  const navigator = fakeNavigator();
  hastioDeepLinkHandler({ link: `${shop}?screen=orders` }, navigator, 0, {} as AppStore);
  // The last call counts, because the handler first switches to the link's own tab, 0, and then on
  // to the orders.
  expect(navigator.switchToTab).toHaveBeenLastCalledWith(1);
});

// In the last row a parameter without a value comes first, and the screen behind it isn't found.
test.each(["", "?screen=constructor", "?screen=", "?a&screen=collection"])("%s is no screen", (query) => {
  expect(follow(shop + query)).toEqual({ isOwn: false, opened: [] });
});

test("a link opens although a tap has just opened something, and once where it is pressed twice", () => {
  const navigator = fakeNavigator();
  // Leaves this navigator busy with a tap. The handler passes on a copy of it, so "b" still opens;
  // the second round is stopped as a repeat but still answers true.
  htNavigation(navigator).goToStore("a");
  const link = `${shop}?screen=store_screen&store_code=b`;
  for (const _ of [1, 2]) expect(hastioDeepLinkHandler({ link }, navigator, 0, {} as AppStore)).toBe(true);
  expect(navigator.push.mock.calls.flat()).toMatchObject([
    { passProps: { storeCode: "a" } },
    { passProps: { storeCode: "b" } },
  ]);
});

test("a link can't run a script in the app", () => {
  expect(follow(`${shop}?screen=zarn_web_view&promotional_url=javascript:alert(1)`).opened).toEqual([]);
});

test("parameters are read in two ways", () => {
  // The last `x` wins, a plus becomes a space, and a question mark after the hash starts
  // parameters too.
  expect(getURLParams("/a?x=1&y=a+b%26&x=2#?z=")).toEqual({ x: "2", y: "a b&", z: "" });
  // Here a name without a value is kept as undefined, and a value ends at a second equals sign or
  // question mark.
  expect(getQueryParams("p?a=1&b&c=2=3?d=4")).toEqual({ a: "1", b: undefined, c: "2" });
  expect(getQueryParams("p")).toEqual({});
});

test("the way home is open from a modal, too, and what opens right after it stays on top", () => {
  const phone = fakePlatform();
  providePlatform(phone);
  const navigator = fakeNavigator();
  htNavigation(navigator).goToHome();
  // Called right after going home, with no wait between, and must still open.
  htNavigation(navigator).goToOrderTracking("1", "checkout");
  const home = "zarn.HTLandingScreen";
  // Asked of the platform by name, not of the navigator, which may belong to a modal.
  expect(phone.navigation.popToRoot).toHaveBeenCalledExactlyOnceWith(home);
  expect(phone.navigation.mergeOptions).toHaveBeenCalledExactlyOnceWith(home, {
    bottomTabs: { currentTabIndex: 0 },
  });
  expect(navigator.showModal).toHaveBeenCalledOnce();
});
