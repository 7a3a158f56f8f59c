/*
 * Mounts the checkout against a fake server and checks which requests a press leads to, in which
 * order, and what the customer is told. `open` signs a customer in and answers everything so that
 * an order succeeds; a test overrides single answers, or swaps them later on the server to let a
 * second try go otherwise. Most expectations compare with `order`, the requests of a plain order,
 * where a shorter list shows the step at which the checkout stopped. Time is faked and moves on by
 * `settle`.
 */
import { act, cleanup, fireEvent, screen } from "@testing-library/react";
import { afterEach, beforeEach, expect, test, vi } from "vitest";
import { later, Refused, type Reply, silence } from "../../../shell/testing/fakeServer";
import { press, settle, showScreen } from "../../../shell/testing/showScreen";
import { CustomerActions } from "../../../src/account/CustomerActions";
import { AddressActions } from "../../../src/address/AddressActions";
import type { AddressData } from "../../../src/address/AddressData";
import { AnalyticsZAT } from "../../../src/analytics/AnalyticsZAT";
import { storeBaskets } from "../basket/StoreBasket";
import type { HTFeedbackOverlayProps } from "../kit/HTFeedbackOverlay/HTFeedbackOverlay";
import HTCheckoutScreen from "./HTCheckoutScreen";

// The fake clock has to be there before the screen mounts, because the success time and the search
// for a lost order run on timers.
beforeEach(() => void vi.useFakeTimers());
afterEach(() => {
  vi.useRealTimers();
  cleanup();
  // The baskets are held outside the screen, so unmounting alone would leave one test's basket to
  // the next.
  storeBaskets.leave();
});

/**
 * The amount due is 12. Of the three tips the last has no amount, which leaves two to choose from.
 */
const basket = {
  checkoutSessionCode: "s1",
  storeInfo: { storeCode: "noor", name: "Noor" },
  products: [{ productCode: "milk", name: "Milk", price: 5, qty: 2 }],
  orderTotal: 12,
  orderPaymentAmount: 12,
  currencyCode: "AED",
  riderTips: [{ price: 3 }, { price: 5 }, { price: "" }],
};
/**
 * The first card's id is the paymentToken in "subscription/list", so it pays without a code. The
 * second isn't listed there and needs one. The third has neither a mask nor a type, and the screen
 * has to cope with that.
 */
const cards = [
  { id_token: 1, cc_masked: "**** 4242", cc_type: "VISA" },
  { id_token: 2, cc_masked: "**** 0005", cc_type: "AMEX" },
  { id_token: 3, cc_masked: null, cc_type: null },
];

const home = { id: 1, addressCode: "A1", addressKey: "K1" };

/** `known` is what the phone has of the address book. */
async function open(answers = {}, known: readonly AddressData[] = [home]) {
  // A test's own answers are spread last, so they replace the defaults of the same name.
  const shown = await showScreen(
    HTCheckoutScreen,
    { storeCode: "noor" },
    {
      marketplace: "rerududire",
      actions: [CustomerActions.signInSuccess({ id: 1 }), AddressActions.getAddressesSuccess(known)],
      answers: {
        "session/active": { data: basket },
        "session/validate": { data: {} },
        "session/edit-payment": { data: basket },
        "order/history": { data: { orders: [] } },
        "order/place-order": { data: { order: { orderNr: "HT1", orderStatusCode: "pending_acceptance" } } },
        cardtokens: cards,
        "subscription/list": { data: [{ paymentToken: "1" }] },
        "subscription/create": { data: { subscriptionCode: "c", clientSecret: "secret" } },
        "paymentintent/complete": { status: "confirmed" },
        "subscription/status": { data: { status: "subscription_confirmed" } },
        config: { zarn_credits_balance: 50 },
        ...answers,
      },
    },
  );
  const { server } = shown;
  /** What was changed or paid, with what was sent. */
  const sent = () =>
    server.asked.flatMap((path, index) => {
      // Drops the leading word and keeps the last two parts of the path, so what ends in
      // session/validate is compared as just that.
      const name = path.replace(/^\w+ /, "").split("/").slice(-2).join("/");
      // Keeps the steps of an order. Reads such as order/history are left out, and so are changes
      // of the address or the tip, which tests look up in server.asked themselves.
      const isWork = /validate|edit-payment|place-order|subscription\/(create|status)|complete/.test(name);
      // Paths and bodies are matched by their index, so the index must be that of the unfiltered
      // list.
      return isWork ? [[name, server.bodies[index]]] : [];
    });
  const names = () => sent().map(([name]) => name);
  /** What the customer was told over the screen. */
  const told = () =>
    shown.navigator.showOverlay.mock.calls.map(([request]) => {
      // The overlay's content is a function that gets `close`. Calling it with one that does
      // nothing gives the element, whose props are read without rendering it.
      const { passProps } = request as {
        passProps: { renderContent: (close: () => void) => { props: object } };
      };
      return passProps.renderContent(() => undefined).props as HTFeedbackOverlayProps;
    });
  return { ...shown, sent, names, told };
}
/**
 * What a card known here or credits lead to. Further steps for a bank's consent go between the
 * first and the second.
 */
