/*
 * Runs the grocery cart's actions through a real store against a fake server, and checks the
 * state, the requests, the alerts and the callbacks. A test sets `server.replies`, dispatches an
 * action, lets it settle and then reads the cart from the store. The store and the server are new
 * for each test, and the cart begins with two of milk in the slot "now", so an unchanged count of
 * 2 means that an answer wasn't taken. A callback without arguments means that the change isn't
 * known to be done.
 */
import { Alert } from "react-native";
import { afterEach, beforeEach, expect, test, vi } from "vitest";
import { providePlatform } from "../../platform";
import { fakeNavigator } from "../../shell/testing/fakeNavigator";
import { fakeServer, later, Refused, silence } from "../../shell/testing/fakeServer";
import { fakePlatform } from "../../shell/testing/fakes";
import { followUncaught } from "../../shell/testing/followUncaught";
import { configureStore } from "../../src/app/configureStore";
import { CartActions } from "../../src/cart/CartActions";
import { type AppStore, appStore } from "../../src/store/appStore";
import { GroceryCheckoutActionTypes } from "./checkout/GroceryCheckoutActions";
import { groceryOrders } from "./checkout/groceryOrders";
import { GroceryCartActions } from "./GroceryCartActions";
import type { GroceryCartData, GroceryCartItem } from "./GroceryCartData";
import { groceryBasket } from "./GroceryCartService";
import { reorder } from "./orders/reorder";

const milk = { pskuCode: "milk", qty: 2 };
/**
 * `count` adds up the quantities and not the lines: two lines of 2 make 4. `more` comes last and
 * can override it.
 */
const cartOf = (items: readonly GroceryCartItem[], more: Partial<GroceryCartData> = {}): GroceryCartData => ({
  count: items.reduce((count, { qty }) => count + qty, 0),
  items,
  ...more,
});

let store: AppStore;
let server: ReturnType<typeof fakeServer>;
/**
 * Reads the state anew on each call, as a kept result would be the state from before the dispatch.
 */
const cart = () => store.getState().groceryCart;
const settle = () => new Promise<void>((resolve) => setTimeout(resolve, 5));
const ask = (action: Parameters<AppStore["dispatch"]>[0]) => {
  store.dispatch(action);
  return settle();
};
/**
 * The second argument of `Alert.alert` is the message; the title isn't compared.
 */
const alerted = () => vi.mocked(Alert.alert).mock.calls.map(([, text]) => text);

afterEach(() => vi.restoreAllMocks());
beforeEach(() => {
  providePlatform(fakePlatform());
  vi.spyOn(Alert, "alert").mockReturnValue(undefined);
  server = fakeServer({});
  store = configureStore();
  // The basket is one object shared by the whole module and outlives the store, so it is left
  // before the next test fills a new one.
  groceryBasket.leave();
  appStore.set(store);
  store.dispatch(GroceryCartActions.getCartDataSuccess(cartOf([milk], { deliverySlot: { code: "now" } })));
});

test("a line is known by its offer, its freshness and what it comes free with", async () => {
  // Three lines of one product, 2 + 1 + 4 = 7 pieces. The keys expected below put the freebie
  // text, if there is one, between the code and the level, and a missing level leaves the dash at
  // the end: "milk-".
  const lines = [
    { ...milk, expiryLevel: 2 },
    { ...milk, expiryLevel: 2, freebieText: "FREE", qty: 1 },
    { ...milk, qty: 4 },
  ];
  server.replies["cart/get"] = cartOf(lines);
  const onDone = vi.fn();
  store.dispatch(GroceryCartActions.getCartData(true, { screen: "cart_screen" }, onDone));
  // Checked before settling: the state changes with the dispatch itself and not with the answer.
  expect(cart().screenState).toBe("RELOADING");
  await settle();
  expect(server.bodies).toEqual([{ screen: "cart_screen" }]);
  expect(cart()).toMatchObject({ screenState: "SUCCESS", cartData: { count: 7 } });
  expect(Object.keys(cart().cartData.itemsMap)).toEqual(["milk-2", "milk-FREE-2", "milk-"]);
  expect(onDone).toHaveBeenCalledExactlyOnceWith(true, server.replies["cart/get"]);
});

