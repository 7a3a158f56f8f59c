/*
 * Plays whole orders through FoodPlacement and FoodCheckout against a fake server, a fake
 * navigator and a fake clock. A test usually opens a basket, sets the server's next answers,
 * presses the button through placeOrder and then counts requests and opened screens. What they
 * guard is that an order is placed once and paid once, whatever answer is lost, late or refused.
 * The server, the navigator and the placement are shared variables that are made anew for each
 * test, so open has to run before anything else uses the placement. Time stands still unless a
 * test advances it.
 */
import { Alert } from "react-native";
import { afterEach, beforeEach, expect, test, vi } from "vitest";
import { providePlatform } from "../../../platform";
import { fakeNavigator } from "../../../shell/testing/fakeNavigator";
import { fakeServer, Refused, silence } from "../../../shell/testing/fakeServer";
import { fakePlatform } from "../../../shell/testing/fakes";
import { AddressActions } from "../../../src/address/AddressActions";
import { configureStore } from "../../../src/app/configureStore";
import { EventEmitter } from "../../../src/links/EventEmitter";
import { openPayment } from "../../../src/marketplace/openPayment";
import { unsettledOrders } from "../../../src/ordering/unsettledOrders";
import { appStore } from "../../../src/store/appStore";
import { FoodAnalytics } from "../FoodAnalytics";
import type { FoodCheckoutSessionData } from "../FoodCheckoutSessionData";
import { FoodCheckout } from "./FoodCheckout";
import { FoodPlacement } from "./FoodPlacement";
import type { FoodPlacingOrderScreenProps } from "./FoodPlacingOrderScreen";
import { setPaymentMethodRequest } from "./sessionChanges";

/**
 * Postpaid makes cash the selected method, so there is no payment to follow. The customer has seen
 * 40; answers with 45 stand for an amount that has changed since.
 */
const basket: FoodCheckoutSessionData = {
  checkoutSessionCode: "S",
  items: [{ itemCode: "tea", itemHash: "a", qty: 1 }],
  orderPaymentAmount: 40,
  paymentMethodCode: "postpaid",
};
/**
 * The kind alone says only that it is prepaid, so the basket also names the method, which
 * selectMethod hands on.
 */
const byCard: FoodCheckoutSessionData = {
  ...basket,
  paymentMethodCode: "prepaid",
  prepaidPaymentMethodCode: "cc_zarnpay",
  paymentRequireCompletion: true,
};

let server: ReturnType<typeof fakeServer>;
let navigator: ReturnType<typeof fakeNavigator>;
let placement: FoodPlacement;
const onUpdateSessionSuccess = vi.fn();

/**
 * Adds answers to those the server has, or replaces them, so a test can change its mind between
 * two steps.
 */
const reply = (replies: Record<string, unknown>) => {
  for (const [path, data] of Object.entries(replies)) {
    // Baskets and orders are read from a data field within the answer, so records are wrapped, and
    // null becomes a record with null data. A Refused goes in as it is, or it would look like a
    // success. The status of a payment isn't nested like that, which is why tests set those
    // replies directly.
    server.replies[`session/${path}`] = data instanceof Refused || typeof data !== "object" ? data : { data };
  }
};
/**
 * The path has to follow session/ directly, so guest/details is not counted as details.
 */
const timesAsked = (path: string) => server.asked.filter((one) => one.endsWith(`session/${path}`)).length;

beforeEach(() => {
  vi.useFakeTimers();
  providePlatform(fakePlatform());
  appStore.set(configureStore());
  // The store is new for every test, so the address has to be put in again.
  appStore.dispatch(AddressActions.getAddressesSuccess([{ id: 1 }]));
  vi.spyOn(Alert, "alert").mockReturnValue(undefined);
  vi.spyOn(FoodAnalytics, "trackTransaction").mockReturnValue(undefined);
  server = fakeServer({ "session/get-payments-config": {} });
  navigator = fakeNavigator();
});
afterEach(() => {
  // This state outlives a single test. However a test ends, with an order, an error or a dismissed
  // sheet, the payment must have been closed again.
  expect(openPayment.isOpen()).toBe(false);
  vi.useRealTimers();
  vi.restoreAllMocks();
  // The mock is made once for all tests, so its calls are cleared here.
  onUpdateSessionSuccess.mockClear();
});

