/*
 * Tests the adding of a card, the question about another one, and paying with a code, through what
 * a customer reads and presses. A fake server answers by path; tests swap its replies midway and
 * read back the bodies it was sent. The server is made anew and the mocks are cleared before each
 * test, so replies and counts don't carry over.
 */
import { act, fireEvent, render, screen, waitFor } from "@testing-library/react";
import { Alert } from "react-native";
import { Provider } from "react-redux";
import { beforeEach, expect, test, vi } from "vitest";
import { providePlatform } from "../../../platform";
import { fakeNavigator } from "../../../shell/testing/fakeNavigator";
import { fakeServer, later, Refused, silence } from "../../../shell/testing/fakeServer";
import { fakePlatform } from "../../../shell/testing/fakes";
import { configureStore } from "../../../src/app/configureStore";
import { texts } from "../../../src/app/texts";
import { I18n } from "../../../src/i18n/I18n";
import { FoodAdcbOtp } from "./FoodAdcbOtp";
import FoodAddAdcbCardScreen from "./FoodAddAdcbCardScreen";
import FoodChangeCardScreen from "./FoodChangeCardScreen";

// Replaces encryption with readable text, so that a request shows both what was encrypted and with
// which key.
vi.mock("../../../src/payment/rsa", () => ({ encryptRsa: (text: string, key: string) => `${key}(${text})` }));

let server: ReturnType<typeof fakeServer>;
/**
 * Made once for all tests: clearing the mocks forgets its calls but keeps its return value.
 */
const alert = vi.spyOn(Alert, "alert").mockReturnValue(undefined);
const onAdcbCardDetails = vi.fn();
const verified = { adcbTokenCode: "T", maskedCardNumber: "**** 4242", touchPoints: 12_000, balance: 120 };

beforeEach(() => {
  vi.clearAllMocks();
  providePlatform(fakePlatform());
  I18n.configure(...texts);
  server = fakeServer({
    "add-adcb-card": { adcbTokenizationCode: "first" },
    "verify-adcb-card": verified,
  });
});

const write = (label: string, value: string) =>
  fireEvent.change(screen.getByRole("textbox", { name: label }), { target: { value } });
/**
 * The async act lets promises started by the press go on before the next line looks at the screen.
 */
const press = (name: string) => act(async () => void fireEvent.click(screen.getByRole("button", { name })));
const enterCode = async (code: string) => {
  write("Enter the code from your bank", code);
  await press("Confirm");
};
/**
 * Bodies and asked paths are matched by index: a body is kept when the path at the same place ends
 * as given.
 */
const bodiesOf = (path: string) => server.bodies.filter((_, index) => server.asked[index]?.endsWith(path));

/**
 * Leaves the sheet at the code step, with "first" as the token unless the reply was changed
 * before.
 */
async function addCard(orderPaymentAmount: number) {
  const view = render(
    <FoodAddAdcbCardScreen
      componentId="sheet"
      navigator={fakeNavigator()}
      encryptionKey="key"
      onAdcbCardDetails={onAdcbCardDetails}
      orderPaymentAmount={orderPaymentAmount}
    />,
    { wrapper: ({ children }) => <Provider store={configureStore()}>{children}</Provider> },
  );
  // The uneven spaces have to be gone from the request.
  write("Card number", "4242 4242 42424242");
  write("Valid until", "0732");
  fireEvent.change(screen.getByLabelText("Security code"), { target: { value: "123" } });
  await press("Add the card and see your points");
  return view;
}

// The first row meets the balance of 120 exactly, the second goes just over it; together they hold
// the comparison to a strict "more than".
test.each([
  [120, false],
  [120.5, true],
])("a card is proved by its newest code; with 120 on it, %d is too much: %s", async (amount, isTooMuch) => {
  await addCard(amount);
  // Compares the whole list, so a second request or a security code sent along would fail here.
  expect(bodiesOf("add-adcb-card")).toEqual([
    { encryptedCardNumber: "key(4242424242424242)", encryptedCardExpireDate: "key(3207)" },
  ]);
  server.replies["verify-adcb-card"] = new Refused("Wrong code.");
  await enterCode("11111111");
  expect(screen.getByText("Wrong code.")).toBeTruthy();
  expect(screen.queryByRole("button", { name: "Send another code" })).toBeNull();

  // Taking one of the eight digits away clears the refusal, and the button for another code can
  // then be pressed.
  write("Enter the code from your bank", "1111111");
  expect(screen.queryByText("Wrong code.")).toBeNull();
  // Both replies are swapped before the press, as the new code is requested right away.
  server.replies["add-adcb-card"] = { adcbTokenizationCode: "second" };
  server.replies["verify-adcb-card"] = verified;
  await press("Send another code");
  // After the press the button is named by a number, 30 at first, and is disabled.
  expect(screen.getByRole("button", { name: "30" }).getAttribute("aria-disabled")).toBe("true");
  await enterCode("22222222");
  // The token has to be the second one, since the code just typed belongs to the newest request.
  expect(bodiesOf("verify-adcb-card").at(-1)).toEqual({
    adcbTokenizationCode: "second",
    otpCode: "22222222",
  });
  expect(onAdcbCardDetails).toHaveBeenCalledExactlyOnceWith(verified);
  // A no-break space joins currency and amount; an ordinary one wouldn't match.
  expect(screen.getByRole("dialog").textContent).toContain("12,000 TouchPoints (AED\u00a0120.00)");
  expect(screen.queryByText("That isn't enough") !== null).toBe(isTooMuch);
  // The refused code was told on the page, so no alert may have come as well.
  expect(alert).not.toHaveBeenCalled();
});