const order = ["session/validate", "session/edit-payment", "order/place-order"];

test("a card that its bank knows here pays at once, and the order's tracking opens over the home", async () => {
  const { sent, navigator, phone, names } = await open();
  const button = screen.getByRole("button", { name: "Place order" });
  fireEvent.click(button);
  // The second click comes while the first is still at work and must add nothing: each request is
  // expected once.
  fireEvent.click(button);
  await settle();
  expect(names()).toEqual(order);
  // The token is the card's id as a string, and no code is sent.
  expect(sent()[1]?.[1]).toEqual({
    sessionCode: "s1",
    paymentMethodCode: "prepaid",
    creditCardMask: "**** 4242",
    paymentToken: "1",
  });
  // The total sent is the amount due that the customer saw.
  expect(sent()[2]?.[1]).toEqual({ sessionCode: "s1", total: 12 });
  // The checkout may be gone by then.
  cleanup();
  // The hand-over waits 3500 ms, so nothing may open at 3499. The timer has to survive the
  // unmounting above.
  await settle(3499);
  expect(navigator.showModal).not.toHaveBeenCalled();
  await settle(1);
  // The stack is cleared first, since the tracking is to stand over the home and not over the
  // checkout.
  expect(phone.navigation.popToRoot).toHaveBeenCalledBefore(navigator.showModal);
  expect(navigator.showModal).toHaveBeenCalledExactlyOnceWith({
    screen: "zarn.HTTrackOrderScreen",
    passProps: { orderNr: "HT1", origin: "checkout" },
  });
});

test("an empty record in place of a warning is none", async () => {
  const { names } = await open({ "session/validate": { data: { checkoutWarningPopup: {} } } });
  await press("Place order");
  expect(names()).toEqual(order);
});

test("any other card needs its code, and its bank's consent before the order", async () => {
  const { sent, names } = await open();
  await press(/0005/, "radio");
  const field = screen.getByLabelText("Security code");
  // Three digits are too few for this AMEX card, so the press sends nothing, not even the
  // validation. Four are enough.
  fireEvent.change(field, { target: { value: "123" } });
  await press("Place order");
  expect(names()).toEqual([]);
  fireEvent.change(field, { target: { value: "1234" } });
  await press("Place order");
  await settle(2000);
  // The bank's steps follow the validation and precede the saving of the payment, so a basket that
  // can't be ordered never bothers the bank.
  expect(names()).toEqual([
    "session/validate",
    "subscription/create",
    "paymentintent/complete",
    "subscription/status",
    "session/edit-payment",
    "order/place-order",
  ]);
  // The third request is the one with the code. The card is named by its id, here "2".
  expect(sent()[2]?.[1]).toEqual({
    clientSecret: "secret",
    paymentMethodCode: "cc_zarnpay",
    idCustomerToken: "2",
    cvv: "1234",
  });
});

