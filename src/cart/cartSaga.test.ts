/*
 * Drives the cart's requests through the real store, with an HTTP adapter that answers nothing by
 * itself. Each request is parked in `sent`, and a test decides when, in what order and with what
 * it is answered. That makes it possible to check the rules of the queue: changes go out one at a
 * time, a change without an answer is judged by reading the cart, and answers for a former
 * customer or marketplace are dropped. Indices into `sent` follow the order of sending, so an
 * additional request shifts all those after it.
 */
import { Alert } from "react-native";
import { afterEach, beforeEach, expect, test, vi } from "vitest";
import { providePlatform } from "../../platform";
import { type FakePlatform, fakePlatform } from "../../shell/testing/fakes";
import { ApiClient } from "../api/ApiClient";
import { setMarketplaceHeader } from "../api/defaultHeaders";
import { configureStore } from "../app/configureStore";
import { Marketplace } from "../marketplace/Marketplace";
import { type AppStore, appStore } from "../store/appStore";
import { CartActions, type OnDone } from "./CartActions";
import { cartBasket } from "./CartService";

/**
 * A request that has gone out, with the two ways to end it.
 */
interface Sent {
  operation: string;
  marketplace: unknown;
  body: Record<string, unknown>;
  /**
   * Resolves after the store has reacted, so a test can check right after awaiting it.
   */
  answer: (data: unknown) => Promise<void>;
  /**
   * An error with a `response` counts as the server's refusal; one without leaves open whether the
   * change was made.
   */
  fail: (error: unknown) => Promise<void>;
}

let phone: FakePlatform;
let store: AppStore;
let sent: Sent[];
const cart = () => store.getState().cart;
/**
 * A timer fires after the pending promise callbacks have run, so whatever the store can do without
 * another answer is done by then.
 */
const settle = () => new Promise<void>((resolve) => setTimeout(resolve));
const operations = () => sent.map(({ operation }) => operation);
/** Lets the worker look at the cart after, and before, a change of which it has heard nothing. */
const look = async () => {
  // Does nothing if the last request is anything but a read of the cart. Such a read gets a count
  // of 1, which is why the tables expect 1 after unusable answers.
  if (operations().at(-1) === "get-cart-data") await sent.at(-1)?.answer({ cartCount: 1 });
};
const answerChange = (data: unknown) => sent.at(-1)?.answer(data).then(look);
const line = (offerCode: string, quantity: number) => ({ offerCode, quantity });
/**
 * Takes the second argument of each alert, its text, and leaves the title aside.
 */
const alerted = () => vi.mocked(Alert.alert).mock.calls.map(([, text]) => text);

afterEach(() => vi.restoreAllMocks());
// Builds everything anew for each test, since the platform, the store and the adapter are all
// reached through shared modules.
beforeEach(() => {
  phone = fakePlatform();
  providePlatform(phone);
  store = configureStore();
  // The basket is one object for the whole module, so a new store alone wouldn't start it afresh.
  cartBasket.leave();
  appStore.set(store);
  sent = [];
  vi.spyOn(Alert, "alert").mockReturnValue(undefined);
  // Replaces the transport below the client, so the client still prepares addresses, headers and
  // bodies as usual.
  ApiClient.defaults.adapter = (request) =>
    new Promise((resolve, reject) => {
      // At this depth the body is already JSON text, hence the parsing. The operation is what
      // remains of the address without its service path.
      sent.push({
        operation: request.url?.replace("/_svc/cart-v1/", "") ?? "",
        marketplace: request.headers["x-experience"],
        body: JSON.parse(request.data),
        answer: (data) => {
          // The status is 200 whatever the data is, so a web page or null has to be recognised by
          // its content.
          resolve({ data, status: 200, statusText: "", headers: {}, config: request });
          return settle();
        },
        fail: (error) => {
          reject(error);
          return settle();
        },
      });
    });
});

