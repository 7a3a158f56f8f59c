/*
 * Runs the cart's actions through a real store and its sagas against a fake server, then checks
 * the state, the alerts, the toasts and what `onDone` was told. A test sets the replies by path,
 * dispatches, and waits a moment for the sagas to end. Many of the cases turn on lost answers,
 * where the cart is read again to find out whether the change was made. Others cover odd replies,
 * failed loads and a customer who leaves while requests are under way.
 */
import { Alert } from "react-native";
import { afterEach, beforeEach, expect, test, vi } from "vitest";
import { providePlatform } from "../../../platform";
import { fakeServer, later, Refused, silence } from "../../../shell/testing/fakeServer";
import { type FakePlatform, fakePlatform } from "../../../shell/testing/fakes";
import { configureStore } from "../../../src/app/configureStore";
import { CartActions } from "../../../src/cart/CartActions";
import { EventEmitter } from "../../../src/links/EventEmitter";
import { type AppStore, appStore } from "../../../src/store/appStore";
import { instantOrders } from "../orders/instantOrders";
import { InstantCartActions } from "./InstantCartActions";
import type { InstantCartData, InstantCartLine } from "./InstantCartData";
import { instantBasket } from "./InstantCartService";

const milk = { sku: "milk", qty: 2 };
/**
 * `more` is spread last, so a test can add fields to the cart or override the computed count.
 */
const cartOf = (items: readonly InstantCartLine[], more: Partial<InstantCartData> = {}): InstantCartData => ({
  count: items.reduce((count, { qty }) => count + qty, 0),
  items,
  ...more,
});
/**
 * Cases that expect this alert look for its title, since `alerted` falls back to it where there is
 * no text.
 */
const popup = (title: string) => ({
  type: "popup",
  title,
  text: "",
  actions: [{ text: "Cart", action: "cart" }],
});

let phone: FakePlatform;
let store: AppStore;
let server: ReturnType<typeof fakeServer>;
const cart = () => store.getState().instantCart;
/**
 * This waits on the real clock so that chained promises and sagas can finish. Under fake timers it
 * would never resolve unless they were advanced.
 */
const settle = () => new Promise<void>((resolve) => setTimeout(resolve, 5));
const ask = (action: Parameters<AppStore["dispatch"]>[0]) => {
  store.dispatch(action);
  return settle();
};
const alerted = () => vi.mocked(Alert.alert).mock.calls.map(([title, text]) => text || title);

afterEach(() => vi.restoreAllMocks());
// The platform is provided before the store is built, and the basket is told to forget because it
// is shared by the whole module and would carry over from the test before. The cart then starts
// with two of milk, the number that later cases add to or expect to find unchanged.
beforeEach(() => {
  phone = fakePlatform();
  providePlatform(phone);
  vi.spyOn(Alert, "alert").mockReturnValue(undefined);
  server = fakeServer({});
  store = configureStore();
  instantBasket.forget();
  appStore.set(store);
  store.dispatch(InstantCartActions.getCartDataSuccess(cartOf([milk])));
});

test("a product that was chosen in two ways has two lines, and one number on its tile", async () => {
  const lines = [
    { sku: "cake", itemCode: "a", qty: 2 },
    { sku: "cake", itemCode: "b", qty: 3 },
    { ...milk, qty: 1 },
  ];
  server.replies["session/get"] = cartOf(lines);
  const onDone = vi.fn();
  store.dispatch(InstantCartActions.getCartData({ refresh: true }, true, onDone));
  // The state changes in the dispatch itself, so it can be seen only before settling: afterwards
  // it is SUCCESS.
  expect(cart().screenState).toBe("RELOADING");
  await settle();
  expect(server.bodies).toEqual([{ refresh: true }]);
  const { itemsMap, itemQtyMap } = cart().cartData;
  // The two cake lines stay apart in one map and add up in the other, 2 + 3 = 5. A product that
  // isn't in the cart has no entry at all, rather than a zero.
  expect(itemsMap.get("cake")).toEqual(lines.slice(0, 2));
  expect([itemQtyMap.get("cake"), itemQtyMap.get("milk"), itemQtyMap.get("bread")]).toEqual([
    5,
    1,
    undefined,
  ]);
  expect(onDone).toHaveBeenCalledExactlyOnceWith(true, server.replies["session/get"]);
});

