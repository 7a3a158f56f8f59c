/*
 * Tests the checkout mostly as the customer meets it, by rendering the screen over a fake server
 * and a fake navigator, and a few of its rules by calling them directly. A test opens the page,
 * puts the next replies into the server, presses something, then looks at the page, the requests
 * sent and the screens that were opened. Store and navigator are made anew before each test, the
 * server with each start, so replies for a later step have to be set after the page was started.
 */
import { act, fireEvent, render, screen, waitFor } from "@testing-library/react";
import { Alert } from "react-native";
import { Provider } from "react-redux";
import { afterEach, beforeEach, expect, test, vi } from "vitest";
import { providePlatform } from "../../../platform";
import { pressBack } from "../../../shell/react-native/backHandler";
import { fakeNavigator } from "../../../shell/testing/fakeNavigator";
import { fakeServer, later, Refused, silence } from "../../../shell/testing/fakeServer";
import { fakePlatform } from "../../../shell/testing/fakes";
import { AddressActions } from "../../../src/address/AddressActions";
import type { AddressData } from "../../../src/address/AddressData";
import { configureStore } from "../../../src/app/configureStore";
import { texts } from "../../../src/app/texts";
import { I18n } from "../../../src/i18n/I18n";
import { EventEmitter } from "../../../src/links/EventEmitter";
import { appStore } from "../../../src/store/appStore";
import { RequestState } from "../../../src/store/states";
import { FoodAnalytics } from "../FoodAnalytics";
import type { FoodCheckoutSessionData } from "../FoodCheckoutSessionData";
import type { FoodDiscountData } from "../FoodDiscountData";
import type { FoodRestaurantData } from "../FoodRestaurantData";
import { FoodVIPCartOverlayUtil } from "../vip/FoodVIPCartOverlayUtil";
import FoodCheckoutNoteScreen from "./FoodCheckoutNoteScreen";
import FoodCheckoutScreen from "./FoodCheckoutScreen";
import { type FoodCheckoutState, firstState } from "./FoodCheckoutState";
import { isPlaceOrderButtonEnabled } from "./isPlaceOrderButtonEnabled";
import { selectMethod } from "./paymentCodes";

/**
 * A basket that can be ordered as it is, since "postpaid" selects cash. Tests spread it and change
 * what they are about. The preference whose value is null stands for one that can't be chosen.
 */
const basket: FoodCheckoutSessionData = {
  checkoutSessionCode: "S",
  items: [{ itemCode: "tea", itemHash: "a", qty: 1 }],
  orderPaymentAmount: 40,
  paymentMethodCode: "postpaid",
  notes: "No sugar",
  deliveryPreferences: [
    { code: "leavedoor", name: "Leave it", value: true },
    { code: "dontring", name: "Don't ring", value: false },
    { code: "callme", name: "Call me", value: null },
  ],
};
const restaurant: FoodRestaurantData = { outletCode: "cafe", name: "Café" };
const menuItemsMap = { tea: { itemCode: "tea", name: "Tea", price: 40 } };

/**
 * Replaced by each start, so in a test that starts twice the requests of the first page are no
 * longer found here.
 */
let server: ReturnType<typeof fakeServer>;
let navigator: ReturnType<typeof fakeNavigator>;

beforeEach(() => {
  providePlatform(fakePlatform());
  I18n.configure(...texts);
  appStore.set(configureStore());
  vi.spyOn(Alert, "alert").mockReturnValue(undefined);
  // The flag sits on the class and would otherwise carry over from one test to the next.
  FoodVIPCartOverlayUtil.isPresented = false;
  navigator = fakeNavigator();
});
afterEach(() => void vi.restoreAllMocks());

/**
 * Renders without waiting for the page to load, so a test can still add replies right after it.
 * The store is the one in appStore, which lets a test change the page by dispatching there.
 */
function start(session: FoodCheckoutSessionData, place: FoodRestaurantData = restaurant) {
  server = fakeServer({ "session/get-payments-config": {}, "guest/details": { data: session } });
  const store = appStore.get();
  if (!store) throw new Error("No store");
  const restaurantData = { restaurant: place, menuItemsMap, menuModifiersMap: {} };
  return render(
    <Provider store={store}>
      <FoodCheckoutScreen
        componentId="checkout"
        navigator={navigator}
        sessionCode="S"
        restaurantData={restaurantData}
      />
    </Provider>,
  );
}
/**
 * Waits for the loaded basket, so it suits only sessions that show one. For a session that is
 * already an order, tests use start.
 */
