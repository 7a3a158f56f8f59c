/*
 * Shows the product sheet, the size sheet and the members' promotion against a fake server, and
 * checks what they display, what they send to the cart and what they track. `open` puts the
 * product sheet up with one cart in both the store and the "cart/get" answer, and `added` reads
 * back the bodies that went to "item/add". The basket, the selected marketplace and the `track`
 * spy are shared by the whole module, so hooks reset them around each test. Tests that wait for
 * the sheet to leave run on fake timers and go back to real ones at their end.
 */
import { act, fireEvent, screen } from "@testing-library/react";
import { Alert } from "react-native";
import { afterEach, beforeEach, expect, test, vi } from "vitest";
import { fakeNavigator } from "../../../shell/testing/fakeNavigator";
import { later, Refused } from "../../../shell/testing/fakeServer";
import { press, settle, showScreen } from "../../../shell/testing/showScreen";
import { AnalyticsZAT } from "../../../src/analytics/AnalyticsZAT";
import { Marketplace } from "../../../src/marketplace/Marketplace";
import { GroceryCartActions } from "../GroceryCartActions";
import { groceryBasket } from "../GroceryCartService";
import GroceryProductDetailsScreen from "./GroceryProductDetailsScreen";
import GrocerySizeVariantScreen from "./GrocerySizeVariantScreen";
import GroceryZarnOneItemPromotionScreen from "./GroceryZarnOneItemPromotionScreen";

const track = vi.spyOn(AnalyticsZAT, "track").mockImplementation(() => undefined);
vi.spyOn(Alert, "alert").mockImplementation(() => undefined);
// `mockClear` drops the recorded calls and keeps the empty implementation. It returns the mock,
// which is a function, and Vitest would run a returned function as a cleanup; `void` prevents
// that.
beforeEach(() => void track.mockClear());
afterEach(() => {
  groceryBasket.forget();
  Marketplace._selectedMarketplace = "zarn";
});

const plain = { sku: "S", psku_code: "P1", expiry_level: 2, max_qty: 4, price: 5, image_keys: ["a"] };
/**
 * The first two sizes share the code P1 and differ in freshness, so a search by code alone would
 * stop at the wrong batch. P2 has no freshness at all.
 */
const sized = {
  ...plain,
  variants: [
    { psku_code: "P1", expiry_level: 1, max_qty: 9, price: 3, variant_value: "1 L, best today" },
    { psku_code: "P1", expiry_level: 2, max_qty: 4, price: 5, variant_value: "1 L" },
    { psku_code: "P2", max_qty: 2, price: 9, variant_value: "2 L", cost_per_unit: "AED 4.50 / L" },
  ],
};
/**
 * `count` is the number of lines, not of pieces: `cart(["P1", 2, 4])` has a count of 1.
 */
const cart = (...lines: [pskuCode: string, expiryLevel: number | undefined, qty: number][]) => ({
  cartCode: "c1",
  count: lines.length,
  items: lines.map(([pskuCode, expiryLevel, qty]) => ({ pskuCode, expiryLevel, qty })),
});

/**
 * `answers` is spread last, so a test can replace any default reply, for instance with a refusal.
 */
const open = (product: object, held = cart(), answers: object = {}) =>
  showScreen(
    GroceryProductDetailsScreen,
    { sku: "S", name: "Milk", parentContext: { previousHitId: "h", widgetCode: "w" } },
    {
      marketplace: "daily",
      answers: { "catalog/pdp": product, "item/add": cart(["P1", 2, 1]), "cart/get": held, ...answers },
      actions: [GroceryCartActions.getCartDataSuccess(held)],
    },
  );
/**
 * `asked` and `bodies` run in parallel: the body at an index belongs to the request at the same
 * index.
 */
const added = ({ server }: { server: { asked: string[]; bodies: unknown[] } }) =>
  server.bodies.filter((_, index) => server.asked[index]?.endsWith("item/add"));
/**
 * `getByRole` throws when no button has this name, so each use also checks the label.
 */
const isDisabled = (name: string) =>
  screen.getByRole("button", { name }).getAttribute("aria-disabled") === "true";

// Room is 4 allowed less 1 held, so 3. The number starts at 1: at 2 there is still room, at 3
// there is none.
test("as many as there is room for go into the cart, and the sheet leaves", async () => {
  vi.useFakeTimers();
  const view = await open(plain, cart(["P1", 2, 1]));
  await press("One more");
  expect(isDisabled("One more")).toBe(false);
  await press("One more");
  expect(isDisabled("One more")).toBe(true);
  const button = screen.getByRole("button", { name: "Add to cart" });
  // Two clicks with no wait between them stand for a double tap; a single body may go out.
  act(() => {
    fireEvent.click(button);
    fireEvent.click(button);
  });
  await settle(1000);
  expect(added(view)).toEqual([{ pskuCode: "P1", expiryLevel: 2, qty: 3 }]);
  expect(track).toHaveBeenCalledWith(
    "item_cart_add",
    expect.objectContaining({ qty: 3, source: "pdp", hid: "h", widgetId: "w", cartCode: "c1" }),
  );
  expect(view.navigator.dismissOverlay).toHaveBeenCalledOnce();
  vi.useRealTimers();
});

test("what comes without a name, or with an empty one, keeps that by which it was opened", async () => {
  await open({ ...plain, name: "" });
  expect(screen.getByRole("heading", { name: "Milk" })).toBeTruthy();
});