test.each([
  ["no lines", { count: 0, items: null }, 0],
  ["lines and no count", { items: [milk] }, 2],
])("a cart with %s is one, also for the order that looks for itself there", async (_, reply, count) => {
  server.replies["session/get"] = reply;
  await ask(InstantCartActions.getCartData({}, true));
  expect(cart()).toMatchObject({ screenState: "SUCCESS", cartData: { count, items: reply.items ?? [] } });
  // The order's own check reads the same session: a count of 0 forbids ordering, and the count of
  // 2 worked out from the lines allows it.
  expect(await instantOrders.askBasket?.({ kind: "instant", since: 0 }, {})).toEqual({ canOrder: count > 0 });
});

test("what is missing from a cart is left out, at any depth, and numbers in texts count", async () => {
  // The null line is dropped and the two milk lines of "2" add up to 4. The comma in "1,250.50" is
  // taken as a thousands separator, which gives 1250.5.
  server.replies["session/get"] = {
    count: "4",
    items: [null, { ...milk, qty: "2" }, { ...milk, qty: "2" }],
    orderTotal: "1,250.50",
    walletAmount: "",
    driverTipDetails: null,
    modules: [null, { products: [null, milk] }],
  };
  await ask(InstantCartActions.getCartData({}));
  const { itemQtyMap, ...data } = cart().cartData;
  expect(data).toMatchObject({ count: 4, orderTotal: 1250.5, modules: [{ products: [milk] }] });
  expect([itemQtyMap.get("milk"), data.walletAmount, data.driverTipDetails]).toEqual([
    4,
    undefined,
    undefined,
  ]);
});

const { addToCart, setItemQty, removeFromCart, setMutipleItemQty, addCustomizationToCart, setDriverNote } =
  InstantCartActions;
/**
 * These actions are made once for the module, with their mocks inside, because the table below
 * needs them before a test runs.
 */
const note = setDriverNote({ driverNotes: "Ring" }, vi.fn());
const cake = addCustomizationToCart({ sku: "cake", qty: 1, modifiers: [] }, vi.fn());
const several = setMutipleItemQty({ skus: [{ ...milk, modifiers: [] }] }, vi.fn());

// The columns are the action, its path, whether `onDone` gets the cart, the alerts after a
// success, the number of toasts, and the alerts after a refusal. Setting several items is the
// silent one: whoever asked is expected to tell the customer.
test.each([
  ["an item", addToCart(milk, vi.fn()), "item/add", true, ["News"], 1, ["No"]],
  ["a choice", cake, "customization/add", true, ["News"], 0, ["No"]],
  ["several", several, "set-skus-qty", true, [], 0, []],
  ["a note", note, "driver-notes/set", false, ["News"], 0, ["No"]],
])(
  "of the change of %s the customer and its sender hear",
  async (_, action, path, hasCart, news, toasts, said) => {
    const answer = cartOf([milk], {
      messages: [popup("News"), popup("More")],
      toastMsg: { durationSeconds: 9 },
    });
    server.replies[path] = answer;
    // The mock belongs to the table and not to this run, so earlier calls are cleared before they
    // are counted.
    vi.mocked(action.onDone)?.mockReset();
    await ask(action);
    expect(vi.mocked(action.onDone)?.mock.calls).toEqual([hasCart ? [true, answer] : [true]]);
    // The answer carries two popups, yet only the first is expected to show.
    expect(alerted()).toEqual(news);
    expect(store.getState().snackBar.count).toBe(toasts);

    vi.mocked(Alert.alert).mockClear();
    server.replies[path] = new Refused("No");
    await ask(action);
    // A failure is told by calling `onDone` without arguments, which sets it apart from the `true`
    // of a success.
    expect(vi.mocked(action.onDone)?.mock.lastCall).toEqual([]);
    expect(alerted()).toEqual(said);
    expect(cart().cartData.count).toBe(2);
  },
);