/**
 * Opens a checkout on the given basket. If the basket already names an order, loading goes on to
 * follow it, so such tests start this without awaiting it, advance the clock and only then await
 * it.
 */
async function open(session: FoodCheckoutSessionData) {
  // Both paths for the basket give the same answer, so a test needn't care which one is asked.
  // Since can-place-order agrees with them, nothing holds an order back unless a test changes it.
  reply({
    details: session,
    "guest/details": session,
    "can-place-order": session,
    "set-payment-method": session,
  });
  const restaurantData = { restaurant: {}, menuItemsMap: {}, menuModifiersMap: {} };
  const visit = { sessionCode: "S", restaurantData, onUpdateSessionSuccess };
  placement = new FoodPlacement(new FoodCheckout(navigator, visit));
  // No screen is rendered here, so this is set by hand. Without it, the checkout would act as one
  // that the customer has left.
  placement.checkout.mounted = true;
  await placement.load();
}

/** What the sheet was handed that sums the order up. */
function sheet() {
  // The props are taken from the latest overlay, so this has to be called before another one is
  // shown.
  const [request] = navigator.showOverlay.mock.lastCall as unknown as [
    { passProps: Omit<FoodPlacingOrderScreenProps, "navigator"> },
  ];
  return request.passProps;
}

/** Presses the button twice and lets the sheet do its work. */
async function placeOrder(whileLooking?: () => void) {
  // The second press must find the first one under way: one overlay comes of two presses. Since
  // the calls are counted, a test that orders twice has to clear this mock in between.
  placement.placeOrderRequestAnimation();
  placement.placeOrderRequestAnimation();
  expect(navigator.showOverlay).toHaveBeenCalledOnce();
  const { onMount, placeOrder: place, onDismiss } = sheet();
  // The sheet learns through this callback whether the order is held back, for example by a new
  // amount or a warning. Only if it isn't may the order be placed.
  const isHeldBack = await new Promise<boolean>((resolve) => onMount(resolve));
  const close = vi.fn(onDismiss);
  // This runs between the check and the placing, which is where a customer would be looking at the
  // sheet.
  whileLooking?.();
  if (isHeldBack) close();
  else {
    // The sheet's own button is pressed twice as well, with the same close function.
    place(close);
    place(close);
  }
  // Requests that get no answer and repeated questions need time to run out. The clock is faked,
  // so these 65 seconds take no real ones.
  await vi.advanceTimersByTimeAsync(65_000);
  return isHeldBack;
}

/**
 * Pairs each pushed screen with its props, in the order of the pushes.
 */
const opened = () =>
  navigator.push.mock.calls.map(([request]) => {
    const { screen, passProps } = request as { screen: string; passProps: object };
    return [screen, passProps];
  });
/**
 * Compared as a whole list, this also fails if the tracking screen is opened twice.
 */
const followed = [
  ["zarn.FoodOrderTrackingScreen", expect.objectContaining({ orderNr: "F1", backMode: "POP_TO_ROOT" })],
];

// Two presses on the button and two in the sheet make four, and still one request. With
// pending_acceptance and no client secret, the order counts as placed and nothing is left to pay.
test("two fingers place one order in cash, which is then followed", async () => {
  await open(basket);
  reply({ "place-order": { orderNr: "F1", orderStatusCode: "pending_acceptance" } });
  await placeOrder();
  expect(timesAsked("place-order")).toBe(1);
  expect(opened()).toEqual(followed);
});

test("an order is followed even if something breaks once it is placed", async () => {
  await open(basket);
  const details = { ...basket, orderNr: "F1" };
  reply({
    "place-order": { orderNr: "F1", orderStatusCode: "accepted" },
    "get-order": { orderNr: "F1", orderStatusCode: "accepted" },
  });
  // Counting the order comes after it is placed. An error there must not make the checkout believe
  // that there is no order.
  vi.mocked(FoodAnalytics.trackTransaction).mockImplementation(() => {
    throw new Error("Broken");
  });
  await placeOrder();
  expect([placement.checkout.state.screenState, placement.isPlacing()]).toEqual(["ERROR", false]);
  // The basket names F1 from now on. Trying again must lead to that order, so the number of
  // place-order requests stays at 1.
  reply({ details, "guest/details": details });
  placement.buttonAction();
  await vi.advanceTimersByTimeAsync(2000);
  expect([timesAsked("place-order"), opened()]).toEqual([1, followed]);
});