test("a price that the server leaves out is not nought, and an empty deal is none", async () => {
  // In JavaScript `Number(null)` is 0, so a missing price could easily be shown as 0.00.
  await open({ ...sized, price: null, variants: [{ ...sized.variants[0], price: null, deal: {} }] });
  expect(screen.getByRole("radio")).toBeTruthy();
  expect(screen.queryByText("Deal")).toBeNull();
  expect(screen.queryByText(/0\.00/)).toBeNull();
});

// `textContent` joins elements without a gap, so "membersSee" proves that no sentence about
// savings stands between the price and the button.
test.each([
  [{ price: "6.50", deal: {} }, /pay\s+4\.00 for this, and not\s+6\.50/],
  [{ price: null }, /One\s4\.00 for membersSee/],
])("members read what they save on %j, and go on to their page once", async (prices, text) => {
  vi.useFakeTimers();
  const { navigator } = await open({ ...plain, ...prices, zarnone_price: 4 });
  await press(/for members/);
  // The sheet only asks its navigator for the overlay. The props of that request are used to show
  // the promotion, so the handover between the two screens is tested as well.
  const [request] = navigator.showOverlay.mock.lastCall ?? [];
  const { passProps } = request as unknown as { passProps: { regularPrice?: number } };
  const parentNavigator = fakeNavigator();
  const promotion = await showScreen(
    GroceryZarnOneItemPromotionScreen,
    { ...passProps, parentNavigator },
    { marketplace: "daily" },
  );
  expect(promotion.container.textContent).toMatch(text);
  const button = screen.getByRole("button", { name: "See what members get" });
  act(() => {
    fireEvent.click(button);
    fireEvent.click(button);
  });
  await settle(1000);
  expect(parentNavigator.push).toHaveBeenCalledOnce();
  expect(promotion.navigator.dismissOverlay).toHaveBeenCalledOnce();
  vi.useRealTimers();
});

test("another size has its own code, its own room and its own number in the cart", async () => {
  const view = await open(sized, cart(["P2", undefined, 1]));
  // The lookahead rejects "1 L, best today", the other batch of the same code.
  expect(screen.getByRole("radio", { checked: true }).textContent).toMatch(/^1 L(?!,)/);
  // Raises the number for P1 first, to show that P2 starts afresh: 2 allowed less 1 held leaves
  // room for 1, so neither button can be pressed.
  await press("One more");
  await press(/^2 L \(AED 4\.50/, "radio");
  expect([isDisabled("One less"), isDisabled("One more")]).toEqual([true, true]);
  expect(screen.getByLabelText("1 in your cart")).toBeTruthy();
  await press("Add to cart");
  expect(added(view)).toEqual([{ pskuCode: "P2", qty: 1 }]);
  // The cart gets P2, while `psku` still names the product for which the sheet was opened.
  expect(track).toHaveBeenCalledWith(
    "item_cart_add",
    expect.objectContaining({ source: "variant_selector_pdp", psku: "P1" }),
  );
});

test("a refusal leaves the sheet as it is, and a full cart says so", async () => {
  const view = await open(plain, cart(), { "item/add": new Refused("Only one left") });
  await press("One more");
  await press("Add to cart");
  expect(view.navigator.dismissOverlay).not.toHaveBeenCalled();
  expect(screen.getByText("2")).toBeTruthy();
  // The cart fills up while the sheet is open: 4 held of 4 allowed.
  act(() => void view.store.dispatch(GroceryCartActions.getCartDataSuccess(cart(["P1", 2, 4]))));
  expect(isDisabled("All in your cart")).toBe(true);
});

test("what has sold out says so, also where its number comes as a text", async () => {
  // The text "0" is truthy, so a plain truth test would take it for stock.
  await open({ ...plain, max_qty: "0" });
  expect(isDisabled("Sold out")).toBe(true);
});

test("a sheet that can't load says why and tries again; an answer after it has closed changes nothing", async () => {
  const { server, unmount } = await open(new Refused("Closed for stocktaking"));
  expect(screen.getByText("Closed for stocktaking")).toBeTruthy();
  // Holds the second reply back until the sheet is gone. Nothing is expected after `answer`; the
  // test passes if the late reply raises no error.
  const { reply, answer } = later();
  server.replies["catalog/pdp"] = reply;
  await press(/again|retry/i);
  unmount();
  answer(plain);
  await settle();
});

test.each([
  [120, false],
  [121, true],
])("a text of %i letters is cut: %s", async (length, isCut) => {
  // The tags add 7 characters that must not count: 120 letters make 127 with them and still stay
  // whole.
  await open({ ...plain, long_description: `<p>${"a".repeat(length)}</p>` });
  expect(screen.queryByRole("button", { name: "Show more" }) !== null).toBe(isCut);
});

test("the sizes of a tile go into the cart one by one", async () => {
  vi.useFakeTimers();
  const { server } = await showScreen(
    GrocerySizeVariantScreen,
    { sku: "S", pskuCode: "P1", name: "Milk", parentContext: { previousHitId: "h" } },
    { marketplace: "daily", answers: { "catalog/pdp": sized, "item/add": cart(["P2", undefined, 1]) } },
  );
  // The third button belongs to the third size, P2.
  fireEvent.click(screen.getAllByRole("button", { name: /^Add to cart/ })[2] as HTMLElement);
  await settle(500);
  expect(server.bodies.at(-1)).toEqual({ pskuCode: "P2", qty: 1 });
  expect(track).toHaveBeenCalledWith(
    "item_cart_add",
    expect.objectContaining({ source: "variant_selector_plp", psku: "P2", visiblePskuCode: "P1" }),
  );
  vi.useRealTimers();
});
