/*
 * Tests the product sheet from the outside: it shows the screen with prepared server answers,
 * presses what a customer would press, and checks requests, navigation and tracking. Each test
 * starts with open, which uses two fake navigators, one for the sheet and one for the screen
 * beneath, so a test can tell where something was opened. Time is faked, and the settle calls
 * stand between a press and the effects that come later.
 */
import { act, fireEvent, screen } from "@testing-library/react";
import { Linking } from "react-native";
import { afterEach, beforeEach, expect, test, vi } from "vitest";
import { fakeNavigator } from "../../../../shell/testing/fakeNavigator";
import { Refused } from "../../../../shell/testing/fakeServer";
import { press, settle, showScreen } from "../../../../shell/testing/showScreen";
import { AnalyticsZAT } from "../../../../src/analytics/AnalyticsZAT";
import { registerModules } from "../../../../src/cms/moduleTable";
import { EventEmitter } from "../../../../src/links/EventEmitter";
import type { ScreenNavigator } from "../../../../src/navigation/ScreenNavigator";
import { instantBasket } from "../../cart/InstantCartService";
import type { InstantProductDetails } from "../../catalog/InstantProductDetails";
import { modules } from "../../modules/modules";
import { InstantProductDetailsScreen } from "./InstantProductDetailsScreen";

// The rows beneath a product are drawn through the module table, so the instant modules must be in
// it before a test shows such a row.
registerModules(modules);
/**
 * Both trackers are replaced by functions that do nothing but record their calls.
 */
const track = vi.spyOn(AnalyticsZAT, "track").mockImplementation(() => undefined);
const page = vi.spyOn(AnalyticsZAT, "trackPage").mockImplementation(() => undefined);
// Clearing drops the calls of earlier tests but keeps the replacement. Without it the comparison
// with the whole list of page views would count them too.
beforeEach(() => {
  vi.useFakeTimers();
  track.mockClear();
  page.mockClear();
});
afterEach(() => {
  vi.useRealTimers();
  // The basket is one object shared by all tests here; what one test adds must not be found in the
  // cart by the next.
  instantBasket.forget();
});

/**
 * One option for each case: the chosen one, one that can be chosen, and one that is out of stock.
 */
const options = [
  { value: "Large", sku: "L", isSelected: true },
  { value: "Small", sku: "S" },
  { value: "Huge", sku: "H", isOos: true },
];
/**
 * The product that the tests vary. Its first card is empty on purpose, as such a card should draw
 * nothing.
 */
const large: InstantProductDetails = {
  ...{ sku: "L", title: "Milk", brand: "Dairy & Co", brandLink: "/dairy-co", offerPrice: 8 },
  ...{ isBuyable: true, quantityMax: 5, variants: [{ variant: "Size", options }] },
  returns: { text: "Give it back", link: "/returns" },
  coBrandedCards: [{ content: "" }, { content: '<a href="/card">The card</a>' }],
};

/**
 * Each argument overrides a default: product changes fields of the large milk, answers adds or
 * replaces server replies, and given changes the props of the screen. The parent navigator is
 * returned as well, so that tests can look at what went to the screen beneath.
 */
async function open(product: Partial<InstantProductDetails> = {}, answers: object = {}, given: object = {}) {
  const navigator = fakeNavigator();
  const parentNavigator = fakeNavigator();
  const opened = {
    sku: "L",
    discountCode: "D",
    parentNavigator,
    parentContext: { plx: "p", ix: 2 },
    ...given,
  };
  const shown = await showScreen(InstantProductDetailsScreen, opened, {
    navigator,
    marketplace: "zarninstant",
    answers: { "catalog/pdp": { ...large, ...product }, ...answers },
  });
  await settle(1000);
  return { ...shown, parentNavigator };
}
/**
 * Found by its place, since its text changes with the product. The footer is drawn last, which
 * makes this the last button.
 */
const addButton = () => screen.getAllByRole("button").at(-1);