test.each([true, false])(
  "two fingers order or open something else, not both; order first: %s",
  async (isFirst) => {
    await open(basket);
    const order = () => placement.placeOrderRequestAnimation();
    const openOther = () => void placement.checkout.opener.showModal({ screen: "zarn.AddressSelectScreen" });
    // Nothing is awaited between the two presses, so the second comes before the first has got
    // anywhere.
    for (const press of isFirst ? [order, openOther] : [openOther, order]) press();
    await vi.advanceTimersByTimeAsync(1000);
    const times = [navigator.showOverlay.mock.calls.length, navigator.showModal.mock.calls.length];
    // The counts are sheets and modals: [1, 0] when ordering came first, [0, 1] when the other
    // screen did.
    expect([times, placement.isPlacing()]).toEqual(isFirst ? [[1, 0], true] : [[0, 1], false]);
    // The sheet is still open here, and dismissing it closes the payment, as the check after each
    // test demands.
    if (isFirst) sheet().onDismiss?.();
  },
);

// The payment counts as open while the sheet is only being looked at, before any order is sent.
test("a link waits from the press on, until the customer has cancelled", async () => {
  await open(basket);
  placement.placeOrderRequestAnimation();
  await vi.advanceTimersByTimeAsync(1000);
  expect(openPayment.isOpen()).toBe(true);
  sheet().onDismiss?.();
  expect(openPayment.isOpen()).toBe(false);
});

test("an amount that nobody has seen is not ordered", async () => {
  await open(basket);
  // The server now wants 45 where the customer has seen 40. The order is held back, and the state
  // takes on the new amount.
  reply({ "can-place-order": { ...basket, orderPaymentAmount: 45 } });
  expect(await placeOrder()).toBe(true);
  expect(timesAsked("place-order")).toBe(0);
  expect(placement.checkout.state.data?.orderPaymentAmount).toBe(45);
});

test("nor is one that came while the customer looked at the sheet", async () => {
  await open(basket);
  const details = { ...basket, orderPaymentAmount: 45 };
  // The refresh is started but not awaited, so the sheet's button is pressed while the new amount
  // is still on its way. The placing has to notice it, and tells the customer once in spite of two
  // presses.
  await placeOrder(() => {
    reply({ details, "guest/details": details });
    placement.checkout.refresh();
  });
  expect(timesAsked("place-order")).toBe(0);
  expect(Alert.alert).toHaveBeenCalledOnce();
  expect(placement.isPlacing()).toBe(false);
});

test("a new warning is read before anything is ordered, and holds back only once", async () => {
  await open(basket);
  const checkoutWarningPopup = { uniqueId: "feast", title: "That is a feast!" };
  reply({
    "can-place-order": { ...basket, generated: { checkoutWarningPopup } },
    "place-order": { orderNr: "F1", orderStatusCode: "accepted" },
  });
  // The first attempt shows the warning in place of an order. The second meets the same uniqueId,
  // which has been seen, and goes through.
  expect(await placeOrder()).toBe(true);
  expect(navigator.showOverlay.mock.lastCall).toMatchObject([{ screen: "zarn.FoodWarningOverlayScreen" }]);
  expect(timesAsked("place-order")).toBe(0);
  // placeOrder expects exactly one overlay, so the earlier ones must not be counted.
  navigator.showOverlay.mockClear();
  expect(await placeOrder()).toBe(false);
  expect(opened()).toEqual(followed);
});

test("a warning that can't be shown holds nothing back", async () => {
  await open(basket);
  // Unlike the warning in the test before, this one has a message but no title. Waiting for it to
  // be read would block the order for good.
  const checkoutWarningPopup = { uniqueId: "feast", message: "That is a feast!" };
  reply({
    "can-place-order": { ...basket, generated: { checkoutWarningPopup } },
    "place-order": { orderNr: "F1", orderStatusCode: "accepted" },
  });
  expect(await placeOrder()).toBe(false);
  expect(opened()).toEqual(followed);
});