test.each([
  ["a cart", { cartCount: 2 }, { count: 2, screenState: "SUCCESS" }, [true], [true], 0],
  [
    "a decision to take",
    { screenType: "resolution", items: [line("a", 1)] },
    { count: 1, screenState: "RESOLUTION" },
    [],
    [true],
    0,
  ],
  ["something else", { screenType: "alert", error: "No" }, { count: 1, screenState: "SUCCESS" }, [], [], 1],
  ["a web page", "<html></html>", { count: 1, screenState: "SUCCESS" }, [], [], 1],
  ["nothing", null, { count: 1, screenState: "SUCCESS" }, [], [], 1],
])("a change answered with %s", async (_, data, state, afterAdding, afterChanging, alerts) => {
  // Gives the cart a count of 1 beforehand, to show that an unusable answer doesn't empty it.
  store.dispatch(CartActions.getCartDataSuccess({ cartCount: 1 }));
  const added = vi.fn();
  store.dispatch(
    CartActions.addToCart("a", 2, { parentContext: { plx: "home" } }, added, { storeCode: "s" }),
  );
  await settle();
  expect(sent[0]?.body).toEqual({
    offerCode: "a",
    quantity: 2,
    options: { parentContext: { plx: "home" } },
    storeCode: "s",
  });
  await answerChange(data);
  expect(cart()).toMatchObject(state);
  // One call in every row, so a waiting button is released. What differs is the argument: after a
  // decision to take, adding reports nothing, whereas changing the quantity further down reports
  // true.
  expect(added.mock.calls).toEqual([afterAdding]);
  expect(alerted()).toHaveLength(alerts);

  const changed = vi.fn();
  // With the cart screen visible, the next request carries `isPageCart`; the one for adding above
  // had no such member.
  store.dispatch(CartActions.setCartScreenVisibleState(true));
  store.dispatch(CartActions.setCartItemQuantity("a", 3, changed));
  // Gives an outstanding read its answer first; otherwise the last request might not be the
  // change.
  await settle().then(look);
  expect(sent.at(-1)?.body).toEqual({ offerCode: "a", quantity: 3, isPageCart: true });
  await answerChange(data);
  expect(changed.mock.calls).toEqual([afterChanging]);
});

test("changes go out one after another, also after a failure", async () => {
  const first = vi.fn();
  store.dispatch(CartActions.setCartItemQuantity("a", 2, first));
  store.dispatch(CartActions.setCartItemQuantity("a", 3));
  store.dispatch(CartActions.deleteCartItem("b"));
  await settle();
  // Three changes were asked for, but the other two wait for the first to end.
  expect(operations()).toEqual(["set-cart-item-quantity"]);
  // The server refused with a text of its own. That is a clear answer, so the alert shows the text
  // and the queue moves on without reading the cart.
  await sent[0]?.fail({ response: { status: 409, data: { error: "Only 1 left" } } });
  expect([first.mock.calls, alerted()]).toEqual([[[]], ["Only 1 left"]]);
  expect(sent.map(({ body }) => body.quantity)).toEqual([2, 3]);
  await sent[1]?.answer({ cartCount: 3 });
  await sent[2]?.answer({ cartCount: 1 });
  // Three changes and no read in between.
  expect(operations()).toHaveLength(3);
  expect(cart().count).toBe(1);
});

test.each([
  ["made", [line("a", 2)], [[true]], 0],
  ["not made", [line("a", 1)], [[]], 1],
])("of a change that was %s and not answered, the cart itself tells", async (_, items, called, alerts) => {
  // The quantity before the change is what makes the outcome readable: adding 1 to 1 must give 2,
  // and a line still at 1 means that nothing was added.
  store.dispatch(CartActions.getCartDataSuccess({ cartCount: 1, items: [line("a", 1)] }));
  const onDone = vi.fn();
  store.dispatch(CartActions.addToCart("a", 1, {}, onDone));
  await settle();
  await sent[0]?.fail(new Error("time-out"));
  // The caller isn't told yet, because a time-out doesn't say whether the server made the change.
  expect([operations().at(-1), onDone.mock.calls]).toEqual(["get-cart-data", []]);
  await sent[1]?.answer({ cartCount: 7, items });
  // The cart that was read is kept in both rows, so the count is 7 even where the change failed.
  expect([onDone.mock.calls, alerted().length, cart().count]).toEqual([called, alerts, 7]);
});

