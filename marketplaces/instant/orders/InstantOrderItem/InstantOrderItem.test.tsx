/*
 * Checks one row of the order list through what it shows and where its presses lead. open renders
 * the row with a fake navigator and an update spy, and the tests then read the page's text or the
 * calls on those two. Timers, the tracking spy and the selected marketplace are shared between
 * tests, so they are reset around each one.
 */
import { screen } from "@testing-library/react";
import { afterEach, beforeEach, expect, test, vi } from "vitest";
import { fakeNavigator } from "../../../../shell/testing/fakeNavigator";
import { press, show } from "../../../../shell/testing/showScreen";
import { AnalyticsZAT } from "../../../../src/analytics/AnalyticsZAT";
import { Marketplace } from "../../../../src/marketplace/Marketplace";
import type { InstantListedOrder } from "../InstantOrderDetailsData";
import { InstantOrderItem } from "./InstantOrderItem";

const track = vi.spyOn(AnalyticsZAT, "track").mockImplementation(() => undefined);
beforeEach(() => {
  vi.useFakeTimers();
  track.mockClear();
});
afterEach(() => {
  vi.useRealTimers();
  // open shows the row in the "zarninstant" marketplace, which would otherwise carry over into the
  // next test.
  Marketplace._selectedMarketplace = "zarn";
});

const products = (count: number) =>
  Array.from({ length: count }, (_, index) => ({ sku: `s${index}`, title: `Tea ${index}`, qty: 2 }));

async function open(order: Partial<InstantListedOrder> = {}) {
  const navigator = fakeNavigator();
  const onOrderItemUpdate = vi.fn();
  // The given fields come last and override the defaults, so a case names just what matters to it.
  const row = { orderNr: "Q1", status: "Delivered", orderTotal: 20, ...order };
  await show(<InstantOrderItem order={row} {...{ navigator, onOrderItemUpdate }} />, {
    navigator,
    marketplace: "zarninstant",
  });
  return { navigator, onOrderItemUpdate };
}
const page = () => document.body.textContent ?? "";

// The anchors do much of the work: the first pattern covers the whole text, so a stray track
// button or rating would fail it, and \D* leaves room for a currency. "SoonTrack" shows that the
// markup around the delivery text is gone.
test.each<[string, Partial<InstantListedOrder>, RegExp]>([
  ["nothing to do", { items: [] }, /^#Q1Delivered0 products\D*20\.00$/],
  ["a total in a text", { orderTotal: "1,250.50" as never }, /1,250\.50$/],
  ["five products", { items: products(5) }, /5 products/],
  ["six products", { items: products(6) }, /6 products/],
  ["a way to follow it", { isTrackable: true, estimatedDeliveryText: "<b>Soon</b>" }, /SoonTrack$/],
  ["a rating that stands", { orderRating: { canBeRated: false, ratingBadge: { rating: "4" } } }, /4$/],
])("an order with %s", async (_, order, words) => {
  await open(order);
  expect(page()).toMatch(words);
});

test("a product that was ordered in two ways stands there twice", async () => {
  const tea = { sku: "t", title: "Tea" };
  await open({
    items: [
      { ...tea, itemCode: "t-a", qty: 1 },
      { ...tea, itemCode: "t-b", qty: 3 },
    ],
  });
  // Both rows are found by the same title, so their quantities tell them apart and also prove the
  // order.
  expect(screen.getAllByRole("button", { name: /Tea/ }).map((one) => one.textContent)).toEqual(["x1", "x3"]);
});

const tracking = { orderNr: "Q1", backMode: "pop", allowPopGesture: true };
// The third value is the end of the screen name: "BuyAgainScreen" is expected as
// "zarn.InstantBuyAgainScreen". The two products differ in isCustomizable, which turns the overlay
// into a modal.
test.each<[string | RegExp, "push" | "showModal" | "showOverlay", string, object]>([
  [/#Q1/, "push", "OrderDetailsScreen", { orderNr: "Q1" }],
  ["Honey x1", "showOverlay", "ProductDetailsScreen", { sku: "h" }],
  ["Cake x1", "showModal", "CustomizationScreen", { sku: "c" }],
  [/Track/, "push", "OrderTrackingScreen", tracking],
  ["Buy again", "showModal", "BuyAgainScreen", { orderNr: "Q1" }],
])("a press on %s leads on once, also with two fingers", async (name, way, target, passProps) => {
  const { navigator } = await open({
    items: [
      { sku: "h", title: "Honey", qty: 1 },
      { sku: "c", title: "Cake", qty: 1, isCustomizable: true },
    ],
    isTrackable: true,
    canBuyAgain: true,
  });
  await press(name);
  // The second press must change nothing, as the navigator may have been called exactly once.
  await press(name);
  const request = { screen: `zarn.Instant${target}`, passProps: expect.objectContaining(passProps) };
  expect(navigator[way]).toHaveBeenCalledExactlyOnceWith(expect.objectContaining(request));
});

test("the list hears of a rating before the customer is thanked for it", async () => {
  const { navigator, onOrderItemUpdate } = await open({
    orderRating: {
      canBeRated: false,
      canBeEdited: true,
      ratingBadge: { rating: "2" },
      editRatingLabel: "Change",
    },
  });
  await press("Change");
  // Takes the callback out of the props given to the rating modal, so the test can play the part
  // of a submitted rating.
  const [{ passProps }] = navigator.showModal.mock.calls[0] as never as [
    { passProps: { onRatingSubmitSuccess: (thanks: object) => void } },
  ];
  expect(passProps).toMatchObject({ isEditing: true, orderNumber: "Q1", location: "order_list" });
  // The check runs at the moment the thanks are opened, so it proves the order of the two calls
  // and not just that both happened.
  navigator.showOverlay.mockImplementation(async () => expect(onOrderItemUpdate).toHaveBeenCalledOnce());
  passProps.onRatingSubmitSuccess({ title: "Thanks" });
  expect(navigator.showOverlay).toHaveBeenCalledExactlyOnceWith({
    screen: "zarn.InstantOrderRatingSuccessScreen",
    passProps: { overlayConfig: { title: "Thanks" }, orderNumber: "Q1" },
  });
});
