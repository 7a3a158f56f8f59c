/*
 * Renders the whole product page against a real store, with the product service, analytics and
 * alerts replaced by spies. Requests stay open until a test settles them through answers, which
 * lets it choose the order in which they end. Most checks read the page by role and text, or the
 * events that were sent. The helpers show, pick, title and button carry the steps that the tests
 * have in common.
 */
import { act, fireEvent, render, screen } from "@testing-library/react";
import { Alert } from "react-native";
import { Provider } from "react-redux";
import { afterEach, beforeEach, expect, test, vi } from "vitest";
import { providePlatform } from "../../../platform";
import { bringToForeground, sendToBackground } from "../../../shell/react-native/AppState";
import { fakeNavigator } from "../../../shell/testing/fakeNavigator";
import { fakePlatform } from "../../../shell/testing/fakes";
import { AnalyticsZAT } from "../../analytics/AnalyticsZAT";
import { Recommendation } from "../../analytics/Recommendation";
import { configureStore } from "../../app/configureStore";
import { texts } from "../../app/texts";
import { CatalogService } from "../../catalog/CatalogService";
import { I18n } from "../../i18n/I18n";
import { SettingsActions } from "../../marketplace/settings";
import { appStore } from "../../store/appStore";
import type { OfferData, ProductData, ProductDetailData } from "../ProductDetailData";
import { ProductDetails } from ".";
import type { ProductDetailsProps } from "./ProductDetails";

const fetchProduct = vi.spyOn(CatalogService, "getProductBySKU");
const track = vi.spyOn(AnalyticsZAT, "track").mockImplementation(() => undefined);
/**
 * What was sent with the events of one name, in the order of sending.
 */
const events = (name: string) => track.mock.calls.filter(([event]) => event === name).map(([, sent]) => sent);
// Recommendations fail throughout, so the page has to stand without them. clearAllMocks forgets
// calls but keeps this behaviour.
vi.spyOn(Recommendation, "getRecommendedProductsPDP").mockRejectedValue(new Error("Down"));
const alert = vi.spyOn(Alert, "alert").mockImplementation(() => undefined);

/**
 * The sku is the name itself, so picking "Green" makes a request that is found at answers.Green.
 */
const colours = ["Red", "Green", "Blue"].map((name) => ({ sku: name, name, offer_code: `${name}1` }));
/**
 * Without an offer the one size has an empty list, which means sold out; {} gives an offer at 10
 * with 5 in stock. For "Red" the size is Red-M and the offer Red1. What is in more comes last and
 * replaces whole fields.
 */
const phone = (
  sku: string,
  offer?: Partial<OfferData>,
  more: Partial<ProductData> = {},
): ProductDetailData => ({
  type: "detail",
  canonical_url: `/${sku}`,
  product: {
    sku,
    product_title: `${sku} phone`,
    groups: [{ name: "Colour", options: colours }],
    variants: [
      { sku: `${sku}-M`, offers: offer ? [{ offer_code: `${sku}1`, price: 10, stock: 5, ...offer }] : [] },
    ],
    ...more,
  },
});

/**
 * Open requests by sku. A second request for the same sku takes the place of the first.
 */
let answers: Record<string, { succeed(data: unknown): Promise<void>; fail(): Promise<void> }>;

beforeEach(() => {
  providePlatform(fakePlatform());
  I18n.configure(...texts);
  vi.clearAllMocks();
  answers = {};
  fetchProduct.mockImplementation(
    (sku) =>
      new Promise((resolve, reject) => {
        answers[sku] = {
          // Settled inside act, so the updates that follow are applied before the test goes on.
          succeed: (data) => act(async () => resolve({ data } as never)),
          fail: () => act(async () => reject(new Error("Down"))),
        };
      }),
  );
});
// Some tests fake the clock; real timers return even when such a test fails.
afterEach(() => vi.useRealTimers());

/**
 * The settings are dispatched before rendering, so the first render already has back_in_stock
 * switched on. The same store goes to appStore and to the Provider, so both ways of reading it
 * agree.
 */
