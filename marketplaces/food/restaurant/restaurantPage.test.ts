/*
 * Runs a restaurant page against a fake server and a fake navigator, and checks which requests it
 * sends, in what order, and the state it ends in. A new store, server and page are made before
 * each test; open() loads a basket and then empties the request log, so that a test sees what it
 * causes itself. Replies are set by path and can be swapped on the way, while later() holds an
 * answer back to let something else happen first. Where a test goes to the checkout,
 * handleRequiredInfo is mocked and decides when the customer may go on.
 */
import { Alert } from "react-native";
import { afterEach, beforeEach, expect, test, vi } from "vitest";
import { providePlatform } from "../../../platform";
import { fakeNavigator } from "../../../shell/testing/fakeNavigator";
import { fakeServer, later, Refused, silence } from "../../../shell/testing/fakeServer";
import { fakePlatform } from "../../../shell/testing/fakes";
import { InitUtil } from "../../../src/account/InitUtil";
import { configureStore } from "../../../src/app/configureStore";
import { EventEmitter } from "../../../src/links/EventEmitter";
import { Marketplace } from "../../../src/marketplace/Marketplace";
import { openPayment } from "../../../src/marketplace/openPayment";
import { WhoamiActions } from "../../../src/marketplace/whoami";
import { unsettledOrders } from "../../../src/ordering/unsettledOrders";
import { type AppStore, appStore } from "../../../src/store/appStore";
import type { FoodCheckoutSessionData, FoodSessionItem } from "../FoodCheckoutSessionData";
import type { FoodRestaurantData } from "../FoodRestaurantData";
import { goToCheckout } from "./goToCheckout";
import { changeDeliveryType, scheduleDelivery } from "./orderingMode";
import { pressMenuItem } from "./pressMenuItem";
import { RestaurantPage } from "./RestaurantPage";

/**
 * Tea has no modifiers and a limit of 6, so plus and minus change it directly. Pizza has a
 * modifier and leads to a screen. No basket is named here; a test that wants one adds its code.
 */
const restaurant: FoodRestaurantData = {
  outletCode: "R",
  deliveryType: "default",
  menuCode: "M",
  menu: {
    menuCode: "M",
    version: 3,
    items: [
      { itemCode: "tea", maxQty: 6 },
      { itemCode: "pizza", modifiers: ["size"] },
    ],
  },
};
const line = (itemHash: string, qty: number, itemCode = "tea"): FoodSessionItem => ({
  itemCode,
  itemHash,
  qty,
});
/**
 * The code tells whose basket the page holds: G is a guest's, C the customer's.
 */
const guests = (...items: FoodSessionItem[]): FoodCheckoutSessionData => ({
  guestCheckoutSessionCode: "G",
  items,
});
const own = (...items: FoodSessionItem[]): FoodCheckoutSessionData => ({ checkoutSessionCode: "C", items });
/**
 * Makes the page give up its basket, whereas a refusal such as "Too far away" below leaves it in
 * place.
 */
const expired = new Refused("Too late", 410, { type: "E0016" });

let store: AppStore;
let navigator: ReturnType<typeof fakeNavigator>;
let server: ReturnType<typeof fakeServer>;
let page: RestaurantPage;

/** From now on the customer has an address, or none. */
const selectAddress = (addressCode?: string) =>
  store.dispatch(
    WhoamiActions.getWhoamiSuccess({
      experiences: [{ name: "food", config: {}, selectedAddress: addressCode ? { addressCode } : undefined }],
    }),
  );
const reply = (replies: Record<string, unknown>) => {
  for (const [path, data] of Object.entries(replies)) {
    // Plain objects are wrapped as the server's data. A null is an object too and becomes { data:
    // null }, the empty answer of a later test. A function goes in as it is and has to build the
    // whole answer, data included.
    server.replies[path] = data instanceof Refused || typeof data !== "object" ? data : { data };
  }
};
/**
 * The restaurant's requests keep consumer/restaurant in front here, though reply() is given their
 * path without it.
 */
const asked = () => server.asked.map((request) => request.replace("post /mp-food-api-mpzarn/", ""));
/**
 * Requests and bodies are matched by index, so the two logs have to be emptied together. For a
 * path that wasn't asked the index is -1 and the result undefined, which the tests for plus and
 * minus rely on.
 */
