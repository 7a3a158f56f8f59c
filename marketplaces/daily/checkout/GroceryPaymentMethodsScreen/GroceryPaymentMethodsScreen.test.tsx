/*
 * Runs the payment sheet against a fake server and fake timers, from choosing a method to the
 * request that sets it on the cart. The tests follow three steps: the card is registered, the bank
 * agrees, perhaps on a page of its own, and the cart gets the method. They check the bodies sent
 * at each step, and that a refusal, a second press or a closed sheet stops the later ones. By
 * default the bank confirms at once, and a test overrides just the answers it is about.
 */
import { fireEvent, screen } from "@testing-library/react";
import { Alert, Platform } from "react-native";
import { afterEach, beforeEach, expect, onTestFinished, test, vi } from "vitest";
import { later, Refused } from "../../../../shell/testing/fakeServer";
import { press, settle, showScreen } from "../../../../shell/testing/showScreen";
import { Marketplace } from "../../../../src/marketplace/Marketplace";
import { pause } from "../../../../src/utils/pause";
import { closeMessage } from "../../../../src/webview/closeMessage";
import { GroceryCartActions } from "../../GroceryCartActions";
import type { GroceryPaymentDetails } from "../../GroceryCartData";
import { groceryBasket } from "../../GroceryCartService";
import { GroceryPaymentMethodsScreen } from "./GroceryPaymentMethodsScreen";

const alert = vi.spyOn(Alert, "alert").mockImplementation(() => undefined);

beforeEach(() => {
  vi.useFakeTimers();
  alert.mockClear();
});
afterEach(() => {
  vi.useRealTimers();
  // The basket and the marketplace are shared by the whole module, so both are reset for the next
  // test.
  groceryBasket.forget();
  Marketplace._selectedMarketplace = "zarn";
});

/**
 * The credits and the checkout mode are not touched by these tests, but must come back unchanged
 * in the request that sets the method.
 */
const cart = {
  count: 1,
  items: [{ pskuCode: "milk", qty: 1 }],
  checkoutMode: "AUTO_CHECKOUT",
  paymentDetails: { availablePaymentMethods: ["cod", "cc_zarnpay"] as const, useCredits: true },
};
/**
 * Two cards of one brand need a code and differ in id and number, which shows whose data is sent.
 * The third needs no code and takes the short way.
 */
const cards = [
  { id: "1", ccType: "VISA", ccMasked: "**** 1111", isCvvRequired: true },
  { id: "2", ccType: "VISA", ccMasked: "**** 2222", isCvvRequired: true },
  { id: "3", ccType: "AMEX", ccMasked: "**** 3333" },
];
/**
 * The exact status counts: a plain "confirmed" is refused in a test below.
 */
const confirmed = { status: "payment_confirmed", reference: "R1" };

/**
 * Given answers are spread last and replace the defaults. paymentDetails goes into the store
 * before the sheet opens, while the server's own cart stays as it is above.
 */
const open = async (answers = {}, paymentDetails: GroceryPaymentDetails = cart.paymentDetails) => {
  const onSelectCardSuccess = vi.fn();
  const shown = await showScreen(
    GroceryPaymentMethodsScreen,
    { onSelectCardSuccess },
    {
      marketplace: "daily",
      answers: {
        "get-card-tokens": { data: cards },
        "payment-method/set": cart,
        "cart/get": cart,
        "subscription/create": confirmed,
        ...answers,
      },
      actions: [GroceryCartActions.getCartDataSuccess({ ...cart, paymentDetails })],
    },
  );
  // Gives the saved cards time to arrive, as the tests look for them straight away.
  await settle(10);
  // The server keeps paths and bodies in two lists with matching positions, so the index of a body
  // finds its path. Comparing the end keeps "subscription/create" and "create-subscription" apart.
  const sent = (end: string) =>
    shown.server.bodies.filter((_, index) => shown.server.asked[index]?.endsWith(end));
  return { ...shown, onSelectCardSuccess, sent };
};
const type = async (cvv: string) => {
  fireEvent.change(screen.getByPlaceholderText("CVV"), { target: { value: cvv } });
  await settle(10);
};
/**
 * An enabled button may lack the attribute, so null counts as enabled too.
 */
const canGoOn = () =>
  screen.getByRole("button", { name: "Continue" }).getAttribute("aria-disabled") !== "true";