// The cart starts with two of milk. Adding one counts as done if the cart read afterwards has 3,
// and as failed if it still has 2. For a set quantity the cart must show exactly 5, and for a
// removal none.
test.each([
  ["was added", addToCart({ sku: "milk", qty: 1 }), 3, 0],
  ["wasn't added", addToCart({ sku: "milk", qty: 1 }), 2, 1],
  ["was set", setItemQty({ sku: "milk", qty: 5 }), 5, 0],
  ["was set with others", setMutipleItemQty({ skus: [{ sku: "milk", qty: 5, modifiers: [] }] }), 5, 0],
  ["was removed", removeFromCart({ sku: "milk" }), 0, 0],
])("after a lost answer the cart says that it %s", async (_, action, qty, alerts) => {
  const onDone = vi.fn();
  for (const path of ["item/add", "item/set-qty", "set-skus-qty", "item/remove"]) {
    server.replies[path] = silence;
  }
  // The null stands for a line without choices. It has to match the empty `modifiers` of the
  // request, or setting several items would seem not to have happened.
  const line = { ...milk, qty, selectedModifiers: null };
  server.replies["session/get"] = { count: qty, items: qty ? [line] : [] };
  await ask({ ...action, onDone });
  // A change that turns out to be made ends like an ordinary success; otherwise the first argument
  // is missing and one alert is shown.
  expect(onDone.mock.calls.map(([isDone]) => isDone)).toEqual([alerts ? undefined : true]);
  expect([cart().cartData.count, alerted().length]).toEqual([qty, alerts]);
});

const cakes = { sku: "cake", qty: 1, selectedModifiers: ["z"] };
// Line A is to become two cakes with x and y, which line B already has one of. If it was made, the
// cart holds 1 + 2 = 3 of that choice, in whatever order the modifiers come. In the other case
// there is still only one.
test.each([
  ["made", [{ ...cakes, qty: 3, itemCode: "B", selectedModifiers: ["y", "x"] }], true],
  [
    "not made",
    [
      { ...cakes, itemCode: "A" },
      { ...cakes, itemCode: "B", selectedModifiers: ["x", "y"] },
    ],
    undefined,
  ],
])("another choice for a line was %s where its answer was lost", async (_, lines, isDone) => {
  const before = [
    { ...cakes, itemCode: "A" },
    { ...cakes, itemCode: "B", selectedModifiers: ["x", "y"] },
  ];
  // This puts the earlier cart into the store, where the saga takes the quantities it compares
  // with.
  store.dispatch(InstantCartActions.addToCartSuccess(cartOf(before)));
  Object.assign(server.replies, { "customization/set-qty": silence, "session/get": cartOf(lines) });
  const onDone = vi.fn();
  const line = { sku: "cake", itemCode: "A", qty: 2, modifiers: ["x", "y"] };
  await ask(InstantCartActions.setCustomizationQty(line, onDone));
  expect(onDone.mock.calls.map(([first]) => first)).toEqual([isDone]);
});

test("the cart's own screen also asks for the row of coupons, and a failed load keeps the cart", async () => {
  Object.assign(server.replies, {
    "session/get": cartOf([milk], { messages: [popup("News")] }),
    "homepage-component": { cartNudgeText: "2 fit", other: 1 },
  });
  // The last argument marks the cart's own screen, which is what makes the saga ask for the
  // coupons as well. Of that reply only the known fields are kept, so `other` is gone.
  await ask(InstantCartActions.getCartData({ refresh: true }, false, undefined, true));
  expect(cart().cartCouponNudge).toEqual({ cartNudgeText: "2 fit" });
  expect(alerted()).toEqual(["News"]);
  // A refusal, a text that isn't a cart and a count without its lines all end in ERROR. The two of
  // milk stay in the store, and no further alert appears.
  for (const failure of [new Refused("Closed", 500), "<html>", { count: 1 }]) {
    server.replies["session/get"] = failure;
    await ask(InstantCartActions.getCartData({}));
    expect(cart()).toMatchObject({ screenState: "ERROR", cartData: { count: 2 } });
  }
  expect(alerted()).toEqual(["News"]);
});

