/*
 * Drives the payment screen from the press of the button to the status screen, with a fake server
 * whose replies can be swapped halfway. The tests count requests as well as looking at the screen,
 * since an order must be paid once and a failed one must be ordered anew. What the overlays would
 * do is played by calling the callbacks that were passed to them.
 */
import { act, fireEvent, screen } from "@testing-library/react";
import { afterEach, beforeEach, expect, test, vi } from "vitest";
import { Refused, type Reply, silence } from "../../../shell/testing/fakeServer";
import { press, settle, showScreen } from "../../../shell/testing/showScreen";
import { CustomerActions } from "../../account/CustomerActions";
import { GameCardsOrderPlacementScreen } from "./GameCardsOrderPlacementScreen";

// What a start asks about an order that was left open would speak up in the midst of the next test.
vi.mock("../../ordering/leftOrders", () => ({ tellLeftOrders: async () => undefined }));
// Time can be moved by hand to reach the next status request, yet also runs on by itself, so that
// waiting for the screen doesn't hang.
beforeEach(() => void vi.useFakeTimers({ shouldAdvanceTime: true }));
afterEach(() => void vi.useRealTimers());

/**
 * Two cards claim to be the default. The first of them, id 2, is expected to pay, though card 1
 * stands before it in the list.
 */
const cards = [
  { id: "1", ccType: "VISA", ccMasked: "**** 4242" },
  { id: "2", ccType: "AMEX", ccMasked: "**** 1111", isDefault: true },
  { id: "3", ccType: "VISA", ccMasked: "**** 2222", isDefault: true },
];
const failure = "Your order wasn't placed. Please try again.";
const button = () => screen.getByRole("button", { name: "PLACE ORDER" });
const code = () => screen.getByLabelText<HTMLInputElement>("Security code");

/**
 * Opens the screen with three cards at 19.99 and a typed code. Answers given by a test are spread
 * last and so replace the usual ones.
 */
async function open(answers: Record<string, Reply>) {
  const view = await showScreen(
    GameCardsOrderPlacementScreen,
    { gameCard: { cardCode: "C1", name: "Card", price: "19.99" }, quantity: 3 },
    {
      answers: {
        paymentcards: { data: cards },
        "/order": { clientSecret: "S", orderNr: "G1" },
        ...answers,
      },
      actions: [CustomerActions.signInSuccess({ id: 1 })],
    },
  );
  // Four digits suit the AMEX card that is chosen at the start; a VISA card doesn't accept them,
  // as a later test shows.
  fireEvent.change(code(), { target: { value: "1234" } });
  // Paths are matched by their end, so "complete" finds the payment request and "post /order" the
  // order itself.
  const count = (end: string) => view.server.asked.filter((path) => path.endsWith(end)).length;
  return { ...view, count };
}
/**
 * The full list of calls: comparing with it also proves that the status screen was opened just
 * once.
 */
const toStatus = [[{ screen: "zarn.GameCardsPaymentStatusScreen", passProps: { orderId: "G1" } }]];

test.each([
  ["is pending", { status: "payment_pending" }],
  ["nobody knows", { status: "on_its_way" }],
  ["has no status", {}],
])(
  "the first default card pays, once, and a payment that %s is asked about each second",
  async (_, answer) => {
    const { server, navigator, count } = await open({
      "paymentintent/complete": answer,
      "paymentintent/status": answer,
    });
    // 3 × 19.99 = 59.97.
    expect(screen.getByText(/59\.97/)).toBeTruthy();
    // The first of two presses in a row. The counts below show that the second neither orders nor
    // pays.
    fireEvent.click(button());
    await press("PLACE ORDER");
    // In 2.1 seconds the status is asked for twice, after about one and two seconds.
    await settle(2100);
    expect([count("post /order"), count("complete"), count("intent/status")]).toEqual([1, 1, 2]);
    expect(server.bodies).toContainEqual({ cardCode: "C1", quantity: 3 });
    expect(server.bodies).toContainEqual({
      clientSecret: "S",
      paymentMethodCode: "cc_zarnpay",
      idCustomerToken: "2",
      cvv: "1234",
    });
    server.replies["paymentintent/status"] = { status: "payment_captured" };
    await settle(1000);
    expect(navigator.push.mock.calls).toEqual(toStatus);
    // The button stays disabled after success, so that going back can't order the same again.
    expect(button().getAttribute("aria-disabled")).toBe("true");
  },
);