// The code 123 is typed before another card is chosen. Continue is then disabled until 456 is
// typed, so the first code was not carried over. The id, the code and the mask sent must all be
// those of card 2, and the reference R1 from the first answer must reach the second request.
test("a card's code is typed for that card alone, and the card is registered before it pays", async () => {
  const { navigator, onSelectCardSuccess, sent } = await open();
  await type("123");
  expect(canGoOn()).toBe(true);
  await press(/2222/, "radio");
  expect(canGoOn()).toBe(false);
  await type("456");
  await press("Continue");
  await settle(10);
  expect(sent("subscription/create")).toEqual([
    { paymentMethodCode: "cc_zarnpay", idCustomerToken: "2", cvv: "456" },
  ]);
  expect(sent("create-subscription")).toEqual([{ subscriptionReference: "R1" }]);
  expect(sent("payment-method/set")).toEqual([
    {
      paymentMethodCode: "cc_zarnpay",
      useCredits: true,
      creditCardMask: "**** 2222",
      paymentToken: "2",
      checkoutMode: "AUTO_CHECKOUT",
    },
  ]);
  expect([onSelectCardSuccess.mock.calls.length, navigator.dismissModal.mock.calls.length]).toEqual([1, 1]);
});

// The bank's answer is held back until both presses are done, so the second one meets a sheet that
// is busy. One registration and one change of the cart must come of it.
test("a second press while the bank is asked registers nothing more", async () => {
  const { reply, answer } = later();
  const { sent } = await open({ "subscription/create": reply });
  await type("123");
  await press("Continue");
  await press("Continue");
  answer(confirmed);
  await settle(10);
  expect([sent("subscription/create").length, sent("payment-method/set").length]).toEqual([1, 1]);
});

// A card that needs no code and cash both skip the registration. toMatchObject looks at the named
// field alone, so the rest of the request may differ between them.
test.each([
  [/3333/, { paymentToken: "3" }],
  [/^Cash/, { paymentMethodCode: "cod" }],
])("%s pays at once", async (name, request) => {
  const { sent } = await open();
  await press(name, "radio");
  await press("Continue");
  await settle(10);
  expect(sent("subscription/create")).toEqual([]);
  expect(sent("payment-method/set")).toMatchObject([request]);
});

test("a cart that was set to Apple Pay elsewhere offers what this phone has", async () => {
  const os = vi.spyOn(Platform, "OS", "get").mockReturnValue("android");
  // Restored even when an expectation fails, or later tests would run as Android too.
  onTestFinished(() => os.mockRestore());
  const { sent } = await open(
    {},
    { paymentMethodCode: "apple_pay", availablePaymentMethods: ["apple_pay", "cod"] },
  );
  // getByRole throws if there is more than one radio, so this also proves that Apple Pay is not
  // offered. The one left is cash, chosen without a press although the cart names apple_pay.
  expect(screen.getByRole("radio").getAttribute("aria-checked")).toBe("true");
  await press("Continue");
  expect(sent("payment-method/set")).toMatchObject([{ paymentMethodCode: "cod" }]);
});

// The cart here has no orderTotal to fall back on, so undefined leaves no amount and the button is
// disabled. With "12.50" the attribute is absent, which reads as null.
test.each([
  [undefined, "true"],
  ["12.50", null],
])(
  "of %s due Apple Pay can be approved only where that is an amount",
  async (orderPaymentAmount, disabled) => {
    await open({}, { availablePaymentMethods: ["apple_pay"], orderPaymentAmount } as GroceryPaymentDetails);
    expect(screen.getByRole("button", { name: /Apple Pay/ }).getAttribute("aria-disabled")).toBe(disabled);
  },
);

