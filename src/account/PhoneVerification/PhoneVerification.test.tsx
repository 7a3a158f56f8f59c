/*
 * Drives the phone verification view against a fake server and a fake clock, and checks what the
 * customer sees along with what is sent. Each test changes the server's replies between steps,
 * since a reply holds until it is replaced. The helpers read two things back: the requests to the
 * verify path and the labels of the buttons on offer.
 */
import { act, fireEvent, render, screen, waitFor } from "@testing-library/react";
import { Provider } from "react-redux";
import { afterEach, beforeEach, expect, test, vi } from "vitest";
import { providePlatform } from "../../../platform";
import { fakeNavigator } from "../../../shell/testing/fakeNavigator";
import { fakeServer, later, Refused } from "../../../shell/testing/fakeServer";
import { fakePlatform } from "../../../shell/testing/fakes";
import { AnalyticsZAT } from "../../analytics/AnalyticsZAT";
import { configureStore } from "../../app/configureStore";
import { texts } from "../../app/texts";
import { I18n } from "../../i18n/I18n";
import { PhoneVerification, type PhoneVerificationProps } from "./PhoneVerification";

// Stubbed once for all tests, so no tracking runs.
vi.spyOn(AnalyticsZAT, "track").mockImplementation(() => undefined);
const phoneNumber = "+971-50-1234567";
const options = { remaining_attempts: 3, show_ivr: true, show_skip: true, show_sms: true };
const onVerify = vi.fn();
let server: ReturnType<typeof fakeServer>;

// The fake clock also moves on with real time, which lets waitFor and findByText poll while the
// tests jump ahead by hand. Clearing the mocks resets the call counts of onVerify, which all tests
// share.
beforeEach(() => {
  vi.clearAllMocks();
  vi.useFakeTimers({ shouldAdvanceTime: true });
  providePlatform(fakePlatform());
  I18n.configure(...texts);
  server = fakeServer({ "phone/verify": { data: options } });
});
afterEach(() => void vi.useRealTimers());

/**
 * Given props win over the defaults. The 20 milliseconds let the request made on mounting settle
 * before a test looks at the view.
 */
async function show(props: Partial<PhoneVerificationProps> = {}) {
  const all = { navigator: fakeNavigator(), phoneNumber, onVerify, onSkip: vi.fn(), ...props };
  const view = render(
    <Provider store={configureStore()}>
      <PhoneVerification {...all} />
    </Provider>,
  );
  await act(() => vi.advanceTimersByTimeAsync(20));
  return view;
}
/**
 * Pairs the method with the body, which stands at the same index as its path. Other requests give
 * an empty list and vanish in the flattening, so a "post" to the verify path becomes ["post",
 * body].
 */
const requests = () =>
  server.asked.flatMap((path, index) =>
    path.endsWith("phone/verify") ? [[path.split(" ")[0], server.bodies[index]]] : [],
  );
const offers = () => screen.getAllByRole("button").map((button) => button.getAttribute("aria-label"));

test("a code goes out at once; other ways are offered as the lock ends; the right code proves the number", async () => {
  await show({ addressId: 4, location: "precheckout" });
  const common = { phone: phoneNumber, id_address: 4, location: "precheckout", is_primary: false };
  expect(requests()).toEqual([["post", { ...common, verify_method: "sms" }]]);
  expect(offers()).toEqual(["Change", "Confirm"]);
  // Sixteen seconds on, the lock is over and the resend, call and skip buttons join the first two.
  await act(() => vi.advanceTimersByTimeAsync(16_000));
  expect(offers()).toEqual([
    "Change",
    "Confirm",
    "Send another code",
    "Call me with the code",
    "Skip for now",
  ]);

  // Typing the four digits is enough to submit them, so the refusal shows up without a press on
  // the button.
  server.replies["phone/verify"] = new Refused("Not right.");
  fireEvent.change(screen.getByLabelText(/^Digit 1/), { target: { value: "1111" } });
  expect(await screen.findByText("Not right.")).toBeTruthy();
  server.replies["phone/verify"] = {};
  // The button still fades in from its loader.
  await act(() => vi.advanceTimersByTimeAsync(20));
  fireEvent.click(screen.getByRole("button", { name: "Confirm" }));
  await waitFor(() => expect(onVerify).toHaveBeenCalledExactlyOnceWith(phoneNumber));
  // The method tells the two uses of one path apart: post asks for a code, put checks it.
  expect(requests().at(-1)).toEqual(["put", { ...common, code: "1111" }]);
});

test("a first code that couldn't be sent can be asked for again, and typed before the countries are known", async () => {
  server.replies["phone/verify"] = new Refused("Busy.", 500);
  // This reply is held back for the whole test, so the countries stay unknown.
  server.replies["country-phone-codes"] = later().reply;
  await show();
  server.replies["phone/verify"] = { data: options };
  const again = screen.getByRole("button", { name: "Send another code" });
  fireEvent.click(again);
  // The second press comes while the first is under way and must not send again: the list at the
  // end has two posts, the first failed one and a single retry.
  fireEvent.click(again);
  await act(() => vi.advanceTimersByTimeAsync(20));
  expect(offers()).toEqual(["Change", "Confirm"]);
  fireEvent.change(screen.getByLabelText(/^Digit 1/), { target: { value: "1111" } });
  await waitFor(() => expect(onVerify).toHaveBeenCalledExactlyOnceWith(phoneNumber));
  expect(requests().map(([method]) => method)).toEqual(["post", "post", "put"]);
});

// Each row gives a title, the props, how many requests go out and the numbers reported as
// verified. The server calls the number verified in all rows, so the zeros show that nothing was
// asked.
test.each<[string, Partial<PhoneVerificationProps>, number, string[]]>([
  ["a number that the server knows needs no code", {}, 1, [phoneNumber]],
  ["a proved number sends nothing", { isPhoneVerified: true }, 0, []],
  [
    "a new number of the customer's own is typed first",
    { isPrimaryPhoneUpdate: true, phoneNumber: "" },
    0,
    [],
  ],
])("%s", async (_, props, sent, verified) => {
  server.replies["phone/verify"] = { isPhoneVerified: true };
  await show(props);
  expect([requests().length, onVerify.mock.calls.flat()]).toEqual([sent, verified]);
});
