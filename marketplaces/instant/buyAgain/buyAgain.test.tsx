/*
 * Runs both buy-again screens against a fake server and checks the request bodies, the events and
 * the navigation that follow from presses. The first tests start on the grid: a direct add, a
 * refusal with a second try, and a load that leads to the review. The review screen is then opened
 * by itself with the props the grid would pass. The last tests call the capacity functions
 * directly for rounding and limits. All share one page of four products, each with a volume and
 * weight of 1, so loads can be counted in pieces.
 */
import { screen } from "@testing-library/react";
import { afterEach, beforeEach, expect, test, vi } from "vitest";
import { Refused, type Reply } from "../../../shell/testing/fakeServer";
import { press, settle, showScreen } from "../../../shell/testing/showScreen";
import { AnalyticsZAT } from "../../../src/analytics/AnalyticsZAT";
import { instantBasket } from "../cart/InstantCartService";
import type { BuyAgainPage } from "./BuyAgainPage";
import { excessOf, fillOf } from "./capacity";
import InstantBuyAgainReviewScreen from "./InstantBuyAgainReviewScreen";
import InstantBuyAgainScreen from "./InstantBuyAgainScreen";

/**
 * Replaced once for the whole module. mockClear before each test empties the recorded calls but
 * keeps the replacement, so the exact lists of events below start from nothing.
 */
const track = vi.spyOn(AnalyticsZAT, "track").mockImplementation(() => undefined);
beforeEach(() => {
  vi.useFakeTimers();
  track.mockClear();
});
// The basket lives outside the screens and would carry its content over into the next test.
afterEach(() => {
  vi.useRealTimers();
  instantBasket.forget();
});

const one = { volume: 1, weight: 1, is_buyable: true };
/**
 * Milk is the only one already in the cart. The two cakes share a sku and differ in their
 * modifiers alone, which shows whether choices are kept apart.
 */
const [milk, bread, cake, party] = [
  { ...one, sku: "milk", title: "Milk", qtyInCart: 2, offerPrice: 5 },
  { ...one, sku: "bread", title: "Bread", offerPrice: 3.1 },
  { ...one, sku: "cake", title: "Cake", modifiers: ["plain"], offerPrice: 40 },
  { ...one, sku: "cake", title: "Party cake", modifiers: ["candles"], offerPrice: 45 },
];
/**
 * The cart's volume is a text on purpose, cast to get past the type, so the sums must turn it into
 * a number. With a cart of 2 and a bulky limit of 5, three more pieces still fit and the fourth is
 * over.
 */
const page: BuyAgainPage = {
  previousOrderItems: [milk, bread, cake, party],
  cartVolumetrics: { volume: "2.00" as never, weight: 2 },
  maxCartLimits: { volume: 10, weight: 10 },
  bulkyCartLimits: { volume: 5, weight: 5 },
  ctaText: { belowThreshold: "Add", overThreshold: "Review", overThresholdMessage: "Heavy" },
};
/**
 * Both answers can be replaced: the one for the bulk update, and the page itself. Without
 * arguments, everything succeeds.
 */
const open = (bulk: Reply = { items: [] }, answer: Reply = page) =>
  showScreen(
    InstantBuyAgainScreen,
    { orderNr: "Q1" },
    {
      marketplace: "zarninstant",
      answers: { "order-again": answer, "set-skus-qty": bulk, "session/get": { items: [] } },
    },
  );
/** The tile's, in the order of the list. */
const more = async (index: number) => {
  screen.getAllByRole("button", { name: /^One more: / })[index]?.click();
  await settle();
};
const overlays = (navigator: Awaited<ReturnType<typeof open>>["navigator"]) =>
  navigator.showOverlay.mock.calls.map(([request]) => request as { passProps: { modal: { title: string } } });

// Milk, bread and the party cake are raised by one each, the plain cake isn't. The load reaches 5,
// exactly the bulky limit, so the button still adds directly.
test("everything goes into the cart at once, on top of what is there and in its own way", async () => {
  // Servers count in texts, too.
  const previousOrderItems = [{ ...milk, qtyInCart: "2" }, bread, cake, party];
  const { server, navigator } = await open(undefined, { ...page, previousOrderItems });
  expect(screen.getByRole("button", { name: "ADD" }).getAttribute("aria-disabled")).toBe("true");
  for (const index of [0, 1, 3]) await more(index);
  await press("ADD");
  // The first body is the request for the page. In the second, milk is 3 because the 2 in the cart
  // are included, and the plain cake goes along with 0.
  expect(server.bodies).toEqual([
    { orderNr: "Q1" },
    {
      skus: [
        { sku: "milk", qty: 3, modifiers: [] },
        { sku: "bread", qty: 1, modifiers: [] },
        { sku: "cake", qty: 0, modifiers: ["plain"] },
        { sku: "cake", qty: 1, modifiers: ["candles"] },
      ],
    },
  ]);
  // The total covers all three pieces, 5 + 3.1 + 45 = 53.1, while add_to_cart below leaves milk
  // out because it was in the cart before.
  const event = { oid: "Q1", total_qty: 3, atc_amt: 53.1 };
  expect(track.mock.calls).toEqual([
    [
      "add_to_cart",
      {
        skus: [
          { skuConfig: "bread", quantity: 1, salePrice: 3.1 },
          { skuConfig: "cake", quantity: 1, salePrice: 45 },
        ],
      },
    ],
    ["buy_again_bulk_atc", event],
    ["buy_again_success", event],
  ]);
  expect(navigator.dismissModal).toHaveBeenCalledOnce();
  expect(overlays(navigator)).toMatchObject([{ passProps: { modal: { ctaUrl: "/cart" } } }]);
});