function show(content: ProductDetailData, props: Partial<ProductDetailsProps> = {}) {
  const store = configureStore();
  store.dispatch(
    SettingsActions.getSettingsSuccess({ ab_tests: { back_in_stock: { config: { back_in_stock: true } } } }),
  );
  appStore.set(store);
  return render(
    <Provider store={store}>
      <ProductDetails content={content} navigator={fakeNavigator()} {...props} />
    </Provider>,
  );
}
const pick = async (name: string) => {
  // findByRole waits for the chip, as it may not be there at once.
  const chip = await screen.findByRole("radio", { name });
  await act(async () => chip.click());
};
/**
 * The title can stand in more than one place, so the first match is taken. A title has to end in "
 * phone" to be found.
 */
const title = () => screen.getAllByText(/ phone$/)[0]?.textContent;
/**
 * Gives null when there is no such button, so absence can be checked too.
 */
const button = (name: string | RegExp) => screen.queryByRole("button", { name });

test("the colour that was asked for last wins, whichever answer comes last", async () => {
  show(phone("Red", {}));
  await pick("Green");
  await pick("Blue");
  // Pressed while both requests are open; the last expectation shows that nothing was added.
  fireEvent.click(screen.getByRole("button", { name: "Add to cart" }));
  await answers.Blue?.succeed(phone("Blue", {}));
  // Green was asked for first and answers last, so by order of arrival it would wrongly replace
  // Blue.
  await answers.Green?.succeed(phone("Green", {}));
  expect(title()).toBe("Blue phone");
  expect(events("page_detail").map((sent) => sent?.sku)).toEqual(["Red", "Blue"]);
  // While the colour was open, nothing could go to the cart in its place.
  expect(events("add_to_cart")).toEqual([]);
});

// The second case succeeds as a request but brings a string where a product is expected; it has to
// end like a failure.
test.each([
  ["that fails", (answer: (typeof answers)[string]) => answer.fail()],
  ["that is a web page", (answer: (typeof answers)[string]) => answer.succeed("<html>")],
])("an answer %s leaves the page as it was and says so", async (_, end) => {
  show(phone("Red", {}));
  await pick("Green");
  await end(answers.Green as (typeof answers)[string]);
  expect(title()).toBe("Red phone");
  expect(alert).toHaveBeenCalledOnce();
  expect(screen.queryByTestId("loader")).toBeNull();
});

// Unmounting comes before the failure, so the alert would have nobody to speak to.
test("nothing is said about an answer that comes after the page has gone", async () => {
  const { unmount } = show(phone("Red", {}));
  await pick("Green");
  unmount();
  await answers.Green?.fail();
  expect(alert).not.toHaveBeenCalled();
});

test("a product that was left open until the next day is loaded again, with what was chosen", async () => {
  // Faking the date alone leaves real timers running for whatever waits on them.
  vi.useFakeTimers({ toFake: ["Date"] });
  show(phone("Red", { stock: 9 }));
  fireEvent.click(screen.getByRole("button", { name: "Qty 1" }));
  fireEvent.click(screen.getByRole("radio", { name: "2" }));
  act(sendToBackground);
  // 86,400,000 ms are 24 hours, so the page returns to the foreground on another date.
  vi.setSystemTime(Date.now() + 86_400_000);
  act(bringToForeground);
  await answers.Red?.succeed(phone("Red", { stock: 9, price: 12 }, { product_title: "Newer phone" }));
  expect(title()).toBe("Newer phone");
  expect(button("Qty 2")).toBeTruthy();
  // The one request is the reload: the first content came as a prop. It names the offer Red1, and
  // the quantity of 2 outlives the new answer.
  expect(fetchProduct).toHaveBeenCalledExactlyOnceWith("Red", undefined, "Red1");
});

test("a deal opens at its time", async () => {
  vi.useFakeTimers();
  // Taken from the faked clock, so the deal opens exactly 60 seconds into the test.
  const deal_starts = new Date(Date.now() + 60_000).toISOString();
  show(phone("Red", { deal_starts, deal_stock_gross: 10, deal_stock_net: 4 }));
  expect(button("Add to cart")).toBeNull();
  await act(() => vi.advanceTimersByTimeAsync(59_000));
  expect(button("Add to cart")).toBeNull();
  // 59,000 + 1,100 = 60,100 ms, just past the opening; the check before it stood one second short.
  await act(() => vi.advanceTimersByTimeAsync(1_100));
  expect(button("Add to cart")).toBeTruthy();
});

