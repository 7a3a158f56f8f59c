/*
 * Drives the two payment sheets through their buttons against a fake server, and checks what was
 * sent and which screen was pushed. The shared setup leaves 12.5 to pay: 60 are to go out and the
 * balance is 47.5. The tests change the server's replies midway to play a lost answer, a refusal
 * or a balance that has moved. They find texts and buttons by their English labels, so a changed
 * wording can break them.
 */
import { fireEvent, screen } from "@testing-library/react";
import { Alert } from "react-native";
import { expect, test, vi } from "vitest";
import { fakeNavigator } from "../../../shell/testing/fakeNavigator";
import { Refused, type Reply, silence } from "../../../shell/testing/fakeServer";
import { fakePlatform } from "../../../shell/testing/fakes";
import { press, settle, showScreen } from "../../../shell/testing/showScreen";
import { unsettledOrders } from "../../../src/ordering/unsettledOrders";
import { MoneyInfoActions } from "../MoneyInfoActions";
import { MoneyInsufficientCreditsScreen } from "./MoneyInsufficientCreditsScreen";
import { MoneyTopupCreditsScreen } from "./MoneyTopupCreditsScreen";

/**
 * Two cards, so that a choice is possible and a test can pick the one that isn't first.
 */
const cards = [
  { id: "C1", ccType: "VISA", ccMasked: "**** 4242" },
  { id: "C2", ccType: "AMEX", ccMasked: "**** 1005" },
];
/**
 * What the next screen must receive when C1 is used with the CVV that useCard types in.
 */
const card = { paymentMethodCode: "cc_zarnpay", idCustomerToken: "C1", cvv: "123" };
/**
 * Its amount less the balance of 47.5 gives the topupAmount of 12.5.
 */
const transfer = { amount: 60, mappedName: "Fatima", message: "", customerCode: "ZC1", topupAmount: 12.5 };

/**
 * Later spreads win, so a test's own props and answers replace the defaults. The balance is put
 * into the store as well as into the server's reply, so that it is known from the start.
 */
async function open(Screen: typeof MoneyTopupCreditsScreen, props = {}, answers: Record<string, Reply> = {}) {
  const mainScreenNavigator = fakeNavigator();
  const phone = fakePlatform();
  phone.applePay.isAvailable.mockResolvedValue(true);
  const shown = await showScreen(
    Screen,
    { mainScreenNavigator, topupAmount: 12.5, ...props },
    {
      answers: {
        paymentcards: { data: cards },
        "transfer/config": { transferableBalance: 47.5 },
        ...answers,
      },
      marketplace: "money",
      phone,
      actions: [MoneyInfoActions.fetchInfoSuccess({ transferableBalance: 47.5 })],
    },
  );
  // Lets the cards and the balance arrive before a test presses anything.
  await settle(20);
  return { ...shown, mainScreenNavigator };
}

/** In the chooser, which is open. */
async function useCard() {
  // Picks no card, so it confirms the one that the chooser has marked already.
  fireEvent.change(screen.getByPlaceholderText("CVV"), { target: { value: "123" } });
  await press("Use this card");
}
/**
 * Calls and bodies are matched by their position. It finds the first call with that ending;
 * without one the index is -1 and the body undefined.
 */
const bodyOf = ({ asked, bodies }: { asked: string[]; bodies: unknown[] }, end: string) =>
  bodies[asked.findIndex((call) => call.endsWith(end))];

test("a top-up has a card chosen at once, and its result charges that card", async () => {
  const data = { topupCode: "TP1", clientSecret: "s" };
  const { server, mainScreenNavigator } = await open(MoneyTopupCreditsScreen, {}, { "/topup": data });
  await useCard();
  expect(screen.getByText(/\*{4}4242/)).toBeTruthy();
  const button = screen.getByRole("button", { name: "FINISH PAYMENT" });
  // Two clicks with no wait between them, as from an impatient finger. The second must not start
  // another top-up.
  fireEvent.click(button);
  fireEvent.click(button);
  await settle(20);
  expect(server.asked.filter((call) => call.endsWith("/topup"))).toHaveLength(1);
  expect(bodyOf(server, "/topup")).toEqual({ amount: 12.5 });
  // The code and the secret appear twice: by themselves and within data, the whole answer.
  expect(mainScreenNavigator.push).toHaveBeenCalledExactlyOnceWith({
    screen: "zarn.MoneyTopupCreditsSuccessScreen",
    passProps: { ...data, cardDetails: card, data },
  });
});