/**
 * A cart with a single line whose coupon is in the given state.
 */
const withCoupon = (state: string) => ({ items: [{ ...line("a", 1), zuvira: { state } }] });

test.each([
  [
    "products that go together",
    (done: OnDone) => CartActions.addMultipleProducts(["a", "b"], {}, done),
    { items: [line("a", 1)] },
    { items: [line("a", 2), line("b", 1)] },
  ],
  [
    "a gift",
    (done: OnDone) => CartActions.setSelectedFreebie("g", done),
    { cartFreebie: { selectedOfferCode: "f" } },
    { cartFreebie: { selectedOfferCode: "g" } },
  ],
  [
    "the coupon of a product",
    (done: OnDone) => CartActions.setCartItemZuvira({ offerCode: "a", isSelected: true }, done),
    withCoupon("available"),
    withCoupon("applied"),
  ],
])("who chose %s without an answer has it where the cart says so", async (_, request, before, after) => {
  // The first round reads a cart without the change, the second one with it. For the products, the
  // first round leaves "a" at 1 and no "b" in the store, so "a" at 2 and "b" at 1 prove in the
  // second that both were added.
  for (const [held, called] of [
    [before, []],
    [after, [true]],
  ] as const) {
    // Starts the round without a memory of the change before it.
    cartBasket.leave();
    sent = [];
    const onDone = vi.fn();
    store.dispatch(request(onDone));
    await settle();
    await sent[0]?.fail(new Error("time-out"));
    await sent[1]?.answer({ cartCount: 1, ...held });
    // Alerts add up over both rounds: the one from the first round is still there, and the second
    // adds none.
    expect([onDone.mock.calls, alerted().length]).toEqual([[called], 1]);
  }
});

test.each([
  ["AUTO_CHECKOUT", "auto_checkout", 0],
  ["AUTO_CHECKOUT", undefined, 1],
  ["MANUAL_CHECKOUT", undefined, 0],
])("who asked for %s without an answer has what the cart says: %s", async (wanted, experience, alerts) => {
  // Called on success alone, unlike the callbacks above, which are also called without an argument
  // after a failure.
  const onSuccess = vi.fn();
  store.dispatch(CartActions.setDailyCheckoutExperience(wanted, onSuccess));
  await settle();
  await sent[0]?.fail(new Error("time-out"));
  await sent[1]?.answer({ cartCount: 1, experience });
  // Either the callback or the alert, never both. An answer without an experience counts as
  // MANUAL_CHECKOUT, which fails the wish for AUTO_CHECKOUT and fulfils the one for manual.
  expect([onSuccess.mock.calls.length, alerted().length]).toEqual([1 - alerts, alerts]);
});

/** Known to the cart by its first offer, and to requests by its own code. */
const bundle = (quantity: number) => ({ kind: "bundle", bundleCode: "b", items: [line("a", 1)], quantity });

test.each([
  ["removed", CartActions.deleteCartItem, []],
  ["moved to the wishlist", CartActions.moveCartItemToSavedCart, []],
  ["changed", (code: string, done?: OnDone) => CartActions.setCartItemQuantity(code, 2, done), [bundle(2)]],
])("a bundle that is %s without an answer counts as what the cart has of it", async (_, request, made) => {
  // In the first round the bundle is unchanged, in the second it is gone or has quantity 2. The
  // single alert belongs to the first round and is still counted in the second.
  for (const [items, called, alerts] of [
    [[bundle(1)], [], 1],
    [made, [true], 1],
  ] as const) {
    // Puts the bundle back at quantity 1, so that both rounds compare with the same start.
    store.dispatch(CartActions.getCartDataSuccess({ cartCount: 1, items: [bundle(1)] }));
    cartBasket.leave();
    sent = [];
    const onDone = vi.fn();
    // The request names "b", although the cart's map knows this bundle as "a"; the check has to
    // find the line by either code.
    store.dispatch(request("b", onDone));
    await settle();
    await sent[0]?.fail(new Error("time-out"));
    await sent[1]?.answer({ cartCount: 1, items });
    expect([onDone.mock.calls, alerted().length]).toEqual([[called], alerts]);
  }
});

