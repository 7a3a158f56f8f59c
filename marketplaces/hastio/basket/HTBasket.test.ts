/*
 * Runs HTBasket against a fake server and a real app store, and checks both what is sent and what
 * the screen then holds. The variable held plays the server's basket: the default replies read and
 * change it, and tests swap single replies for refusals, silence or late answers. Before each test
 * everything is made anew, and one customer with one address is signed in. Most checks compare
 * posted(), the list of changes in the order they went out.
 */
import { beforeEach, expect, test, vi } from "vitest";
import { providePlatform } from "../../../platform";
import { fakeNavigator } from "../../../shell/testing/fakeNavigator";
import { fakeServer, later, Refused, silence } from "../../../shell/testing/fakeServer";
import { fakePlatform } from "../../../shell/testing/fakes";
import { CustomerActions } from "../../../src/account/CustomerActions";
import { AddressActions } from "../../../src/address/AddressActions";
import { configureStore } from "../../../src/app/configureStore";
import { texts } from "../../../src/app/texts";
import { CartActions } from "../../../src/cart/CartActions";
import { I18n } from "../../../src/i18n/I18n";
import { EventEmitter } from "../../../src/links/EventEmitter";
import { type AppStore, appStore } from "../../../src/store/appStore";
import type { HTSavedCard } from "../cards/HTSavedCard";
import { showMessage } from "../kit/showMessage";
import { hastioOrders } from "../orders/hastioOrders";
import { HTBasket } from "./HTBasket";
import type { HTBasketData } from "./HTBasketData";
import { storeBaskets } from "./StoreBasket";

// Vitest lifts this above the imports, so HTBasket and its helpers get the mock too, and messages
// can be read from its calls.
vi.mock("../kit/showMessage", () => ({ showMessage: vi.fn() }));

let server: ReturnType<typeof fakeServer>;
let store: AppStore;
/** By product, as the server has them. */
let held: Record<string, number> | undefined;
let basket: HTBasket;

/**
 * Answers as the server would: without held there is no data, so no basket. Each product may be
 * had up to 5 times, which is the limit the presses below run into.
 */
const record = (more: Partial<HTBasketData> = {}) => ({
  data: held && {
    checkoutSessionCode: "s1",
    storeInfo: { storeCode: "noor", name: "Noor" },
    products: Object.entries(held).map(([productCode, qty]) => ({ productCode, qty, maxQty: 5 })),
    orderPaymentAmount: 12.5,
    ...more,
  },
});
/**
 * The last request's body unless an index is given. Bodies and asked paths share their indexes,
 * which posted() relies on.
 */
const bodyOf = <Body>(request = server.bodies.length - 1) => server.bodies[request] as Body;
/**
 * Sets the quantity rather than adding to it, as HTBasket sends totals: asked for 3, the server
 * holds 3, whatever it held before.
 */
const edit = () => {
  const { productCode, qty } = bodyOf<{ productCode: string; qty: number }>();
  held = { ...held, [productCode]: qty };
  return record();
};
const messages = () => vi.mocked(showMessage).mock.calls.map(([, { msg }]) => msg);
/**
 * Gives work that nobody awaits, such as a queued press or a reload, time to get as far as it can.
 */
const settle = () => new Promise<void>((resolve) => setTimeout(resolve, 5));
/**
 * The screen follows changes only after its first load, so a test that needs a shown basket has to
 * fetch it or press first.
 */
const open = () => {
  const screen = new HTBasket("noor", fakeNavigator());
  screen.follow();
  return screen;
};

// The order matters: the app store has to be in place before the customer is signed in, and the
// screen opens last. Baskets are shared by all screens of a store, so without forget() one test
// would find the basket of another.
beforeEach(() => {
  vi.mocked(showMessage).mockReset();
  providePlatform(fakePlatform());
  held = undefined;
  server = fakeServer({
    "session/active": () => record(),
    "session/create": () => {
      // Creating takes no quantity: the basket begins with one piece, and an edit-product with the
      // wanted quantity follows.
      held = { [bodyOf<{ productCode: string }>().productCode]: 1 };
      return record();
    },
    "session/edit-product": edit,
  });
  store = configureStore();
  appStore.set(store);
  storeBaskets.forget();
  store.dispatch(CustomerActions.signInSuccess({ id: 1 }));
  store.dispatch(AddressActions.getAddressesSuccess([{ id: 7 }], false));
  basket = open();
});