test("an order whose answer was lost is found in its basket, and not placed again", async () => {
  await open(basket);
  reply({ "place-order": silence, "get-order": { orderNr: "F1", orderStatusCode: "accepted" } });
  // The basket names no order when the button is pressed, and names F1 from then on, as if the
  // request had arrived and only its answer had been lost.
  const asking = placeOrder();
  reply({ details: { ...basket, orderNr: "F1" }, "guest/details": { ...basket, orderNr: "F1" } });
  await asking;
  expect(timesAsked("place-order")).toBe(1);
  expect(opened()).toEqual(followed);
  // This checkout sent the order off, so it counts it, though it never saw the answer.
  expect(FoodAnalytics.trackTransaction).toHaveBeenCalledOnce();
  // The restaurant must not get back a basket that has already become an order.
  expect(onUpdateSessionSuccess).not.toHaveBeenCalledWith(expect.objectContaining({ orderNr: "F1" }));
});

test("an order that has come of the same basket before is followed, in place of another", async () => {
  await open(basket);
  const left = { kind: "food", basket: "S", since: Date.now(), orderNumber: "F1" };
  // It is kept only after the checkout has loaded, so it is the placing that has to find it. The
  // basket code S is the one of this visit, which ties the order to it.
  await unsettledOrders.keep(unsettledOrders.owner(), left);
  reply({ "get-order": { orderNr: "F1", orderStatusCode: "accepted" } });
  await placeOrder();
  expect([timesAsked("place-order"), opened()]).toEqual([0, followed]);
});

test("a card that was chosen pays once, and the order waits for its payment", async () => {
  await open(byCard);
  placement.checkout.set({ paymentCardID: "9001" });
  // The server is told of the card before the order is placed, as the checkout would do it.
  await setPaymentMethodRequest(placement.checkout, { walletAmount: 0 });
  reply({
    "place-order": { orderNr: "F1", orderStatusCode: "pending", paymentClientSecret: "secret" },
    "get-order": { orderNr: "F1", orderStatusCode: "accepted" },
  });
  // The answer to the payment is lost. Whether the card was charged can only be learnt by asking
  // for the status; sending the payment again could charge it twice.
  server.replies["session/complete-payment-intent"] = silence;
  server.replies["session/get-payment-intent"] = { status: "payment_confirmed" };
  await placeOrder();
  expect(timesAsked("complete-payment-intent")).toBe(1);
  // Requests and their bodies are kept in the same order, so the index of one finds the other.
  const sent = server.bodies[server.asked.findIndex((one) => one.endsWith("complete-payment-intent"))];
  expect(sent).toMatchObject({
    clientSecret: "secret",
    paymentMethodCode: "cc_zarnpay",
    idCustomerToken: "9001",
  });
  expect(opened()).toEqual(followed);
});

test.each(["pending_acceptance", "confirmation", "reserved"])(
  "an order that is called %s before anybody has paid is paid all the same, however often that takes",
  async (orderStatusCode) => {
    await open(byCard);
    // The answer to the placing carries no client secret. Only reading the order again shows that
    // there is something to pay.
    reply({
      "place-order": { orderNr: "F1", orderStatusCode },
      "get-order": { orderNr: "F1", orderStatusCode, paymentClientSecret: "secret" },
    });
    server.replies["session/complete-payment-intent"] = new Refused("Wrong code");
    await placeOrder();
    // After the refusal nothing is opened or counted as a sale, although the status alone may
    // sound like a placed order.
    expect([timesAsked("complete-payment-intent"), opened()]).toEqual([1, []]);
    expect(FoodAnalytics.trackTransaction).not.toHaveBeenCalled();

    server.replies["session/complete-payment-intent"] = { status: "payment_confirmed" };
    placement.buttonAction();
    await vi.advanceTimersByTimeAsync(5000);
    // The second press pays again for the same order: still one order, now two payments sent.
    expect([timesAsked("place-order"), timesAsked("complete-payment-intent")]).toEqual([1, 2]);
    // The news of the payment may take a while.
    reply({ "get-order": { orderNr: "F1", orderStatusCode: "accepted" } });
    await vi.advanceTimersByTimeAsync(5000);
    expect(opened()).toEqual(followed);
  },
);