test.each([
  ["offline", () => sent[1]?.fail(new Error("offline"))],
  ["too early", () => sent[1]?.answer({ cartCount: 0, items: [] })],
])(
  "who adds again what was added without an answer gets it once, also where the look at it was %s",
  async (_, look) => {
    // Shared by all the attempts, so its list of calls grows with each one that ends.
    const onDone = vi.fn();
    const add = async () => {
      store.dispatch(CartActions.addToCart("a", 1, {}, onDone));
      await settle();
    };
    await add();
    await sent[0]?.fail(new Error("time-out"));
    // This is the row's own function, not the helper of the same name above. Neither outcome
    // settles the matter: offline says nothing, and an empty cart may have been read before the
    // server finished adding.
    await look();
    await add();
    // The second attempt begins with a read instead of another add, and that read fails as well.
    await sent[2]?.fail(new Error("offline"));
    expect(onDone.mock.calls).toEqual([[], []]);
    await add();
    // Now the cart shows the product, so the third attempt succeeds without sending anything more.
    await sent[3]?.answer({ cartCount: 1, items: [line("a", 1)] });
    // One add in spite of three attempts; a blind repetition could have put the product in twice.
    expect(operations()).toEqual(["add-to-cart", "get-cart-data", "get-cart-data", "get-cart-data"]);
    expect([onDone.mock.lastCall, cart().count]).toEqual([[true], 1]);
    await add();
    // With the doubt settled, adding once more is a new wish and goes out as such.
    expect(operations().at(-1)).toBe("add-to-cart");
    await sent[4]?.answer({ cartCount: 2 });
  },
);

test("a cart read before a change never replaces what the change brought", async () => {
  store.dispatch(CartActions.getCartData());
  store.dispatch(CartActions.addToCart("a", 1));
  await settle();
  // Reads don't queue behind changes, so both are open here and the later request is answered
  // first.
  await sent[1]?.answer({ cartCount: 1 });
  // This cart was read before the product was added. Taking it would set the count back to 0, so
  // it is dropped and a new read goes out in its place.
  await sent[0]?.answer({ cartCount: 0 });
  expect(cart().count).toBe(1);
  expect(operations()).toEqual(["get-cart-data", "add-to-cart", "get-cart-data"]);
  await sent[2]?.answer({ cartCount: 1 });
  expect(cart()).toMatchObject({ count: 1, screenState: "SUCCESS" });
});

test("nothing of one customer's cart reaches the next", async () => {
  const onDone = vi.fn();
  store.dispatch(CartActions.getCartData());
  store.dispatch(CartActions.addToCart("a", 1, {}, onDone));
  store.dispatch(CartActions.addToCart("b", 1, {}, onDone));
  await settle();
  // The read and the first add are under way, and the second add still waits in the queue.
  store.dispatch(CartActions.clear());
  await sent[1]?.answer({ cartCount: 5 });
  await sent[0]?.answer({ cartCount: 5 });
  await sent[2]?.answer({ cartCount: 5 });
  // A count of 5 here would be the former customer's cart.
  expect(cart().count).toBe(0);
  expect(operations()).not.toContain("b");
  // The waiting add was thrown away, not sent on behalf of the next customer.
  expect(sent.filter(({ operation }) => operation === "add-to-cart")).toHaveLength(1);
  // Both callers are still released, without a word of success.
  expect(onDone.mock.calls).toEqual([[], []]);
});

