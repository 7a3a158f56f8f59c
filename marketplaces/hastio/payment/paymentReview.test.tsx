/*
 * Mounts the payment review with a fake server and presses its button as a customer would. Each
 * test then checks what was sent to `order/edit-payment`, which screens were opened, or both.
 * `open` supplies answers for a payable order, and a test overrides those it is about, either at
 * the start or later through `server.replies`.
 */
import { cleanup, screen } from "@testing-library/react";
import { afterEach, expect, test } from "vitest";
import { Refused, silence } from "../../../shell/testing/fakeServer";
import { press, settle, showScreen } from "../../../shell/testing/showScreen";
import { CustomerActions } from "../../../src/account/CustomerActions";
import HTPaymentReview from "./HTPaymentReview";

// Without this, `screen` would also find the buttons of the test before.
afterEach(cleanup);

/**
 * The amount due is `orderPaymentAmount`, not the sum of the products. Its 20 equals the credits
 * that `open` grants, so credits just cover the order.
 */
const order = {
  orderNr: "HT1",
  orderStatusCode: "pending_payment_update",
  orderPaymentAmount: 20,
  products: [{ productCode: "milk", name: "Milk", price: 5, qty: 2 }],
};

/**
 * `answers` is spread last and replaces whole replies, not single fields: a test that changes one
 * field of the order has to spread `order` itself.
 */
async function open(answers = {}) {
  const shown = await showScreen(
    HTPaymentReview,
    { orderNr: "HT1" },
    {
      marketplace: "rerududire",
      actions: [CustomerActions.signInSuccess({ id: 1 })],
      answers: {
        "order/details": { data: order },
        cardtokens: [{ id_token: 1, cc_masked: "**** 4242", cc_type: "VISA" }],
        "subscription/list": { data: [{ paymentToken: "1" }] },
        config: { zarn_credits_balance: 20 },
        "order/edit-payment": { data: {} },
        ...answers,
      },
    },
  );
  const { server, navigator } = shown;
  // `bodies` and `asked` run in parallel, so the index of a body finds the path it was sent to.
  const sent = () => server.bodies.filter((_, index) => server.asked[index]?.endsWith("order/edit-payment"));
  const followed = () =>
    navigator.showModal.mock.calls.map(([request]) => (request as { screen: string }).screen);
  return { ...shown, sent, followed };
}
const terms = { orderNr: "HT1", paymentMethodCode: "prepaid" };

// The body has to match as a whole: a `paymentToken` or `creditCardMask` from a card would fail
// it.
test("what was chosen last pays, and nothing besides", async () => {
  const { sent, followed } = await open();
  await press(/Use Zarn credits/, "switch");
  await press("Update payment");
  expect(sent()).toEqual([{ ...terms, walletAmount: 20 }]);
  expect(followed()).toEqual(["zarn.HTTrackOrderScreen"]);
});

// With 0 due and a balance of 0, `balance >= due` holds and the button works. `walletAmount: 0` is
// still sent, because the hook leaves it out only when it is undefined.
test("an order that comes to nothing needs neither a card nor credits", async () => {
  const { sent, followed } = await open({
    "order/details": { data: { ...order, orderPaymentAmount: 0 } },
    cardtokens: [],
    config: { zarn_credits_balance: 0 },
  });
  await press("Update payment");
  expect(sent()).toEqual([{ ...terms, walletAmount: 0 }]);
  expect(followed()).toEqual(["zarn.HTTrackOrderScreen"]);
});

test("a refused payment leaves everything as it is", async () => {
  const { followed, phone, navigator } = await open({ "order/edit-payment": new Refused("Not this card") });
  await press("Update payment");
  expect(navigator.showOverlay).toHaveBeenCalledOnce();
  expect(phone.navigation.dismissAllModals).not.toHaveBeenCalled();
  expect(followed()).toEqual([]);
  expect(screen.getByRole("radio", { name: /4242/ }).ariaChecked).toBe("true");
});

test.each([
  ["paid", "approved", ["zarn.HTTrackOrderScreen"]],
  ["still open", "pending_payment_update", []],
])("after a lost answer the order says that it is %s", async (_, orderStatusCode, screens) => {
  const { followed, server } = await open({ "order/edit-payment": silence });
  // Swapped after `open`, so the screen has loaded the order as pending. Had it loaded any other
  // status, `isPaidSince` would answer false without asking the server.
  server.replies["order/details"] = { data: { ...order, orderStatusCode } };
  await press("Update payment");
  await settle();
  expect(followed()).toEqual(screens);
});

// The first press sends, then loses both the answer and the order's status, which leaves the
// payment in doubt. The second only asks and learns nothing; the third hears `approved` and goes
// to tracking. One payment is sent in all.
test("where nobody could say whether it is paid, the order is asked before anything is sent again", async () => {
  const { sent, followed, server } = await open({ "order/edit-payment": silence });
  server.replies["order/details"] = silence;
  await press("Update payment");
  await press("Update payment");
  expect(sent()).toHaveLength(1);
  server.replies["order/details"] = { data: { ...order, orderStatusCode: "approved" } };
  await press("Update payment");
  expect(sent()).toHaveLength(1);
  expect(followed()).toEqual(["zarn.HTTrackOrderScreen"]);
});

// No button is pressed here: the hook's effect leaves as soon as the order turns out to be over.
test("an order that is over is followed, not paid", async () => {
  const { sent, followed } = await open({
    "order/details": { data: { ...order, orderStatusCode: "canceled" } },
  });
  expect(followed()).toEqual(["zarn.HTTrackOrderScreen"]);
  expect(sent()).toEqual([]);
});