// Two different states: a size without offers can be waited for, while an unknown offer code gives
// its own message even though Red1 is in stock.
test("what is sold out can be waited for; an offer that has gone says so", () => {
  const { unmount } = show(phone("Red"));
  expect(screen.getByText("Sold out for now")).toBeTruthy();
  expect(button("Notify me")).toBeTruthy();
  // The first page has to go, or its texts and buttons would be found along with the second's.
  unmount();
  show(phone("Red", {}), { offerCode: "gone" });
  expect(screen.getByText("Not available right now")).toBeTruthy();
  expect(button("Add to cart")).toBeNull();
});

test("the visit is reported with the server's offer and where the customer came from", () => {
  const content = {
    ...phone("Red", { is_bestseller: true }, { offer_code: "Red1" }),
    analytics: { ed: { a: 1 } },
  };
  show(content, {
    parentContext: { canonicalUrl: "/home", plx: "page_home", previousHitId: "h0", productIndex: 3 },
    analytics: { td: "t" },
  });
  expect(events("page_detail")).toEqual([
    expect.objectContaining({
      curl: "/Red",
      pcurl: "/home",
      plx: "page_home",
      phid: "h0",
      ix: 3,
      sku: "Red",
      ofc: "Red1",
      ed: { a: 1 },
      td: "t",
      service_mode: "express",
    }),
  ]);
  // objectContaining passes over extra fields, so the absence of one needs a check of its own.
  expect(events("page_detail")[0]).not.toHaveProperty("deals_nudges");
});

// An address gives the bar; a brand code without an address gives a link; with neither, the name
// is plain text. The name must appear once in each case, so bar and link never show together.
test.each<[string, Partial<ProductData>, bar: boolean, link: boolean]>([
  ["with a store of its own", { brand_code: "stride", official_brand_store: { url: "/s" } }, true, false],
  ["with an empty record for a store", { brand_code: "stride", official_brand_store: {} }, false, true],
  ["without a page", {}, false, false],
])("a brand %s is named once, and leads to where there is something", (_, more, hasBar, isLink) => {
  show(phone("Red", {}, { brand: "Stride", ...more }));
  expect(screen.getAllByText("Stride")).toHaveLength(1);
  expect(button("Stride") !== null).toBe(hasBar || isLink);
  // The event names the store's brand just when the bar is there.
  expect(events("page_detail")[0]?.obs).toBe(hasBar ? "Stride" : undefined);
});

// The rating shows either way, but is a button only if there are reviews to go to.
test.each([
  [undefined, false],
  [{ xx: { count: 1, reviews: [] } }, true],
])("a rating is rounded, and with the reviews %j it leads there: %s", async (comments, isButton) => {
  // 64 / 15 is 4.266…, which is shown as 4.3.
  const reviews = { summary: { averageRating: 64 / 15, ratingCount: 15 }, comments };
  show(phone("Red", {}, { reviews }));
  // Lets settled promises, such as the failed recommendations, take effect before the page is
  // read.
  await act(async () => undefined);
  expect(button(/^4\.3 ?\(15\)/) !== null).toBe(isButton);
  expect(screen.getAllByText("4.3").length).toBeGreaterThan(0);
});

test("who sells it, pressed at the top, learns of the coupon and of where the customer came from", async () => {
  const navigator = fakeNavigator();
  const parentContext = { canonicalUrl: "/home", plx: "page_home" };
  const content = phone("Red", { store_name: "Oryx", partner_code: "p1" }, { zuvira_message: "Save 10" });
  show(content, { navigator, parentContext, recommendationToken: "token" });
  // Switches the coupon on first, which is what isZuviraSelected reports to the seller's screen.
  fireEvent.click(screen.getByRole("switch"));
  fireEvent.click(screen.getAllByRole("button", { name: /^Sold by/ })[0] as HTMLElement);
  // The address of origin is handed on unchanged, while plx now names this page in place of
  // page_home.
  expect(navigator.push.mock.lastCall?.[0]).toMatchObject({
    screen: "zarn.SellerScreen",
    passProps: {
      isZuviraSelected: true,
      recommendationToken: "token",
      parentContext: { canonicalUrl: "/home", plx: "page_detail" },
    },
  });
});