const { addToCart, setItemQty, removeFromCart } = GroceryCartActions;
// The last column is the quantity after the answer. Where the server refuses, `isDone` is
// undefined: the callback still comes once, but without `true`, and the 2 from before remain.
test.each([
  ["add", addToCart, "item/add", cartOf([{ ...milk, qty: 3 }]), [true], 3],
  ["set", setItemQty, "item/set-qty", cartOf([{ ...milk, qty: 1 }]), [true], 1],
  ["remove", removeFromCart, "item/remove", cartOf([]), [true], 0],
  ["add in vain", addToCart, "item/add", new Refused("Only 2 left", 409), [], 2],
])("to %s ends with the server's number", async (_, change, path, reply, [isDone], qty) => {
  server.replies[path] = reply;
  const onDone = vi.fn();
  await ask(change({ pskuCode: "milk", qty: 1 }, onDone));
  expect(onDone.mock.calls.map(([done]) => done)).toEqual([isDone]);
  expect(cart().cartData.itemsMap["milk-"]?.qty ?? 0).toBe(qty);
  expect(alerted()).toEqual(isDone ? [] : ["Only 2 left"]);
});

test.each([
  ["was added", 3, true, 0],
  ["was added, in a text", "3", true, 0],
  ["was not", 2, undefined, 1],
])("after a lost answer the cart says that it %s", async (_, qty, isDone, alerts) => {
  // The change gets no answer, so the cart is read to find out. Two were there and one was added:
  // a 3 means that it worked, a 2 that it didn't, and only then is there an alert.
  Object.assign(server.replies, {
    "item/add": silence,
    "cart/get": { count: qty, items: [{ ...milk, qty }] },
  });
  const onDone = vi.fn();
  await ask(addToCart({ pskuCode: "milk", qty: 1 }, onDone));
  expect(onDone.mock.calls.map(([done]) => done)).toEqual([isDone]);
  expect([cart().cartData.count, alerted().length]).toEqual([Number(qty), alerts]);
});

const options = [{ code: "CONTINUE", value: "Go on" }];
const setSlot = (more = {}) => {
  const navigator = fakeNavigator();
  const request = { data: { deliverySlotCode: "late" }, newSlot: { code: "late" }, onDone: vi.fn(), ...more };
  // The navigator is put in last and returned with the callback, so that a test can look at what
  // this one request opened.
  const done = ask(GroceryCartActions.setCartDeliverySlot({ ...request, navigator }));
  return done.then(() => ({ navigator, onDone: request.onDone }));
};

test("a new time is taken at once, or the server asks first and nobody is told that it is done", async () => {
  const answer = cartOf([milk], { deliverySlot: { code: "late" } });
  server.replies["slot/set"] = { ...answer, screenType: "normal" };
  const first = await setSlot();
  expect(first.onDone.mock.calls).toMatchObject([[true, answer]]);
  expect(first.navigator.showModal).not.toHaveBeenCalled();

  // The cart in `result` is taken while the question is still open, but `onDone` has to wait,
  // since the customer may yet decline.
  const result = cartOf([], { deliverySlot: { code: "asked" } });
  server.replies["slot/set"] = { screenType: "resolution", items: [milk], options, result };
  const onResolutionContinue = vi.fn();
  const { navigator, onDone } = await setSlot({ onResolutionContinue });
  expect(onDone).not.toHaveBeenCalled();
  expect(cart().cartData).toMatchObject(result);
  const [dialog] = navigator.showModal.mock.lastCall ?? [];
  // The current slot is "late", left there by the first request, and not "asked" from the result.
  // It must therefore be read before the new cart is taken.
  expect(dialog).toMatchObject({
    screen: "zarn.GroceryCartResolutionScreen",
    passProps: { resolutionActions: options, newSlot: { code: "late" }, currentSlot: { code: "late" } },
  });
  (dialog as { passProps: { onContinue: (option: object) => void } }).passProps.onContinue(options[0] ?? {});
  expect(onResolutionContinue).toHaveBeenCalledWith(options[0]);
});

