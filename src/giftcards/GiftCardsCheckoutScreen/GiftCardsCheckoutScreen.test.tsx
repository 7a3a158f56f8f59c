/*
 * Checks the checkout of gift cards from the purchase through the payment to the status screen,
 * above all that nobody buys twice. The fake server gets one reply for completing the payment and
 * one for later questions about it, and tests change its replies midway to move the order on. The
 * bank's page and the choice of cards are reached through the callbacks handed to the mocked
 * navigator, which the tests call by hand.
 */
import { act, fireEvent, screen } from "@testing-library/react";
import { Alert } from "react-native";
import { afterEach, beforeEach, expect, test, vi } from "vitest";
import { type Reply, silence } from "../../../shell/testing/fakeServer";
import { press, settle, showScreen } from "../../../shell/testing/showScreen";
import { CustomerActions } from "../../account/CustomerActions";
import { GiftCardsCheckoutScreen } from "./GiftCardsCheckoutScreen";

// What a start asks about an order that was left open would speak up in the midst of the next test.
vi.mock("../../ordering/leftOrders", () => ({ tellLeftOrders: async () => undefined }));
// The fake clock also moves along with real time, so code that awaits a timer isn't stuck between
// the calls of settle.
beforeEach(() => void vi.useFakeTimers({ shouldAdvanceTime: true }));
afterEach(() => void vi.useRealTimers());

const orderDetails = {
  selectedTheme: { theme_code: "T1" },
  forSelf: false,
  amountCustomized: false,
  giftCardAmount: 50,
  qty: 3,
  receiverName: "Omar",
  receiverEmail: "omar@mail.example",
  currency_code: "AED",
};
const cards = [
  { id: "1", ccType: "VISA", ccMasked: "**** 4242", isDefault: true },
  { id: "2", ccType: "VISA", ccMasked: "**** 1111" },
];
const redirect = { status: "payment_ready_to_redirect", redirect_url: "https://bank.example" };
const paid = { status: "payment_confirmed" };

/**
 * Looks the field up anew each time, so a value read after a render is the current one.
 */
const code = () => screen.getByLabelText<HTMLInputElement>("Security code");

async function open(complete: Reply, status: Reply = paid) {
  const view = await showScreen(
    GiftCardsCheckoutScreen,
    { orderDetails, selectedCategory: { category_code: "eid" } },
    {
      answers: {
        paymentcards: { data: cards },
        "giftcards/v1/buy": { data: { client_secret: "S", order_id: "G1" } },
        "paymentintent/complete": complete,
        "paymentintent/status": status,
      },
      actions: [CustomerActions.signInSuccess({ id: 1 })],
    },
  );
  fireEvent.change(code(), { target: { value: "123" } });
  // Compares the ends of paths, so "intent/status" counts questions about the payment and not
  // those about the order.
  const count = (end: string) => view.server.asked.filter((path) => path.endsWith(end)).length;
  return { ...view, count };
}
type Passed = Record<string, (...args: unknown[]) => void>;
/**
 * Takes the props of the latest request, so after a second bank page it is that page's callbacks
 * that are called. It throws if nothing was opened yet.
 */
const passed = ({ mock }: { mock: { calls: unknown[][] } }) => {
  const [request] = mock.calls.at(-1) ?? [];
  return (request as { passProps: Passed }).passProps;
};
const toStatus = [[{ screen: "zarn.GiftCardsPaymentStatusScreen", passProps: { orderId: "G1" } }]];

test("two presses buy once, and a lost answer of the payment asks how it stands", async () => {
  const { server, navigator, count } = await open(silence);
  // A bare click waits for nothing, so the second press arrives while the first purchase is still
  // under way.
  fireEvent.click(screen.getByRole("button", { name: "PLACE ORDER" }));
  await press("PLACE ORDER");
  await settle(2000);
  // The amount is that of one card: three cards of 50 go out as 50 and 3, not as 150.
  expect(server.bodies).toContainEqual({
    amount: 50,
    currency_code: "AED",
    quantity: 3,
    theme_code: "T1",
    delivery_option: 1,
    receiver_email: "omar@mail.example",
    receiver_name: "Omar",
    is_for_self: false,
  });
  // The lost answer leads to a question about the payment, not to a second attempt at completing
  // it.
  expect([count("buy"), count("complete"), count("intent/status")]).toEqual([1, 1, 1]);
  expect(navigator.push.mock.calls).toEqual(toStatus);
  // Who comes back to the checkout finds nothing to press.
  expect(screen.getByRole("button", { name: "PLACE ORDER" }).getAttribute("aria-disabled")).toBe("true");
});

test("the bank's page hands over to the status screen, once, and nobody asks any more", async () => {
  const { navigator, count } = await open(redirect);
  await press("PLACE ORDER");
  const page = { dismissModal: vi.fn(async () => undefined) };
  const done = { nativeEvent: { data: "zarn_app_webview_close" } };
  // Both messages arrive in one go, before the screen can render again, and still only one push
  // may follow.
  await act(async () => {
    passed(navigator.showModal).onMessage?.(done, page);
    passed(navigator.showModal).onMessage?.(done, page);
  });
  await settle(5000);
  expect(navigator.push.mock.calls).toEqual(toStatus);
  // Five seconds have passed by now, so a repeated question would have shown up in the count.
  expect(count("intent/status")).toBe(0);
});