test("an earlier top-up that waits for the bank is paid where its page can be seen", async () => {
  const alert = vi.spyOn(Alert, "alert").mockReturnValue(undefined);
  // The old top-up is still pending, and its payment wants the customer sent to the bank's page.
  const answers = {
    "topup/status": { status: "PENDING" },
    "paymentintent/status": { status: "payment_ready_to_redirect", redirect_url: "https://bank.example" },
  };
  const { mainScreenNavigator, navigator } = await open(MoneyTopupCreditsScreen, {}, answers);
  // Kept after the sheet has opened, which is early enough because earlier orders are looked for
  // only when the customer pays.
  await unsettledOrders.keep(unsettledOrders.owner(), {
    kind: "moneyTopUp",
    basket: "TP0",
    orderNumber: "TP0",
    clientSecret: "s",
    since: Date.now(),
  });
  await useCard();
  await press("FINISH PAYMENT");
  await settle(20);
  // Presses the last button of the question, the one that goes on with the payment.
  alert.mock.lastCall?.[2]?.at(-1)?.onPress?.();
  await settle(20);
  // No card details: the card just chosen has nothing to do with the earlier payment.
  expect(mainScreenNavigator.push).toHaveBeenCalledExactlyOnceWith({
    screen: "zarn.MoneyTopupCreditsSuccessScreen",
    passProps: { topupCode: "TP0" },
  });
  // The bank's page must not be opened from the sheet, where it would lie beneath it.
  expect(navigator.showModal).not.toHaveBeenCalled();
  alert.mockRestore();
});

// The third case is an answer that did arrive but has no secret, so no card could pay with it.
test.each([
  ["refused", new Refused("No")],
  ["lost", silence],
  ["half a record", { topupCode: "TP1", clientSecret: null }],
])("a top-up that is %s says so, and the card stays", async (_, answer) => {
  const { mainScreenNavigator } = await open(MoneyTopupCreditsScreen, {}, { "/topup": answer });
  await useCard();
  await press("FINISH PAYMENT");
  expect(screen.getByRole("alert").textContent).toBe("The transaction didn't go through. Please try again.");
  expect(mainScreenNavigator.push).not.toHaveBeenCalled();
  // To choose anew leaves that behind.
  await press("Change");
  // Going back from the chooser is enough; the message was cleared when the chooser opened.
  await press("Back");
  expect(screen.queryByRole("alert")).toBeNull();
});

test("who changes the card begins with the one that they chose", async () => {
  await open(MoneyTopupCreditsScreen);
  // Takes the second card, since the first is marked without anyone's doing.
  await press(/1005/, "radio");
  fireEvent.change(screen.getByPlaceholderText("CVV"), { target: { value: "1234" } });
  await press("Use this card");
  await press("Change");
  expect(screen.getByRole("radio", { name: /1005/ }).getAttribute("aria-checked")).toBe("true");
});

test("who has no card adds one, and who can't see theirs tries again", async () => {
  const { server } = await open(MoneyTopupCreditsScreen, {}, { paymentcards: new Refused("Later") });
  // An empty entry in the list counts as no card, so the sheet offers to add one.
  server.replies.paymentcards = { data: [null] };
  await press("Try again");
  await press("Add a card to go on");
  expect(screen.getByText("Enter your card's details")).toBeTruthy();
});

// An invitation has no customer code and gets no payment method, while a transfer names it. In
// neither case do the card's id and CVV go to this call.
test.each([
  ["/transfer", { ...transfer }, { paymentMethod: "cc_zarnpay" }],
  ["/transfer_invite", { ...transfer, customerCode: "" }, {}],
])("%s gets the shortfall, and never the card", async (path, payload, more) => {
  const answer = { status: "TOPUP_PENDING", transferCode: "TR1", clientSecret: "s" };
  const { server, mainScreenNavigator } = await open(
    MoneyInsufficientCreditsScreen,
    { intent: "SEND", moneyTransferPayload: payload },
    { [path]: answer },
  );
  // The balance's share stands above the cards, before one is chosen.
  expect(screen.getByText(/47\.50/)).toBeTruthy();
  await press("Choose a card to go on");
  await useCard();
  await press("FINISH PAYMENT");
  // An exact comparison, so that a card detail slipping into the body fails the test.
  expect(bodyOf(server, path)).toEqual({ ...payload, ...more });
  expect(mainScreenNavigator.push).toHaveBeenCalledWith({
    screen: "zarn.MoneySendCreditsSuccessScreen",
    passProps: {
      transferCode: "TR1",
      clientSecret: "s",
      cardDetails: card,
      isUnregisteredUser: !payload.customerCode,
    },
  });
});

test("a request that is accepted may need a code; what nobody expects leads home", async () => {
  const alert = vi.spyOn(Alert, "alert").mockImplementation(() => undefined);
  const acceptance = { transferRequestCode: "RQ1", topupAmount: 12.5 };
  const props = { intent: "REQUEST", moneyAcceptCreditsRequestPayload: acceptance };
  // Opens the sheet anew for each status and unmounts it, since two sheets at once would make the
  // button labels ambiguous.
  const accept = async (status: string) => {
    const answer = { status, transferCode: "TR1", clientSecret: "s" };
    const shown = await open(MoneyInsufficientCreditsScreen, props, { accept: answer });
    await press("Choose a card to go on");
    await useCard();
    await press("FINISH PAYMENT");
    shown.unmount();
    return shown;
  };
  const verified = await accept("VERIFICATION_REQUIRED");
  expect(bodyOf(verified.server, "accept")).toEqual(acceptance);
  // The intent has turned from REQUEST to SEND: once accepted, the request goes on like any other
  // transfer.
  expect(verified.mainScreenNavigator.push).toHaveBeenCalledWith({
    screen: "zarn.MoneyOtpScreen",
    passProps: expect.objectContaining({ intent: "SEND", clientSecret: "s", cardDetails: card }),
  });
  // A status that leads nowhere brings the alert and the way back to the first screen.
  const { mainScreenNavigator } = await accept("EXPIRED");
  expect(alert.mock.calls[0]?.[0]).toMatch(/^Something went wrong/);
  expect(mainScreenNavigator.popToRoot).toHaveBeenCalled();
});

