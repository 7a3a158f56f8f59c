/*
 * Types numbers and addresses into the lookup screen and checks what the server is asked, who is
 * shown and what the next screen receives. The clock is a fake one, since the lookup waits for a
 * pause in typing, and `settle` moves it on. Answers can be held back or replaced between two
 * entries, which is how late replies and a lost sign-in are played through.
 */
import { act, fireEvent, screen } from "@testing-library/react";
import { afterEach, expect, test, vi } from "vitest";
import { later, Refused } from "../../../shell/testing/fakeServer";
import { press, settle, showScreen } from "../../../shell/testing/showScreen";
import { CustomerActions } from "../../../src/account/CustomerActions";
import { SettingsActions } from "../../../src/marketplace/settings";
import { MoneyPhoneNumberOrEmailScreen } from "./MoneyPhoneNumberOrEmailScreen";

afterEach(() => vi.useRealTimers());

/**
 * Opens the screen for sending, as a signed-in customer whose country supplies the dial code +971.
 */
async function open(recipient: unknown) {
  vi.useFakeTimers();
  const shown = await showScreen(
    MoneyPhoneNumberOrEmailScreen,
    { intent: "SEND" },
    {
      answers: { "transfer/recipient": recipient },
      marketplace: "money",
      actions: [
        CustomerActions.signInSuccess({ id: 1 }),
        SettingsActions.getSettingsSuccess({ country: { code: "AE", dial_code: "+971" } }),
      ],
    },
  );
  // Other requests are recorded too, so lookups are picked out by a field that their bodies have.
  const asked = () => shown.server.bodies.filter((body) => body && "isTransferRequest" in (body as object));
  return { ...shown, asked };
}

/**
 * The default patience is meant to outlast the pause before a lookup. Tests that need the answer's
 * effects as well wait longer.
 */
const type = async (name: string, value: string, patience = 500) => {
  fireEvent.change(screen.getByRole("textbox", { name }), { target: { value } });
  await settle(patience);
};

test("whoever has the number is found, once it is long enough", async () => {
  const { navigator, asked } = await open({ maskedName: "F***** Z****", customerCode: "C7" });
  // Five digits are one short of the least that is looked up, so the server must not hear of them.
  await type("Phone number", "55555");
  expect(asked()).toEqual([]);
  await type("Phone number", "555550178");
  // The dial code and the typed digits are joined: +971 and 555550178 give +971555550178.
  expect(asked()).toEqual([{ phoneNumber: "+971555550178", email: null, isTransferRequest: false }]);
  await press(/F\*+ Z/);
  expect(navigator.push).toHaveBeenCalledWith({
    screen: "zarn.MoneySendAmountSelectionScreen",
    passProps: {
      recipient: { name: "F***** Z****", phoneNumber: "+971555550178", email: null, customerCode: "C7" },
    },
  });
});

test("an address is asked for as typed, and passed on in small letters; nobody behind it can be invited", async () => {
  const { navigator, asked } = await open({ maskedName: "sam@mail.example", customerCode: null });
  await press("E-mail", "radio");
  await type("E-mail", "Sam@mail.example");
  expect(asked()).toEqual([{ phoneNumber: null, email: "Sam@mail.example", isTransferRequest: false }]);
  await press(/sam@mail/);
  // The server's null for the customer code has become an empty text by the time the recipient is
  // passed on.
  expect(navigator.push.mock.calls.flat()).toMatchObject([
    { passProps: { recipient: { email: "sam@mail.example", phoneNumber: null, customerCode: "" } } },
  ]);
});

test("an answer for an earlier number is never shown", async () => {
  const slow = later();
  const { server } = await open(slow.reply);
  await type("Phone number", "555550178", 1000);
  expect(screen.getByRole("progressbar")).toBeTruthy();
  server.replies["transfer/recipient"] = new Refused("Nobody there");
  await type("Phone number", "555550179");
  // The first number is answered only now, after the second one has been refused. It must neither
  // appear nor remove the newer failure.
  slow.answer({ maskedName: "Fatima", customerCode: "C7" });
  await settle();
  expect(screen.queryByText("Fatima")).toBeNull();
  expect(screen.getByRole("alert").textContent).toBe("Nobody there");
});

test("whom the server has forgotten signs in there, and hears who it is", async () => {
  const { server, store } = await open(new Refused("Please sign in to continue.", 401));
  // Asking who the customer is gets refused as well, so the screen learns that nobody is signed in
  // and offers the way in instead of an alert.
  server.replies["customer/get"] = new Refused("Please sign in to continue.", 401);
  await type("Phone number", "555550178", 1000);
  expect(screen.queryByRole("alert")).toBeNull();
  expect(screen.getByRole("button", { name: "Sign in" })).toBeTruthy();
  server.replies["transfer/recipient"] = { maskedName: "Fatima", customerCode: "C7" };
  // Nothing is typed again after this, so the number has to be looked up anew by itself.
  await act(async () => void store.dispatch(CustomerActions.signInSuccess({ id: 1 })));
  await settle(500);
  expect(screen.getByText("Fatima")).toBeTruthy();
});