const bodyOf = (path: string) => server.bodies[asked().lastIndexOf(path)];
const screensOf = (opened: { mock: { calls: unknown[][] } }) =>
  opened.mock.calls.map(([request]) => (request as { screen: string }).screen);
/** Presses the button that calls this back. */
function answerSheet(answer: string): void {
  // Looks at the last overlay alone. With no overlay, or a name it doesn't have, nothing happens
  // and nothing is thrown, so a test has to check the effect.
  const sheet = navigator.showOverlay.mock.lastCall?.[0] as
    | { passProps: Record<string, () => void> }
    | undefined;
  sheet?.passProps[answer]?.();
}
const alerted = () => vi.mocked(Alert.alert).mock.calls.map(([, text]) => text);

afterEach(() => {
  // A clock left frozen would hold up the waiting of the next test.
  vi.useRealTimers();
  vi.restoreAllMocks();
  // This outlives the page and the store, which are made anew, so it has to be put back by hand.
  Marketplace._selectedMarketplace = "zarn";
});
beforeEach(() => {
  providePlatform(fakePlatform());
  Marketplace._selectedMarketplace = "food";
  store = configureStore();
  appStore.set(store);
  vi.spyOn(Alert, "alert").mockReturnValue(undefined);
  server = fakeServer({});
  reply({ "outlet/details": restaurant, "outlet/details/guest": restaurant });
  navigator = fakeNavigator();
  page = new RestaurantPage(navigator, { outletCode: "R" });
});

/** Opens the restaurant with this basket in it. */
async function open(session?: FoodCheckoutSessionData) {
  // Without a session both codes are undefined, so the restaurant names no basket and none is
  // read.
  const { checkoutSessionCode, guestCheckoutSessionCode } = session ?? {};
  const answer = { ...restaurant, checkoutSessionCode, guestCheckoutSessionCode };
  reply({ "outlet/details": answer, "outlet/details/guest": answer });
  reply({ "session/details": session, "session/guest/details": session });
  await page.getRestaurant();
  server.asked.length = 0;
  server.bodies.length = 0;
}

test("quick presses on a first dish make one basket, each worked out from the answer before", async () => {
  await open();
  const first = later();
  reply({ "session/create": first.reply, "session/set-item-quantity": guests(line("a", 2)) });
  // Both presses are made while the first answer is held back. Worked out from the state at the
  // time of the press, the second would create a basket too; in its turn it finds line a with 1
  // and asks for 2.
  const presses = [pressMenuItem(page, "tea", {}, 1), pressMenuItem(page, "tea", {}, 1)];
  await vi.waitFor(() => expect(asked()).toEqual(["session/create"]));
  first.answer({ data: guests(line("a", 1)) });
  await Promise.all(presses);
  expect(asked()).toEqual(["session/create", "session/set-item-quantity"]);
  expect(bodyOf("session/set-item-quantity")).toEqual({ sessionCode: "G", itemHash: "a", qty: 2 });
  expect(page.countUnits()).toBe(2);
});

// A row gives the lines in the basket, the press and the body expected, where undefined means that
// nothing is sent. The limits are tea's: 6 + 1 is over its maxQty, and 0 - 1 is less than none.
test.each<[string, FoodSessionItem[], 1 | -1, unknown]>([
  [
    "plus adds to the first line alone",
    [line("a", 2), line("b", 1)],
    1,
    { sessionCode: "G", itemHash: "a", qty: 3 },
  ],
  [
    "minus takes from the first line alone",
    [line("a", 1), line("b", 2)],
    -1,
    { sessionCode: "G", itemHash: "a", qty: 0 },
  ],
  ["no more than the kitchen makes", [line("a", 6)], 1, undefined],
  ["no less than none", [], -1, undefined],
])("%s", async (_, lines, change, sent) => {
  await open(guests(...lines));
  reply({ "session/set-item-quantity": guests() });
  await pressMenuItem(page, "tea", {}, change);
  expect(bodyOf("session/set-item-quantity")).toEqual(sent);
  expect(asked()).toHaveLength(sent ? 1 : 0);
});

test("an expired basket is gone from the page, and the next press starts a new one", async () => {
  await open(guests(line("a", 4)));
  // The failed press isn't repeated by itself. It ends with an alert and an empty page, and only
  // the second press asks for session/create.
  reply({ "session/set-item-quantity": expired, "session/create": guests(line("b", 1)) });
  await pressMenuItem(page, "tea", {}, 1);
  expect(alerted()).toEqual(["Too late"]);
  expect([page.state.sessionCode, page.countUnits()]).toEqual(["", 0]);
  await pressMenuItem(page, "tea", {}, 1);
  expect(bodyOf("session/create")).toMatchObject({ items: [{ itemCode: "tea", qty: 1 }], menuVersion: 3 });
});