test("a question whose screen doesn't come counts as answered with no", async () => {
  const uncaught = followUncaught();
  server.replies["slot/set"] = { screenType: "resolution", options };
  const [navigator, onResolutionCancel] = [fakeNavigator(), vi.fn()];
  // The dialog can't open, so nobody could ever answer. The request must be ended as cancelled,
  // and the error still has to be reported, which `uncaught` counts.
  navigator.showModal.mockRejectedValue(new Error("offline"));
  const data = { deliverySlotCode: "late" };
  await ask(GroceryCartActions.setCartDeliverySlot({ data, navigator, onResolutionCancel }));
  expect(onResolutionCancel).toHaveBeenCalledOnce();
  expect(uncaught).toHaveBeenCalledOnce();
});

test("a cart that the server has changed by itself is read again", async () => {
  // The answer brings a cart of 2 itself, but "updated" asks for a fresh read, and the count of 1
  // comes from there.
  server.replies["slot/set"] = { ...cartOf([milk]), screenType: "updated" };
  server.replies["cart/get"] = cartOf([{ ...milk, qty: 1 }]);
  const { onDone } = await setSlot();
  expect(onDone).toHaveBeenCalledOnce();
  expect(cart()).toMatchObject({ screenState: "SUCCESS", cartData: { count: 1 } });
});

// Without a cart in the answer the 2 from the start remain, and the callback gets `true` with
// undefined. Here the dialog only informs, so `onDone` doesn't wait for it.
test.each([
  ["with the cart after it", cartOf([]), 0],
  ["without a cart", undefined, 2],
])("another mode is done also where the server tells something %s", async (_, result, count) => {
  const navigator = fakeNavigator();
  const onDone = vi.fn();
  server.replies["mode/set"] = { screenType: "resolution", items: [milk], result };
  // The third argument becomes the dialog's new slot and the fourth its current one; exchanging
  // them would turn the message around.
  const [gmm, manual] = [{ code: "early" }, { code: "now" }];
  store.dispatch(
    GroceryCartActions.setCheckoutExperience(
      { checkoutMode: "AUTO_CHECKOUT" },
      gmm,
      manual,
      navigator,
      onDone,
    ),
  );
  expect(cart().experienceSwitchLoading).toBe(true);
  await settle();
  expect(onDone).toHaveBeenCalledExactlyOnceWith(true, result);
  expect(cart()).toMatchObject({ experienceSwitchLoading: false, cartData: { count } });
  expect(navigator.showModal.mock.lastCall?.[0]).toMatchObject({
    passProps: { newSlot: gmm, currentSlot: manual },
  });
});

test("a coupon that is refused, by the cart or instead of it, leaves its reason until the next one", async () => {
  const onDone = vi.fn();
  const use = () => ask(GroceryCartActions.setCouponCode({ couponCode: "A" }, onDone));
  // This refusal arrives inside a cart that was answered normally, so the callback is called with
  // the discount and its error.
  const discount = { couponCode: "", error: { message: "Too late" } };
  server.replies["coupon/set"] = cartOf([milk], { discount });
  await use();
  expect(onDone).toHaveBeenCalledExactlyOnceWith(discount);
  expect(cart()).toMatchObject({ isCouponLoading: false, couponCodeError: { message: "Too late" } });
  // The state keeps the markup for a screen that can show it. The alert can't, so tags are
  // dropped, the break becomes a new line and the entity an ampersand.
  const marked = 'Not <b>here</b>.<br>See <a href="/terms">T&amp;C</a>';
  server.replies["coupon/set"] = new Refused(marked);
  await use();
  expect(onDone).toHaveBeenCalledOnce();
  expect([cart().couponCodeError?.message, alerted()]).toEqual([marked, ["Not here.\nSee T&C"]]);
  // An error object without a message still counts as an error with an empty text, whereas null
  // below clears it.
  server.replies["coupon/set"] = cartOf([milk], { discount: { couponCode: "A", error: {} } });
  await use();
  expect(cart().couponCodeError).toEqual({ message: "" });
  server.replies["coupon/set"] = cartOf([milk], { discount: { couponCode: "A", error: null } });
  await use();
  expect(cart().couponCodeError).toBeUndefined();
});

