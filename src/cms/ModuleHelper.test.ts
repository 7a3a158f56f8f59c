/*
 * Checks how the helper turns a pressed link into a pushed screen, a deep link event, a call to
 * the phone or nothing, and how it builds and sends the requests for a module's products. Each
 * test starts with a new platform, store and navigator. The link tests press through `press` and
 * mostly read the last push through `pushed`. The spies on `ApiClient` and `EventEmitter` are
 * shared, so their calls are wiped before each test.
 */
import { Linking } from "react-native";
import { afterEach, beforeEach, expect, test, vi } from "vitest";
import { providePlatform } from "../../platform";
import { fakeNavigator } from "../../shell/testing/fakeNavigator";
import { fakePlatform } from "../../shell/testing/fakes";
import { CustomerActions } from "../account/CustomerActions";
import { Analytics } from "../analytics/Analytics";
import { ApiClient } from "../api/ApiClient";
import { configureStore } from "../app/configureStore";
import { EventEmitter } from "../links/EventEmitter";
import { Marketplace } from "../marketplace/Marketplace";
import type { MarketplaceKey } from "../marketplace/MarketplaceContext";
import { appStore } from "../store/appStore";
import type { CmsModuleItem } from "./CmsPage";
import { ModuleHelper } from "./ModuleHelper";

const get = vi.spyOn(ApiClient, "get");
const raised = vi.spyOn(EventEmitter, "handleDeepLink");
let navigator = fakeNavigator();

beforeEach(() => {
  providePlatform(fakePlatform());
  appStore.set(configureStore());
  navigator = fakeNavigator();
  // `mockReset` also drops answers still queued with `mockResolvedValueOnce`; for `raised` the
  // recorded calls are all that has to go.
  get.mockReset();
  raised.mockClear();
});
afterEach(() => {
  // The marketplace is a static field, so a test that sets "food" would otherwise change the
  // routes of the tests after it.
  Marketplace._selectedMarketplace = "zarn";
});

const press = (linkUrl: string, more: object = {}) =>
  ModuleHelper.handlePress({ item: {}, linkUrl, navigator, ...more });
/**
 * Falls back to an empty object when nothing was pushed, so a test fails on its comparison and not
 * on reading `undefined`.
 */
const pushed = () => (navigator.push.mock.lastCall?.[0] ?? {}) as { screen?: string; passProps?: object };

// For gift cards the query becomes `parentContext`, and a prefix such as "/uae-en" does not count
// as part of the path. The closing slash matters: "/gift-cards" is the landing page,
// "/gift-cards/" a category with an empty code.
test.each<[link: string, screen: string, passProps: object]>([
  ["/electronics?sort=price", "DynamicLoaderScreen", { unstructured: "/electronics?sort=price" }],
  ["/daily-deals", "DynamicLoaderScreen", { unstructured: "/daily-deals" }],
  ["webview:https://a.example/x", "WebViewScreen", { uri: "https://a.example/x" }],
  ["https://elsewhere.example/x", "WebViewScreen", { uri: "https://elsewhere.example/x" }],
  ["zarnpayPWA://https://pay.example", "WebViewScreen", { zarnPay: { pwaUrl: "https://pay.example" } }],
  ["/gift-cards?a=1", "GiftCardsLandingScreen", { parentContext: { a: "1" } }],
  ["/uae-en/gift-cards", "GiftCardsLandingScreen", { parentContext: {} }],
  ["/gift-cards/", "GiftCardsCategoryScreen", { categoryCode: "", parentContext: {} }],
  ["/gift-cards/food", "GiftCardsCategoryScreen", { categoryCode: "food", parentContext: {} }],
])("%s opens %s", (link, screen, passProps) => {
  press(link);
  expect(pushed()).toEqual({ screen: `zarn.${screen}`, passProps });
});

test.each([
  "/cart",
  "/gamecards",
  "zarn://quickos.zarn.example/now-product/N1",
  "https://www.zarn.example/x",
])("%s goes the way of links inside the app", (link) => {
  press(link);
  expect(raised).toHaveBeenCalledWith({ link, payload: "inAppDeepLink" });
  expect(navigator.push).not.toHaveBeenCalled();
});