test.each([
  [{ status: "payment_failed" }, false],
  [{ status: "payment_expired" }, false],
  [{ status: "payment_confirmed" }, true],
  [{ status: "payment_captured" }, true],
  [silence, false],
])(
  "who comes back to an order that is called placed hears so once it is paid: %o",
  async (payment, isPlaced) => {
    // A client secret together with a status before acceptance is what makes isUnpaid ask for the
    // payment. Only confirmed and captured count as paid. The expired payment has no group and so
    // is refused, and silence settles nothing.
    const order = { orderNr: "F1", orderStatusCode: "pending_acceptance", paymentClientSecret: "secret" };
    reply({ "get-order": order });
    server.replies["session/get-payment-intent"] = payment;
    const opening = open({ ...byCard, orderNr: "F1" });
    await vi.advanceTimersByTimeAsync(5000);
    await opening;
    expect([timesAsked("complete-payment-intent"), opened()]).toEqual([0, isPlaced ? followed : []]);
    // A placed order leaves the checkout loading while the tracking screen takes over.
    expect(placement.checkout.state.screenState).toBe(isPlaced ? "LOADING" : "ERROR");
  },
);

test("an order that the restaurant has rejected isn't paid any more", async () => {
  await open(byCard);
  // The secret is still there, but a rejected order is past the point where isUnpaid would ask,
  // and it counts as placed. The customer is led to it and pays nothing.
  reply({
    "place-order": { orderNr: "F1", orderStatusCode: "pending" },
    "get-order": { orderNr: "F1", orderStatusCode: "rejected", paymentClientSecret: "secret" },
  });
  await placeOrder();
  expect([timesAsked("complete-payment-intent"), opened()]).toEqual([0, followed]);
});

test("a payment that was given up says nothing about the order that another phone has placed since", async () => {
  await open(byCard);
  reply({
    "place-order": { orderNr: "F0", orderStatusCode: "pending_acceptance", paymentClientSecret: "secret" },
    reset: byCard,
  });
  server.replies["session/complete-payment-intent"] = { status: "payment_failed" };
  await placeOrder();
  // This press resets the basket after the failed payment of F0, and the server allows it.
  placement.buttonAction();
  await vi.advanceTimersByTimeAsync(1000);
  const details = { ...basket, orderNr: "F1" };
  reply({ details, "guest/details": details });
  // F1 has no client secret, so there is no payment to ask about. What became of F0's payment must
  // not be held against it.
  reply({ "get-order": { orderNr: "F1", orderStatusCode: "pending_acceptance" } });
  void placement.load();
  await vi.advanceTimersByTimeAsync(5000);
  expect(opened()).toEqual(followed);
});

// The basket never names an order, so the customer gets the checkout back as it was, with nothing
// left running that would keep them there.
test("an order that never arrived leaves a basket that can be ordered, and left", async () => {
  await open(byCard);
  reply({ "place-order": silence });
  await placeOrder();
  expect(placement.checkout.state).toMatchObject({ screenState: "SUCCESS", inPaymentFlow: false });
  expect([timesAsked("place-order"), placement.isPlacing()]).toEqual([1, false]);
});

/**
 * Four ways in which an answer can be of no use: none at all, an empty one, one without its
 * record, and an error of the server.
 */
const broken = {
  nothing: silence,
  null: null,
  "no record": { data: null },
  "trouble of the server": new Refused("Oops", 500),
};
const steps = ["place-order", "complete-payment-intent", "get-payment-intent", "get-order"];

