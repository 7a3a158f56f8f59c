/*
 * Checks the two things a customer can do with a saved card: remove it and make it the default.
 * The row's actions are spies, and the system's alert is replaced so that the test can press its
 * buttons itself.
 */
import { act, fireEvent, render, screen } from "@testing-library/react";
import { Alert } from "react-native";
import { Provider } from "react-redux";
import { afterEach, beforeEach, expect, test, vi } from "vitest";
import { providePlatform } from "../../../platform";
import { fakePlatform } from "../../../shell/testing/fakes";
import { configureStore } from "../../app/configureStore";
import { texts } from "../../app/texts";
import { I18n } from "../../i18n/I18n";
import { PaymentCardRow, type PaymentCardRowProps } from "./PaymentCardRow";

beforeEach(() => {
  providePlatform(fakePlatform());
  I18n.configure(...texts);
});
afterEach(() => vi.restoreAllMocks());

/**
 * The spies never call the callback they are given, so once a removal is confirmed the row stays
 * in its leaving state to the end of the test.
 */
function show(card: PaymentCardRowProps["card"]) {
  const actions = {
    deletePaymentCard: vi.fn(),
    setPaymentCardAsDefault: vi.fn(),
    deleteGroceryApplePaySubscription: vi.fn(),
  };
  render(
    <Provider store={configureStore()}>
      <PaymentCardRow card={card} paymentCardActions={actions} />
    </Provider>,
  );
  return actions;
}

// The numbers are the expected calls of `deletePaymentCard` and of
// `deleteGroceryApplePaySubscription`, in that order: a card gives [1, 0], the subscription [0,
// 1].
test.each<[string, PaymentCardRowProps["card"], number[]]>([
  ["a card", { id: "1", ccType: "VISA", ccMasked: "**** 4242" }, [1, 0]],
  ["the subscription with Apple Pay", { ccType: "apple_pay" }, [0, 1]],
])("%s leaves once, and only after a second thought", (_, card, left) => {
  const ask = vi.spyOn(Alert, "alert").mockImplementation(() => undefined);
  const actions = show(card);
  const remove = screen.getByRole("button", { name: /^Remove/ });
  fireEvent.click(remove);
  const calls = () => [
    actions.deletePaymentCard.mock.calls.length,
    actions.deleteGroceryApplePaySubscription.mock.calls.length,
  ];
  // The first press may only ask; nothing is removed yet.
  expect(calls()).toEqual([0, 0]);
  // The third argument of `Alert.alert` is its list of buttons. The confirming one is found by its
  // style, so the test doesn't depend on its wording.
  act(() => ask.mock.lastCall?.[2]?.find(({ style }) => style === "destructive")?.onPress?.());
  fireEvent.click(remove);
  // The press after the confirmation must neither remove again nor open a second alert.
  expect([calls(), ask.mock.calls.length]).toEqual([left, 1]);
});

test("only another card can become the default", () => {
  // Both rows stand in the same document, so the query below finds two switches. The row sets no
  // condition of its own in its handler; the empty list shows that a switch which is already on
  // doesn't report a press.
  const actions = [show({ id: "1", isDefault: true }), show({ id: "2" })];
  for (const control of screen.getAllByRole("switch")) fireEvent.click(control);
  expect(actions.map(({ setPaymentCardAsDefault: set }) => set.mock.calls.map(([id]) => id))).toEqual([
    [],
    ["2"],
  ]);
});