test("phone numbers and mailboxes open on the phone", () => {
  // Replaced, so that no address is really opened and the calls can be compared in order.
  const open = vi.spyOn(Linking, "openURL").mockResolvedValue(undefined);
  const links = ["tel:+97180012345", "mailto:care@zarn.example"];
  for (const link of links) press(link);
  expect(open.mock.calls.flat()).toEqual(links);
  expect(navigator.push).not.toHaveBeenCalled();
});

// Some begin like a path and still lead elsewhere: URL parsers read two slashes, or a slash and a
// backslash, as the start of a host, and "%2e%2e" as "..". The leading space and the capitals
// check that a scheme is recognised in these spellings too.
test.each([
  "javascript:alert(1)",
  " JavaScript:alert(1)",
  "data:text/html,x",
  "intent://x#Intent;end",
  "//evil.example/x",
  "/\\evil.example",
  "/../../_svc/customer-v1/me",
  "/a/%2e%2e/%2e%2e/x",
  "",
])("%j opens nothing", (link) => {
  press(link);
  expect(navigator.push).not.toHaveBeenCalled();
  expect(raised).not.toHaveBeenCalled();
});

test("signed-out customers sign in before a page that is theirs", () => {
  appStore.dispatch(CustomerActions.signOutSuccess());
  for (const link of ["webviewWithSession:https://a.example", "zarnpayPWAWithSession://https://a.example"]) {
    press(link);
    expect(navigator.push).not.toHaveBeenCalled();
    expect(navigator.showModal).toHaveBeenCalledWith(
      expect.objectContaining({ screen: "zarn.SignInScreen" }),
    );
    // Without this, the call made for the first link would satisfy the check for the second.
    navigator.showModal.mockClear();
  }
  appStore.dispatch(CustomerActions.signInSuccess({}));
  press("webviewWithSession:https://a.example");
  expect(pushed().passProps).toEqual({ uri: "https://a.example" });
});

test("a web page of a partner hands links to the shop back to the app", () => {
  press("webviewDeeplink:https://partner.example/start");
  const { uri, onShouldStartLoadWithRequest: mayLoad } = pushed().passProps as {
    uri: string;
    onShouldStartLoadWithRequest: (request: { url: string }) => boolean;
  };
  expect(uri).toBe("https://partner.example/start");
  expect(mayLoad({ url: "https://partner.example/next" })).toBe(true);
  // The shop's name at the start of a longer host does not make it the shop, so this page loads
  // like one of the partner's.
  expect(mayLoad({ url: "https://zarn.example.evil.example/x" })).toBe(true);
  expect(raised).not.toHaveBeenCalled();
  // `false` stops the web view from loading the page; the link is raised in the app instead.
  expect(mayLoad({ url: "https://www.zarn.example/deals" })).toBe(false);
  expect(raised).toHaveBeenCalledWith({ payload: "inAppDeepLink", link: "https://www.zarn.example/deals" });
});

test("an offer goes to the cart, with the caller's loader around it", () => {
  const dispatch = vi.spyOn(appStore.get() as never, "dispatch" as never) as unknown as ReturnType<
    typeof vi.fn
  >;
  // Keeps the action from reaching the store, so the loader goes off only when the test itself
  // calls `onDone`.
  dispatch.mockImplementation((action: unknown) => action);
  const setAddToCartLoader = vi.fn();
  press("addToCart://ABC", { setAddToCartLoader });
  const action = dispatch.mock.lastCall?.[0] as { offerCode: string; quantity: number; onDone: () => void };
  expect(action).toMatchObject({ offerCode: "ABC", quantity: 1 });
  expect(setAddToCartLoader.mock.calls).toEqual([[true]]);
  action.onDone();
  expect(setAddToCartLoader.mock.calls).toEqual([[true], [false]]);
});

test("a tap on a promotion is reported with where it leads", () => {
  const trackGapt = vi.spyOn(Analytics, "trackGapt");
  const item = { gapt: { name: "summer", position: "2" } };
  press("/deals", { item, canonicalUrl: "/" });
  expect(trackGapt).toHaveBeenCalledWith(
    expect.objectContaining({ type: "click", data: item, fromUrl: "/", toUrl: "/deals" }),
  );
});