// The lines decide where the count is missing: 2 of milk and 2 of tea make 4. A null for the lines
// becomes an empty list, and a text becomes a number.
test.each([
  ["no lines", { count: 0, items: null }, 0],
  ["neither lines nor a count", { items: null }, 0],
  ["lines and no count", { count: null, items: [milk, { ...milk, pskuCode: "tea" }] }, 4],
  ["a text for a count", { count: "0", items: [] }, 0],
])("a cart with %s is one, also for the order that looks for itself there", async (_, reply, count) => {
  server.replies["cart/get"] = reply;
  const onDone = vi.fn();
  await ask(GroceryCartActions.getCartData(false, undefined, onDone));
  // The callback gets the reply as the server sent it, while the state holds the completed cart.
  expect(onDone).toHaveBeenCalledExactlyOnceWith(true, reply);
  expect(cart()).toMatchObject({ screenState: "SUCCESS", cartData: { count, items: reply.items ?? [] } });
  // The order reads the same path by itself, so it has to cope with the same gaps, and there is
  // something to order only above 0.
  expect(await groceryOrders.askBasket?.({ kind: "groceries", since: 0 }, {})).toEqual({
    canOrder: count > 0,
  });
});

test("what the cart didn't take of an order isn't the cart", async () => {
  // These items are what couldn't be added. They have the form of a cart's lines, but mustn't
  // replace the milk.
  server.replies["cart/reorder"] = { screenType: "partial", items: [{ pskuCode: "tea", qty: 1 }] };
  await reorder("D1");
  expect(cart().cartData.items).toEqual([milk]);
});

test("only a cart takes the place of the cart", async () => {
  // With neither lines nor a count this is no cart, even though the request succeeded, so it ends
  // as an error.
  server.replies["cart/get"] = { screenType: "normal" };
  const onDone = vi.fn();
  await ask(GroceryCartActions.getCartData(false, undefined, onDone));
  expect(onDone).toHaveBeenCalledExactlyOnceWith();
  expect(cart().screenState).toBe("ERROR");
  // Comes without any cart, and the reducer must leave the present one alone.
  store.dispatch({ type: GroceryCheckoutActionTypes.GROCERY_CHECKOUT_PAYMENT_METHOD_SET_SUCCESS });
  expect(cart().cartData.count).toBe(2);
});

test("nothing that was asked for one customer's cart fills the next one's", async () => {
  const answer = later();
  // One held answer serves both paths, so the read and the first change are open at the same time
  // and end together.
  Object.assign(server.replies, { "item/add": answer.reply, "cart/get": answer.reply });
  const onDone = vi.fn();
  store.dispatch(GroceryCartActions.getCartData());
  store.dispatch(addToCart({ pskuCode: "milk", qty: 1 }, onDone));
  store.dispatch(addToCart({ pskuCode: "bread", qty: 1 }, onDone));
  await settle();
  // Clears the cart while both requests are open, so their answer belongs to a cart that is gone.
  store.dispatch(CartActions.clear());
  answer.answer(cartOf([{ ...milk, qty: 3 }]));
  await settle();
  // The bread was still waiting behind the milk. After the clearing it isn't sent at all, yet both
  // callbacks are called, without a result, so that nobody waits for them.
  expect(server.asked.filter((path) => path.endsWith("item/add"))).toHaveLength(1);
  expect(onDone.mock.calls).toEqual([[], []]);
  expect(cart().cartData.count).toBe(0);
});