test("after a lost answer the page asks what is in the basket", async () => {
  await open(guests(line("a", 1)));
  // The change got through and only its answer was lost, so the page has to end at the server's 2
  // and not at the 1 it knew.
  reply({ "session/set-item-quantity": silence, "session/guest/details": guests(line("a", 2)) });
  await pressMenuItem(page, "tea", {}, 1);
  expect(alerted()).toHaveLength(1);
  expect(page.countUnits()).toBe(2);
});

test("a dish with choices opens its page, then its lines; its last unit leaves at once", async () => {
  // Only Date is faked, so timers and waiting go on as usual.
  vi.useFakeTimers({ toFake: ["Date"] });
  await open();
  // Both presses ask for the dish's own screen, yet one modal is expected at the end: two openings
  // in quick succession count as one. That is why the clock is moved on before the next press.
  await Promise.all([pressMenuItem(page, "pizza", {}, 1), pressMenuItem(page, "tea")]);
  vi.setSystemTime(Date.now() + 5000);
  page.onUpdateSession(guests(line("p", 1, "pizza")));
  await pressMenuItem(page, "pizza", {}, 1);
  reply({ "session/set-item-quantity": guests() });
  // Pizza has choices, but with one unit left the minus goes straight to the server with 1 - 1 =
  // 0, and no second sheet opens.
  await pressMenuItem(page, "pizza", {}, -1);
  expect(screensOf(navigator.showModal)).toEqual(["zarn.FoodItemModifierScreen"]);
  expect(screensOf(navigator.showOverlay)).toEqual(["zarn.FoodItemModifierQtyScreen"]);
  expect(bodyOf("session/set-item-quantity")).toMatchObject({ qty: 0 });
});

test("a guest who signs in on the way to the checkout takes the basket along", async () => {
  await open(guests(line("a", 2)));
  const subscription = EventEmitter.onRestaurantReload(page.reload);
  reply({ "session/create": own(line("a", 2)), "session/details": own(line("a", 2)) });
  // Plays the sign-in: the page is covered, the address arrives, a reload is announced, and only
  // then is the checkout tried again. The second call, mocked below, lets the customer through.
  // The reload must not get ahead of the taking over, which the check of asked()[0] makes sure of.
  vi.spyOn(InitUtil, "handleRequiredInfo").mockImplementationOnce((_, retry) => {
    navigator.disappear();
    selectAddress("A");
    EventEmitter.restaurantReload();
    retry();
  });
  vi.mocked(InitUtil.handleRequiredInfo).mockImplementationOnce((_, _retry, onComplete) => onComplete(true));
  goToCheckout(page);
  await vi.waitFor(() => expect(navigator.push).toHaveBeenCalledOnce());
  expect(bodyOf("session/create")).toMatchObject({ guestCheckoutSessionCode: "G", addressCode: "A" });
  expect(navigator.push.mock.lastCall?.[0]).toMatchObject({
    screen: "zarn.FoodCheckoutScreen",
    passProps: { sessionCode: "C" },
  });
  // Nothing was loaded before, and nothing is ever emptied.
  expect(asked()[0]).toBe("session/create");
  // The reload comes after the checkout was opened, because the basket was a guest's until then.
  await vi.waitFor(() => expect(asked()).toContain("consumer/restaurant/outlet/details"));
  expect(asked()).not.toContain("session/reset");
  subscription.remove();
});

test("what changes at the checkout while an order is checked is loaded once that is over", async () => {
  await open(own(line("a", 1)));
  const reloaded = vi.fn();
  const subscription = EventEmitter.onRestaurantReloaded(reloaded);
  navigator.disappear();
  const closePayment = openPayment.begin();
  page.reload();
  // An empty turn serves as a barrier: it ends only after the work queued before it. The empty log
  // that follows therefore means that the reload is held back by the open payment, not that it is
  // merely slow.
  await page.inTurn(async () => undefined);
  expect(asked()).toEqual([]);
  const dearer = { itemCode: "tea", price: 55 };
  reply({ "outlet/details/guest": { ...restaurant, checkoutSessionCode: "C", menu: { items: [dearer] } } });
  closePayment();
  await vi.waitFor(() => expect(reloaded).toHaveBeenCalledOnce());
  expect(reloaded.mock.lastCall?.[0]).toMatchObject({ menuItemsMap: { tea: { price: 55 } } });
  subscription.remove();
});