test("another size takes the product's place, with no more of it than there may be", async () => {
  const { server } = await open();
  // Three presses lead from 1 to 4, still below the maximum of 5.
  for (let time = 0; time < 3; time++) await press("One more");
  expect(screen.getByText("4")).toBeTruthy();
  server.replies["catalog/pdp"] = { ...large, sku: "S", title: "Small milk", quantityMax: 2 };
  // Huge is out of stock, so this press must not ask for a product. The list of requests below has
  // L and S but no H.
  await press("Huge", "radio");
  await press("Small", "radio");
  // Only the product requests carry a discount code here, so the filter leaves other requests out
  // of the comparison.
  expect(server.bodies.filter((body) => JSON.stringify(body).includes("discountCode"))).toEqual([
    { sku: "L", discountCode: "D" },
    { sku: "S", discountCode: "D" },
  ]);
  expect(screen.getByText("Small milk")).toBeTruthy();
  // The chosen 4 is cut to the new maximum of 2.
  expect(screen.getByText("2")).toBeTruthy();
  // The lists must be equally long, so this also proves that each product was tracked once.
  // Further fields in a call are ignored.
  expect(page.mock.calls).toMatchObject([
    ["detail", { sku: "L", plx: "p", ix: 2 }],
    ["detail", { sku: "S" }],
  ]);
});

test("a size that doesn't load can be tried again", async () => {
  const { server } = await open();
  server.replies["catalog/pdp"] = new Refused("down", 500);
  await press("Small", "radio");
  // The former product must not stay in view as if it were the size just chosen.
  expect(screen.queryByText("Milk")).toBeNull();
  server.replies["catalog/pdp"] = { ...large, sku: "S", title: "Small milk" };
  // The retry button is the last one on the failed sheet. It is pressed by whatever text it has,
  // so the test doesn't depend on the wording.
  const [retry] = screen.getAllByRole("button").slice(-1);
  await press(retry?.textContent ?? "");
  expect(screen.getByText("Small milk")).toBeTruthy();
  // The retry asks for the size that failed, not for the one that the sheet was opened with.
  expect(server.bodies.at(-1)).toMatchObject({ sku: "S" });
});

test("the chosen number goes into the cart on top of what is there, once, and the sheet leaves", async () => {
  // The cart starts empty, and the first attempt to add fails.
  const down = { "item/add": new Refused("down", 500), "session/get": { items: [] } };
  // The product isn't locked, yet its tracking code is expected in the add_to_cart event as
  // lcksku.
  const opened = { lockedProductDetails: { isLocked: false, modal: { trackingCode: "members" } } };
  const { server, navigator } = await open(opened, down);
  await press("One more");
  await press("Add to cart");
  await settle(1000);
  // After a failure the sheet stays, so the customer can try again.
  expect(navigator.dismissOverlay).not.toHaveBeenCalled();
  server.replies["item/add"] = { items: [{ sku: "L", qty: 2 }] };
  await press("Add to cart");
  await settle(1000);
  // One press on "One more" makes 2. The second attempt must send 2 again and not 4, which would
  // mean that the failed one had been counted.
  expect(server.bodies.at(-1)).toEqual({ sku: "L", qty: 2 });
  expect(navigator.dismissOverlay).toHaveBeenCalledOnce();
  expect(track.mock.lastCall).toMatchObject([
    "add_to_cart",
    { plx: "page_detail", sku: "L", q: 2, lcksku: "members" },
  ]);
});