// Each row gives the sheet's props, the end of the path that is called and the part of the body
// that stays the same in every try.
test.each<[string, object, string, object]>([
  ["a transfer", { intent: "SEND", moneyTransferPayload: transfer }, "/transfer", transfer],
  [
    "an acceptance",
    {
      intent: "REQUEST",
      moneyAcceptCreditsRequestPayload: { transferRequestCode: "RQ1", topupAmount: 12.5 },
    },
    "accept",
    { transferRequestCode: "RQ1" },
  ],
])("after a lost answer the card's share of %s follows from the balance", async (_, props, path, body) => {
  // Whoever is asked sends it again.
  const alert = vi.spyOn(Alert, "alert").mockImplementation((_title, _text, buttons) => {
    buttons?.at(-1)?.onPress?.();
  });
  // The spy may still hold calls from earlier tests, and the count at the end is meant for this
  // one alone.
  alert.mockClear();
  // The server never answers the first tries, so the sheet can't know whether they went through.
  const { server, mainScreenNavigator } = await open(MoneyInsufficientCreditsScreen, props, {
    [path]: silence,
  });
  const bodies = () => server.bodies.filter((_body, index) => server.asked[index]?.endsWith(path));
  await press("Choose a card to go on");
  await useCard();
  // The balance falls from 47.5 to 10, so of the 60 the card now has to pay 50.
  server.replies["transfer/config"] = { transferableBalance: 10 };
  await press("FINISH PAYMENT");
  expect(screen.getAllByText(/50\.00/).length).toBeGreaterThan(0);
  await press("FINISH PAYMENT");
  await settle(20);
  // Meanwhile a friend has sent some.
  server.replies["transfer/config"] = { transferableBalance: 90 };
  await press("FINISH PAYMENT");
  await settle(20);
  // With 90 there is nothing left for a card to pay. The customer is told so and has to press
  // again, rather than having something else sent than what was on show.
  expect(screen.getByRole("alert").textContent).toMatch(/^Your balance has changed/);
  server.replies[path] = { status: "SUCCESS", transferCode: "TR7" };
  await press(/^Send .*60$/);
  await settle(20);
  // Four presses leave three bodies, because the one that met the changed balance sent nothing.
  // The shortfall goes from 12.5 to 50 and then to none, which is 0 for an acceptance and null for
  // a transfer.
  expect(bodies()).toEqual([
    expect.objectContaining({ ...body, topupAmount: 12.5 }),
    expect.objectContaining({ ...body, topupAmount: 50 }),
    { ...body, topupAmount: path === "accept" ? 0 : null },
  ]);
  expect(alert).toHaveBeenCalledTimes(2);
  const [result] = mainScreenNavigator.push.mock.lastCall ?? [];
  expect(result).toMatchObject({ screen: "zarn.MoneySendCreditsSuccessScreen" });
  // The balance paid for everything, so no card may be passed on to be charged.
  expect(result).not.toHaveProperty("passProps.cardDetails");
});

test("a coffee can be paid by phone; a sheet that fails sends nothing", async () => {
  vi.spyOn(Alert, "alert").mockImplementation(() => undefined);
  const props = { intent: "SEND", moneyTransferPayload: transfer, isCoffee: true };
  const answer = { status: "SUCCESS", transferCode: "TR1", clientSecret: "s" };
  const { server, phone, mainScreenNavigator } = await open(MoneyInsufficientCreditsScreen, props, {
    "/transfer": answer,
  });
  // Only the first try at Apple Pay fails; the second press finds the phone's normal answer again.
  phone.applePay.show.mockRejectedValueOnce(new Error("The bank said no"));
  await press(/Apple Pay/);
  await settle(20);
  // The transfer is sent only after the phone has given its token.
  expect(server.asked.filter((call) => call.endsWith("/transfer"))).toEqual([]);
  await press(/Apple Pay/);
  await settle(20);
  // The server learns the method but not the token, which goes to the result's screen below.
  expect(bodyOf(server, "/transfer")).toEqual({ ...transfer, paymentMethod: "apple_pay" });
  expect(mainScreenNavigator.push.mock.calls[0]?.[0]).toMatchObject({
    passProps: { cardDetails: { paymentMethodCode: "apple_pay", applePayToken: "apple-token", cvv: "" } },
  });
});