/**
 * Keeps only create and edit-product, refused and unanswered ones included. A create shows
 * undefined, having no quantity.
 */
const posted = () =>
  server.asked.flatMap((path, request) => {
    const call = /session\/(create|edit-product)$/.exec(path)?.[1];
    return call ? [[call, bodyOf<{ qty?: number }>(request).qty]] : [];
  });

// Nothing is held, so maxQty 2 is the limit. The presses ask for 1, 2 and 3; the third is over it
// and returns without a request.
test("quick presses begin one basket, and each counts from the one before", async () => {
  const last = await Promise.all([
    basket.incrementItemQty("milk", 0, 2),
    basket.incrementItemQty("milk", 0, 2),
    basket.incrementItemQty("milk", 0, 2),
  ]);
  expect(posted()).toEqual([
    ["create", undefined],
    ["edit-product", 1],
    ["edit-product", 2],
  ]);
  expect(last[1]?.products).toMatchObject([{ productCode: "milk", qty: 2 }]);
  expect(basket.state).toMatchObject({ basket: last[1], isLoading: { milk: false } });
});

// Added to as a text, "2" and 1 would make "21", which is over the limit of 5, and nothing would
// be sent.
test("a quantity that comes as a text is counted from", async () => {
  held = { milk: "2" as never };
  expect((await basket.incrementItemQty("milk"))?.products).toMatchObject([{ qty: 3 }]);
  expect(posted()).toEqual([["edit-product", 3]]);
});

// The basket is loaded before signing out, so a line with 2 is still shown. The press counts to 3,
// but the sign-in is checked before anything is sent.
test("whom the server has forgotten can sign in, also where their basket is still shown", async () => {
  I18n.configure(...texts);
  held = { milk: 2 };
  await basket.fetchBasket();
  store.dispatch(CustomerActions.signOutSuccess());
  await basket.incrementItemQty("milk");
  expect(posted()).toEqual([]);
  expect(vi.mocked(showMessage).mock.calls.map(([, { title }]) => title)).toEqual(["Sign in first"]);
});

// The presses wait for the load that is under way instead of counting from 0. Then 4 becomes 5,
// and the second press, asking for 6, is over the limit.
test("a press while the basket is still loading changes that basket", async () => {
  held = { milk: 4 };
  const { reply, answer } = later();
  server.replies["session/active"] = reply;
  const loading = basket.fetchBasket();
  const presses = [basket.incrementItemQty("milk"), basket.incrementItemQty("milk")];
  answer(record());
  await Promise.all([loading, ...presses]);
  expect(posted()).toEqual([["edit-product", 5]]);
});

// Of 7 held with a limit of 5, one more would be 8 and is dropped. One less is 6, still over the
// limit, but the limit binds only on the way up.
test("a limit that has sunk below what is held leaves the way down open, and only that", async () => {
  held = { milk: 7 };
  await basket.incrementItemQty("milk");
  await basket.decrementItemQty("milk");
  expect(posted()).toEqual([["edit-product", 6]]);
});

// The presses ask for 3 and 4. Once 3 is refused, 4 is dropped unsent, as it was counted from 3,
// so there is one message. The next press counts from the 2 still held and sends 1.
test("after a refusal the next press counts from what the basket holds", async () => {
  held = { milk: 2 };
  server.replies["session/edit-product"] = new Refused("None left");
  const answers = await Promise.all([basket.incrementItemQty("milk"), basket.incrementItemQty("milk")]);
  expect(answers).toEqual([undefined, undefined]);
  expect(messages()).toEqual(["None left"]);
  server.replies["session/edit-product"] = edit;
  await basket.decrementItemQty("milk");
  expect(posted()).toEqual([
    ["edit-product", 3],
    ["edit-product", 1],
  ]);
});

test("a change whose answer was lost is looked for in the basket", async () => {
  await basket.incrementItemQty("milk");
  // The server makes the change, from 1 to 2, but its answer is lost. Finding 2 in the basket
  // counts as done, so no failure is told.
  server.replies["session/edit-product"] = () => {
    edit();
    return silence;
  };
  expect((await basket.incrementItemQty("milk"))?.products).toMatchObject([{ qty: 2 }]);
  expect(messages()).toEqual([]);
});