test("a session that can't be reset is read again", async () => {
  Object.assign(server.replies, {
    "session/reset": new Refused("No"),
    "session/get": cartOf([{ ...milk, qty: 1 }]),
  });
  await ask(InstantCartActions.resetSession());
  // The read follows the refused reset by itself, and its cart is the one that ends up in the
  // store.
  expect(server.asked).toEqual(["post /instant/session/reset", "post /instant/session/get"]);
  expect(cart()).toMatchObject({ screenState: "SUCCESS", cartData: { count: 1 } });
});

test("the popup leads to the cart, past whatever lies over it", async () => {
  const follow = vi.spyOn(EventEmitter, "handleDeepLink").mockReturnValue(undefined);
  server.replies["item/add"] = cartOf([milk], { messages: [popup("News")] });
  await ask(addToCart(milk));
  const buttons = vi.mocked(Alert.alert).mock.lastCall?.[2] ?? [];
  // The popup's own button comes first and a plain one to close it is added after it, so index 0
  // below is the one that leads to the cart.
  expect(buttons.map(({ text }) => text)).toEqual(["Cart", "alert_ok"]);
  buttons[0]?.onPress?.();
  await settle();
  expect(phone.navigation.dismissAllOverlays).toHaveBeenCalledOnce();
  expect(phone.navigation.dismissAllModals).toHaveBeenCalledOnce();
  expect(follow).toHaveBeenCalledExactlyOnceWith({ link: "/cart", payload: "inAppDeepLink" });
});

test("a toast stays for its time and a moment, or not at all without one", async () => {
  // The clock is moved by hand here, so `ask` can't be used: its wait would hang. Advancing by
  // zero lets the pending work run instead.
  vi.useFakeTimers();
  const add = async (toastMsg: object) => {
    server.replies["item/add"] = cartOf([milk], { toastMsg });
    store.dispatch(addToCart(milk));
    await vi.advanceTimersByTimeAsync(0);
  };
  await vi.runAllTimersAsync();
  await add({ durationSeconds: "3" });
  // Three seconds and the extra half make 3500 ms: the toast is still there at 3499 and gone one
  // millisecond later.
  await vi.advanceTimersByTimeAsync(3499);
  expect(store.getState().snackBar.isVisible).toBe(true);
  await vi.advanceTimersByTimeAsync(1);
  expect(store.getState().snackBar).toMatchObject({ isVisible: false, count: 0 });
  await add({ title: "Hi" });
  await vi.advanceTimersByTimeAsync(0);
  expect(store.getState().snackBar.isVisible).toBe(false);
  // Restoring the mocks after a test doesn't bring back the real clock, which the next test needs
  // to settle.
  vi.useRealTimers();
});

test("nothing that was asked for one customer's cart fills the next one's", async () => {
  // One held reply serves both the load and the additions, so the cart can be cleared while they
  // are still waiting for it.
  const answer = later();
  Object.assign(server.replies, { "item/add": answer.reply, "session/get": answer.reply });
  const onDone = vi.fn();
  store.dispatch(InstantCartActions.getCartData({}));
  for (const sku of ["milk", "bread"]) store.dispatch(addToCart({ sku, qty: 1 }, onDone));
  await settle();
  store.dispatch(CartActions.clear());
  answer.answer(cartOf([{ ...milk, qty: 3 }], { messages: [popup("Not yours")] }));
  await settle();
  // Changes wait for one another. The second addition was still queued when the cart was cleared,
  // so it never reached the server.
  expect(server.asked.filter((path) => path.endsWith("item/add"))).toHaveLength(1);
  // Who asked has left, too: nothing is told of a failure.
  expect(onDone).not.toHaveBeenCalled();
  expect([cart().cartData.count, alerted()]).toEqual([0, []]);
});
