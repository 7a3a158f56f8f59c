/*
 * Checks what each reporting service receives when the app calls the analytics front door or one
 * of the fronts behind it. A fake phone stands for the platform's services, a spy listens to the
 * in-house SDK, and both HTTP clients answer from memory. Small helpers turn the recorded calls
 * into objects or lists for the assertions. The phone, the posted bodies, the marketplace and the
 * store are set anew before each test, while state inside the analytics modules lives on from one
 * test to the next.
 */
import axios, { type InternalAxiosRequestConfig } from "axios";
import { legacy_createStore } from "redux";
import { beforeEach, describe, expect, test, vi } from "vitest";
import { providePlatform } from "../../platform";
import { fakePlatform } from "../../shell/testing/fakes";
import { ApiClient } from "../api/ApiClient";
import { Visitor } from "../device/Visitor";
import { Marketplace } from "../marketplace/Marketplace";
import type { AppState } from "../store/AppState";
import { appStore } from "../store/appStore";
import { Analytics } from "./Analytics";
import { AnalyticsAdjust } from "./AnalyticsAdjust";
import { AnalyticsBraze } from "./AnalyticsBraze";
import { AnalyticsZAT } from "./AnalyticsZAT";
import { zatSdk } from "./zatSdk";

/**
 * Replaced before each test, so the helpers below must read this variable when they are called and
 * not keep a copy of its services.
 */
let phone = fakePlatform();
/**
 * The spy records calls but still runs the real method. Clearing the mocks empties its record and
 * leaves the spy in place.
 */
const tracked = vi.spyOn(zatSdk, "track");

/** The bodies of the requests to the shop's own server. */
let posted: string[];
axios.defaults.adapter = async (config) => ({ data: {}, status: 200, statusText: "", headers: {}, config });
// Answers with the body it was sent. The request that resolves a link therefore gets the same link
// back, which is what attribution is then told to open.
ApiClient.defaults.adapter = async (config: InternalAxiosRequestConfig) => {
  posted.push(config.data);
  return { data: JSON.parse(config.data), status: 200, statusText: "", headers: {}, config };
};

/**
 * The two dynamic tabs differ in every field, so a test can tell which of them was reported.
 */
const state = {
  customer: {},
  whoami: { data: null },
  settings: {
    abTests: {},
    dynamicTab: { title: "Deals", link_url: "/deals", icon: "deals" },
    secondaryDynamicTab: { title: "Fresh", link_url: "/fresh", icon: "leaf" },
  },
  groceryCart: { cartData: { deliverySlot: { code: "slot-1" } } },
  instantCart: { cartData: { whCode: "W1" } },
};

beforeEach(() => {
  vi.clearAllMocks();
  phone = fakePlatform();
  providePlatform(phone);
  posted = [];
  Visitor.ID = "visitor-1";
  Marketplace._selectedMarketplace = "zarn";
  // The reducer returns the same state for every action, so a dispatch can be observed but changes
  // nothing.
  appStore.set(legacy_createStore(() => state as unknown as AppState));
});

/** What each service got, by the event's name. */
const bridge = () => Object.fromEntries(phone.analytics.trackEvent.mock.calls);
/**
 * Later calls with the same event name replace earlier ones here, so a test that sends an event
 * twice sees only the last. The two lists below keep order and repeats.
 */
const inHouse = () => Object.fromEntries(tracked.mock.calls);
const messaging = () => phone.messaging.logEvent.mock.calls.map(([name]) => name);
const attribution = () => phone.attribution.trackEvent.mock.calls.map(([event]) => event);

test("the marketplace's own key replaces the one that a caller gives", () => {
  Analytics.track("search", { q: "oud", mpExperience: "food" });
  expect(bridge().search).toEqual({ q: "oud", mpExperience: "zarn" });
});

test("a link is reported everywhere without its token, and without changing anything else", async () => {
  // The token stands between the question mark and another parameter, followed by a fragment, to
  // show that the cut ends at the ampersand.
  const link = (token: string) =>
    `https://www.zarn.example/uae-en/reset-limit?token=${token}&utm_source=mail#top`;
  Analytics.trackDeeplink(link("s3cret"));
  // Attribution hears of the link only after the server's answer, so this has to wait. The other
  // services are called synchronously.
  await vi.waitFor(() => expect(phone.attribution.appWillOpenUrl).toHaveBeenCalledWith(link("")));
  expect(bridge().deeplink).toMatchObject({ path: "/reset-limit", urlstring: link(""), utm_source: "mail" });
  expect(inHouse().deeplink).toMatchObject({ url: link("") });
  const { calls } = phone.crashReporter.addBreadcrumb.mock;
  // Searches everything that was recorded, including request bodies and crash breadcrumbs, so a
  // leak through a side channel fails the test too.
  expect(JSON.stringify([bridge(), inHouse(), posted, calls])).not.toContain("s3cret");
});