// With 12 due, 50 is enough, and so is "1,050.00", which must be read as a number despite its
// comma. With 11 nothing is sent at all, as credits never pay a part.
test.each([
  [50, order, { walletAmount: 12 }],
  ["1,050.00", order, { walletAmount: 12 }],
  [11, [], undefined],
])("credits of %s pay all of it or nothing, and no card besides", async (balance, asked, payment) => {
  // The server's answer moves the 12 to the wallet. The total still counts as unchanged, because
  // both amounts are added: 0 + 12 = 12.
  const { names, sent } = await open({
    config: { zarn_credits_balance: balance },
    "session/edit-payment": { data: { ...basket, orderPaymentAmount: 0, orderWalletAmount: -12 } },
  });
  await press(/Use Zarn credits/, "switch");
  await press("Place order");
  expect(names()).toEqual(asked);
  // Where nothing was sent there is no second body, and `payment` is undefined as well.
  expect(sent()[1]?.[1]).toEqual(payment && { sessionCode: "s1", paymentMethodCode: "prepaid", ...payment });
});

// With 0 due no means of payment is needed, so the body names neither a card nor a wallet amount.
// The payment is saved all the same before the order goes out.
test("who has neither a card nor credits orders what a coupon covers", async () => {
  const free = { ...basket, orderPaymentAmount: 0 };
  const { names, sent } = await open({
    "session/active": { data: free },
    "session/edit-payment": { data: free },
    cardtokens: [],
    config: { zarn_credits_balance: 0 },
  });
  await press("Place order");
  expect(names()).toEqual(order);
  expect(sent()[1]?.[1]).toEqual({ sessionCode: "s1", paymentMethodCode: "prepaid" });
});

test.each(["stays", "has left"])("an order is counted once where its customer %s", async (what) => {
  const track = vi.spyOn(AnalyticsZAT, "track");
  // Holds the answer to the order back, so that the customer can leave between the request and the
  // answer.
  const { reply, answer } = later();
  const { names, unmount } = await open({ "order/place-order": reply });
  await press("Place order");
  expect(names()).toEqual(order);
  if (what === "has left") unmount();
  answer({ data: { order: { orderNr: "HT1", orderStatusCode: "pending_acceptance" } } });
  await settle(5000);
  // The count must be one in both cases: a customer who has left is still counted, and one who
  // stays isn't counted twice.
  expect(track.mock.calls.filter(([name]) => name === "purchaseOrder_click")).toHaveLength(1);
  track.mockRestore();
});

// The number is how many requests of `order` went out before it stopped, and the last column is
// the title of the one message. For the new total, 13 is answered where 12 was agreed, so
// place-order is never sent.
test.each([
  [
    "the store has closed",
    { "session/validate": { data: { checkoutWarningPopup: { title: "Closed" } } } },
    1,
    "Closed",
  ],
  ["the payment isn't taken", { "session/edit-payment": new Refused("Not this card") }, 2, undefined],
  [
    "it costs more by now",
    { "session/edit-payment": { data: { ...basket, orderPaymentAmount: 13 } } },
    2,
    "The total has changed",
  ],
  [
    "the store has closed meanwhile",
    { "order/place-order": { data: { session: { checkoutWarningPopup: { title: "Closed" } } } } },
    3,
    "Closed",
  ],
  [
    "the order is refused",
    { "order/place-order": new Refused("Not today") },
    3,
    "Oops! There was an error with your payment. Please try again.",
  ],
])("where %s there is no order, and the customer hears why", async (_, answers, steps, title) => {
  const { names, told, navigator } = await open(answers);
  await press("Place order");
  expect(names()).toEqual(order.slice(0, steps));
  expect(told()).toHaveLength(1);
  // A refused payment has no title, which shows that the message isn't the checkout's own: that
  // one always has a title.
  expect(told()[0]?.title).toBe(title);
  // Longer than the 3500 ms of the hand-over, so a tracking opened by mistake would show up here.
  await settle(5000);
  expect(navigator.showModal).not.toHaveBeenCalled();
});

