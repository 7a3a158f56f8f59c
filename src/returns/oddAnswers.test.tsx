/*
 * Feeds screens of returns, claims and orders with answers full of nulls and checks that they
 * still draw something sensible. Each row of the table names a case, builds its screen and gives
 * the answer that the fake server is set up with. The test renders the screen with a new store,
 * waits for the answer to arrive and then reads the text of the whole container. A failure
 * therefore means either an error while drawing or a missing value that leaked into the text.
 */
import { act, render } from "@testing-library/react";
import type { ReactElement } from "react";
import { Provider } from "react-redux";
import { legacy_createStore } from "redux";
import { beforeEach, expect, test } from "vitest";
import { providePlatform } from "../../platform";
import { fakeNavigator } from "../../shell/testing/fakeNavigator";
import { fakeServer } from "../../shell/testing/fakeServer";
import { fakePlatform } from "../../shell/testing/fakes";
import { rootReducer } from "../app/configureStore";
import { texts } from "../app/texts";
import ClaimsFileScreen from "../claims/ClaimsFileScreen";
import ClaimsScreen from "../claims/ClaimsScreen";
import { I18n } from "../i18n/I18n";
import OrderSummaryScreen from "../orders/OrderSummaryScreen";
import ShipmentTrackingScreen from "../orders/ShipmentTrackingScreen";
import { appStore } from "../store/appStore";
import ReturnableListScreen from "./ReturnableListScreen";
import ReturnDetailsScreen from "./ReturnDetailsScreen";
import ReturnSellerMessagesScreen from "./ReturnSellerMessagesScreen";
import ReturnsFileScreen from "./ReturnsFileScreen";
import ReturnsListScreen from "./ReturnsListScreen";
import ReturnsScreen from "./ReturnsScreen";
import ReturnsShipmentTrackingScreen from "./ReturnsShipmentTrackingScreen";
import ReturnTrackingScreen from "./ReturnTrackingScreen";

// Runs before the screens are built, since they need the platform and the texts. The real texts of
// the app are configured, so the patterns below are matched against real wording.
beforeEach(() => {
  providePlatform(fakePlatform());
  I18n.configure(...texts);
});

/**
 * The props that the rows have in common; the one fake navigator is shared by the whole table.
 */
const all = { componentId: "screen", navigator: fakeNavigator() };
const nothing = () => undefined;
/**
 * A product that exists but has null in its fields, which a check for the product itself doesn't
 * catch.
 */
const product = { title: null, brand: null, imageKey: null, unitPrice: null, flags: null, storeName: null };
/**
 * A return with null in place of its records and lists, so a read such as status.code without a
 * guard would throw.
 */
const bare = {
  returnItemNr: "R1",
  itemCreatedAt: null,
  pickupAddress: null,
  reason: null,
  status: null,
  productDetails: null,
  isChatInitiated: true,
  numberOfUnreadMessages: null,
  images: null,
  answers: null,
};
/**
 * The same one level deeper: the records are there but hold null, and the lists have null among
 * their entries. Its own number, R2, keeps it apart from bare in the row that lists both.
 */
const hollow = {
  ...bare,
  returnItemNr: "R2",
  pickupAddress: { address: null, phone: null },
  status: { code: null, displayName: null },
  productDetails: product,
  images: [null],
  answers: [null, { questionCode: "box", questionTitle: null }],
};

// The second column is a function, so that the element is created inside the test, after
// beforeEach has run, and not while the table is being read.
test.each<[string, () => ReactElement, object]>([
  ["returns", () => <ReturnsListScreen {...all} />, { items: [null, bare, hollow] }],
  [
    "what can go back",
    () => (
      <ReturnableListScreen
        {...all}
        returnsListScreenNavigator={all.navigator}
        onSubmitReturnSuccess={nothing}
      />
    ),
    {
      items: [null, { productDetails: null, eligibility: null }, { productDetails: product, message: null }],
    },
  ],
  ["a return", () => <ReturnDetailsScreen {...all} returnNumber="R1" />, bare],
  ["a hollow return", () => <ReturnDetailsScreen {...all} returnNumber="R1" />, hollow],
  ["nothing of a return", () => <ReturnDetailsScreen {...all} returnNumber="R1" />, {}],
  [
    "a conversation",
    () => <ReturnSellerMessagesScreen {...all} returnNumber="R1" />,
    {
      messages: [
        null,
        { type: "text", sender: "seller", content: null },
        { type: "text", content: "Hello", sender: null },
      ],
    },
  ],
  [
    "returns of several items",
    () => <ReturnsScreen {...all} />,
    {
      returns: [null, { returnNr: "1", items: null }, { returnNr: "2", shippingAddress: {}, items: [bare] }],
    },
  ],
  [
    "several items that can go back",
    () => <ReturnsFileScreen {...all} />,
    { items: [null, { itemId: "1", reasonList: null }], refundPref: { name: null } },
  ],
  [
    "the parcel of a return",
    () => <ReturnsShipmentTrackingScreen {...all} rtcAwbNr="W1" returnNumber="R1" />,
    { address: null, track: [null, { status: null, location: null }], currentShipment: [null, product] },
  ],
  [
    "a pick-up",
    () => <ReturnTrackingScreen {...all} returnItemNr="R1" />,
    { steps: [null, { title: null }] },
  ],
  [
    "claims",
    () => <ClaimsScreen {...all} />,
    { claims: [null, { claimNr: "C1", items: [null, { itemId: "1" }] }], filters: { year: [null] } },
  ],
  [
    "what can be claimed for",
    () => <ClaimsFileScreen {...all} onClaimSubmit={nothing} />,
    { items: [null, { itemId: "1", title: null, orderNr: null }] },
  ],
  [
    "an order",
    () => <OrderSummaryScreen {...all} orderNumber="N1" />,
    {
      invoice: { sections: [null, { title: null, entries: [null, { title: null, amount: null }] }] },
      payment: { cardType: null, emi: null },
      itemGroups: [null, { text: null, items: [null, product] }],
      shippingAddress: {},
    },
  ],
  [
    "a parcel",
    () => <ShipmentTrackingScreen {...all} shipmentNr="S1" number={1} />,
    { address: null, track: [null, { status: null, timestamp: null }] },
  ],
])("%s may have nothing where a text, a record or a list belongs", async (_name, renderScreen, answer) => {
  fakeServer({ "": answer });
  // A new store for each row keeps one answer from showing up in the next case. It goes to
  // appStore as well as to the Provider, so code that reads either one sees the same state.
  const store = legacy_createStore(rootReducer);
  appStore.set(store);
  const { container } = render(<Provider store={store}>{renderScreen()}</Provider>);
  // Waits 20 ms of real time inside act, so that pending promises settle and React applies the
  // state updates they cause before the text is read.
  await act(() => new Promise<void>((resolve) => setTimeout(resolve, 20)));
  // Catches values that were turned into text by accident, such as "Invalid Date" or "[object
  // Object]", and also the words of an error message: a screen that gives up on the answer fails
  // too.
  expect(container.textContent).not.toMatch(/undefined|null|NaN|Invalid|\[object|Sorry|Try again/);
  // An empty screen would pass the check above, so some text is required as well.
  expect(container.textContent).not.toBe("");
});