// Each row has the changes to the product and the button's expected text. A given reason or
// override replaces the usual text, and a maximum of 0 has a text of its own. In every row the
// button is disabled.
test.each([
  [{ isBuyable: false, notBuyableReason: "Sold out" }, "Sold out"],
  [{ isBuyable: false }, "Add to cart"],
  [{ quantityMax: 0 }, "ALL IN YOUR CART"],
  [{ isBuyable: false, lockedProductDetails: { ATCOverride: "Members" } }, "Members"],
  [{ lockedProductDetails: { isLocked: true } }, "Add to cart"],
])("where it can't be added (%j) the button says %s", async (product, text) => {
  await open(product);
  expect(addButton()?.textContent).toBe(text);
  expect(addButton()?.getAttribute("aria-disabled")).toBe("true");
  // The expectation is read from the table: rows that mention isBuyable, which is false there,
  // have no stepper. The rows with a maximum of 0 or a lock keep it.
  expect(screen.queryByRole("button", { name: "One more" }) !== null).toBe(!("isBuyable" in product));
});

test("what is sold with a choice asks for it before it goes into the cart", async () => {
  // At least one choice is required, which is why the product can't go straight into the cart.
  const { server, navigator, parentNavigator } = await open({
    modifierGroups: [{ modifierGroup: "cut", minSelection: 1, maxSelection: 1, modifiers: [] }],
  });
  await press("Add to cart");
  await settle(1000);
  expect(navigator.dismissOverlay).toHaveBeenCalledOnce();
  expect(parentNavigator.showModal.mock.lastCall?.[0]).toMatchObject({
    screen: "zarn.InstantCustomizationScreen",
    passProps: { sku: "L", discountCode: "D" },
  });
  // No request about a cart item may have been made, as the choice comes first.
  expect(server.asked.some((path) => path.includes("item/"))).toBe(false);
});

test("a web page takes the sheet's place and gives it back; other pages open beneath it", async () => {
  const { navigator, parentNavigator } = await open();
  await press("Give it back");
  await settle(1000);
  expect(navigator.dismissOverlay).toHaveBeenCalledOnce();
  // The calls are a list of argument lists; flattened, the first element is the request for the
  // web page.
  const [request] = parentNavigator.showModal.mock.calls.flat() as {
    passProps: {
      unstructured: string;
      onCancel: () => void;
      onShouldStartLoadWithRequest: (request: { url: string }) => boolean;
    };
  }[];
  expect(request?.passProps.unstructured).toBe("/returns");
  // Opening the phone fails here, to show that the page's handler still gives its answer.
  const call = vi.spyOn(Linking, "openURL").mockRejectedValue(new Error("No phone"));
  const loads = (url: string) => request?.passProps.onShouldStartLoadWithRequest({ url });
  // The web address may load in the page, hence true. The phone number goes to Linking, and false
  // keeps the page from loading it.
  expect([loads("https://a.example"), loads("tel:1")]).toEqual([true, false]);
  expect(call).toHaveBeenCalledExactlyOnceWith("tel:1");
  // Cancelling the web page shows the product again over the screen beneath, with the same sku and
  // discount code.
  request?.passProps.onCancel();
  expect(parentNavigator.showOverlay.mock.lastCall?.[0]).toMatchObject({
    screen: "zarn.InstantProductDetailsScreen",
    passProps: { sku: "L", discountCode: "D" },
  });
  await press("Dairy & Co");
  expect(parentNavigator.push.mock.lastCall?.[0]).toMatchObject({ passProps: { unstructured: "/dairy-co" } });
});

test("a phone number in a text opens on the phone, a marked web page in place of the sheet", async () => {
  const call = vi.spyOn(Linking, "openURL").mockResolvedValue(undefined);
  // An earlier test may have left its spy on openURL, and spyOn then returns that same spy with
  // its recorded calls.
  call.mockClear();
  // The address is also the visible text, so each link can be found by it.
  const links = ["tel:800", "webview:https://bank.example"].map((link) => `<a href="${link}">${link}</a>`);
  const { navigator, parentNavigator } = await open({
    coBrandedCards: links.map((content) => ({ content })),
  });
  fireEvent.click(screen.getByText("tel:800"));
  await settle(1000);
  expect(call.mock.calls).toEqual([["tel:800"]]);
  // A phone number leaves the sheet where it is; only the web page below replaces it.
  expect(navigator.dismissOverlay).not.toHaveBeenCalled();
  fireEvent.click(screen.getByText(/^webview/));
  await settle(1000);
  expect(navigator.dismissOverlay).toHaveBeenCalledOnce();
  // The "webview:" mark is cut off before the address is handed on.
  expect(parentNavigator.push.mock.lastCall?.[0]).toMatchObject({
    passProps: { uri: "https://bank.example" },
  });
});