async function open(session = basket, place?: FoodRestaurantData) {
  const { unmount } = start(session, place);
  await screen.findByText("Your order");
  return unmount;
}
/**
 * Gives the bodies of the requests to one path, oldest first. It relies on asked and bodies
 * sharing their index: if requests 0 and 2 match, bodies 0 and 2 are returned.
 */
const sent = (path: string) =>
  server.asked.flatMap((one, index) => (one.endsWith(path) ? [server.bodies[index]] : []));
/**
 * Reads the calls of the navigator, so an overlay stays in the list after it was dismissed.
 */
const overlays = () =>
  navigator.showOverlay.mock.calls.map(([request]) => request as { screen: string; passProps: never });

// The rows with points show the limits. A balance of 40 passes when minimum, maximum and the
// amount due are all 40, so the bounds are inclusive; 39 lies within 0 to 50 but doesn't cover the
// 40 due. A missing token or missing limits also block the order. Amounts that come as text have
// to be compared as numbers: as text "100.00" would sort before "9.00", and "1,000.00" has a comma
// that plain conversion to a number rejects.
test.each<[string, Partial<FoodCheckoutState>, boolean]>([
  ["cash", { selectedPaymentMethod: "cod" }, true],
  [
    "cash, with a change on its way",
    { selectedPaymentMethod: "cod", requestState: RequestState.LOADING },
    false,
  ],
  ["cash for nothing", { selectedPaymentMethod: "cod", data: { items: [] } }, false],
  ["no method", {}, false],
  ["Apple Pay", { selectedPaymentMethod: "apple_pay" }, false],
  ["no card", { selectedPaymentMethod: "cc_zarnpay" }, false],
  ["a card", { selectedPaymentMethod: "cc_zarnpay", paymentCardID: "1" }, true],
  [
    "a card without the code that it needs",
    { selectedPaymentMethod: "cc_zarnpay", paymentCardID: "1", data: { ...basket, paymentRequireCvv: true } },
    false,
  ],
  ...[
    [
      { adcbTokenCode: "T", balance: 40 },
      { min_touchpoints_amount: 40, max_touchpoints_amount: 40 },
      true,
    ] as const,
    [
      { adcbTokenCode: "T", balance: 39 },
      { min_touchpoints_amount: 0, max_touchpoints_amount: 50 },
      false,
    ] as const,
    [{ balance: 90 }, { min_touchpoints_amount: 0, max_touchpoints_amount: 50 }, false] as const,
    [{ adcbTokenCode: "T", balance: 90 }, {}, false] as const,
    [
      { adcbTokenCode: "T", balance: "100.00" as never },
      { min_touchpoints_amount: "9.00" as never, max_touchpoints_amount: "1,000.00" as never },
      true,
    ] as const,
  ].map(([adcbCardDetails, paymentConfig, isEnabled]): [string, Partial<FoodCheckoutState>, boolean] => [
    `points ${JSON.stringify([adcbCardDetails, paymentConfig])}`,
    { selectedPaymentMethod: "adcb_touchpoints", adcbCardDetails, paymentConfig },
    isEnabled,
  ]),
])("an order can be placed with %s: %s", (_name, state, isEnabled) => {
  const initial = firstState({ restaurant, menuItemsMap, menuModifiersMap: {} });
  // The row comes last, so its data replaces the basket as a whole: "cash for nothing" has neither
  // items nor an amount.
  expect(isPlaceOrderButtonEnabled({ ...initial, data: basket, ...state })).toBe(isEnabled);
});

test("who presses the order button too early is led to the choice of payment", async () => {
  const scroll = vi.fn();
  Element.prototype.scroll = scroll;
  // The undefined overrides the basket's "postpaid", so that no method is selected.
  await open({ ...basket, paymentMethodCode: undefined });
  expect(screen.getByRole("button", { name: "Place order" }).ariaDisabled).toBe("true");
  fireEvent.click(screen.getByRole("button", { name: "Pay with" }));
  expect(scroll).toHaveBeenCalled();
});