test.each([
  ["/outlet/R1", "/outlet/R1"],
  ["https://food.zarn.example/outlet/R1", "https://food.zarn.example/outlet/R1"],
  ["zarn://food.zarn.example/outlet/R1", "zarn://food.zarn.example/outlet/R1"],
  ["zarn://outlet/R1", "/outlet/R1"],
])("a restaurant knows which banner led to it by %s", (address, link) => {
  Marketplace._selectedMarketplace = "food";
  const gapt = { name: "summer", position: "2" };
  press(address, { item: { gapt }, sourceType: "bannerModule", isHomeScreen: true });
  const { screen, passProps } = pushed();
  expect(screen).toBe("zarn.FoodRestaurantDetailsScreen");
  expect(passProps).toMatchObject({ outletCode: "R1", context: { gapt, link } });
  // Both values go back through `mapTrackingContext`, which shows that the pushed props hold
  // enough to name the banner: home screen, banner, position 2, "summer".
  const { context, sourceIsHomeScreen } = passProps as { context: object; sourceIsHomeScreen: boolean };
  expect(ModuleHelper.mapTrackingContext(context, sourceIsHomeScreen)).toEqual({
    source: "HP/banner/2/summer",
    pageName: "Home_page",
  });
});

// The path is the same as in the cases above; only the host differs, and it decides.
test("an address of another shop leads out of the food marketplace", () => {
  Marketplace._selectedMarketplace = "food";
  press("https://www.zarn.example/outlet/R1");
  expect([raised.mock.calls.length, navigator.push.mock.calls.length]).toEqual([1, 0]);
});

const skus = { skus: ["A", "B"], canonicalUrl: "/electronics" };
const deals = { productUrl: "/deals?sort=new" };

// A `limit` in the address wins over the item's own, and without either it is 18. The type can
// overrule the marketplace: "productCarouselInstant" takes the instant path though "zarn" is
// selected. The item with its own `baseUrl` gets no service prefix.
test.each<[MarketplaceKey, CmsModuleItem, string]>([
  ["zarn", skus, "/_svc/catalog/api/search?sku=A,B&category=electronics&store=S"],
  ["daily", skus, "/_svc/catalog/search?sku=A,B"],
  ["zarn", { skus: [], sku: "C" }, "/_svc/catalog/api/search?sku=C&store=S"],
  ["zarn", deals, "/_svc/catalog/api/u/deals?sort=new&limit=18"],
  ["zarn", { productUrl: "/deals?limit=20", limit: 6 }, "/_svc/catalog/api/u/deals?limit=20"],
  ["zarn", { productUrl: "/deals", limit: 6 }, "/_svc/catalog/api/u/deals?limit=6"],
  ["zarn", { productUrl: "/own/list", baseUrl: "https://a.example" }, "/own/list?limit=18"],
  ["zarninstant", deals, "/_svc/catalog/deals?sort=new&limit=18"],
  ["zarninstant", { ...deals, type: "zarnInInstantModule" }, "/_svc/catalog/api/u/deals?sort=new&limit=18"],
  ["zarn", { ...deals, type: "productCarouselInstant" }, "/_svc/catalog/deals?sort=new&limit=18"],
])("in %s the products of %j are at %s", (marketplace, item, path) => {
  Marketplace._selectedMarketplace = marketplace;
  expect(ModuleHelper.getCatalogApiUrl(item, "S")).toBe(path);
});

test("products of another marketplace are asked for there; a failure leaves none", async () => {
  const none = { products: [], analytics: {} };
  get.mockResolvedValueOnce({ data: { hits: [{ sku: "A" }], analytics: { hid: 1 } } });
  expect(
    await ModuleHelper.getModuleProducts({ type: "productCarouselDaily", productUrl: "/fruit" }),
  ).toEqual({
    products: [{ sku: "A" }],
    analytics: { hid: 1 },
  });
  expect(get.mock.lastCall?.[1]).toMatchObject({
    baseURL: expect.stringContaining("api-daily"),
    headers: { "X-Mp": "daily" },
  });
  get.mockRejectedValueOnce(new Error("offline"));
  expect(await ModuleHelper.getModuleProducts({ productUrl: "/fruit" })).toEqual(none);
  // The two requests above would otherwise count against the last check.
  get.mockClear();
  // The dots would climb out of the catalog's path, so the answer is empty and no request is made.
  expect(await ModuleHelper.getModuleProducts({ productUrl: "/../../../customer-v1/me" })).toEqual(none);
  expect(await ModuleHelper.getModuleProducts({})).toEqual(none);
  expect(get).not.toHaveBeenCalled();
});