test("who leaves the sign-in keeps the basket, and the page catches up", async () => {
  vi.useFakeTimers();
  await open(guests(line("a", 2)));
  vi.spyOn(InitUtil, "handleRequiredInfo").mockReturnValue(undefined);
  goToCheckout(page);
  navigator.disappear();
  page.reload();
  navigator.appear();
  page.onAppear();
  // The page is back in view, but the reload is still put off. It follows within the two seconds
  // that the fake clock is moved on by, first the restaurant and then the basket it names.
  expect(asked()).toEqual([]);
  await vi.advanceTimersByTimeAsync(2000);
  expect(asked()).toEqual(["consumer/restaurant/outlet/details/guest", "session/guest/details"]);
  expect(page.countUnits()).toBe(2);
});

test("an address that is chosen meanwhile makes a guest's basket the customer's", async () => {
  await open(guests(line("a", 2)));
  selectAddress("A");
  // The restaurant names no basket for the new address. The page still holds G with two units, so
  // findBasket converts that one instead of reading or resetting anything.
  reply({ "outlet/details": restaurant, "session/create": own(line("a", 2)) });
  await page.getRestaurant();
  expect(asked()).toEqual(["consumer/restaurant/outlet/details", "session/create"]);
  expect([page.state.sessionCode, page.countUnits()]).toEqual(["C", 2]);
});

test.each([
  ["lost", silence],
  ["trouble of the server", new Refused("Oops", 500)],
])("a basket that can't be taken over for an answer that is %s is tried again", async (_, answer) => {
  await open(guests(line("a", 2)));
  selectAddress("A");
  vi.spyOn(InitUtil, "handleRequiredInfo").mockImplementation((_, _retry, onComplete) => onComplete(true));
  reply({ "session/create": answer });
  goToCheckout(page);
  await vi.waitFor(() => expect(page.state.requestErrorType).toBe("SESSION_CONVERSION_FAILED"));
  // The sign-in that lay over the page is gone, and says that there is a customer now.
  page.reload();
  page.onAppear();
  await page.inTurn(async () => undefined);
  expect(page.state.requestErrorType).toBe("SESSION_CONVERSION_FAILED");
  expect(page.state).toMatchObject({ screenState: "ERROR", sessionCode: "G" });
  expect(navigator.push).not.toHaveBeenCalled();
  reply({ "session/create": own(line("a", 2)) });
  goToCheckout(page, true);
  await vi.waitFor(() => expect(navigator.push).toHaveBeenCalledOnce());
});

test.each([
  ["lost", silence, "SESSION_CONVERSION_FAILED"],
  ["a refusal", new Refused("Not now"), undefined],
])("where taking a basket over takes long and ends with an answer that is %s, that stays", async (...row) => {
  // The first entry of a row is for the title alone.
  const [, answer, requestErrorType] = row;
  vi.useFakeTimers();
  await open(guests(line("a", 2)));
  selectAddress("A");
  vi.spyOn(InitUtil, "handleRequiredInfo").mockImplementation((_, _retry, onComplete) => onComplete(true));
  const slow = later();
  reply({ "session/create": slow.reply });
  goToCheckout(page);
  // The sign-in is gone, and has told of a new customer.
  page.reload();
  page.onAppear();
  // Time enough for a put-off reload to start, as in the test of leaving the sign-in. LOADING
  // shows that it hasn't ended the wait for the basket.
  await vi.advanceTimersByTimeAsync(2000);
  expect(page.state.screenState).toBe("LOADING");
  slow.answer(answer);
  await vi.advanceTimersByTimeAsync(2000);
  // Only a lost answer is marked for another try at taking over; a refusal leaves requestErrorType
  // undefined.
  expect(page.state).toMatchObject({ screenState: "ERROR", requestErrorType });
  expect(page.state.message).not.toBe("");
});