test("a cart that comes after a change of marketplace is dropped without a word", async () => {
  const called = vi.fn();
  const selected = vi.spyOn(Marketplace, "getSelectedMarketplace").mockReturnValue("zarn");
  store.dispatch(CartActions.getCartData(false, false, called, called));
  store.dispatch(CartActions.getCartData(false, false, called, called));
  await settle();
  // Two loads with the same arguments both go out, which gives one to succeed and one to fail
  // after the switch.
  expect(sent).toHaveLength(2);
  selected.mockReturnValue("food");
  await sent[0]?.answer({ cartCount: 4 });
  await sent[1]?.fail({});
  selected.mockRestore();
  // The spy stands for success and failure alike, so neither callback may run for a marketplace
  // that has been left.
  expect(called).not.toHaveBeenCalled();
  expect(cart()).toMatchObject({ count: 0, message: "" });
});

test("a change that waits reaches the marketplace it was meant for", async () => {
  setMarketplaceHeader("zarn");
  store.dispatch(CartActions.setCartItemQuantity("a", 2));
  store.dispatch(CartActions.deleteCartItem("b"));
  await settle();
  // The deletion is still waiting at this point, so a header read at the time of sending would
  // name the wrong marketplace.
  setMarketplaceHeader("food");
  await sent[0]?.answer({ cartCount: 3 });
  // The marketplace is fixed when the change is asked for: "zarn" was selected then, and its
  // requests carry "ecom" in the header.
  expect(sent[1]).toMatchObject({ operation: "delete-cart-item", marketplace: "ecom" });
  await sent[1]?.answer({ cartCount: 2 });
  expect(cart().count).toBe(2);
});

test.each([
  ["another screen type", { screenType: "alert" }],
  ["a web page", "<html></html>"],
])("a load answered with %s fails without an alert", async (_, data) => {
  const onFailure = vi.fn();
  store.dispatch(CartActions.getCartData(false, false, undefined, onFailure));
  await settle();
  await sent[0]?.answer(data);
  // The caller gets the same text that the screen reads from the slice.
  expect(onFailure).toHaveBeenCalledExactlyOnceWith(cart().message);
  expect(cart().screenState).toBe("ERROR");
  // Failed loads speak through the screen state, whereas failed changes raise an alert.
  expect(alerted()).toEqual([]);
});

test.each([
  ["is applied", { coupon: { code: "A" } }, { couponIsLoading: false, coupon: { code: "A" } }, []],
  ["is refused", { coupon: { code: "A", error: "Too late" } }, { couponIsLoading: false }, ["Too late"]],
  [
    "needs a decision",
    { screenType: "resolution" },
    { couponIsLoading: false, screenState: "RESOLUTION" },
    [],
  ],
])("a coupon that %s", async (_, data, state, alerts) => {
  store.dispatch(CartActions.applyCartCoupon("A", true));
  // Set by the dispatch itself, before a request has been answered.
  expect(cart().couponIsLoading).toBe(true);
  await settle();
  await sent[0]?.answer(data);
  // The flag is down again in all three rows, so the coupon field can't stay locked after a
  // refusal or a decision. A refusal comes inside a normal cart, as `coupon.error`, and its text
  // goes into the alert.
  expect(cart()).toMatchObject(state);
  expect(alerted()).toEqual(alerts);
});

test("a screen that breaks when it is called back takes no other request with it", async () => {
  const onDone = vi.fn();
  // Throws inside the callback, at a point where it could end the loop that works off the queue.
  const broken = () => {
    throw new Error("broken screen");
  };
  store.dispatch(CartActions.addToCart("a", 1, {}, broken));
  store.dispatch(CartActions.addToCart("b", 1, {}, onDone));
  await settle();
  await sent[0]?.answer({ cartCount: 1 });
  await sent[1]?.answer({ cartCount: 2 });
  // The error is reported once and not swallowed, and the second product still goes out and
  // reports its success.
  expect(phone.crashReporter.captureException).toHaveBeenCalledOnce();
  expect(onDone).toHaveBeenCalledExactlyOnceWith(true);
});