// Each of the four steps meets each of the four broken answers, which makes 16 runs.
test.each(steps.flatMap((step) => Object.keys(broken).map((how) => [step, how] as const)))(
  "one order is placed and paid once, though %s answers %s",
  async (step, how) => {
    await open(byCard);
    // The first two are the server's memory of what it has done, the third tells whether its one
    // broken answer has been given.
    let [isPlaced, isPaid, isBroken] = [false, false, false];
    const work = {
      "place-order": () => {
        isPlaced = true;
        return { data: { orderNr: "F1", orderStatusCode: "pending", paymentClientSecret: null } };
      },
      // As soon as the order exists, its basket names it. That is how the checkout can find an
      // order whose answer was broken.
      details: () => ({ data: { ...byCard, orderNr: isPlaced ? "F1" : undefined } }),
      "get-order": () => {
        const orderStatusCode = isPaid ? "accepted" : "not_synced";
        return { data: { orderNr: "F1", orderStatusCode, paymentClientSecret: "secret" } };
      },
      "complete-payment-intent": () => {
        isPaid = true;
        return { status: "payment_pending" };
      },
      "get-payment-intent": () => ({ status: isPaid ? "payment_confirmed" : "payment_pending" }),
    };
    for (const [path, answer] of Object.entries(work)) {
      server.replies[`session/${path}`] = () => {
        // The work is done before the answer is spoilt, so an order may exist or be paid without
        // the checkout having heard of it.
        const whole = answer();
        // Only the first answer of the chosen step is broken, and every later one is whole.
        if (path !== step || isBroken) return whole;
        isBroken = true;
        return broken[how as keyof typeof broken];
      };
    }
    server.replies["session/guest/details"] = server.replies["session/details"];
    await placeOrder();
    // The customer presses on for as long as there is an error. In each such state the payment
    // flow must have ended, or they couldn't leave the checkout.
    while (placement.checkout.state.screenState === "ERROR" && opened().length === 0) {
      expect(placement.checkout.state.inPaymentFlow).toBe(false);
      placement.buttonAction();
      await vi.advanceTimersByTimeAsync(10_000);
    }
    expect([timesAsked("place-order"), timesAsked("complete-payment-intent")]).toEqual([1, 1]);
    // That the broken answer was really given shows that the run has tested its step.
    expect([isBroken, opened()]).toEqual([true, followed]);
  },
);

test("a payment that was refused because the bank had it already is not made again", async () => {
  await open(byCard);
  reply({
    "place-order": { orderNr: "F1", orderStatusCode: "pending", paymentClientSecret: "secret" },
    "get-order": { orderNr: "F1", orderStatusCode: "accepted", paymentClientSecret: "secret" },
  });
  // The refusal sounds like a failure, yet the order is accepted. The next press must look at the
  // order before it sends any payment.
  server.replies["session/complete-payment-intent"] = new Refused("Done before", 409);
  await placeOrder();
  expect(opened()).toEqual([]);
  placement.buttonAction();
  await vi.advanceTimersByTimeAsync(2000);
  expect([timesAsked("complete-payment-intent"), opened()]).toEqual([1, followed]);
});

test("a bank's page that can't be shown leaves a payment that can be taken up again", async () => {
  await open(byCard);
  reply({
    "place-order": { orderNr: "F1", orderStatusCode: "pending", paymentClientSecret: "secret" },
    "get-order": { orderNr: "F1", orderStatusCode: "accepted" },
  });
  const redirect_url = "https://bank.example/";
  server.replies["session/complete-payment-intent"] = { status: "payment_ready_to_redirect", redirect_url };
  // Only the first attempt to show the bank's page fails. The error must end the payment flow
  // instead of leaving it waiting for a page that never came.
  navigator.showModal.mockRejectedValueOnce(new Error("No such screen"));
  await placeOrder();
  expect(placement.checkout.state).toMatchObject({ screenState: "ERROR", inPaymentFlow: false });
  reply({ details: { ...byCard, orderNr: "F1" }, "guest/details": { ...byCard, orderNr: "F1" } });
  placement.buttonAction();
  await vi.advanceTimersByTimeAsync(2000);
  expect([timesAsked("complete-payment-intent"), opened()]).toEqual([1, followed]);
});

/**
 * With this method payIntent asks for a code through the checkout's state and opens no page.
 */
const byPoints = { ...byCard, prepaidPaymentMethodCode: "adcb_touchpoints" };
const codeRequest = () => placement.checkout.state.codeRequest;

async function placeByPoints() {
  await open(byPoints);
  reply({
    "place-order": { orderNr: "F1", orderStatusCode: "pending", paymentClientSecret: "secret" },
    "get-order": { orderNr: "F1", orderStatusCode: "accepted" },
  });
  // This status belongs to the redirect group. Both the payment and its status give it, so the
  // payment waits for a code until a test changes the answer.
  server.replies["session/complete-payment-intent"] = { status: "auth_required" };
  server.replies["session/get-payment-intent"] = { status: "auth_required" };
  await placeOrder();
  expect(codeRequest()).toMatchObject({ clientSecret: "secret" });
}