test("a basket whose taking over was lost on the way is found with the next try", async () => {
  await open(guests(line("a", 2)));
  selectAddress("A");
  vi.spyOn(InitUtil, "handleRequiredInfo").mockImplementation((_, _retry, onComplete) => onComplete(true));
  // G has expired because it became C earlier. takeOver then loads the restaurant, which names C,
  // and goes on since C has units; with an empty basket it would throw the failure after all.
  reply({
    "outlet/details": { ...restaurant, checkoutSessionCode: "C" },
    "session/create": expired,
    "session/details": own(line("a", 2)),
  });
  goToCheckout(page, true);
  await vi.waitFor(() => expect(navigator.push).toHaveBeenCalledOnce());
  expect(navigator.push.mock.lastCall?.[0]).toMatchObject({ passProps: { sessionCode: "C" } });
});

test("what has become an order is emptied, but not under the customer who is paying", async () => {
  selectAddress("A");
  await open(own(line("a", 1)));
  reply({ "session/details": { ...own(line("a", 1)), orderNr: "F1" }, "session/reset": own() });
  // With the page covered, reset() only notes that a load is due when the page appears. The
  // order's basket thus stays as it is until the customer comes back.
  navigator.disappear();
  await page.getRestaurant();
  expect(asked()).not.toContain("session/reset");
  navigator.appear();
  page.onAppear();
  await vi.waitFor(() => expect(asked()).toContain("session/reset"));
  await vi.waitFor(() => expect(page.state).toMatchObject({ sessionCode: "C", screenState: "SUCCESS" }));
  // The answer to the reset has the same code C, but neither an order number nor items.
  expect(page.countUnits()).toBe(0);
});

test("a basket whose payment was open at a restart isn't emptied, and leads back to the checkout", async () => {
  selectAddress("A");
  // This record makes C count as unsettled. The basket is then kept without its order number,
  // although the server's details have one.
  await unsettledOrders.keep(unsettledOrders.owner(), {
    kind: "food",
    basket: "C",
    since: 0,
    orderNumber: "F1",
  });
  await open(own(line("a", 1)));
  reply({ "session/details": { ...own(line("a", 1)), orderNr: "F1" } });
  await page.getRestaurant();
  // Emptying the basket would show up as a third request.
  expect(asked()).toEqual(["consumer/restaurant/outlet/details", "session/details"]);
  expect([page.state.sessionCode, page.countUnits()]).toEqual(["C", 1]);
});

test("what was ordered from another page is found out with the next press", async () => {
  selectAddress("A");
  await open(own(line("a", 1)));
  // The refusal alone doesn't empty anything. The page reads the basket after it, finds the order
  // number there, and only then asks for the reset.
  reply({
    "session/set-item-quantity": new Refused("Ordered already", 409, { type: "E0017" }),
    "session/details": { ...own(line("a", 1)), orderNr: "F1" },
    "session/reset": own(),
  });
  await pressMenuItem(page, "tea", {}, 1);
  expect(alerted()).toEqual(["Ordered already"]);
  await vi.waitFor(() => expect(page.state).toMatchObject({ screenState: "SUCCESS", sessionCode: "C" }));
  expect(page.countUnits()).toBe(0);
});

test("a restaurant that is open in two tabs has the same basket in both", async () => {
  await open(guests(line("a", 1)));
  const other = new RestaurantPage(fakeNavigator(), { outletCode: "R" });
  await other.getRestaurant();
  page.onAppear();
  // Lets whatever the appearing has started come to its end before the replies change.
  await page.inTurn(async () => undefined);
  reply({ "session/set-item-quantity": guests(line("a", 2)), "session/guest/details": guests(line("a", 2)) });
  await pressMenuItem(page, "tea", {}, 1);
  // The second page was loaded with one unit and took no part in the press. It is its own
  // appearing that brings it to 2.
  other.onAppear();
  await vi.waitFor(() => expect(other.countUnits()).toBe(2));
});

// A refusal and an empty answer both settle that there is no basket to show, so the restaurant
// opens without one. Silence settles nothing, so the load fails as a whole and doesn't pass the
// basket off as gone.
test.each([
  ["an answer that says no", new Refused("Broken", 500), { screenState: "SUCCESS", sessionCode: "" }],
  ["an empty answer", null, { screenState: "SUCCESS", sessionCode: "" }],
  ["no answer", silence, { screenState: "ERROR" }],
])("a basket that can't be read for %s", async (_, answer, expected) => {
  const named = { ...restaurant, guestCheckoutSessionCode: "G" };
  reply({ "outlet/details/guest": named, "session/guest/details": answer });
  await page.getRestaurant();
  expect(page.state).toMatchObject(expected);
});