test("what the rows beneath a product open isn't hidden by its sheet, nor by those that it lies over", async () => {
  const row = {
    type: "instantProductBox",
    moduleHeader: { linkText: "View all", linkUrl: "/dairy" },
    products: [
      { sku: "C", title: "Cake", isCustomizable: true },
      { sku: "S", title: "Small milk" },
    ],
  } as const;
  const { navigator, parentNavigator, unmount } = await open({ modules: [row] });
  // Cake needs a choice, so its modal belongs to the screen beneath and this sheet has to go
  // first.
  await press("Cake");
  await settle(1000);
  expect(navigator.dismissOverlay).toHaveBeenCalledOnce();
  expect(parentNavigator.showModal.mock.lastCall?.[0]).toMatchObject({ passProps: { sku: "C" } });
  // Each part unmounts its screen, so that the next finds one "Small milk" and no earlier sheet
  // still listens for links.
  unmount();

  const first = await open({ modules: [row] });
  await press("Small milk");
  const [request] = first.navigator.showOverlay.mock.lastCall ?? [];
  const { passProps } = request as { passProps: { parentNavigator: ScreenNavigator } };
  // A second product lies over the first, which stays. Only when something is pushed through the
  // navigator given to the second does the first sheet leave too.
  expect(first.navigator.dismissOverlay).not.toHaveBeenCalled();
  await passProps.parentNavigator.push({ screen: "zarn.DynamicLoaderScreen", passProps: {} });
  await settle(1000);
  expect(first.navigator.dismissOverlay).toHaveBeenCalledOnce();
  expect(first.parentNavigator.push).toHaveBeenCalledOnce();
  first.unmount();

  const { navigator: last } = await open({ modules: [row] });
  // The counts add up over the loop, so the order matters: the product link leaves the sheet at 0
  // dismissals, then the cart link brings it to 1.
  for (const [link, times] of [
    ["/now-product/S", 0],
    ["/cart", 1],
  ] as const) {
    await act(async () => EventEmitter.handleDeepLink({ link }));
    await settle(1000);
    expect(last.dismissOverlay).toHaveBeenCalledTimes(times);
  }
});

test("from a product without a screen beneath to push on, shelves open as links do, and web pages with a way back", async () => {
  // Links are only recorded here, not followed.
  const follow = vi.spyOn(EventEmitter, "handleDeepLink").mockReturnValue(undefined);
  const row = { type: "instantProductBox", products: [{ sku: "S", title: "Small milk" }] } as const;
  const rows = ["/dairy", "https://news.example"].map((linkUrl) => ({
    ...row,
    moduleHeader: { linkText: `To ${linkUrl}`, linkUrl },
  }));
  // Null, unlike undefined, is not replaced by a default, so the screen really has no parent
  // navigator. The tab index 4 should come back with the link.
  const { navigator, phone } = await open(
    { modules: rows },
    {},
    { parentNavigator: null, screenTabIndex: 4 },
  );
  await press(/To \/dairy/);
  expect(phone.navigation.dismissAllOverlays).toHaveBeenCalledOnce();
  expect(follow).toHaveBeenCalledExactlyOnceWith(expect.objectContaining({ link: "/dairy", tab: 4 }));
  // With no screen to push on, the web page opens as a modal of the sheet's own navigator, in the
  // variant that can be cancelled.
  await press(/To https/);
  expect(navigator.showModal).toHaveBeenCalledExactlyOnceWith({
    screen: "zarn.WebViewScreenWithCancel",
    passProps: { uri: "https://news.example" },
  });
  follow.mockRestore();
});