test("a link in the app's own form is reported with its path", () => {
  // In this form the first part after the scheme is a page and not a host, so it has to come back
  // as the path "/gift-cards".
  Analytics.trackDeeplink("zarn://gift-cards?utm_source=push");
  expect(bridge().deeplink).toMatchObject({
    path: "/gift-cards",
    urlstring: "zarn://gift-cards?utm_source=push",
  });
});

test("signing out takes the customer from every service", () => {
  const setCustomer = vi.spyOn(zatSdk, "updateCustomerCode");
  Analytics.trackLogin(7);
  // The number 7 goes in and the text "7" must come out, because the customer's id is turned into
  // a string once for all services.
  expect(phone.analytics.setUserId).toHaveBeenLastCalledWith("7");
  expect(phone.attribution.addSessionPartnerParameter).toHaveBeenCalledWith("customer_id", "7");
  expect(setCustomer).toHaveBeenLastCalledWith("7");
  Analytics.trackLogout();
  expect(phone.analytics.setUserId).toHaveBeenLastCalledWith(null);
  expect(phone.attribution.removeSessionCallbackParameter).toHaveBeenCalledWith("customer_id");
  expect(phone.attribution.removeSessionPartnerParameter).toHaveBeenCalledWith("customer_id");
  expect(setCustomer).toHaveBeenLastCalledWith(null);
  // The list is complete: signing in sends no event to customer messaging, signing out sends one.
  expect(messaging()).toEqual(["user_sign_out"]);
});

describe("cart", () => {
  test("an added product is one at the least, and the first place in a list is a place", () => {
    // Both zeros matter. The quantity 0 falls back to 1 for the in-house tracker, while the index
    // 0 must survive as a real position.
    Analytics.trackAddToCart("cart", { skuConfig: "Z1", quantity: 0, ix: 0, isDartex: true }, [
      { skuConfig: "Z1" },
    ]);
    expect(inHouse().add_to_cart).toMatchObject({ sku: "Z1", q: 1, ix: 0, is_dartex: true });
    // The bridge gets the event as the caller gave it, so here the quantity stays 0.
    expect(bridge().add_to_cart).toMatchObject({ quantity: 0 });
    expect(messaging()).toEqual(["add_to_cart"]);
    expect(attribution()[0]?.partnerParameters).toMatchObject({ fb_content_id: '["Z1"]', mpCode: "zarn" });
  });

  test("a removed product counts as many as were removed", () => {
    Marketplace._selectedMarketplace = "food";
    // The event says 9 but the removed line says 2, and the in-house count must come from the
    // line.
    Analytics.trackRemoveFromCart("savedcart", { skuConfig: "Z1", quantity: 9 }, [{ quantity: 2 }]);
    expect(inHouse().remove_from_savedcart).toMatchObject({ sku: "Z1", q: 2 });
    // This marketplace lacks the feature that adds the field, so the key must be absent and not
    // merely false.
    expect(inHouse().remove_from_savedcart).not.toHaveProperty("is_dartex");
  });

  test("customer messaging hears of a single instant product, not of a whole list", () => {
    Analytics.trackInstantAddToCart({}, [{ skuConfig: "Z1" }, { skuConfig: "Z2" }]);
    expect(inHouse().add_to_cart).toMatchObject({ skus: [{ skuConfig: "Z1" }, { skuConfig: "Z2" }] });
    expect(messaging()).toEqual([]);
    Analytics.trackInstantAddToCart({ sku: "Z3", q: 2 });
    expect(phone.messaging.logEvent).toHaveBeenCalledWith("add_to_cart", { skuConfig: "Z3", quantity: 2 });
  });

  test("an order brings its revenue in dollars; a value of 0 is an empty text", () => {
    // 367.25 dirhams come to exactly 100 dollars, a rate of 3.6725.
    const cart = { currencyCode: "AED", invoice: { total: 367.25 }, items: [{ sku: "Z1" }] };
    Analytics.trackTransaction("o-1", cart);
    Analytics.trackInstantTransaction("o-2", { currencyCode: "XXX", invoice: { total: 5 } }, true);
    // Three events come from two orders, because a first instant order is reported once as a first
    // order and once as an ordinary one.
    const [order, first, instant] = attribution();
    expect(order).toMatchObject({ revenue: { amount: 100, currency: "USD" }, transactionId: "o-1" });
    expect(first?.code).not.toBe(instant?.code);
    // The unknown currency converts to 0. Attribution then gets no revenue at all and an empty
    // text among the partner values, while the bridge keeps the number 0.
    expect(instant).not.toHaveProperty("revenue");
    expect(instant?.partnerParameters).toMatchObject({ transaction_id: "o-2", fb_value: "" });
    expect(bridge().transaction).toMatchObject({ transactionId: "o-2", transactionTotal: 0 });
  });

  test("partners get each line with its price, and the total also where it is a text", () => {
    // The casts let through what the types forbid: a missing line and prices written as text with
    // a thousands separator.
    const items = [null, { sku: "Z1", unitPrice: "1,040.50" as never, quantity: 2 }];
    const invoice = { total: "1,250.50" };
    AnalyticsAdjust.trackZarnTransaction("o-3", { currencyCode: "AED", invoice, items } as never);
    const [order] = attribution();
    // 1,250.50 divided by 3.6725 is about 340.504, reported as 340.5. The price of a line below
    // stays in the cart's currency.
    expect(order?.revenue).toEqual({ amount: 340.5, currency: "USD" });
    expect(order?.partnerParameters).toMatchObject({
      fb_contents: '[{"id":"Z1","quantity":2,"item_price":1040.5}]',
      criteo_p: '[{"i":"Z1","pr":1040.5,"q":2}]',
    });
  });
});