// The session comes back without a warning. That makes the reply final: one look into the history
// is enough, and the empty message appears without further waiting.
test("an answer with neither an order nor a reason is told at once, if the basket is still open", async () => {
  const { told, server, names } = await open({ "order/place-order": { data: { session: basket } } });
  await press("Place order");
  expect(told()).toMatchObject([{ msg: "", buttonText: "Retry", cancelBtnTitle: "Cancel" }]);
  // Before the order, and once after it.
  expect(server.asked.filter((path) => path.endsWith("order/history"))).toHaveLength(2);
  // Retry goes through the whole way again, from the validation on.
  told()[0]?.action?.();
  await settle();
  expect(names()).toEqual([...order, ...order]);
});

test("an order is looked for after an error of the server's, whose words follow", async () => {
  const { told, names } = await open({ "order/place-order": new Refused("We stumbled", 500) });
  await press("Place order");
  // The search is still going after 6 seconds. As the server did answer, neither a message nor the
  // view of a lost order is shown yet.
  await settle(6000);
  expect(told()).toEqual([]);
  expect(screen.queryByText("Checking your order")).toBeNull();
  // A press during the search must not send a second order.
  await press("Place order");
  expect(names()).toEqual(order);
  await settle(4000);
  expect(told()).toMatchObject([{ msg: "We stumbled", buttonText: "Retry" }]);
});

// After the error the history gives no answer, so the search goes on past LONGEST_ANSWERED_SEARCH
// and the stage turns to "lost". getByText throws if the text is missing, which makes it the
// check.
test("where the server can't be asked after its error, the customer hears that, and can leave", async () => {
  const { server } = await open({ "order/place-order": new Refused("We stumbled", 500) });
  await press("Place order");
  server.replies["order/history"] = silence;
  await settle(15_000);
  screen.getByText("Checking your order");
});

test("after a refusal the customer tries again, without asking the bank a second time", async () => {
  const { names, told, server } = await open({ "order/place-order": new Refused("Not today") });
  await press(/0005/, "radio");
  fireEvent.change(screen.getByLabelText("Security code"), { target: { value: "1234" } });
  await press("Place order");
  await settle(2000);
  expect(told()).toMatchObject([{ msg: "Not today", buttonText: "Retry", cancelBtnTitle: "Cancel" }]);
  server.replies["order/place-order"] = { data: { order: { orderNr: "HT1" } } };
  told()[0]?.action?.();
  await settle(2000);
  // Directly after the refused place-order come the three plain steps. A new request to the bank
  // would stand among these last four.
  expect(names().slice(-4)).toEqual(["order/place-order", ...order]);
});

test("cards that didn't load can be asked for again, and the one that is known here is chosen", async () => {
  // The cards get no answer at first. Once they have loaded, the known one is chosen without a
  // press, so the order can go out at once.
  const { server, names } = await open({ cardtokens: silence });
  server.replies.cardtokens = cards;
  await press("Try again");
  expect(screen.getByRole("radio", { name: /4242/ }).ariaChecked).toBe("true");
  await press("Place order");
  expect(names()).toEqual(order);
});

test("a tip is taken back by another press", async () => {
  const { server } = await open({ "session/edit-rider-tip": { data: { ...basket, orderRiderTip: 5 } } });
  // Two tags for three tips, since the one priced "" is dropped.
  expect(screen.getAllByRole("checkbox")).toHaveLength(2);
  await press(/AED 5/, "checkbox");
  expect(server.bodies.at(-1)).toEqual({ sessionCode: "s1", riderTip: 5 });
  // The first answer made 5 the current tip, so the same tag now sends 0.
  await press(/AED 5/, "checkbox");
  expect(server.bodies.at(-1)).toEqual({ sessionCode: "s1", riderTip: 0 });
});

test("nothing is ordered for a price that isn't known", async () => {
  // An amount of "" isn't zero: the screen shows its error in place of the button, until a refresh
  // brings a price.
  const { server, names } = await open({ "session/active": { data: { ...basket, orderPaymentAmount: "" } } });
  expect(screen.queryByRole("button", { name: "Place order" })).toBeNull();
  server.replies["session/active"] = { data: basket };
  await press("Try again");
  await press("Place order");
  expect(names()).toEqual(order);
});