// The three cases fail at different steps: at the registration, at its status and at the cart.
test.each([
  ["create says no", { "subscription/create": new Refused("No such card", 400) }, ["No such card"]],
  ["another status comes", { "subscription/create": { status: "confirmed" } }, [/Your bank didn't agree/]],
  ["the cart says no", { "payment-method/set": new Refused("Not now", 409) }, ["Not now"]],
])("when %s the customer is told once, and may choose again", async (_, answers, texts) => {
  const { onSelectCardSuccess } = await open(answers);
  await type("123");
  await press("Continue");
  await settle(10);
  // The whole list is compared, so a second alert for the same failure would fail the test. Text
  // and patterns both work with stringMatching.
  expect(alert.mock.calls.map(([, text]) => text)).toEqual(texts.map((text) => expect.stringMatching(text)));
  expect(onSelectCardSuccess).not.toHaveBeenCalled();
  expect(canGoOn()).toBe(true);
});

/**
 * This status has the sheet open the bank's page at the given address.
 */
const toBank = { status: "payment_ready_to_redirect", redirect_url: "https://bank.example", reference: "R1" };

test("the bank's page comes over the sheet, which then goes on", async () => {
  const { navigator, onSelectCardSuccess } = await open({
    "subscription/create": toBank,
    "subscription/status": confirmed,
  });
  await type("123");
  await press("Continue");
  await settle(10);
  // The page is not rendered; its props are taken from the last showModal call and used as the
  // page would use them.
  const [{ passProps }] = navigator.showModal.mock.lastCall as unknown as [
    { passProps: { uri: string; onMessage: (event: object, page: object) => void } },
  ];
  expect(passProps.uri).toBe("https://bank.example");
  // The close message is how the page reports that it is done. The status is asked for after it,
  // and the confirmed answer lets the sheet finish.
  passProps.onMessage({ nativeEvent: { data: closeMessage } }, { dismissModal: async () => undefined });
  await settle(10);
  expect(onSelectCardSuccess).toHaveBeenCalledOnce();
});

test("who closes the bank's page may have it opened again, as soon as the bank still asks for it", async () => {
  const { navigator, onSelectCardSuccess, server } = await open({
    "subscription/create": toBank,
    "subscription/status": toBank,
  });
  await type("123");
  await press("Continue");
  // Looked up on each call, since a page that is opened again has new props.
  const page = () =>
    (navigator.showModal.mock.lastCall as unknown as [{ passProps: { onCancel: () => void } }])[0].passProps;
  // Closes the page, waits for the alert and presses its second button, the one at index 1.
  const tryAgain = async () => {
    page().onCancel();
    await settle(20);
    alert.mock.lastCall?.[2]?.[1]?.onPress?.();
    await settle(10);
  };
  // The bank still wants its page, so a second one opens. In the next round it has confirmed
  // meanwhile: the count stays at 2 and the sheet succeeds once.
  await tryAgain();
  expect(navigator.showModal).toHaveBeenCalledTimes(2);
  server.replies["subscription/status"] = confirmed;
  await tryAgain();
  expect([navigator.showModal.mock.calls.length, onSelectCardSuccess.mock.calls.length]).toEqual([2, 1]);
});

// The status stays pending through 130,000 ms of fake time, which outlasts the sheet's patience.
// Whoever is still there gets one alert; whoever left during the wait gets none.
test.each([
  ["who waits", false, [/this card isn't registered/]],
  ["who has left", true, []],
])("a bank that never answers: %s is never told about paying", async (_, isGone, texts) => {
  const pending = { status: "payment_pending", reference: "R1" };
  const { unmount } = await open({ "subscription/create": pending, "subscription/status": pending });
  await type("123");
  await press("Continue");
  if (isGone) unmount();
  await settle(130_000);
  expect(alert.mock.calls.map(([, text]) => text)).toEqual(texts.map((text) => expect.stringMatching(text)));
});

// The first answer takes 500 ms, so the sheet has gone before it comes. A pending payment is still
// followed until it is confirmed and is recorded once, while one that needs the bank's page stops
// there, as no sheet is left to show it over. In both cases the cart keeps its method.
test.each([
  ["still thinks about it", { status: "payment_pending", reference: "R1" }, 1],
  ["wants to see its customer", toBank, 0],
])("who has left while the bank %s finds the cart as it was", async (_, first, recorded) => {
  const { navigator, sent, unmount } = await open({
    "subscription/create": () => pause(500).then(() => first),
    "subscription/status": confirmed,
  });
  await type("123");
  await press("Continue");
  unmount();
  await settle(5000);
  expect(sent("create-subscription")).toHaveLength(recorded);
  expect(sent("payment-method/set")).toEqual([]);
  expect(navigator.showModal).not.toHaveBeenCalled();
  expect(alert).not.toHaveBeenCalled();
});
