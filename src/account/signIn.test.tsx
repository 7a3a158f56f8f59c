/*
 * Checks signing in without a password from end to end: the helpers that read an entry and move
 * the panorama, the gate that asks who is there, the entry screen and the code screen. The screens
 * run against the real store and texts, while server, navigator and platform are fakes, so
 * outcomes are read from requests, navigation calls, tracked events and visible words. beforeEach
 * rebuilds the store and fakes for each test; a test changes the server's answer through
 * server.replies before the step that asks for it.
 */
import { act, fireEvent, render, screen, waitFor } from "@testing-library/react";
import type { ReactElement } from "react";
import { Alert } from "react-native";
import { Provider } from "react-redux";
import { beforeEach, describe, expect, test, vi } from "vitest";
import { providePlatform } from "../../platform";
import { fakeNavigator } from "../../shell/testing/fakeNavigator";
import { fakeServer, Refused, silence } from "../../shell/testing/fakeServer";
import { fakePlatform } from "../../shell/testing/fakes";
import { AnalyticsZAT } from "../analytics/AnalyticsZAT";
import { configureStore } from "../app/configureStore";
import { texts } from "../app/texts";
import { I18n } from "../i18n/I18n";
import { Marketplace } from "../marketplace/Marketplace";
import type { OpenRequest } from "../navigation/ScreenNavigator";
import { appStore } from "../store/appStore";
import { CustomerState } from "../store/states";
import { CustomerActions } from "./CustomerActions";
import { customerStatusHandler } from "./customerStatusHandler";
import { dialCodeOf, isWrittenNumber, toIdentifier } from "./SingleLoginSignUpScreen/identifier";
import { drag, fling } from "./SingleLoginSignUpScreen/panorama";
import { SingleLoginSignUpScreen } from "./SingleLoginSignUpScreen/SingleLoginSignUpScreen";
import { VerifySignInScreen } from "./VerifySignInScreen/VerifySignInScreen";

/**
 * Tracking is silenced for the whole file; the recorded calls are what events reads.
 */
const track = vi.spyOn(AnalyticsZAT, "track").mockImplementation(() => undefined);
/**
 * The server's answer to a sign-in request. The length is a string, as "6", and the cast to never
 * gets it past the declared type.
 */
const challenge = {
  otpLength: "6" as never,
  otpCoolDownTimer: 30,
  refType: "phone",
  isNewUser: true,
  isEligiblePasswordSignIn: true,
};
const whoami = { customer: { id: "C7" }, experiences: [{ name: "zarn", config: {} }] };
let navigator: ReturnType<typeof fakeNavigator>;
let server: ReturnType<typeof fakeServer>;

beforeEach(() => {
  // Clears the recorded calls but leaves the implementations, so track stays silent and each test
  // counts from zero.
  vi.clearAllMocks();
  providePlatform(fakePlatform());
  I18n.configure(...texts);
  Marketplace.connect({ rerender: vi.fn(), fastSwitch: vi.fn(), track: vi.fn() });
  navigator = fakeNavigator();
  server = fakeServer({ whoami, "auth/sign-in": challenge });
  appStore.set(configureStore());
  // Starts from a customer known to be signed out; the gate tests undo this with a new store.
  appStore.dispatch(CustomerActions.signOutSuccess());
});

const show = (element: ReactElement) => {
  // The store getter may return nothing, in which case nothing is rendered and the test's first
  // query fails.
  const store = appStore.get();
  if (store) render(<Provider store={store}>{element}</Provider>);
};
const props = () => ({ componentId: "screen", navigator });
/**
 * Several elements can carry the label, so the first match is taken.
 */
const type = (label: string | RegExp, text: string) =>
  fireEvent.change(screen.getAllByLabelText(label)[0] as Element, { target: { value: text } });
const press = (name: string | RegExp, role = "button") => fireEvent.click(screen.getByRole(role, { name }));
/**
 * Counts the requests that checked a code, whatever comes before the last part of the path.
 */