// Each row gives the method selected before, the server's answer and the method selected after.
// Apple Pay stays although a prepaid answer names the card, while cash gives way to that card. A
// postpaid answer turns a card into cash, and an answer without a method clears the selection.
test.each<[string | undefined, FoodCheckoutSessionData, string | undefined]>([
  ["apple_pay", { paymentMethodCode: "prepaid", prepaidPaymentMethodCode: "cc_zarnpay" }, "apple_pay"],
  ["cod", { paymentMethodCode: "prepaid", prepaidPaymentMethodCode: "cc_zarnpay" }, "cc_zarnpay"],
  ["cc_zarnpay", { paymentMethodCode: "postpaid" }, "cod"],
  ["cc_zarnpay", { paymentMethodCode: "nopayment" }, "nopayment"],
  ["cod", {}, undefined],
])("with %s selected, the answer %j selects %s", (selected, answer, now) => {
  expect(selectMethod(selected, answer)).toBe(now);
});

// A tip of 7 isn't among those on offer, so none is marked. With cash the tip of 5 stays marked
// although none can be pressed.
test.each<[string, FoodCheckoutSessionData, string[], boolean]>([
  ["a tip on offer", { paymentMethodCode: "prepaid", orderRiderTip: 5 }, ["5"], false],
  ["a tip of another amount", { paymentMethodCode: "prepaid", orderRiderTip: 7 }, [], false],
  ["cash", { paymentMethodCode: "postpaid", orderRiderTip: 5 }, ["5"], true],
])("with %s the tips say what is chosen, and can be pressed unless it is cash", async (...row) => {
  const [, session, chosen, isBlocked] = row;
  await open({ ...basket, prepaidPaymentMethodCode: "cc_zarnpay", ...session });
  const group = (await screen.findByText("Tip your rider")).closest("[role=group]");
  const tips = [...(group?.querySelectorAll("[role=radio]") ?? [])];
  const isOn = (tip: Element) => tip.getAttribute("aria-checked") === "true";
  expect(tips.filter(isOn).map((tip) => tip.textContent?.trim())).toEqual(chosen);
  // For an empty list every gives true. That makes the row with the tip of 7 fail if no tips are
  // shown at all, which the line above wouldn't notice.
  expect(tips.every((tip) => tip.getAttribute("aria-disabled") === "true")).toBe(isBlocked);
});

test("a preference is sent with all others, and one that can't be chosen can't be pressed", async () => {
  await open();
  server.replies["set-delivery-preference"] = { data: basket };
  // This preference has the value null, so the press must send nothing. The single request
  // expected below belongs to the second press.
  fireEvent.click(await screen.findByRole("switch", { name: "Call me" }));
  fireEvent.click(screen.getByRole("switch", { name: "Don't ring" }));
  await waitFor(() => expect(sent("set-delivery-preference")).toHaveLength(1));
  // The request carries the whole set, not just the change: "leavedoor" keeps its true, "dontring"
  // turns true and the null of "callme" goes out as false.
  expect(sent("set-delivery-preference")[0]).toMatchObject({
    deliveryPreference: { leavedoor: true, dontring: true, callme: false },
  });
});

test("a note to the rider leaves that to the kitchen as it is", async () => {
  await open();
  server.replies["set-note"] = { data: basket };
  fireEvent.click(await screen.findByText("A note for the rider"));
  // The test takes onSubmit from the props handed to the overlay and calls it in the customer's
  // place.
  const [note] = overlays() as unknown as [{ passProps: { onSubmit: (note: string) => Promise<unknown> } }];
  await act(() => note.passProps.onSubmit("Ring twice"));
  // Both notes travel in one request, so the kitchen's "No sugar" has to be sent along when only
  // the rider's note changes.
  expect(sent("set-note")).toEqual([{ sessionCode: "S", notes: "No sugar", driverNotes: "Ring twice" }]);
});