describe("promotions", () => {
  const promotion = { name: "summer", position: "3" };

  test("are found at any depth, with the ids of their page and its modules", () => {
    Marketplace._selectedMarketplace = "daily";
    // One banner holds a list of promotions and the other a single object; both must end up in one
    // flat list.
    Analytics.trackGapt({
      type: "click",
      data: {
        banners: [
          { gapt: [promotion], ed: { a: 1, b: 1 } },
          { gapt: { name: "oud" }, ed: { b: 2 } },
        ],
      },
      fromUrl: "/",
      toUrl: "/oud",
      analytics: { ed: { page: "home" } },
    });
    expect(bridge().promotion_click).toMatchObject({
      promotions: [promotion, { name: "oud" }],
      toUrl: "/oud",
    });
    // The second promotion has no position, so its place in "3," stays empty and the two lists
    // still match by index. Of the two values for "b" the later one wins.
    expect(inHouse().promotion_click).toMatchObject({
      aid: "summer,oud",
      wid: "3,",
      cmsEids: { a: 1, b: 2 },
      ed: { page: "home" },
      deliverySlot: "slot-1",
    });
  });

  test("without any there is a report only for ids", () => {
    // The ids under "analytics" do not count as content of the module, so they alone cause no
    // report.
    Analytics.trackGapt({
      type: "impression",
      data: { title: "Deals" },
      analytics: { ed: { page: "home" } },
    });
    expect([bridge(), inHouse()]).toEqual([{}, {}]);
    Analytics.trackGapt({ type: "impression", data: { ed: { a: 1 } } });
    expect(bridge().promotion_impression).toMatchObject({ promotions: [] });
    expect(inHouse().promotion_impression).toMatchObject({ cmsEids: { a: 1 } });
  });
});

test.each([
  ["zarn", 0, "tab_home", {}],
  ["zarn", 2, "tab_dynamic", { curl: "/deals" }],
  ["zarninstant", 1, "tab_instant_secondary_dynamic", { i: "leaf", toUrl: "/fresh" }],
  ["zarninstant", 2, "tab_instant_dynamic", { i: "deals", toUrl: "/deals" }],
  ["food", 4, undefined, {}],
  ["money", 0, undefined, {}],
] as const)("in %s tab %i is %s", (marketplace, index, name, parameters) => {
  Marketplace._selectedMarketplace = marketplace;
  Analytics.trackTab(index);
  expect(bridge()).toEqual(name ? { navigation: { navBar: name, mpExperience: marketplace } } : {});
  // Where the shop has no tab at that index, both services must stay silent. An empty set of
  // parameters matches any object.
  expect(inHouse()).toEqual(name ? { [name]: expect.objectContaining(parameters) } : {});
});

