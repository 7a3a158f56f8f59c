/*
 * Tests the profile, its name editor, the phone boxes and the verification screen through what a
 * customer sees and what reaches the server. The components run against a store, a fake server
 * whose answers a test can set or hold back, and a fake navigator that records calls instead of
 * opening anything. Most checks therefore read the text on the screen, the bodies sent, or the
 * pushes and overlays asked for.
 */
import { act, fireEvent, screen } from "@testing-library/react";
import type { ReactElement } from "react";
import { expect, test, vi } from "vitest";
import { fakeNavigator } from "../../../shell/testing/fakeNavigator";
import { later, Refused, silence } from "../../../shell/testing/fakeServer";
import { press, settle, show, showScreen } from "../../../shell/testing/showScreen";
import { CustomerActions } from "../../../src/account/CustomerActions";
import { HTEditProfile } from "./HTEditProfile";
import { HTMobileInput } from "./HTMobileInput";
import HTProfileScreen from "./HTProfileScreen";
import HTVerifyNumberScreen from "./HTVerifyNumberScreen";

const marketplace = "rerududire";
/**
 * Has no phone number, so one that turns up in the store later must have come from an answer.
 */
const customer = { id: 1, firstName: "Layla", lastName: "Haddad", languageCode: "en" };
/**
 * Signs the customer in before the component renders. A test that leaves this out runs without a
 * known name.
 */
const actions = [CustomerActions.signInSuccess(customer)];
/**
 * Finds a box by its accessibility label and fails if there is none, or more than one.
 */
const field = (name: string) => screen.getByRole<HTMLInputElement>("textbox", { name });
/**
 * Replaces the whole text of a box in one change. The async act lets the updates that follow
 * finish before the test goes on.
 */
const type = (name: string, value: string) =>
  act(async () => void fireEvent.change(field(name), { target: { value } }));

// Each row holds the phone prop, the three boxes it should fill, and the number reported once the
// last box is changed to 9. Here +971 stands for the dial code of whatever country the store has.
test.each([
  ["971-50-7654321", ["971", "50", "7654321"], "971-50-9"],
  // The area code is as long as it is, and what it holds may come again.
  ["20-2-2022020", ["20", "2", "2022020"], "20-2-9"],
  ["971-4-50-1", ["971", "4", "50-1"], "971-4-9"],
  ["507654321", ["+971", "", "507654321"], "+971--9"],
  ["", ["+971", "", ""], "+971--9"],
])("the number %j stands in three boxes", async (phone, boxes, changed) => {
  const onChange = vi.fn();
  const input = <HTMobileInput phone={phone} onChange={onChange} />;
  const { store } = await show(input, { marketplace, actions });
  const { country } = store.getState().settings;
  const shown = ["Country code", "Area code", "Mobile number"].map((name) => field(name).value);
  expect(shown).toEqual(boxes.map((box) => (box === "+971" ? country.dialCode : box)));
  // Filling the boxes from the prop isn't an edit, so the parent hears nothing yet.
  expect(onChange).not.toHaveBeenCalled();
  // This is an Arabic nine; the expected numbers end in a Latin 9, which shows that digits are
  // converted before they are reported.
  await type("Mobile number", "٩");
  expect(onChange).toHaveBeenCalledExactlyOnceWith(changed.replace("+971", country.dialCode));
});

test("names are needed, and what is typed outlasts a record that comes late", async () => {
  const closeOverlay = vi.fn();
  const { store, server } = await show(<HTEditProfile closeOverlay={closeOverlay} />, {
    marketplace,
    actions,
  });
  // Blanks alone count as no name: the error appears and Save is disabled.
  await type("First name", "  ");
  screen.getByText("This field is required");
  expect(screen.getByRole<HTMLButtonElement>("button", { name: "Save" }).disabled).toBe(true);
  // The space at the end is meant to stay, as the body below contains "Lily " just as it was
  // typed.
  await type("First name", "Lily ");
  await act(
    async () => void store.dispatch(CustomerActions.signInSuccess({ ...customer, lastName: "Saad" })),
  );
  await press("Save");
  // The typed first name survives the late record, while the untouched last name follows it from
  // Haddad to Saad.
  expect(server.bodies).toContainEqual({ firstName: "Lily ", lastName: "Saad", languageCode: "en" });
  expect(closeOverlay).toHaveBeenCalledOnce();
});

test("a name that nobody knows or has typed isn't sent", async () => {
  const { server } = await show(<HTEditProfile />, { marketplace });
  await type("First name", "Lily");
  await press("Save");
  const sent = server.bodies.find((body) => body && "languageCode" in (body as object));
  // JSON drops keys that hold undefined, so this compares what would really be sent: no lastName
  // at all, rather than an empty one.
  expect(JSON.parse(JSON.stringify(sent))).toEqual({ firstName: "Lily", languageCode: "en" });
});

test("a name that the server refuses is told on the profile", async () => {
  const { navigator, store } = await showScreen(
    HTProfileScreen,
    {},
    {
      marketplace,
      actions,
      answers: { "customer-v1/customer": new Refused("Not a name") },
    },
  );
  // Dispatched straight to the store, with no editor open, as if the sheet had already closed.
  await act(async () => void store.dispatch(CustomerActions.updateCustomer("?", "", "en")));
  await settle();
  expect(navigator.showOverlay).toHaveBeenCalledOnce();
  // The message is cleared once it has been shown, so the same refusal isn't told twice.
  expect(store.getState().customer.message).toBe("");
});