test("a note that couldn't be sent stays to be sent again", async () => {
  // The first attempt fails and later ones succeed.
  const onSubmit = vi.fn().mockRejectedValueOnce(new Error()).mockResolvedValue(undefined);
  const props = {
    componentId: "note",
    navigator,
    title: "To the kitchen",
    placeholder: "",
    note: "No sugar",
  };
  render(<FoodCheckoutNoteScreen {...props} disclaimer="It does what it can" onSubmit={onSubmit} />);
  expect(screen.getByText("It does what it can")).toBeTruthy();
  fireEvent.change(screen.getByRole("textbox"), { target: { value: "a".repeat(380) } });
  // The counter shows what is left: 500 - 380 = 120.
  expect(screen.getByText("120/500")).toBeTruthy();
  const done = screen.getByRole("button", { name: "Done" });
  // The async act lets the rejection settle first. Otherwise the next line would hold simply
  // because nothing had happened yet.
  await act(async () => void fireEvent.click(done));
  expect(navigator.dismissOverlay).not.toHaveBeenCalled();
  fireEvent.click(done);
  await waitFor(() => expect(navigator.dismissOverlay).toHaveBeenCalledOnce());
  expect(onSubmit).toHaveBeenLastCalledWith("a".repeat(380));
});

// The last value counts the loads of the basket, the first being that of opening the page. With a
// lost answer the change may have reached the server, so the basket is loaded again; a refusal
// needs no second load.
test.each([
  ["whose answer was lost is looked for", silence, 2],
  ["that was refused is over", new Refused("Sold out"), 1],
])("a change of the basket %s", async (_name, answer, loads) => {
  await open();
  server.replies["set-item-quantity"] = answer;
  // Set only after opening, so the quantity 2 can appear on the page only through a second load.
  server.replies["guest/details"] = {
    data: { ...basket, items: [{ itemCode: "tea", itemHash: "a", qty: 2 }] },
  };
  fireEvent.click(screen.getByRole("button", { name: "One more: Tea" }));
  await waitFor(() => expect(Alert.alert).toHaveBeenCalledOnce());
  // The button is enabled again once the change has been dealt with, so the loads are counted
  // after that.
  await waitFor(() =>
    expect(screen.getByRole("button", { name: "One more: Tea" }).hasAttribute("disabled")).toBe(false),
  );
  expect(sent("guest/details")).toHaveLength(loads);
  expect(screen.queryByText("2") !== null).toBe(loads === 2);
});

// This refusal is shown in the page with a way back instead of in an alert. The button both leaves
// the page and tells the restaurant to reload.
test("an expired basket leads back to its restaurant, which looks for it anew", async () => {
  await open();
  const onReload = vi.fn();
  const subscription = EventEmitter.onRestaurantReload(onReload);
  server.replies["set-item-quantity"] = new Refused("Please start again", 410, { type: "E0016" });
  fireEvent.click(screen.getByRole("button", { name: "One more: Tea" }));
  await screen.findByText("Please start again");
  fireEvent.click(screen.getByRole("button", { name: "Back to the menu" }));
  // The emitter is shared beyond this test, so the listener has to be taken off again.
  subscription.remove();
  expect(navigator.pop).toHaveBeenCalledOnce();
  expect(onReload).toHaveBeenCalledOnce();
  expect(Alert.alert).not.toHaveBeenCalled();
});

test("nobody who has left is told of what came late", async () => {
  const unmount = await open();
  const { reply, answer } = later();
  server.replies["set-item-quantity"] = reply;
  fireEvent.click(screen.getByRole("button", { name: "One more: Tea" }));
  // The request has to be on its way before the page goes, or there would be no late answer to
  // test.
  await waitFor(() => expect(sent("set-item-quantity")).toHaveLength(1));
  unmount();
  // On a page that is still open, a lost answer to this change leads to an alert.
  answer(silence);
  // That something doesn't happen can't be waited for, so a late alert gets 20 ms of real time to
  // show up.
  await new Promise((resolve) => setTimeout(resolve, 20));
  expect(Alert.alert).not.toHaveBeenCalled();
});

test("a restaurant that was loaded again in another tab changes nothing here", async () => {
  await open();
  const reload = (outletCode: string) =>
    act(() =>
      EventEmitter.restaurantReloaded({
        restaurant: { outletCode },
        menuItemsMap: { tea: { itemCode: "tea", name: "Mint tea" } },
        menuModifiersMap: {},
      }),
    );
  // The reload names another outlet than the basket's "cafe" and has to be ignored. The second
  // one, with the right code, proves that the page does listen.
  reload("diner");
  expect(screen.getByText("Tea")).toBeTruthy();
  reload("cafe");
  expect(screen.getByText("Mint tea")).toBeTruthy();
});