const codes = () => server.asked.filter((path) => path.endsWith("verify-sign-in")).length;
const events = (name: string) => track.mock.calls.filter(([event]) => event === name).map(([, data]) => data);

// Columns: what is typed, what is sent, and whether it counts as a written number. In the first
// row "+971" goes before the bare digits and their leading zero stays, giving "+9710501234567". An
// entry with a plus, brackets or dashes is sent as typed. "050 123." ends in a dot and is no
// number.
test.each([
  ["0501234567", "+9710501234567", true],
  ["+966 50 123", "+966 50 123", true],
  ["(050) 123-4.5", "(050) 123-4.5", true],
  ["050 123.", "050 123.", false],
  ["mona@mail.example", "mona@mail.example", false],
])("%s is sent as %s", (entry, identifier, isRefusedForNewAccounts) => {
  expect([toIdentifier(entry, dialCodeOf("KW")), isWrittenNumber(entry)]).toEqual([
    identifier,
    isRefusedForNewAccounts,
  ]);
});

test.each([
  ["a pull to the left", drag(0.9, -300, 1000), 0.2],
  ["a pull back past the beginning", drag(0.1, 300, 1000), 0.8],
  ["a fling past the end", fling(0.9, -100, -3), { target: 0.35, turns: 1, duration: 658 }],
  ["a fling back at the beginning", fling(0.1, 100, 3), { target: 0, turns: 0, duration: 669 }],
  ["letting go", fling(0.5, 10, 0), { target: 0.5, turns: 0, duration: 1000 }],
])("the panorama after %s", (_, found, expected) => {
  // Rounds every number to two decimals, however deeply it is nested, so that floating-point
  // remainders don't fail the comparison. Durations are then rounded to whole numbers.
  const round = (value: unknown) =>
    JSON.parse(JSON.stringify(value, (_key, n) => (typeof n === "number" ? Math.round(n * 100) / 100 : n)));
  const rounded = round(found);
  if (typeof rounded === "object") rounded.duration = Math.round(rounded.duration);
  expect(rounded).toEqual(expected);
});

describe("while nobody knows who is there, the gate", () => {
  test.each<[string, unknown, string[]]>([
    ["lets a customer through", { id: "C7" }, ["goes on"]],
    ["asks a guest to sign in", new Refused("Sign in.", 401), ["zarn.SignInScreen"]],
    ["says that nobody answers", silence, ["common_request_failed"]],
  ])("%s", async (_, reply, outcome) => {
    // A new store has no answer yet about the customer, so the gate has to ask the server.
    appStore.set(configureStore());
    server.replies["customer/get"] = reply;
    const heard: string[] = [];
    vi.spyOn(Alert, "alert").mockImplementation((_title, text = "") => void heard.push(text));
    navigator.showModal.mockImplementation(async (request) => {
      heard.push((request as OpenRequest).screen);
    });
    // enter passes itself on, so calling the second argument goes through the gate again from the
    // start. All outcomes land in one list, which also shows that nothing else happened.
    const enter = () => customerStatusHandler(navigator, enter, () => void heard.push("goes on"));
    enter();
    // I18n.t is applied to each outcome, though only the last row holds a text key; the other two
    // must come back unchanged.
    await waitFor(() => expect(heard).toEqual(outcome.map((text) => I18n.t(text))));
  });
});

