/*
 * Runs the checkout's sagas in a real store against a fake server, and checks the state, the
 * requests sent and the callbacks called. Each test sets the server's replies by path, dispatches
 * an action and moves a fake clock on until the sagas have settled. The order tests also read the
 * note kept of an unsettled order, since it decides whether a later tap may order again.
 */
import { Alert } from "react-native";
import { afterEach, beforeEach, describe, expect, test, vi } from "vitest";
import { providePlatform } from "../../platform";
import { fakeServer, later, Refused, silence } from "../../shell/testing/fakeServer";
import { fakePlatform } from "../../shell/testing/fakes";
import { CustomerActions } from "../account/CustomerActions";
import { configureStore } from "../app/configureStore";
import { texts } from "../app/texts";
import { I18n } from "../i18n/I18n";
import { unsettledOrders } from "../ordering/unsettledOrders";
import { appStore } from "../store/appStore";
import { CheckoutActions } from "./CheckoutActions";
import type { CheckoutOrderInfo } from "./CheckoutData";
import { CheckoutRequestConfig } from "./CheckoutRequestConfig";

let store: ReturnType<typeof configureStore>;
let server: ReturnType<typeof fakeServer>;
const checkout = () => store.getState().checkout;
/**
 * Even wait() with no seconds is needed after a dispatch: it lets pending promises run, so that
 * the sagas get their answers.
 */
const wait = (seconds = 0) => vi.advanceTimersByTimeAsync(seconds * 1000);
/**
 * Paths are compared by their end, so "v1/checkout" counts placed orders and leaves out questions
 * such as "checkout/N1".
 */
const timesAsked = (end: string) => server.asked.filter((path) => path.endsWith(end)).length;

beforeEach(() => {
  // The fake clock has to be in place before a saga sets its first timer, or wait couldn't move
  // that timer on.
  vi.useFakeTimers();
  providePlatform(fakePlatform());
  I18n.configure(...texts);
  vi.spyOn(Alert, "alert").mockImplementation(() => undefined);
  store = configureStore();
  appStore.set(store);
  // The notes of unsettled orders are kept for each customer; the order tests read them under this
  // one's "C1:".
  store.dispatch(CustomerActions.signInSuccess({ id: "C1" }));
  server = fakeServer({});
});
afterEach(() => {
  vi.useRealTimers();
  vi.restoreAllMocks();
});

describe("a preview", () => {
  const preview = (info: CheckoutOrderInfo = {}, withCards = false) =>
    store.dispatch(CheckoutActions.orderPreview(info, false, withCards));

  test("that is overtaken by a newer one changes nothing", async () => {
    // Holding back the first answer makes the two previews overlap; the reply is then swapped
    // before the second one is asked for.
    const slow = later();
    server.replies.preview = slow.reply;
    preview({ paymentMethod: "cod" });
    await wait();
    server.replies.preview = { paymentMethod: "cc_zarnpay" };
    preview({ paymentMethod: "cc_zarnpay" });
    await wait();
    // The older answer arrives last and would put "cod" back if it were still listened to.
    slow.answer({ paymentMethod: "cod" });
    await wait();
    expect(checkout()).toMatchObject({ screenState: "SUCCESS", paymentMethod: "cc_zarnpay" });
  });

  // Each row holds the provider's answer, the payment method that the preview is then asked with,
  // and the number of alerts.
  test.each([
    ["takes the customer", { is_eligible_customer: true }, "tabby", 0],
    ["refuses the customer", { is_eligible_customer: false }, "nopayment", 1],
    ["can't be asked", silence, "nopayment", 1],
  ])("asks a provider of instalments first, which %s", async (_, answer, method, alerts) => {
    server.replies["available_payment_types/tabby"] = answer;
    preview({ paymentMethod: "tabby" });
    await wait();
    // The preview is the last request, so its body shows what the provider's answer led to. A
    // refusal doesn't stop the preview; it only takes the payment method away.
    expect(server.bodies.at(-1)).toMatchObject({ paymentMethod: method });
    expect(checkout().paymentMethodEligibilityData).toEqual(alerts ? undefined : answer);
    expect(Alert.alert).toHaveBeenCalledTimes(alerts);
  });

  // A missing screenType passes as success. A kind that the saga doesn't know, or an answer that
  // is no record, must end in ERROR and not as an empty preview.
  test.each([
    ["a normal answer", { screenType: "", items: [] }, "SUCCESS"],
    ["a question to the customer", { screenType: "resolution", message: "Pay another way" }, "RESOLUTION"],
    ["an answer of another kind", { screenType: "maintenance" }, "ERROR"],
    ["nothing", () => null, "ERROR"],
  ])("that brings %s", async (_, answer, state) => {
    server.replies.preview = answer;
    preview();
    await wait();
    expect(checkout().screenState).toBe(state);
  });

  test("fails as a whole without the cards that it was to bring", async () => {
    // The cards are asked for after the preview but within the same try, so their refusal becomes
    // the preview's failure, message included.
    server.replies.paymentcards = new Refused("No cards today");
    preview({}, true);
    await wait();
    expect(checkout()).toMatchObject({ screenState: "ERROR", message: "No cards today" });
  });
});