test.each<[FoodDiscountData, number]>([
  [{ isFlashDeal: true, displayMessage: "Half price" }, 1],
  [{ isFlashDeal: true, displayMessage: "Half price", couponCode: "HALF" }, 0],
])("a flash deal tells more of itself unless it needs a code: %j", async (discount, times) => {
  // The deal ends a minute from now, so it is still running during the test.
  const flashDeals = { endAt: new Date(Date.now() + 60_000).toISOString() };
  await open(basket, { ...restaurant, discounts: [discount], misc: { flashDeals } });
  fireEvent.click(screen.getByText("Half price"));
  expect(overlays().filter((one) => one.screen === "zarn.FoodDiscountDetailsScreen")).toHaveLength(times);
});

// Both answers carry the same code. The one with an error message was not taken, so the offers
// must not get it as applied.
test.each([
  [{ code: "SAVE", successMessage: "Saved" }, "SAVE"],
  [{ code: "SAVE", errorMessage: "Order more" }, undefined],
])("among the offers only a code that was taken counts as applied: %j", async (couponInfo, applied) => {
  await open({ ...basket, couponInfo }, { ...restaurant, discounts: [{ couponCode: "SAVE" }] });
  fireEvent.click(screen.getByRole("button", { name: "View offers" }));
  expect(overlays()[0]).toMatchObject({ passProps: { couponInfoCode: applied } });
});

// Both halves use the same session with the same popup and differ in the order number. The second
// shows that the popup does come up over a basket, so its absence in the first means something.
test("the membership is advertised over a basket, not over the order that it has become", async () => {
  const session = { ...basket, generated: { vipNudgePopup: { title: "Save" } } };
  start({ ...session, orderNr: "F1" });
  server.replies["session/get-order"] = { data: { orderNr: "F1", orderStatusCode: "accepted" } };
  await waitFor(() => expect(navigator.push).toHaveBeenCalledOnce());
  // Gives an overlay that shouldn't come the time to appear.
  await new Promise((resolve) => setTimeout(resolve, 20));
  expect(overlays()).toEqual([]);
  await open(session);
  await waitFor(() => expect(overlays()[0]?.screen).toBe("zarn.FoodVIPCartOverlayScreen"));
});

/**
 * Only the id decides which of them is chosen; chooseOffice confirms id 2 out of both.
 */
const [home, office] = [
  { id: 1, streetAddress: "Home Street" },
  { id: 2, streetAddress: "Office Street" },
];
/**
 * Plays the address chooser: it opens it, takes the callback from the modal's props and confirms.
 * The pattern picks the first modal of the test, so no other may have been opened before.
 */
async function chooseOffice() {
  fireEvent.click(screen.getByRole("button", { name: "Change" }));
  const [[chooser]] = navigator.showModal.mock.calls as unknown as [
    [{ passProps: { onConfirmAddress: (id: number, addresses: AddressData[]) => void } }],
  ];
  await act(async () => chooser.passProps.onConfirmAddress(2, [home, office]));
}

test("a checkout counts once it has loaded, whatever has begun until the membership answers", async () => {
  const [track, banner] = [vi.spyOn(FoodAnalytics, "trackPageCheckout"), later()];
  start(basket);
  // Both replies are held back. That of the address is never given, so the count below can't be
  // waiting for it.
  Object.assign(server.replies, { touchpoints: banner.reply, "session/set-address": later().reply });
  await screen.findByText("Your order");
  await chooseOffice();
  // The basket is on the page, but the visit isn't counted while the membership's answer is
  // missing.
  expect(track).not.toHaveBeenCalled();
  await act(async () => banner.answer({}));
  expect(track).toHaveBeenCalledOnce();
});

test("an address that was deleted after it was chosen here is not where the food goes", async () => {
  // Replaces the saved addresses in the store, as a change made elsewhere in the app would.
  const keep = (...addresses: AddressData[]) =>
    act(() => appStore.get()?.dispatch(AddressActions.getAddressesSuccess(addresses, false)));
  await open();
  keep(home, office);
  server.replies["session/set-address"] = { data: basket };
  await chooseOffice();
  expect(await screen.findByText("Office Street")).toBeTruthy();
  // The new street has to show up although the chooser handed over the old one, so the page must
  // follow the saved address and not that copy.
  keep(home, { ...office, streetAddress: "Office Street 2" });
  expect(screen.getByText("Office Street 2")).toBeTruthy();
  // With the chosen address gone, the page falls back to the one that is left.
  keep(home);
  expect(screen.getByText("Home Street")).toBeTruthy();
});