// The second press works without choosing again, so it covers two things: the choice outlives a
// failure, and the guard against double sending is lifted after one.
test("a refusal is told once, and the choice can be sent again", async () => {
  const { server, navigator } = await open(new Refused("Busy", 500));
  await more(1);
  await press("ADD");
  expect(navigator.dismissModal).not.toHaveBeenCalled();
  expect(overlays(navigator)).toMatchObject([{ passProps: { canBeClosed: false, isPopup: true } }]);
  expect(track).toHaveBeenLastCalledWith("buy_again_error", { oid: "Q1" });
  // The same mounted screen goes on; only the server's answer changes.
  server.replies["set-skus-qty"] = { items: [] };
  await press("ADD");
  expect(navigator.dismissModal).toHaveBeenCalledOnce();
});

// Four breads on top of a cart of 2 make 6, which is 1 over the bulky limit of 5. That 1 is what
// vd and wd report, and milk is passed on as the rest of the cart.
test("what is a lot for one rider is looked at first", async () => {
  const { navigator } = await open();
  for (let time = 0; time < 4; time++) await more(1);
  expect(screen.getByText("Heavy")).toBeTruthy();
  await press("REVIEW");
  const trackingParams = { oid: "Q1", total_qty: 4, atc_amt: 12.4, bo: true, vd: "1.00", wd: "1.00" };
  expect(navigator.push.mock.lastCall?.[0]).toMatchObject({
    screen: "zarn.InstantBuyAgainReviewScreen",
    passProps: {
      currentVolumetrics: { volume: 6, weight: 6 },
      orderAgainItems: [{ sku: "bread", qtyDesired: 4 }],
      cartItems: [{ sku: "milk", qtyInCart: 2 }],
      trackingParams,
    },
  });
  expect(track).toHaveBeenLastCalledWith("buy_again_review_cart_click", trackingParams);
});

// Starts at a volume of 11 with a limit of 10, so the alert shows. One milk less makes it 10,
// which is no longer too much but still above 5, so the text for a bulky cart takes its place.
test("the look at the cart takes out what a rider can't carry, and sets the rest", async () => {
  const { server, navigator } = await showScreen(
    InstantBuyAgainReviewScreen,
    {
      currentVolumetrics: { volume: 11, weight: 4 },
      cartLimit: page.maxCartLimits,
      bulkyCartLimit: page.bulkyCartLimits,
      reviewText: { information: "A lot", alert: "Too much" },
      orderAgainItems: [{ ...bread, qtyDesired: 2 }],
      cartItems: [milk],
      trackingParams: { oid: "Q1", total_qty: 2, atc_amt: 6.2, bo: true, vd: "6.00", wd: "0.00" },
    },
    { marketplace: "zarninstant", answers: { "set-skus-qty": { items: [] } } },
  );
  expect(screen.getByText("Too much")).toBeTruthy();
  // The rest of the cart may be what is too much: the server decides.
  expect(screen.getByRole("button", { name: "UPDATE CART" }).getAttribute("aria-disabled")).not.toBe("true");
  // Chosen items are listed before the cart's, so the second button belongs to milk.
  screen.getAllByRole("button", { name: /^One less: / })[1]?.click();
  await settle();
  expect(screen.getByText("A lot")).toBeTruthy();
  await press("UPDATE CART");
  expect(server.bodies).toEqual([
    {
      skus: [
        { sku: "bread", qty: 2, modifiers: [] },
        { sku: "milk", qty: 1, modifiers: [] },
      ],
    },
  ]);
  // Milk went down and isn't counted as added, which leaves 2 breads at 3.1. A volume of 10 is
  // still above the bulky limit, so bo stays true.
  const event = { oid: "Q1", total_qty: 2, atc_amt: 6.2 };
  expect(track).toHaveBeenLastCalledWith("buy_again_update_cart", {
    ...event,
    bo: true,
    vd: "6.00",
    wd: "0.00",
  });
  expect(navigator.dismissModal).toHaveBeenCalledOnce();
});

// The limits are 10, which is half of the bar. In turn: the larger share wins, a full load is
// exactly 50, 5.05 is rounded up to 6, and 450 is cut to 100.
test.each([
  [{ volume: 5, weight: 15 }, 75],
  [{ volume: 10, weight: 0 }, 50],
  [{ volume: 1.01, weight: 0 }, 6],
  [{ volume: 90, weight: 0 }, 100],
])("a cart of %j fills the bar by %i per cent", (load, fill) => {
  expect(fillOf(load, page.maxCartLimits)).toBe(fill);
});

test("nothing is over a limit that isn't reached, or isn't there", () => {
  // Below the limit the result is held at 0, 0.125 becomes 0.13, and a missing limit counts as
  // infinite.
  expect([excessOf(4, 5), excessOf(5.125, 5), excessOf(9)]).toEqual(["0.00", "0.13", "0.00"]);
});