test("points pay once their bank has its code, whichever answers are late", async () => {
  await placeByPoints();
  const first = codeRequest();
  // Closing the form brings up an alert, whose second button tries again. The mock presses it at
  // once.
  vi.mocked(Alert.alert).mockImplementation((_title, _text, [, retry] = []) => retry?.onPress?.());
  first?.finish("left");
  await vi.advanceTimersByTimeAsync(1000);
  // The first form answers once more, after a second request has taken its place. It must be
  // ignored, or the open form would vanish before its code is entered.
  first?.finish("returned");
  expect(codeRequest()).toBeDefined();
  server.replies["session/get-payment-intent"] = { status: "payment_confirmed" };
  codeRequest()?.finish("returned");
  await vi.advanceTimersByTimeAsync(5000);
  expect(opened()).toEqual(followed);
});

test("a checkout that goes away while the bank waits for its code neither asks nor resets", async () => {
  await placeByPoints();
  reply({ "get-order": { orderNr: "F1", orderStatusCode: "pending" } });
  // Once the checkout is gone, payIntent leaves without an alert, as nobody is there to answer it.
  placement.checkout.mounted = false;
  codeRequest()?.finish("left");
  await vi.advanceTimersByTimeAsync(5000);
  expect([timesAsked("reset"), vi.mocked(Alert.alert).mock.calls.length]).toEqual([0, 0]);
  expect(placement.isPlacing()).toBe(false);
});

test.each([
  ["F1", followed],
  [77, [["zarn.FoodOrderTrackingScreen", expect.objectContaining({ orderNr: "77" })]]],
])("after a refused payment the basket is reset, unless order %j went through", async (number, expected) => {
  await open(byCard);
  reply({
    "place-order": { orderNr: "F1", orderStatusCode: "pending", paymentClientSecret: "secret" },
    reset: new Refused("Ordered", 409, { type: "E0018", error: { order_nr: number } }),
    "get-order": { orderNr: number, orderStatusCode: "accepted" },
  });
  server.replies["session/complete-payment-intent"] = { status: "payment_failed" };
  await placeOrder();
  expect(placement.checkout.state).toMatchObject({ screenState: "ERROR", inPaymentFlow: false });
  expect(opened()).toEqual([]);
  placement.buttonAction();
  // The second press comes while the first is still at work, and must not reset again.
  placement.buttonAction();
  await vi.advanceTimersByTimeAsync(5000);
  expect(timesAsked("reset")).toBe(1);
  expect(opened()).toEqual(expected);
});

test("an order that the restaurant has cancelled leads back there, for another basket", async () => {
  const onReload = vi.fn();
  const subscription = EventEmitter.onRestaurantReload(onReload);
  // The basket can't be reset because of its order, and that order is cancelled, so neither of
  // them is of any further use.
  reply({
    reset: new Refused("Ordered", 409, { error: { order_nr: "F1" } }),
    "get-order": { orderNr: "F1", orderStatusCode: "canceled" },
  });
  const opening = open({ ...basket, orderNr: "F1" });
  await vi.advanceTimersByTimeAsync(5000);
  await opening;
  expect(placement.checkout.state).toMatchObject({ screenState: "ERROR" });
  placement.buttonAction();
  await vi.advanceTimersByTimeAsync(5000);
  // The listener is removed before the check, so a failed expectation doesn't leave it behind for
  // other tests.
  subscription.remove();
  expect([onReload.mock.calls.length, navigator.pop.mock.calls.length]).toEqual([1, 1]);
});

test("a checkout that was closed while its bank thought goes on asking, and sends no payment again", async () => {
  server.replies["session/get-payment-intent"] = { status: "payment_confirmed" };
  let questions = 0;
  server.replies["session/get-order"] = () => {
    questions += 1;
    // The first answer still waits for its payment, which the bank has already confirmed. Only
    // from the second on is the order accepted, so the checkout has to ask again and not pay.
    const orderStatusCode = questions === 1 ? "pending" : "accepted";
    return { data: { orderNr: "F1", orderStatusCode, paymentClientSecret: "secret" } };
  };
  const opening = open({ ...byCard, orderNr: "F1" });
  await vi.advanceTimersByTimeAsync(5000);
  await opening;
  expect([timesAsked("place-order"), timesAsked("complete-payment-intent")]).toEqual([0, 0]);
  expect(opened()).toEqual(followed);
  // Whoever sent it off has counted it.
  expect(FoodAnalytics.trackTransaction).not.toHaveBeenCalled();
});