describe("the shop's own tracker", () => {
  test.each([
    ["zarn", { mc: "zarn", mpe: "zarn" }],
    ["daily", { mc: "grocery", mpe: "grocery" }],
    ["zarninstant", { mc: "zarninstant", whCode: "W1" }],
  ] as const)("adds to each event what all have in common, in %s", (marketplace, common) => {
    Marketplace._selectedMarketplace = marketplace;
    // The caller's "mc" and "av" must lose against the common values, unlike the warehouse in the
    // next test.
    AnalyticsZAT.track("search", { q: "oud", mc: "mine", av: "1" });
    expect(inHouse().search).toMatchObject({ q: "oud", an: "zarn", av: "4.5", ab: "3568", ...common });
  });

  test("keeps the caller's own warehouse", () => {
    Marketplace._selectedMarketplace = "zarninstant";
    AnalyticsZAT.track("search", { whCode: "W2" });
    expect(inHouse().search).toMatchObject({ whCode: "W2" });
  });

  test("leaves a trail for crash reports, of all but impressions", () => {
    for (const event of ["search", "product_impression", "promotion_impression", "banner_impression"]) {
      AnalyticsZAT.track(event);
    }
    // Four events are sent, and only the search may leave a breadcrumb.
    expect(phone.crashReporter.addBreadcrumb).toHaveBeenCalledOnce();
  });
});

test("the link behind an installation waits in the store once, however often the listeners start", async () => {
  const dispatch = vi.spyOn(appStore, "dispatch");
  AnalyticsAdjust.init();
  // The second start must remove the listeners of the first, or one emitted event would be handled
  // twice.
  AnalyticsAdjust.init();
  await Promise.resolve();
  // The link becomes available only after both starts have asked for it, so it is the emitted
  // event that brings it in.
  phone.attribution.getDeferredDeeplink.mockResolvedValue("https://www.zarn.example/oud");
  phone.attribution.emit.deferredDeeplink("");
  await vi.waitFor(() => expect(dispatch).toHaveBeenCalled());
  AnalyticsAdjust.init();
  // Gives the third start time to finish its asynchronous question; without the pause a second
  // dispatch would come too late to be noticed.
  await new Promise((resolve) => setTimeout(resolve));
  expect(dispatch.mock.calls).toEqual([[{ type: "SET_DEEPLINK", deeplink: "https://www.zarn.example/oud" }]]);
});

describe("when every service outside fails", () => {
  beforeEach(() => {
    const { analytics, attribution, messaging, crashReporter } = phone;
    // Runs after the outer setup, so it breaks the fresh phone. Members that are not mocks are
    // left alone.
    for (const method of [analytics, attribution, messaging, crashReporter].flatMap(Object.values)) {
      if (vi.isMockFunction(method)) {
        method.mockImplementation(() => {
          throw new Error("The service is down");
        });
      }
    }
  });

  test.each<[string, () => void]>([
    ["the start", () => Analytics.init(7)],
    ["attribution", () => AnalyticsAdjust.setup()],
    ["attribution's listeners", () => AnalyticsAdjust.init()],
    ["a push token", () => Analytics.trackPushToken("t")],
    ["a sign-out", () => Analytics.trackLogout()],
    ["an order", () => Analytics.trackTransaction("o-1", { trackingUrl: "https://a.example" })],
    ["a page in customer messaging", () => AnalyticsBraze.trackPage("home")],
  ])("%s goes on", (_, report) => expect(report).not.toThrow());

  test("the shop's own tracker still learns of the start, of an order and of a sign-out", () => {
    const setCustomer = vi.spyOn(zatSdk, "updateCustomerCode");
    Analytics.init(7);
    Analytics.trackTransaction("o-1", { trackingUrl: "https://a.example" });
    Analytics.trackLogout();
    // The in-house tracker is called after the failing services in each of these methods, so its
    // events prove that a failure does not cut the rest short.
    expect(Object.keys(inHouse())).toEqual(["launch", "transaction"]);
    expect(setCustomer.mock.calls).toEqual([["7"], [null]]);
  });
});