describe("the entry", () => {
  test("sends a code and hands on what the customer was doing", async () => {
    const onSuccess = vi.fn();
    show(<SingleLoginSignUpScreen {...props()} onSuccess={onSuccess} />);
    // The first digit is an Arabic zero and the rest are Latin ones; the number sent has Latin
    // digits throughout.
    type("E-mail address or phone number", "٠501234567");
    press("Continue");
    await waitFor(() => expect(navigator.push).toHaveBeenCalledOnce());
    expect(navigator.push.mock.lastCall?.[0]).toMatchObject({
      screen: "zarn.VerifySignInScreen",
      passProps: { emailOrPhone: "+9710501234567", onSuccess },
    });
  });

  test("refuses a phone number for a new account, and says so until it is changed", () => {
    show(<SingleLoginSignUpScreen {...props()} />);
    press("Sign up", "tab");
    type("E-mail address or phone number", "050-123");
    press("Continue");
    expect(screen.getByText(/begins with an e-mail/)).toBeTruthy();
    // The refusal happens on the screen: the server is never asked.
    expect(server.asked.some((path) => path.endsWith("auth/sign-in"))).toBe(false);
    type("E-mail address or phone number", "m");
    expect(screen.queryByText(/begins with an e-mail/)).toBeNull();
  });
});

describe("the code", () => {
  const open = (more: object = {}) => {
    // The screen reads the challenge from the store, so it has to be there before rendering.
    appStore.dispatch(CustomerActions.signInV2Success(challenge));
    show(<VerifySignInScreen {...props()} emailOrPhone="+971501234567" {...more} />);
  };

  test("is checked once when it is complete; the customer is known when their errand goes on", async () => {
    const status = vi.fn(() => appStore.getState()?.customer.status);
    open({ onSuccess: status });
    // Six digits put into the first box fill all of them and start the check. The second entry
    // comes while that is under way and must not start another, hence one request below.
    type(/^Digit 1/, "123456");
    type(/^Digit 1/, "654321");
    await waitFor(() => expect(status).toHaveBeenCalledOnce());
    expect(status).toHaveReturnedWith(CustomerState.SIGNED_IN);
    // The modal must be gone before the errand goes on. Call orders start at 1, so the fallback of
    // 0 makes this fail if status was never called.
    expect(navigator.dismissModal.mock.invocationCallOrder[0]).toBeLessThan(
      status.mock.invocationCallOrder[0] ?? 0,
    );
    expect(codes()).toBe(1);
    expect(events("user_sign_up")).toEqual([{ input: "phone", type: "OTP", signin_version: "v2" }]);
  });

  test("stays when it is wrong, until a digit changes", async () => {
    server.replies["verify-sign-in"] = new Refused("Not right.");
    open();
    type(/^Digit 1/, "123456");
    expect(await screen.findByText("Not right.")).toBeTruthy();
    expect(screen.getByLabelText<HTMLInputElement>(/^Digit 6/).value).toBe("6");
    // Replacing the last digit makes 123457, a complete code again, which is checked without
    // pressing anything.
    fireEvent.keyDown(screen.getByLabelText(/^Digit 6/), { key: "7" });
    await waitFor(() => expect(codes()).toBe(2));
  });

  test("can be had again after the new answer's pause; a refusal leads back with its reason", async () => {
    // Time also advances by itself, because findByText and waitFor would otherwise wait for ever
    // on a stopped clock.
    vi.useFakeTimers({ shouldAdvanceTime: true });
    const onFailure = vi.fn();
    open({ onFailure });
    expect(screen.getByText(/in 0:30/)).toBeTruthy();
    server.replies["auth/sign-in"] = { ...challenge, otpCoolDownTimer: 90 };
    // One second more than the pause of 30, so the button is there again. The next pause comes
    // from the new answer: 90 seconds, shown as 1:30.
    await act(() => vi.advanceTimersByTimeAsync(31_000));
    press("Send another code");
    expect(await screen.findByText(/in 1:30/)).toBeTruthy();

    server.replies["auth/sign-in"] = new Refused("", 429);
    await act(() => vi.advanceTimersByTimeAsync(91_000));
    press("Send another code");
    // A refused resend goes back one screen and calls onFailure once; the reason waits in the
    // store for the screen beneath.
    await waitFor(() => expect(navigator.pop).toHaveBeenCalledOnce());
    expect(onFailure).toHaveBeenCalledOnce();
    vi.useRealTimers();
    expect(appStore.getState()?.customer.errorMessage).toBe(I18n.t("too_many_requests"));
  });
});
