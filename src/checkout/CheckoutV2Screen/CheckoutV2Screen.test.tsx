/*
 * Runs the whole checkout screen against a fake server and checks that it trusts the server's
 * address over its own. One test changes the selected address while the app is in the background;
 * the other loses the answer to an address change and watches that no payment starts too early.
 * Both steer the server by replacing entries in its replies while the screen is up.
 */
import { act, screen } from "@testing-library/react";
import { expect, test, vi } from "vitest";
import { bringToForeground, sendToBackground } from "../../../shell/react-native/AppState";
import { silence } from "../../../shell/testing/fakeServer";
import { press, settle, showScreen } from "../../../shell/testing/showScreen";
import { CustomerActions } from "../../account/CustomerActions";
import { AddressActions } from "../../address/AddressActions";
import { CheckoutV2Screen } from "./CheckoutV2Screen";

// First, because the orders below leave their payments open.
test("who comes back to the checkout later sees the address that another phone has chosen meanwhile", async () => {
  // The fake clock has to be in place before the screen is drawn, so that timers set from then on
  // follow it.
  vi.useFakeTimers();
  const homes = [
    { id: 1, addressKey: "A1", streetAddress: "Villa 12" },
    { id: 2, addressKey: "A2", streetAddress: "Tower 3" },
  ];
  const { server } = await showScreen(
    CheckoutV2Screen,
    {},
    {
      actions: [CustomerActions.signInSuccess({ id: 1 }), AddressActions.getAddressesSuccess(homes)],
      answers: {
        "session/session": { total: 50, sectionsOrder: ["address"] },
        "addresses/v2": { data: homes, selected: { id: 1 } },
      },
    },
  );
  expect(screen.getByText(/Villa 12/)).toBeTruthy();
  // Only the selection moves from 1 to 2; the book stays the same, so Tower 3 can appear only
  // through the new selection.
  server.replies["addresses/v2"] = { data: homes, selected: { id: 2 } };
  act(sendToBackground);
  await settle(3_600_000);
  act(bringToForeground);
  await settle();
  vi.useRealTimers();
  expect(screen.getByText(/Tower 3/)).toBeTruthy();
});

const book = [
  { id: 1, addressKey: "A1", phone: "+971501234567" },
  { id: 2, addressKey: "A2", phone: "+971501234567" },
];

test.each([
  ["apple_pay", /Apple Pay/i],
  ["valu", /order/i],
])(
  "after a lost change of the address, %s is asked for nothing before the server has told",
  async (code, button) => {
    const session = { total: 50, orderPaymentAmount: 50, paymentMethods: [{ code, status: "active" }] };
    const { server, navigator, phone } = await showScreen(
      CheckoutV2Screen,
      {},
      {
        actions: [CustomerActions.signInSuccess({ id: 1 }), AddressActions.getAddressesSuccess(book)],
        answers: {
          "session/session": { ...session, sectionsOrder: ["address"] },
          "set-address": silence,
          "addresses/v2": { data: book, selected: { id: 2 } },
        },
      },
    );
    await press(/Deliver to/i);
    // The chooser is not drawn here, so the test takes its props from the latest showModal call
    // and confirms an address by hand.
    const chooser = vi.mocked(navigator.showModal).mock.lastCall?.[0] as unknown as {
      passProps: { onConfirmAddress: (id: number, latest: typeof book) => void };
    };
    chooser.passProps.onConfirmAddress(2, book);
    await settle();
    // The chooser itself was opened through showModal and would otherwise count as a request for
    // payment.
    vi.mocked(navigator.showModal).mockClear();
    // Adding both counters lets one check serve both payment methods, whether they ask by Apple
    // Pay sheet or by modal.
    const timesAsked = () =>
      phone.applePay.show.mock.calls.length + vi.mocked(navigator.showModal).mock.calls.length;

    server.replies["set-address"] = session;
    await press(button);
    // The first press asks for nothing, though set-address answers again by now; only the second
    // one, with the session known, may ask, and just once.
    expect(timesAsked()).toBe(0);
    await press(button);
    expect(timesAsked()).toBe(1);
  },
);