test("an address that was edited in the chooser goes to the basket before anything is ordered", async () => {
  const keep = (address: AddressData) =>
    act(() => appStore.get()?.dispatch(AddressActions.getAddressesSuccess([address], false)));
  // Saved before the page opens, so "1:1" is the key that the page starts from.
  keep({ ...home, addressKey: "1:1" });
  await open();
  // Coming back with the key unchanged sends nothing.
  act(() => navigator.appear());
  expect(sent("session/set-address")).toEqual([]);
  // Same id and street, but a new key: this is how the page notices the edit when it appears
  // again.
  keep({ ...home, addressKey: "1:2" });
  server.replies["session/set-address"] = silence;
  await act(async () => navigator.appear());
  expect(sent("session/set-address")).toEqual([expect.objectContaining({ addressKey: "1:2" })]);

  fireEvent.click(await screen.findByRole("button", { name: "Try again" }));
  server.replies["session/set-address"] = { data: basket };
  // This press sends the address a second time, now with success, but opens no sheet. It takes
  // another press to order.
  fireEvent.click(await screen.findByRole("button", { name: "Place order" }));
  await waitFor(() => expect(sent("session/set-address")).toHaveLength(2));
  expect(overlays()).toEqual([]);
  fireEvent.click(await screen.findByRole("button", { name: "Place order" }));
  await waitFor(() => expect(overlays()[0]?.screen).toBe("zarn.FoodPlacingOrderScreen"));
  // The address has arrived by now, so the second press doesn't send it again.
  expect(sent("session/set-address")).toHaveLength(2);
});

test("an edited address that was refused is tried again by who orders, not by who comes back to the page", async () => {
  const keep = (addressKey: string) =>
    act(() => appStore.get()?.dispatch(AddressActions.getAddressesSuccess([{ ...home, addressKey }])));
  keep("1:1");
  await open();
  server.replies["session/set-address"] = new Refused("Too far");
  keep("1:2");
  await act(async () => navigator.appear());
  fireEvent.click(await screen.findByRole("button", { name: "Try again" }));
  const order = await screen.findByRole("button", { name: "Place order" });
  // Coming back after a refusal sends nothing, which keeps the count at one; the press on the
  // order button raises it to two. As that is refused too, no sheet opens.
  await act(async () => navigator.appear());
  expect(sent("session/set-address")).toHaveLength(1);
  await act(async () => void fireEvent.click(order));
  expect(sent("session/set-address")).toHaveLength(2);
  expect(overlays()).toEqual([]);
});

// The store starts without addresses. A delivery then asks for one, while a pickup goes straight
// on to placing the order.
test.each([
  ["default", "zarn.AddressSelectScreen"],
  ["self_pickup", "zarn.FoodPlacingOrderScreen"],
] as const)(
  "who orders (%s) after deleting their only address gets to see %s",
  async (deliveryType, shown) => {
    await open({ ...basket, deliveryType });
    await act(async () => navigator.appear());
    expect(navigator.showModal).not.toHaveBeenCalled();
    await act(async () => void fireEvent.click(screen.getByRole("button", { name: "Place order" })));
    // Modals and overlays are put together, so the check also fails if a second screen was opened.
    const [opened] = [...navigator.showModal.mock.calls, ...navigator.showOverlay.mock.calls];
    expect(opened).toEqual([expect.objectContaining({ screen: shown })]);
  },
);

test("the back button keeps to a payment that is followed, but leaves what lies over it", async () => {
  start({ ...basket, orderNr: "F1" });
  // The order's state is never answered, so the payment is still being followed when back is
  // pressed.
  server.replies["session/get-order"] = later().reply;
  await screen.findByText(/taking care of your payment/);
  // True means that the page has taken the press. Once it is covered it must give false, so that
  // what lies over it can take the press.
  expect(pressBack()).toBe(true);
  act(() => navigator.disappear());
  expect(pressBack()).toBe(false);
});
