/*
 * Draws six grocery screens with answers full of gaps and checks that no gap turns into text. Two
 * carts are used, one with as many fields as possible but null inside them, and one with nearly
 * every field null. Each case puts the cart both into the store and behind the server, so a screen
 * meets the same gaps from either source.
 */
import { afterEach, expect, test } from "vitest";
import { settle, showScreen } from "../../shell/testing/showScreen";
import { CustomerActions } from "../../src/account/CustomerActions";
import { Marketplace } from "../../src/marketplace/Marketplace";
import { GroceryCartResolutionScreen } from "./cart/GroceryCartResolutionScreen/GroceryCartResolutionScreen";
import { GroceryCartScreen } from "./cart/GroceryCartScreen/GroceryCartScreen";
import { GroceryCheckoutScreen } from "./checkout/GroceryCheckoutScreen/GroceryCheckoutScreen";
import { GroceryOrderConfirmationScreen } from "./checkout/GroceryOrderConfirmationScreen/GroceryOrderConfirmationScreen";
import { GroceryPaymentMethodsScreen } from "./checkout/GroceryPaymentMethodsScreen/GroceryPaymentMethodsScreen";
import { GroceryCartActions } from "./GroceryCartActions";
import { GroceryDeliverySlotsScreen } from "./slots/GroceryDeliverySlotsScreen/GroceryDeliverySlotsScreen";

// The cases run in the daily marketplace, and the static selection would otherwise stay behind.
afterEach(() => {
  Marketplace._selectedMarketplace = "zarn";
});

const nothing = { title: null, size: null, price: "", dealPrice: null, imageKey: null, freebieText: null };
/**
 * One entry is missing altogether and the other has little more than its code and quantity, so a
 * screen must cope with both in the same list.
 */
const items = [null, { pskuCode: "a", qty: 1, expiryLevel: null, ...nothing }];
const summary = [null, { entries: [null, { title: null, value: null }] }, { entries: null }];
const details = { paymentMethodCode: null, ccType: null, creditCardMask: null, orderPaymentAmount: null };
/**
 * Every part is there, so the code that draws it does run, but its lists hold null entries and its
 * texts are mostly null.
 */
const full = {
  count: 1,
  items,
  checkoutMode: "AUTO_CHECKOUT",
  promotedCoupons: [null, { couponCode: "A", title: null, endDate: null }],
  orderSummary: summary,
  paymentDetails: { ...details, availablePaymentMethods: [null, "cc_zarnpay"] },
  deliverySlot: { code: null, name: null, deliveryDate: null, lastOrderAt: "" },
  discount: { couponCode: null, error: null },
  loyaltyComponentInfo: { renderLoyaltyComponent: true, messageText: null },
  errorState: { headerColor: null, headerMessage: null },
  fees: [null],
  orderSubtotal: "",
  orderTotal: null,
};
/**
 * Built from the keys of the full cart, so a field added there is tested as null here without
 * further work.
 */
const bare = Object.fromEntries(Object.keys(full).map((key) => [key, null]));
const slot = { code: null, name: null, deliveryDate: null };
const answers = {
  "delivery-slot/get": {
    deliveryDateSlots: [null, { deliveryDate: null }, { deliveryDate: "2031-01-01" }],
    deliverySlots: [null, slot, { ...slot, deliveryDate: "2031-01-01" }],
    isAutoCheckoutAvailable: true,
    earliestAutoCheckoutSlot: slot,
  },
  "payments-public/config": null,
  "get-card-tokens": { data: [null, { id: "1", ccType: null, ccMasked: null }] },
  "order/list": null,
};
const orderData = {
  orderNr: "D1",
  paymentDetails: details,
  itemSections: [null, { items }],
  orderSummary: summary,
};
const question = {
  items,
  title: null,
  resolutionActions: [null, { code: null, value: null }],
  newSlot: slot,
};

const screens: [string, unknown, object][] = [
  ["cart", GroceryCartScreen, {}],
  ["checkout", GroceryCheckoutScreen, {}],
  ["times", GroceryDeliverySlotsScreen, {}],
  ["ways to pay", GroceryPaymentMethodsScreen, {}],
  ["thanks", GroceryOrderConfirmationScreen, { orderData }],
  ["question", GroceryCartResolutionScreen, { ...question, onCancel: () => undefined }],
];
// Six screens with two carts each make twelve cases. The bare cart gets its count and items back,
// because as an empty one it would leave the screens little to draw.
test.each(
  screens.flatMap(([name, Screen, props]) =>
    [full, { ...bare, count: 1, items }].map((cart) => ({ name, Screen, props, cart })),
  ),
)("the $name show what is there, and make nothing up", async ({ Screen, props, cart }) => {
  // The casts to never let through shapes that the types forbid, which is the point of these
  // cases.
  await showScreen(Screen as never, props as never, {
    marketplace: "daily",
    answers: { ...answers, "cart/get": cart },
    actions: [
      CustomerActions.signInSuccess({ id: "C1" }),
      GroceryCartActions.getCartDataSuccess(cart as never),
    ],
  });
  await settle(20);
  // Some known heading has to be there, since a blank page would pass the next check without
  // proving a thing.
  expect(document.body.textContent).toMatch(/Your groceries|In your cart|Pick|How to pay|Thank you|affects/);
  // Besides the usual traces of a missing value this rules out 0.00, a price made up from nothing.
  expect(document.body.textContent).not.toMatch(/undefined|null|NaN|Invalid|0\.00/);
});