test("a basket that a sheet brings while the restaurant loads is the newer one", async () => {
  await open(guests(line("a", 1)));
  const slow = later();
  reply({ "session/guest/details": slow.reply });
  const loaded = page.getRestaurant();
  await vi.waitFor(() => expect(asked()).toContain("session/guest/details"));
  // Comes between the request for the basket and its answer. read() notices that page.baskets has
  // changed since it began and drops its own answer, so two units stay and not one.
  page.onUpdateSession(guests(line("a", 1), line("p", 1, "pizza")));
  slow.answer({ data: guests(line("a", 1)) });
  await loaded;
  expect(page.countUnits()).toBe(2);
});

test("who would rather not collect the food has it delivered, and only then goes on", async () => {
  const collected = { ...restaurant, deliveryType: "self_pickup" as const };
  await open(guests(line("a", 1)));
  page.onUpdateRestaurantData(collected);
  const gate = vi.spyOn(InitUtil, "handleRequiredInfo").mockReturnValue(undefined);
  goToCheckout(page);
  reply({ "session/set-delivery-type": new Refused("Not now") });
  // The first try is refused, so the page stays on pick-up and the way to the checkout must not go
  // on. The same sheet is answered again below, once the server agrees.
  answerSheet("onDismiss");
  await vi.waitFor(() => expect(alerted()).toEqual(["Not now"]));
  expect(gate).not.toHaveBeenCalled();
  reply({
    "session/set-delivery-type": { sessionDetails: guests(line("a", 1)), outletDetails: restaurant },
  });
  answerSheet("onDismiss");
  await vi.waitFor(() => expect(gate).toHaveBeenCalledOnce());
  expect(page.state.restaurant.deliveryType).toBe("default");
});

test("the way and the time of delivery stay over a reload, and the same time is not sent again", async () => {
  await open();
  // Hides the helper later() within this test.
  const later = { ...restaurant, deliveryType: "self_pickup" as const, scheduleAt: "2027-03-04T12:30:00" };
  reply({ "outlet/details/guest": later });
  await changeDeliveryType(page, "self_pickup");
  await scheduleDelivery(page, "2027-03-04T12:30:00");
  await page.getRestaurant();
  // Three calls, two requests: the first answer has already brought the time 12:30, so
  // scheduleDelivery returns at once. The reload sends both the way and the time that the page
  // holds.
  expect(server.bodies).toMatchObject([
    { deliveryType: "self_pickup" },
    { deliveryType: "self_pickup", scheduleAt: "2027-03-04T12:30:00" },
  ]);
});

test("a load that failed is made up for by the next one, with what it was for", async () => {
  reply({ "outlet/details/guest": silence });
  const onLoaded = vi.fn();
  await page.getRestaurant({ deliveryType: "self_pickup", onLoaded });
  expect(page.state.screenState).toBe("ERROR");
  reply({ "outlet/details/guest": restaurant });
  await page.getRestaurant();
  expect(server.bodies.at(-1)).toMatchObject({ deliveryType: "self_pickup" });
  // The second load was given no options and still made up for the failed one, callback included.
  // This third one shows that the callback isn't called again after that.
  await page.getRestaurant();
  expect(onLoaded).toHaveBeenCalledOnce();
});

test("pick-up that is chosen while the first dish is on its way is for that dish", async () => {
  await open();
  const first = later();
  const collected = { ...restaurant, deliveryType: "self_pickup" as const };
  reply({
    "session/create": first.reply,
    "session/set-delivery-type": { sessionDetails: guests(line("a", 1)), outletDetails: collected },
  });
  // The choice is made before there is a session code, yet it goes to the basket that the first
  // press creates, and the restaurant isn't loaded for it.
  const changes = [pressMenuItem(page, "tea", {}, 1), changeDeliveryType(page, "self_pickup")];
  first.answer({ data: guests(line("a", 1)) });
  await Promise.all(changes);
  expect(asked()).toEqual(["session/create", "session/set-delivery-type"]);
  expect(page.state.restaurant.deliveryType).toBe("self_pickup");
});