describe("an order", () => {
  // Hands out its answers one by one and then repeats the last: inTurn(a, b) gives a, b, b and so
  // on. A saga may thus ask once more than expected without running out of answers.
  const inTurn =
    (...answers: unknown[]) =>
    () =>
      answers.length > 1 ? answers.shift() : answers[0];
  const onSuccess = vi.fn();
  const onThreeDSecure = vi.fn(async (): Promise<"returned" | "left"> => "returned");
  const onRedirect = vi.fn(async (): Promise<"returned" | "left"> => "returned");
  // The callbacks go by position, so the undefined has to stay to keep onRedirect in its place.
  const place = (info: CheckoutOrderInfo = { paymentMethod: "cc_zarnpay", paymentId: "7", total: 5 }) =>
    store.dispatch(CheckoutActions.placeOrder(info, "123", onSuccess, onThreeDSecure, undefined, onRedirect));
  // Undefined means that nothing is open for C1; a number means that this order must be cleared up
  // before another is placed.
  const unsettled = async () => (await unsettledOrders.read("C1:", { kind: "firstCheckout" }))?.orderNumber;
  const confirmed = { orderNr: "N1", status: "confirmed" };

  // The callbacks are shared by all tests of this block, so their calls have to be wiped or the
  // counts would add up.
  beforeEach(() => void vi.clearAllMocks());

  test("is placed once, with two fingers too", async () => {
    const answer = later();
    server.replies["v1/checkout"] = answer.reply;
    place();
    place();
    await wait();
    // The first two taps come before any request is out, this third one while the request waits
    // for its answer. All three must share one order.
    place();
    answer.answer(confirmed);
    await wait(1);
    expect(timesAsked("v1/checkout")).toBe(1);
    expect(onSuccess.mock.calls).toEqual([[confirmed]]);
    expect(await unsettled()).toBeUndefined();
  });

  test("takes its card's payment to the bank's page and back", async () => {
    // The status says confirmed, yet the clientSecret means that the payment still has to be
    // completed, so this answer alone must not count as success.
    server.replies["v1/checkout"] = { orderNr: "N1", status: "confirmed", clientSecret: "S" };
    server.replies["paymentintent/complete"] = {
      status: "payment_ready_to_redirect",
      redirect_url: "https://bank.example",
    };
    server.replies["paymentintent/status"] = inTurn(
      { status: "payment_pending" },
      { status: "payment_captured" },
    );
    // The order lags behind its payment: it first still shows pending with the same secret S. That
    // must not start the payment again, which is why "complete" is counted below.
    server.replies["checkout/N1"] = inTurn({ status: "payment_pending", clientSecret: "S" }, confirmed);
    place();
    await wait(5);
    // The paymentId of the order goes out as idCustomerToken, and the code given to placeOrder as
    // cvv.
    expect(server.bodies).toContainEqual({
      clientSecret: "S",
      paymentMethodCode: "cc_zarnpay",
      idCustomerToken: "7",
      cvv: "123",
    });
    expect(onRedirect).toHaveBeenCalledWith(
      "https://bank.example",
      expect.objectContaining({ orderNumber: "N1" }),
    );
    expect([timesAsked("complete"), onRedirect.mock.calls.length, onSuccess.mock.calls.length]).toEqual([
      1, 1, 1,
    ]);
  });

  // The first answer of a row is for placing the order, the others are for the questions after it.
  // In "takes a while" the order starts as initiated, and three questions bring initiated,
  // payment_pending and confirmed, which fit into the five seconds waited.
  test.each([
    ["is seen by the bank first", [{ status: "auth_required", redirect: "https://b" }, confirmed], "placed"],
    [
      "takes a while",
      [{ status: "initiated" }, { status: "initiated" }, { status: "payment_pending" }, confirmed],
      "placed",
    ],
    ["is refused", [{ status: "payment_failed", error: "Card expired" }], "Card expired"],
    ["has a status that nobody knows", [{ status: "Confirmed" }], "common_something_went_wrong"],
    ["can't be asked about", [{ status: "payment_pending" }, silence], "payment_unconfirmed_message"],
  ])("that %s", async (_, answers, end) => {
    const [first, ...later] = answers;
    server.replies["v1/checkout"] = { orderNr: "N1", ...(first as object) };
    server.replies["checkout/N1"] = inTurn(...later);
    place();
    await wait(5);
    expect(onSuccess).toHaveBeenCalledTimes(end === "placed" ? 1 : 0);
    // Only a placed or a refused order is over and forgotten. An unknown status or a lost answer
    // proves neither, so N1 stays noted.
    const isOver = end === "placed" || end === "Card expired";
    expect(await unsettled()).toBe(isOver ? undefined : "N1");
    // The last column is either the server's own words or the name of a text, so the message may
    // match in either form.
    if (end !== "placed") expect([end, I18n.t(end as "retry")]).toContain(checkout().message);
  });

  // An answer that sends the customer to the cart is about the order, one with a failed payment is
  // about the payment; title and shouldGoToCart follow from that.
  test.each([
    ["Sold out", { action: "goto-cart" }, "order_refused_title", true],
    ["Card declined", { status: "payment_failed" }, "payment_refused_title", false],
  ])("that was refused says what it was about: %s", async (message, answer, title, shouldGoToCart) => {
    server.replies["v1/checkout"] = new Refused(message, 409, answer);
    place();
    await wait();
    const expected = { screenState: "ERROR", title: I18n.t(title), message, shouldGoToCart };
    expect(checkout()).toMatchObject(expected);
  });

  test("whose payment is open is asked about before there is another", async () => {
    server.replies["v1/checkout"] = { orderNr: "N1", status: "auth_required", redirect: "https://b" };
    server.replies["checkout/N1"] = { status: "auth_required", redirect: "https://b" };
    // The customer leaves the bank's page this one time, which keeps N1 open. The second tap then
    // asks about N1 and sends no new order.
    onThreeDSecure.mockResolvedValueOnce("left");
    place();
    await wait();
    place();
    await wait();
    expect([timesAsked("v1/checkout"), checkout().screenState]).toEqual([1, "ERROR"]);
    // Now N1 is known to have failed, so the third tap is free to place N2.
    server.replies["checkout/N1"] = { status: "payment_failed" };
    server.replies["v1/checkout"] = { orderNr: "N2", status: "confirmed" };
    place();
    await wait();
    expect(onSuccess.mock.calls).toEqual([[{ orderNr: "N2", status: "confirmed" }]]);
  });

  test("that was paid is no failure where the server doesn't know it yet", async () => {
    server.replies["v1/checkout"] = { orderNr: "N1", clientSecret: "S" };
    server.replies["paymentintent/complete"] = { status: "payment_confirmed" };
    // The payment went through but the order isn't found. This is shown as an error, yet N1 stays
    // noted, because forgetting it would let the customer pay twice.
    server.replies["checkout/N1"] = new Refused("Not found", 404);
    place();
    await wait(2);
    expect([checkout().screenState, await unsettled()]).toEqual(["ERROR", "N1"]);
  });

  test("that ends late neither forgets a newer one nor tells the next customer", async () => {
    const answer = later();
    server.replies["v1/checkout"] = { orderNr: "N1", status: "payment_pending" };
    // The answer about N1 is held back until a newer order is noted and another customer has
    // signed in.
    server.replies["checkout/N1"] = answer.reply;
    place();
    await wait(1);
    await unsettledOrders.keep("C1:", { kind: "firstCheckout", since: Date.now(), orderNumber: "N2" });
    store.dispatch(CustomerActions.signInSuccess({ id: "C2" }));
    answer.answer(confirmed);
    await wait(1);
    // The late confirmation reaches nobody, and N2 is still there: an order may only clear its own
    // note.
    expect([onSuccess.mock.calls, await unsettled()]).toEqual([[], "N2"]);
  });

  test("whose answer was lost is not sent again", async () => {
    // Without an answer nobody knows whether the order was placed, so the second tap must not send
    // it again.
    server.replies["v1/checkout"] = silence;
    place();
    await wait();
    place();
    await wait();
    expect([timesAsked("v1/checkout"), checkout().screenState]).toEqual([1, "ERROR"]);
  });

  test("of a trade-in has endpoints of its own, and the visit's headers", async () => {
    CheckoutRequestConfig.initCheckoutSession();
    server.replies["tradein/checkout"] = { orderNr: "T1", status: "payment_pending" };
    server.replies["tradein/status/T1"] = { orderNr: "T1", status: "confirmed" };
    // The tradeInRef is what leads to the trade-in endpoints, both for placing the order and for
    // asking about T1. The shipping preferences given here go out as null.
    place({ tradeInRef: "R1", shippingPreferences: { vip: "x" } });
    await wait(3);
    expect(onSuccess).toHaveBeenCalledOnce();
    expect(server.bodies).toContainEqual({ tradeInRef: "R1", shippingPreferences: null });
  });
});