test("a basket that was begun without an answer isn't begun again", async () => {
  const { reply, answer } = later();
  // Neither the create nor the look for its basket is answered, so the press ends without knowing
  // that the basket exists.
  server.replies["session/create"] = () => {
    held = { milk: 1 };
    server.replies["session/active"] = silence;
    return silence;
  };
  await basket.incrementItemQty("milk");
  server.replies["session/active"] = reply;
  answer(record());
  // Names the quantity itself instead of counting. The basket has to be found first, or a second
  // create would go out.
  await basket.editItem(2, "milk", "inc");
  expect(posted()).toEqual([
    ["create", undefined],
    ["edit-product", 2],
  ]);
});

test.each([
  ["a guest", CustomerActions.signOutSuccess(), "Sign in first"],
  ["who has no address", AddressActions.getAddressesSuccess([], false), "Where shall we bring it?"],
])("%s is told what is missing, and nothing is sent", async (_, action, title) => {
  I18n.configure(...texts);
  store.dispatch(action);
  const changed = vi.fn();
  EventEmitter.onHTCartChange(changed);
  expect(await basket.incrementItemQty("milk")).toBeUndefined();
  expect(posted()).toEqual([]);
  expect(vi.mocked(showMessage).mock.calls.map(([, { title }]) => title)).toEqual([title]);
  // The change is announced even where nothing was sent.
  expect(changed).toHaveBeenCalledWith("noor");
});

// Create, 1 and 2 of milk make three requests. Bread waits behind the unanswered one and has to be
// dropped once the cart is cleared.
test("what still waits when the customer leaves never reaches the next one's basket", async () => {
  await basket.incrementItemQty("milk");
  const { reply, answer } = later();
  server.replies["session/edit-product"] = reply;
  void basket.incrementItemQty("milk");
  void basket.incrementItemQty("bread");
  await settle();
  store.dispatch(CartActions.clear());
  await settle();
  answer(record());
  await settle();
  expect(posted()).toHaveLength(3);
});

// Each screen asks once, for its own first load. After the press the other takes over the very
// same basket object.
test("other screens of the store follow without asking", async () => {
  const other = open();
  await other.fetchBasket();
  await basket.incrementItemQty("milk");
  expect(other.state.basket).toBe(basket.state.basket);
  expect(server.asked.filter((path) => path.endsWith("active"))).toHaveLength(2);
});

const card = { id_token: 123, cc_masked: "**** 4242", has_subscription: true };

// A card goes before the phone's token, and credits of 0 are left out. The card's numeric id_token
// is sent as a text.
test.each<[string, [HTSavedCard?, number?, string?], object]>([
  ["a card", [card, 0, "phone"], { creditCardMask: "**** 4242", paymentToken: "123" }],
  ["a phone's wallet and credits", [undefined, 5, "phone"], { paymentToken: "phone", walletAmount: 5 }],
  ["credits", [undefined, 12.5], { walletAmount: 12.5 }],
])("paying by %s names that alone", async (_, choice, body) => {
  held = { milk: 1 };
  await basket.fetchBasket();
  server.replies["session/edit-payment"] = () => record();
  expect(await basket.editPayment("", ...choice)).toBe(true);
  expect(bodyOf()).toEqual({ sessionCode: "s1", paymentMethodCode: "prepaid", ...body });
  server.replies["session/edit-payment"] = new Refused("No");
  expect(await basket.editPayment("", ...choice)).toBe(false);
});

test("a basket hears once of an edit of its address, whichever screens show it, and an edit undoes no choice", async () => {
  let orderAddressCode = "A1";
  held = { milk: 1 };
  server.replies["session/active"] = () => record({ orderAddressCode });
  server.replies["session/edit-address"] = () => record({ orderAddressCode });
  const keep = (addressKey: string) =>
    store.dispatch(
      AddressActions.getAddressesSuccess([
        { addressCode: "A1", addressKey },
        { addressCode: "A2", addressKey: "K2" },
      ]),
    );
  const moves = () => server.asked.filter((path) => path.endsWith("edit-address")).length;
  const screens = [basket, open()];
  // Every screen loads and then follows the address, all in the basket's one queue.
  const look = () => Promise.all(screens.flatMap((one) => [one.fetchBasket(), one.followAddress()]));
  keep("K1");
  await look();
  expect(moves()).toBe(0);
  // The first screen to follow sends the new key and the basket remembers it, so the second screen
  // and the second look send nothing.
  keep("K1-edited");
  await look();
  await look();
  expect(moves()).toBe(1);
  keep("K1-again");
  orderAddressCode = "A2";
  // The choice of K2 is first in the queue. By the time the screens follow, the basket is at A2,
  // so the edit of A1 isn't sent and only the choice adds a move.
  await Promise.all([basket.editCartAddress("K2"), look()]);
  expect(moves()).toBe(2);
});