test("a card whose number the bank keeps to itself shows its points, too", async () => {
  await addCard(50);
  // Only the number is missing, and the last step must still render with its points and its
  // button.
  server.replies["verify-adcb-card"] = { ...verified, maskedCardNumber: null };
  await enterCode("11111111");
  expect(screen.getByRole("dialog").textContent).toContain("12,000 TouchPoints");
  expect(screen.getByRole("button", { name: "Done" })).toBeTruthy();
});

test("a card that is proved after the sheet was closed is not used", async () => {
  await addCard(50);
  // Holds the answer back until the test gives it, which puts the press on Cancel between request
  // and answer.
  const answer = later();
  server.replies["verify-adcb-card"] = answer.reply;
  await enterCode("11111111");
  await press("Cancel");
  await act(async () => answer.answer(verified));
  expect(onAdcbCardDetails).not.toHaveBeenCalled();
});

test.each([
  ["Change card", 1],
  ["Cancel", 0],
])("%s in the question for another card leads on %d times", async (answer, times) => {
  // Fake timers are in place before the press, so the pause can be passed without waiting.
  vi.useFakeTimers();
  const onProceed = vi.fn();
  render(<FoodChangeCardScreen componentId="popup" navigator={fakeNavigator()} onProceed={onProceed} />);
  await press(answer);
  // The second press falls into the closing and must add nothing: one call for a yes, none for a
  // no.
  await press(answer);
  expect(onProceed).not.toHaveBeenCalled();
  await act(() => vi.advanceTimersByTimeAsync(200));
  vi.useRealTimers();
  expect(onProceed).toHaveBeenCalledTimes(times);
});

test("two fingers send a code once", async () => {
  render(<FoodAdcbOtp secretCode="secret" onSuccessfulOtp={vi.fn()} />);
  write("Enter the code from your bank", "12345678");
  const confirm = screen.getByRole("button", { name: "Confirm" });
  // Both presses fall into one act, before the first request can be answered, so the second must
  // be stopped without help from the answer.
  await act(async () => {
    fireEvent.click(confirm);
    fireEvent.click(confirm);
  });
  expect(bodiesOf("payment-otp")).toHaveLength(1);
});

const lost = { "payment-otp": silence };
// The last two columns count reported successes and alerts. A refusal gives way only to a payment
// that is confirmed. A lost answer followed by "auth_required" remains an error and brings an
// alert, whereas a refused code brings none.
test.each([
  ["a right code", { "payment-otp": { status: "payment_confirmed" } }, 1, 0],
  ["a wrong code", { "payment-otp": new Refused("Wrong code.") }, 0, 0],
  [
    "a code that has paid before",
    { "payment-otp": new Refused("Expired."), "get-payment-intent": { status: "payment_confirmed" } },
    1,
    0,
  ],
  [
    "a lost answer after which it is paid",
    { ...lost, "get-payment-intent": { status: "payment_confirmed" } },
    1,
    0,
  ],
  [
    "a lost answer after which the bank still waits",
    { ...lost, "get-payment-intent": { status: "auth_required" } },
    0,
    1,
  ],
])("paying: %s", async (_, replies, successes, alerts) => {
  Object.assign(server.replies, replies);
  const onSuccessfulOtp = vi.fn();
  render(<FoodAdcbOtp secretCode="secret" onSuccessfulOtp={onSuccessfulOtp} />);
  await enterCode("12345678");
  // Waits for the confirm button to be there before the counts are read.
  await waitFor(() => expect(screen.getByRole("button", { name: "Confirm" })).toBeTruthy());
  // Even where the answer is lost the code is sent just once; what became of it is asked of the
  // payment.
  expect(bodiesOf("payment-otp")).toEqual([{ clientSecret: "secret", otpCode: "12345678" }]);
  expect([onSuccessfulOtp.mock.calls.length, alert.mock.calls.length]).toEqual([successes, alerts]);
});
