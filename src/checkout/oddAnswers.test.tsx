/*
 * Renders both checkouts and both order confirmations from answers full of nulls, empty records
 * and empty lists, and checks that the pages still come out readable. The answer goes to the fake
 * server, and for the confirmations to the screen's props as well. The text is read after a short
 * wait, as the data arrives asynchronously. One pattern shows that the page was drawn at all, the
 * other that no raw value or error text got into it.
 */
import { act, render } from "@testing-library/react";
import type { ReactElement } from "react";
import { Provider } from "react-redux";
import { beforeEach, expect, test } from "vitest";
import { providePlatform } from "../../platform";
import { fakeNavigator } from "../../shell/testing/fakeNavigator";
import { fakeServer } from "../../shell/testing/fakeServer";
import { fakePlatform } from "../../shell/testing/fakes";
import { configureStore } from "../app/configureStore";
import { texts } from "../app/texts";
import { I18n } from "../i18n/I18n";
import { appStore } from "../store/appStore";
import CheckoutScreen from "./CheckoutScreen";
import CheckoutV2Screen from "./CheckoutV2Screen";
import OrderConfirmationScreen from "./OrderConfirmationScreen";
import OrderConfirmationV2Screen from "./OrderConfirmationV2Screen";

beforeEach(() => {
  providePlatform(fakePlatform());
  I18n.configure(...texts);
});

/**
 * One navigator serves all cases, so calls recorded on it would add up; no case here checks them.
 */
const all = { componentId: "screen", navigator: fakeNavigator() };
/**
 * Absence at three depths: no shipment, a shipment without its lists, and lists that hold a null
 * beside a record of nulls.
 */
const shipments = [
  null,
  { id: "S1", items: null, promises: null, mainCallout: null, altPromiseCallout: null },
  {
    id: "S2",
    items: [null, { title: null, quantity: null, unitPrice: null }],
    promises: [null, { deliveryDate: null, message: null, price: null, info: null }],
    mainCallout: { message: null },
  },
];
/**
 * Most lists pair a null with a record of null fields, since code that skips the one may still
 * stumble over the other. The selected card has no id, so the selection has nothing to go by.
 */
const session = {
  isCvvRequired: true,
  sectionsOrder: ["address", "payment", "news", "donation", "invoice", "shipment"],
  total: null,
  orderPaymentAmount: null,
  shipments,
  deliveryOptions: { door: null, call: { status: null, message: null } },
  deliveryOptionsPush: { message: null },
  invoice: {
    sections: [null, { title: null, entries: [null, { title: null, amount: null, breakdown: null }] }],
  },
  coupon: { message: null, error: null },
  charity: { name: null, logo: null, message: null },
  paymentMethods: [
    null,
    {
      code: "cc_zarnpay",
      status: "active",
      name: null,
      cards: [null, { id: null, type: null, ccMasked: null, isSelected: true, emiPlans: [null] }],
    },
    { code: "cod", name: null, message: null, cards: null },
  ],
};
/**
 * Shared by the preview and the confirmation. The latter replaces shippingPreferences with null,
 * so the record is met both half empty and absent.
 */
const order = {
  invoice: { total: null, donation: null },
  items: [null, { title: null, unitPrice: null, quantity: null, flags: null }],
  shippingAddress: { phone: null, address: null },
  shippingPreferences: { door: [null, { code: null, name: null, status: "active" }], parcel: null },
  charity: { name: null },
  giftMessages: { message: null, notes: null },
};
/**
 * Payment methods are bare codes here and records in the session, so this null stands among
 * strings.
 */
const preview = {
  ...order,
  validPaymentMethods: [null, "cc_zarnpay", "cod", "tabby", "zarnpay_wallet"],
  paymentMethod: null,
  validShippingMethods: [null, { code: null, priceDifference: null }],
  shippingFeeGroupDetails: { message: null, groups: [null, { items: null }] },
  orderMessages: [null],
  oc: null,
  applyCard: { code: null, benefits: [null] },
  deliveryWarning: { icons: [null] },
};

// The parameter is typed never so that each row can declare its own type for the answer; the call
// casts to match. The first two rows ignore it and rely on the server alone.
test.each<[string, object, (answer: never) => ReactElement]>([
  ["a checkout's session", session, () => <CheckoutV2Screen {...all} />],
  ["an order's preview", preview, () => <CheckoutScreen {...all} />],
  [
    "an order that was placed from a session",
    { shipments },
    (answer) => <OrderConfirmationV2Screen {...all} orderNumber="N1" placeOrderResponse={answer} />,
  ],
  [
    "an order that was placed from a preview",
    { ...order, shippingPreferences: null, cms: { data: [null] }, banner: { imageUrl: null }, emi: null },
    (answer: object) => <OrderConfirmationScreen {...all} orderNumber="N1" {...answer} />,
  ],
])("%s may have nothing where a text, a record or a list belongs", async (_, answer, draw) => {
  fakeServer({ "": answer });
  // Provider and appStore must hold the same store, because code outside the components dispatches
  // through appStore.
  const store = configureStore();
  appStore.set(store);
  const { container } = render(<Provider store={store}>{draw(answer as never)}</Provider>);
  // The wait runs inside act so that the updates it brings are applied before the text is read.
  await act(() => new Promise<void>((resolve) => setTimeout(resolve, 20)));
  // Without this check a blank page would pass the next one.
  expect(container.textContent).toMatch(/Place order|See my orders|Continue shopping/);
  // NaN and Invalid give away a number or date made from nothing, and "[object" a record drawn as
  // text.
  expect(container.textContent).not.toMatch(/undefined|null|NaN|Invalid|\[object|Sorry|Try again/);
});

// Both values are truthy, so a plain check for presence would take them for content.
test.each<[string, object | readonly never[]]>([
  ["an empty record", {}],
  ["an empty list", []],
])("%s is none, in both checkouts", async (_, none) => {
  const empty = { charity: none, applyCard: none, deliveryWarning: none, giftMessages: none };
  // The donation is asked for by name although its charity is empty, so the order of sections
  // alone must not bring it up.
  const sectionsOrder = ["address", "donation"];
  fakeServer({ "": { ...empty, sectionsOrder, shippingAddress: { phone: "1" } } });
  for (const screen of [
    <CheckoutScreen key="first" {...all} />,
    <CheckoutV2Screen key="session" {...all} />,
  ]) {
    // A new store for each screen keeps what the first one loaded from helping the second.
    const store = configureStore();
    appStore.set(store);
    const { container, unmount } = render(<Provider store={store}>{screen}</Provider>);
    await act(() => new Promise<void>((resolve) => setTimeout(resolve, 20)));
    expect(container.textContent).toMatch(/Place order/);
    expect(container.textContent).not.toMatch(/donation|card with your order|Learn more/);
    // The markup is searched and not the text, so an attribute that mentions a gift counts too.
    expect(container.innerHTML).not.toContain("gift");
    unmount();
  }
});