test("after the bank's page was closed another order waits for what the server says of the first", async () => {
  const alert = vi.spyOn(Alert, "alert").mockImplementation(() => undefined);
  // Completion and status both answer with the redirect, so the payment stays open until the test
  // says otherwise.
  const { server, navigator, count } = await open(redirect, redirect);
  server.replies["order/G1/details"] = { data: { order_nr: "G1", order_status: "pending" } };
  // Presses a button of the latest alert by its text; Alert.alert takes its buttons as the third
  // argument. If there is no such button nothing happens, and the expectations that follow have to
  // catch it.
  const answer = async (text: string) => {
    const button = alert.mock.calls.at(-1)?.[2]?.find((one) => one.text === text);
    await act(async () => button?.onPress?.());
    await settle(500);
  };
  // Leaving the bank's page raises an alert, which is answered here, so each round ends with the
  // order still open.
  const closePage = async () => {
    await act(async () => passed(navigator.showModal).onCancel?.());
    await settle(500);
    await answer("Cancel");
  };
  await press("PLACE ORDER");
  await closePage();
  // The first may have been confirmed at the bank, or may still be: it can be gone on with, or be given up.
  await press("PLACE ORDER");
  await settle(500);
  await answer("Pay now");
  // Going on with the first order opens the bank's page a second time, but neither buys nor
  // completes anything again.
  expect([count("buy"), count("complete"), navigator.showModal.mock.calls.length]).toEqual([1, 1, 2]);
  await closePage();
  await press("PLACE ORDER");
  await settle(500);
  await answer("Give it up");
  await press("PLACE ORDER");
  await settle(500);
  // Giving up the first order is what allows the second purchase.
  expect(count("buy")).toBe(2);
  await closePage();
  // As long as nobody can be asked there is no other.
  server.replies["paymentintent/status"] = silence;
  await press("PLACE ORDER");
  await settle(500);
  // The status can't be learned now, so the press ends in this alert, and the count of purchases
  // below stays at two.
  expect(alert.mock.calls.at(-1)?.[0]).toBe("An earlier order is still open");
  // This time the bank had the answer already.
  server.replies["paymentintent/status"] = paid;
  server.replies["order/G1/details"] = { data: { order_nr: "G1", order_status: "completed" } };
  await press("PLACE ORDER");
  await settle(500);
  expect(count("buy")).toBe(2);
  expect(alert.mock.calls.at(-1)?.[0]).toBe("Your earlier order is placed");
});

// The order is finished while the customer is back at the checkout, without another press.
test("who has confirmed at the bank and cancels is told once the gift card is there", async () => {
  // Spying on a method that is already spied on returns the same spy, so calls from the test
  // before have to be cleared for the counts here to hold.
  const alert = vi.spyOn(Alert, "alert").mockReset();
  const { server, navigator } = await open(redirect, redirect);
  server.replies["order/G1/details"] = { data: { order_nr: "G1", order_status: "pending" } };
  await press("PLACE ORDER");
  await act(async () => passed(navigator.showModal).onCancel?.());
  await settle(500);
  await act(async () => alert.mock.lastCall?.[2]?.[0]?.onPress?.());
  await settle(4000);
  // While the order is pending the one alert is that of leaving the bank's page.
  expect(alert).toHaveBeenCalledOnce();
  server.replies["order/G1/details"] = { data: { order_nr: "G1", order_status: "completed" } };
  await settle(8000);
  // The first alert is skipped; after it there must be exactly one, although eight seconds leave
  // time for more.
  expect(alert.mock.calls.slice(1).map(([title]) => title)).toEqual(["Your earlier order is placed"]);
});

test("who is asked about an earlier order while the bank confirms it hears that once", async () => {
  const alert = vi.spyOn(Alert, "alert").mockReset();
  const { server, navigator } = await open(redirect, redirect);
  server.replies["order/G1/details"] = { data: { order_nr: "G1", order_status: "pending" } };
  await press("PLACE ORDER");
  await act(async () => passed(navigator.showModal).onCancel?.());
  await settle(500);
  await act(async () => alert.mock.lastCall?.[2]?.[0]?.onPress?.());
  await press("PLACE ORDER");
  await settle(500);
  // Kept now, since a later alert would take its place as the last call.
  const payNow = alert.mock.lastCall?.[2]?.find(({ text }) => text === "Pay now");
  // The order finishes while the question is still on the screen. Both the waiting in the
  // background and the press on "Pay now" can find that out, but only one of them may tell.
  server.replies["order/G1/details"] = { data: { order_nr: "G1", order_status: "completed" } };
  await settle(4000);
  await act(async () => payNow?.onPress?.());
  await settle(4000);
  const told = alert.mock.calls.map(([title]) => title);
  // Comparing payNow as well makes sure that the button existed; otherwise the optional call above
  // would have done nothing, and the test would prove little.
  expect([payNow !== undefined, told.filter((title) => title === "Your earlier order is placed")]).toEqual([
    true,
    ["Your earlier order is placed"],
  ]);
});

test("another card wants its own code, and a refused payment frees the button", async () => {
  const { navigator, count } = await open({ status: "payment_failed" });
  await press("PLACE ORDER");
  expect(screen.getByRole("button", { name: "PLACE ORDER" }).getAttribute("aria-disabled")).not.toBe("true");
  // Pressing the card in use opens the choice of cards, whose callback then picks the second one.
  await press(/4242/);
  act(() => passed(navigator.showOverlay).onSelectPaymentCard?.(cards[1]));
  // The 123 typed in open belongs to the first card and must not be sent along with the second.
  expect(code().value).toBe("");
  // Choosing another card buys nothing by itself, and the refused payment has led to no status
  // screen.
  expect([count("buy"), navigator.push.mock.calls.length]).toEqual([1, 0]);
});