test("two presses place one order, for what the basket costs after the last change", async () => {
  held = { milk: 1 };
  await basket.fetchBasket();
  server.replies["session/edit-product"] = () => record({ orderPaymentAmount: 30 });
  server.replies["order/place-order"] = { data: { order: { orderNr: "HT1" } } };
  void basket.incrementItemQty("milk");
  // Lets the press join the queue ahead of the orders, which then read the new total of 30 instead
  // of 12.5.
  await settle();
  const [one, other] = await Promise.all([basket.placeOrder(), basket.placeOrder()]);
  expect(one).toEqual({ order: { orderNr: "HT1" } });
  expect(other).toBe(one);
  expect(server.asked.filter((path) => path.endsWith("place-order"))).toHaveLength(1);
  expect(bodyOf()).toEqual({ sessionCode: "s1", total: 30 });
});

test("a coupon shows once the basket was read again, and a refused one changes nothing", async () => {
  held = { milk: 1 };
  await basket.fetchBasket();
  server.replies["session/apply-coupon"] = new Refused("Unknown code");
  await basket.editCoupon("NO");
  await settle();
  expect(messages()).toEqual(["Unknown code"]);
  // After a refusal the basket isn't read again, so the coupon request stays the last one.
  expect(server.asked.at(-1)).toMatch(/apply-coupon$/);
  server.replies["session/apply-coupon"] = {};
  server.replies["session/active"] = () => record({ couponInfo: { code: "YES" } });
  await basket.editCoupon("YES");
  await settle();
  expect(basket.state.basket?.couponInfo).toEqual({ code: "YES" });
});

// With no store of its own, the screen learns from the homepage which basket is open. It loads
// that one only if it has products and more than the answer is wanted.
test.each([
  ["loads the open basket", { storeCode: "noor", productCount: 3 }, false, ["homepage", "active"]],
  ["has none", { storeCode: "noor", productCount: 0 }, false, ["homepage"]],
  ["leaves it alone", { storeCode: "noor", productCount: 3 }, true, ["homepage"]],
])("a screen without a store %s", async (_, cart, isAnswerOnly, asked) => {
  held = { milk: 1 };
  const home = new HTBasket("", fakeNavigator());
  await home.fetchBasket();
  expect(server.asked).toEqual([]);
  server.replies["order/homepage"] = { data: { cart } };
  expect(await home.fetchHomeActive(isAnswerOnly)).toEqual({ cart });
  await settle();
  expect(server.asked.map((path) => path.split("/").at(-1))).toEqual(asked);
  expect(home.state.basket !== undefined).toBe(asked.length > 1);
});

// Silence isn't an empty basket: the press gives up before sending. The next one loads again,
// finds 1 and sends 2.
test("while nobody knows what is in the basket, no other is begun", async () => {
  held = { milk: 1 };
  server.replies["session/active"] = silence;
  expect(await basket.incrementItemQty("milk")).toBeUndefined();
  expect(posted()).toEqual([]);
  server.replies["session/active"] = () => record();
  await basket.incrementItemQty("milk");
  expect(posted()).toEqual([["edit-product", 2]]);
});

// The caller gets a basket without products, since undefined would look like a failure, while the
// screen's state holds none.
test("a basket that the server no longer has after its last product went is an empty one", async () => {
  await basket.incrementItemQty("milk");
  server.replies["session/edit-product"] = { data: null };
  expect(await basket.decrementItemQty("milk")).toMatchObject({ products: [] });
  expect(basket.state.basket).toBeUndefined();
});

test("a basket that a lost order has taken leaves the screens that show it", async () => {
  held = { milk: 1 };
  await basket.fetchBasket();
  // The basket is named by its store and session code, as record() gives them.
  const ask = () => hastioOrders.askBasket?.({ basket: "noor s1", kind: "hastio", since: 0 }, {});
  expect(await ask()).toEqual({ canOrder: true });
  expect(basket.state.basket).toBeDefined();
  held = undefined;
  expect(await ask()).toEqual({ canOrder: false });
  // The screen asked for nothing itself: it follows the announced change.
  expect(basket.state.basket).toBeUndefined();
});