test("whoever is quick gets from the profile to another number", async () => {
  const { navigator } = await showScreen(HTProfileScreen, {}, { marketplace, actions });
  await press("Change your mobile number");
  // The fake navigator only records the overlay, so the test takes its content from the call and
  // renders that itself, with the same navigator.
  const [{ passProps }] = navigator.showOverlay.mock.calls[0] as never as [
    { passProps: { renderContent: (close: () => void) => ReactElement } },
  ];
  await show(
    passProps.renderContent(() => undefined),
    { marketplace, actions, navigator },
  );
  await press("Send me a code");
  // The second press comes straight after the first and must not push a second screen.
  await press("Send me a code");
  expect(navigator.push).toHaveBeenCalledExactlyOnceWith(
    expect.objectContaining({ screen: "zarn.HTVerifyNumberScreen" }),
  );
});

const verify = "phone/verify";
/**
 * Opens the screen for one fixed number; the tests differ only in what the server answers.
 */
const openVerification = (answers: Record<string, unknown>) =>
  showScreen(HTVerifyNumberScreen, { phoneNumber: "971-50-1" } as never, { marketplace, actions, answers });
/**
 * Puts the whole code into the first box at once, as pasting does, and the field spreads it over
 * the others.
 */
const enter = (code: string) =>
  act(async () => void fireEvent.change(field("Digit 1 of 4"), { target: { value: code } }));

test("the last digit sends the code, and the profile follows with the new record", async () => {
  const slow = later();
  const { server, navigator, store } = await openVerification({
    [verify]: { data: { remaining_attempts: 2 } },
  });
  // Nothing has been pressed yet: opening the screen sent this request.
  expect(server.bodies).toEqual([{ phone: "971-50-1" }]);
  screen.getByText(/attempts left/);
  await press("Request OTP again");
  await press("Verify");
  // The second body comes from asking for the code again.
  expect(server.bodies).toEqual([{ phone: "971-50-1" }, { phone: "971-50-1" }]);

  // Answers can be swapped while the screen is open, so the same endpoint first refuses a code and
  // then accepts one.
  server.replies[verify] = new Refused("No");
  await enter("1111");
  await screen.findByText("Invalid code");
  server.replies[verify] = {};
  // Holds the customer's record back, to show that an accepted code alone doesn't leave the
  // screen.
  server.replies["customer/get"] = slow.reply;
  await enter("2222");
  await settle();
  expect(server.bodies).toContainEqual({ phone: "971-50-1", code: "2222" });
  // The code is accepted by now, but the profile would still show the old number.
  expect(navigator.push).not.toHaveBeenCalled();
  slow.answer({ ...customer, primaryPhoneNumber: "971-50-1" });
  await settle();
  expect(navigator.push).toHaveBeenCalledExactlyOnceWith({ screen: "zarn.HTProfileScreen" });
  expect(store.getState().customer.primaryPhoneNumber).toBe("971-50-1");
});

// Each row gives the answer to the first request, the text expected right before the Verify
// button, and how often a screen is pushed.
test.each<[string, unknown, string, number]>([
  ["no code can be asked for", { data: { remaining_attempts: "0" } }, "You have 0 attempts left", 0],
  ["none went out", new Refused("?", 500), "Too many attempts, please try again later", 0],
  ["nobody says how many there are", {}, "", 0],
  ["the number is known to be theirs", { isPhoneVerified: true }, "", 1],
])("where %s, that is what shows", async (_, answer, text, opened) => {
  const { navigator, container } = await openVerification({
    [verify]: answer,
    "customer/get": customer,
  });
  await settle();
  expect(container.textContent).toContain(`${text}Verify`);
  // No row yields a number above 0, so the link for another code is missing in all of them.
  expect(screen.queryByText("Request OTP again")).toBeNull();
  expect(navigator.push).toHaveBeenCalledTimes(opened);
});

// Each row gives the list of verified phones, the text that should follow from it, and the number
// of pushes. Only digits are compared, so "+971-50-1" matches "971-50-1".
test.each<[string, unknown, string, number]>([
  ["and the number is known, the profile follows", { data: ["+971-50-1"] }, "", 1],
  ["and it isn't, the code was wrong", { data: ["+971-50-2"] }, "Invalid code", 0],
  ["and nobody can say more, that is what shows", silence, "try again.", 0],
])("where the answer to a code is lost %s", async (_, phones, text, opened) => {
  const { server, navigator, container } = await openVerification({
    [verify]: { data: { remaining_attempts: 2 } },
    "customer/phones": phones,
    "customer/get": customer,
  });
  // The server falls silent only now, because the first request had to succeed. With no refusal to
  // go by, the hook looks the number up among the verified ones.
  server.replies[verify] = silence;
  await enter("1111");
  await settle();
  expect(navigator.push).toHaveBeenCalledTimes(opened);
  expect(container.textContent).toContain(`${text}Didn’t receive`);
});

test("who has left the screen isn't taken to the profile", async () => {
  const slow = later();
  const navigator = fakeNavigator();
  const { unmount } = await showScreen(HTVerifyNumberScreen, { phoneNumber: "971-50-1" } as never, {
    marketplace,
    actions,
    navigator,
    answers: { [verify]: slow.reply, "customer/get": customer },
  });
  // Leaves while the first request is still under way. Its answer says that the number is proved,
  // which would otherwise open the profile.
  unmount();
  slow.answer({ isPhoneVerified: true });
  await settle();
  expect(navigator.push).not.toHaveBeenCalled();
});