test("where only the answer to a choice of pick-up was lost, the restaurant follows the basket", async () => {
  await open(guests(line("a", 1)));
  reply({
    "session/set-delivery-type": silence,
    "session/guest/details": { ...guests(line("a", 1)), deliveryType: "self_pickup" },
    "outlet/details/guest": () => {
      // Gives back the way that the request asked for, so pick-up in the state proves that the
      // page asked for it. The same answer for every request would prove nothing.
      const { deliveryType } = server.bodies.at(-1) as FoodRestaurantData;
      return { data: { ...restaurant, guestCheckoutSessionCode: "G", deliveryType } };
    },
  });
  await changeDeliveryType(page, "self_pickup");
  await vi.waitFor(() => expect(page.state.restaurant.deliveryType).toBe("self_pickup"));
});

test("a basket that is to be collected opens with the fees and times of collecting it", async () => {
  const basket = { ...guests(line("a", 1)), deliveryType: "self_pickup" as const, scheduleAt: null };
  await open(basket);
  reply({
    "outlet/details/guest": () => {
      const { deliveryType } = server.bodies.at(-1) as FoodRestaurantData;
      return { data: { ...restaurant, guestCheckoutSessionCode: "G", deliveryType } };
    },
  });
  // A new page starts with the default way, learns from the basket that the food is to be
  // collected, and asks the restaurant again for that.
  await new RestaurantPage(navigator, { outletCode: "R" }).getRestaurant();
  // Keeps the restaurant's requests, which have an outletCode, and leaves out those for the
  // basket.
  expect(server.bodies.filter((body) => (body as FoodRestaurantData).outletCode)).toMatchObject([
    { deliveryType: "default" },
    { deliveryType: "self_pickup", scheduleAt: null },
  ]);
});

test("a guest's basket that was taken over before is found where it is now", async () => {
  await open(guests(line("a", 2)));
  selectAddress("A");
  reply({
    "outlet/details": { ...restaurant, checkoutSessionCode: "C" },
    "session/create": expired,
    "session/details": own(line("a", 2)),
  });
  // A load has the code C from the restaurant at hand when G turns out to have expired, so it
  // reads that basket at once and shows no alert.
  await page.getRestaurant();
  expect(alerted()).toEqual([]);
  expect([page.state.sessionCode, page.countUnits()]).toEqual(["C", 2]);
});

test("a basket that no rider can bring to the new address is kept for another one", async () => {
  await open(guests(line("a", 2)));
  selectAddress("A");
  // A refusal that isn't an expiry: its text is shown, the load still succeeds, and G keeps its
  // two units.
  reply({ "outlet/details": restaurant, "session/create": new Refused("Too far away", 409) });
  await page.getRestaurant();
  expect(alerted()).toEqual(["Too far away"]);
  expect(page.state).toMatchObject({ screenState: "SUCCESS", sessionCode: "G" });
  expect(page.countUnits()).toBe(2);
});

test("who leaves the restaurant while the way to the checkout is cleared is left alone", async () => {
  selectAddress("A");
  await open(own(line("a", 1)));
  const onReloaded = vi.fn();
  const subscription = EventEmitter.onRestaurantReloaded(onReloaded);
  let clear: (isReady: true) => void = () => undefined;
  // Keeps the callback instead of calling it, so that the test can let the customer through after
  // the page was closed.
  vi.spyOn(InitUtil, "handleRequiredInfo").mockImplementation((_, _retry, onComplete) => {
    clear = onComplete;
  });
  goToCheckout(page);
  const loaded = page.getRestaurant();
  page.close();
  // openCheckout still runs, but stops at page.isOpen before it would push the checkout.
  clear(true);
  await loaded;
  await page.inTurn(async () => undefined);
  expect(navigator.push).not.toHaveBeenCalled();
  expect(onReloaded).not.toHaveBeenCalled();
  subscription.remove();
});

test("a warning without an id reloads the restaurant once", async () => {
  const warned = {
    ...guests(line("a", 1)),
    generated: { checkoutWarningPopup: { title: "Hm", reloadOutletDetails: true } },
  };
  await open(warned);
  // The two requests are one reload: the restaurant and its basket. That basket has the same
  // warning, which asks for a reload again, so the count after the next turn shows that it doesn't
  // go round in circles.
  await vi.waitFor(() => expect(asked()).toHaveLength(2));
  await page.inTurn(async () => undefined);
  expect(screensOf(navigator.showOverlay)).toEqual(["zarn.FoodWarningOverlayScreen"]);
  expect(asked()).toHaveLength(2);
});