/** In the chooser, which is then closed. */
const editHome = ({ navigator, store }: Awaited<ReturnType<typeof open>>) =>
  act(async () => {
    // The checkout compares addresses when it appears again, so the edit has to happen between the
    // two calls. The code stays A1 and only the key differs.
    navigator.disappear();
    store.dispatch(AddressActions.getAddressesSuccess([{ ...home, addressKey: "K1-edited" }]));
    navigator.appear();
  });

// The last column is how often one change of the address is sent: once if it is refused, twice if
// no answer comes.
test.each([
  ["was refused", new Refused("Not there"), 1],
  ["got lost", silence, 2],
])("nothing is ordered to an address as it was before an edit that %s", async (_, failure, tries) => {
  const held = { data: { ...basket, orderAddressCode: "A1" } };
  const shown = await open({ "session/active": held, "session/edit-address": failure });
  const { server, names, told } = shown;
  await editHome(shown);
  const moves = () => server.asked.filter((path) => path.endsWith("edit-address")).length;
  expect(moves()).toBe(tries);
  await press("Place order");
  // The press sends the change again before anything of the order. As that fails too, the attempts
  // double and the order stays unsent.
  expect(moves()).toBe(2 * tries);
  expect(names()).toEqual([]);
  expect(told()).toHaveLength(1);
  server.replies["session/edit-address"] = held;
  await press("Place order");
  // With a good answer a single further attempt is enough, and the order follows.
  expect(moves()).toBe(2 * tries + 1);
  expect(names()).toEqual(order);
});

test("an order waits for a change of its address, and isn't sent where that fails", async () => {
  const held = { data: { ...basket, orderAddressCode: "A1" } };
  const change = later();
  const shown = await open({ "session/active": held, "session/edit-address": change.reply });
  const { names } = shown;
  await editHome(shown);
  // The change is still open at this point, so the press has to wait for it and may not even
  // validate the basket.
  await press("Place order");
  expect(names()).toEqual([]);
  change.answer(new Refused("Not there"));
  await settle();
  expect(names()).toEqual([]);
});

const office = { id: 2, addressCode: "A2", addressKey: "K2" };
const choice = { onConfirmAddress: expect.any(Function) };
/**
 * The address has to be settled before the validation, so its change comes first.
 */
const moved = ["session/edit-address", ...order];

// After the name come the address code in the basket, the addresses on the phone, the server's
// address book, what the chooser is opened with, and the expected requests. An address that
// neither side knows opens the chooser and stops the order. One that only the server knows is set
// first. If the book can't be loaded, the order goes on with the address it has.
test.each<[string, string | undefined, AddressData[], Reply, object | undefined, string[]]>([
  ["was deleted", "A2", [home], { data: [home] }, choice, []],
  ["was the only one and deleted", undefined, [], { data: [] }, { isGlobalAddressChange: true }, []],
  ["isn't on the phone yet", "A2", [home], { data: [home, office] }, undefined, moved],
  ["can't be looked up", "A2", [home], silence, undefined, order],
])("an order whose address %s", async (_, orderAddressCode, known, book, chooser, expected) => {
  const held = { data: { ...basket, orderAddressCode } };
  const answers = { "session/active": held, "session/edit-address": held, "addresses/v2": book };
  const { server, navigator, told } = await open(answers, known);
  await press("Place order");
  const calls = server.asked.map((path) => path.split("/").slice(-2).join("/"));
  // Filters by `moved` and not with `sent`, which would leave out the change of the address.
  expect(calls.filter((name) => moved.includes(name))).toEqual(expected);
  const opened = navigator.showModal.mock.calls.map(([request]) => request);
  expect(opened).toEqual(chooser ? [{ screen: "zarn.AddressSelectScreen", passProps: chooser }] : []);
  // Of an order only that it was placed.
  expect(told()).toHaveLength(chooser ? 0 : 1);
});