// The number is how many payment requests are expected before the second press: none where no
// order came back, one where the payment itself was refused.
test.each<[string, Record<string, Reply>, number]>([
  ["the shop refuses the order", { "/order": new Refused("Sold out") }, 0],
  // Nobody knows its secret: it is never paid.
  ["the shop's answer is lost", { "/order": silence }, 0],
  ["the payment is refused", { "paymentintent/complete": { status: "payment_expired" } }, 1],
])("where %s the next press orders anew", async (_, answers, payments) => {
  const { server, navigator, count } = await open(answers);
  await press("PLACE ORDER");
  await settle(500);
  expect([screen.queryByText(failure) !== null, count("complete")]).toEqual([true, payments]);
  // From here on the server accepts both order and payment, so the second press has to succeed
  // with a second order and clear the message.
  server.replies["/order"] = { clientSecret: "S", orderNr: "G1" };
  server.replies["paymentintent/complete"] = { status: "subscription_confirmed" };
  await press("PLACE ORDER");
  await settle(500);
  expect([screen.queryByText(failure), count("post /order")]).toEqual([null, 2]);
  expect(navigator.push.mock.calls).toEqual(toStatus);
});

test("the code that was typed stays for another card, whose length it must have", async () => {
  const { navigator } = await open({});
  await press(/1111/);
  const [request] = navigator.showOverlay.mock.lastCall ?? [];
  const { passProps } = request as unknown as {
    passProps: Record<string, (...values: unknown[]) => void>;
  };
  act(() => {
    // The sheet reports the code together with the id of its card, and then the choice of that
    // card.
    passProps.onChangeCvv?.("1234", "1");
    passProps.onSelectPaymentCard?.(cards[0]);
  });
  // The code is still there, but the button is disabled: four digits are too many for the VISA
  // card.
  expect([code().value, button().getAttribute("aria-disabled")]).toEqual(["1234", "true"]);
});

test.each([
  ["which the shop doesn't keep", { data: cards }, "9999"],
  ["while the list can't be loaded", silence, "9999"],
  ["that the server describes only later", { data: [...cards, { id: "9", ccMasked: "**** 8888" }] }, "8888"],
])("a new card %s is named, and can pay again where the bank refuses", async (_, list, digits) => {
  const { server, navigator, count } = await open({ "paymentintent/complete": { status: "payment_failed" } });
  await press(/1111/);
  // Reads the latest overlay at each call. After addNewCard that is the form for a new card, with
  // other props than the sheet before it.
  const sheet = () => {
    const [request] = navigator.showOverlay.mock.lastCall ?? [];
    return (request as unknown as { passProps: Record<string, (added?: object) => void> }).passProps;
  };
  act(() => sheet().addNewCard?.());
  server.replies.paymentcards = list;
  // With "9999" the form describes the card itself. With "8888" it gives just the id, and the
  // digits have to come from the list that is loaded afterwards.
  const card = digits === "9999" ? { id: "9", ccType: "VISA", ccMasked: "**** 9999" } : undefined;
  await act(async () => sheet().onSubmitForNewlyAddedCard?.({ createdCardId: "9", cvv: "321", card }));
  await settle(500);
  expect([screen.queryByText(failure) !== null, code().value]).toEqual([true, "321"]);
  expect(screen.getByText(new RegExp(digits))).toBeTruthy();
  await press("PLACE ORDER");
  await settle(500);
  // Bodies without a card, such as that of the order, fall out through the empty array. What
  // remains is the card of each payment: the new one, both times.
  const paidWith = server.bodies.flatMap(
    (body) => (body as { idCustomerToken?: string })?.idCustomerToken ?? [],
  );
  expect([paidWith, count("post /order")]).toEqual([["9", "9"], 2]);
});

test("who has no card adds one, and a list that can't be loaded can be tried again", async () => {
  const view = await showScreen(
    GameCardsOrderPlacementScreen,
    { gameCard: { cardCode: "C1" }, quantity: 1 },
    { answers: { paymentcards: silence } },
  );
  // A list of null counts as no cards and not as a failure, so the retry ends at the button that
  // adds one.
  view.server.replies.paymentcards = { data: null };
  await press(/try again|retry/i);
  await press("Add a new card");
  expect(view.navigator.showOverlay.mock.lastCall?.[0]).toMatchObject({
    screen: "zarn.GameCardsAddCardScreen",
  });
});
