/*
 * Runs the account screen and its header against a fake server, navigator and phone, and checks
 * what a customer sees and where each press leads. Most tests put a customer into the store
 * through an action, press a row by its visible name and then look at the navigator, the bodies
 * sent to the server or the chat. The texts are matched literally, so a change of wording in the
 * marketplace's texts can fail a test here.
 */
import { fireEvent, screen } from "@testing-library/react";
import { Alert, Linking } from "react-native";
import { beforeEach, expect, test, vi } from "vitest";
import { fakeNavigator } from "../../../shell/testing/fakeNavigator";
import { Refused } from "../../../shell/testing/fakeServer";
import { press, settle, show, showScreen } from "../../../shell/testing/showScreen";
import { CustomerActions } from "../../../src/account/CustomerActions";
import { I18n } from "../../../src/i18n/I18n";
import { HTAccountHeader, type HTAccountHeaderProps } from "./HTAccountHeader";
import HTAccountScreen from "./HTAccountScreen";

const marketplace = "rerududire";
const customer = { id: 1, firstName: "Layla", lastName: "Haddad", email: "layla@mail.example" };
const layla = CustomerActions.signInSuccess({ ...customer, languageCode: "en" });
/**
 * The language is never really changed, only the call is recorded. The spy is shared by all the
 * tests, so it is cleared before each one; otherwise "exactly once" would count earlier presses
 * too.
 */
const setLanguage = vi.spyOn(I18n, "setLanguage").mockResolvedValue(undefined);
beforeEach(() => void setLanguage.mockClear());

test.each([
  ["Sign Up", "the cover", "zarn.SignInScreen"],
  ["Sign in", "the cover", "zarn.SingleLoginSignUpScreen"],
  ["Sign in", "the foot", "zarn.SingleLoginSignUpScreen"],
])("a guest sees the settings alone, and finds the way in: %s in %s", async (name, place, opened) => {
  const actions = [CustomerActions.signOutSuccess()];
  const { navigator } = await showScreen(HTAccountScreen, {}, { marketplace, actions });
  // The whole list is compared, so a guest who saw "My account" or "Support" as well would fail
  // this.
  expect(screen.getAllByRole("heading").map(({ textContent }) => textContent)).toEqual([
    "Nice to meet you!",
    "Settings",
  ]);
  // "Sign in" stands both in the cover and in the foot. The cover comes first, so index 0 is its
  // button and -1 is the one in the foot.
  const ways = screen.getAllByRole("button", { name });
  fireEvent.click(ways.at(place === "the foot" ? -1 : 0) as HTMLElement);
  expect(navigator.showModal).toHaveBeenCalledExactlyOnceWith({ screen: opened });
});

const cards = (list: unknown) => ({ cardtokens: list, "subscription/list": { data: [] } });
const book = (data: unknown) => ({ "addresses/v2": data });

// A refused load must open the same screen as a filled list, since only a known empty list leads
// to the empty screen.
test.each([
  ["Addresses", "without one", book({ data: [] }), "zarn.HTEmptyAddressScreen"],
  ["Addresses", "with one", book({ data: [{ id: 1 }] }), "zarn.AddressesScreen"],
  ["Addresses", "that didn't load", book(new Refused("No", 500)), "zarn.AddressesScreen"],
  ["Payment methods", "without a card", cards([]), "zarn.HTEmptyPaymentMethodScreen"],
  ["Payment methods", "with a card", cards([{ id_token: 1 }]), "zarn.PaymentCardsScreen"],
  ["Payment methods", "that didn't load", cards(new Refused("No", 500)), "zarn.PaymentCardsScreen"],
])("%s %s", async (row, _, answers, opened) => {
  const surroundings = { marketplace, answers, actions: [layla] } as const;
  const { navigator } = await showScreen(HTAccountScreen, {}, surroundings);
  // The answers have to arrive before the press. Until then the rows lead to the ordinary screens,
  // and the cases without an address or a card would fail.
  await settle();
  await press(row);
  expect(navigator.push).toHaveBeenCalledExactlyOnceWith({ screen: opened });
});

test("a card that was saved elsewhere is looked for when the tab is seen again", async () => {
  const { navigator, server } = await showScreen(
    HTAccountScreen,
    {},
    { marketplace, answers: cards([]), actions: [layla] },
  );
  // The card appears on the server only after the first load found none. Coming back into view
  // makes the screen ask again, and the row then leads to the card list.
  server.replies.cardtokens = [{ id_token: 1 }];
  navigator.disappear();
  navigator.appear();
  await settle();
  await press("Payment methods");
  expect(navigator.push).toHaveBeenCalledWith({ screen: "zarn.PaymentCardsScreen" });
});

test.each([
  ["en-ae", "en", "العربية", "ar"],
  ["ar-ae", "ar", "English", "en"],
  // The record may say otherwise than what the customer reads, or nothing.
  ["ar-ae", "en", "English", "en"],
  ["ar-ae", undefined, undefined, "en"],
])("in %s, with the record's %s, the language changes to %s", async (locale, languageCode, shown, sent) => {
  const actions = [CustomerActions.signInSuccess({ ...customer, languageCode })];
  const { server } = await showScreen(HTAccountScreen, {}, { marketplace, locale, actions });
  const row = await screen.findByRole("button", { name: /^(Language|اللغة)/ });
  // Without a language in the record the row has no value, so its text is the bare label.
  if (shown) expect(row.textContent).toContain(shown);
  else expect(row.textContent).toBe("اللغة");
  // What is sent follows the locale and not the record: in "ar-ae" all three cases send "en",
  // whether the record says "ar", "en" or nothing.
  await press(/^(Language|اللغة)/);
  expect(setLanguage).toHaveBeenCalledExactlyOnceWith(sent);
  expect(server.bodies).toContainEqual({ firstName: "Layla", lastName: "Haddad", languageCode: sent });
});

test("a change of the language leaves a name alone that nobody knows", async () => {
  const { server } = await showScreen(HTAccountScreen, {}, { marketplace });
  await press("Language");
  const sent = server.bodies.find((body) => body && "languageCode" in (body as object));
  // Going through JSON drops the keys that are undefined, as sending the body would. What remains
  // shows that no empty name is written over the customer's.
  expect(JSON.parse(JSON.stringify(sent))).toEqual({ languageCode: "ar" });
});

test("help is on the web, by mail and in the chat, which asks first", async () => {
  const ask = vi.spyOn(Alert, "alert").mockReturnValue(undefined);
  const openURL = vi.spyOn(Linking, "openURL").mockResolvedValue(undefined);
  const { navigator, phone, store } = await showScreen(
    HTAccountScreen,
    {},
    { marketplace, actions: [layla] },
  );
  await press("Help centre");
  expect(navigator.push).toHaveBeenCalledWith(
    expect.objectContaining({ passProps: { uri: "https://help-hastio.zarn.example" } }),
  );
  await press(/^E-mail us/);
  expect(openURL).toHaveBeenCalledWith("mailto:care@hastio.zarn.example");
  // The chat is set up before anyone presses its row, but no conversation has begun.
  expect(phone.zendeskChat.initialize).toHaveBeenCalledOnce();
  await press("Chat with us");
  expect(phone.zendeskChat.startChat).not.toHaveBeenCalled();
  // The alert is replaced by a spy, so the test presses the last of its buttons by hand. The chat
  // may start only after that.
  ask.mock.lastCall?.[2]?.at(-1)?.onPress?.();
  expect(phone.zendeskChat.startChat).toHaveBeenCalledExactlyOnceWith({
    name: "Layla Haddad",
    email: "layla@mail.example",
    phone: undefined,
    tags: ["ar", store.getState().settings.country.code, "hastio", "account_screen"],
    tagsToRemove: ["en"],
    department: "hastio_ar",
    primaryColor: "#FE5000",
  });
});

// The number is how often the navigator pops. With an `onClose` the header calls it and pops
// nothing; without one it goes back once. In the last case both the timer and the chat are asked
// for, and only the timer is shown.
test.each<[string, Partial<HTAccountHeaderProps>, string, number]>([
  ["leads back", {}, "Back", 1],
  ["closes", { onClose: vi.fn() }, "Close", 0],
  ["counts rather than chats", { showTimer: true, chatSupport: true }, "Back", 1],
])("the header %s", async (_, props, way, pops) => {
  const navigator = fakeNavigator();
  await show(<HTAccountHeader title="Order" navigator={navigator} {...props} />, { marketplace });
  await press(way);
  expect(navigator.pop).toHaveBeenCalledTimes(pops);
  if (props.onClose) expect(props.onClose).toHaveBeenCalledOnce();
  expect(screen.queryByText("Get help")).toBeNull();
  expect(screen.queryByText("00:00") !== null).toBe(props.showTimer === true);
});

test("an order's chat says which order it is", async () => {
  const ask = vi.spyOn(Alert, "alert").mockReturnValue(undefined);
  const header = <HTAccountHeader title="Order" navigator={fakeNavigator()} chatSupport orderNr="A1" />;
  const { phone } = await show(header, { marketplace });
  await press("Get help");
  ask.mock.lastCall?.[2]?.at(-1)?.onPress?.();
  // The message is the marketplace's opening text with the order number put behind it, and
  // "track_order" is one of the tags.
  expect(phone.zendeskChat.startChat).toHaveBeenCalledWith(
    expect.objectContaining({
      initialMessage: "I need help with my order A1",
      tags: expect.arrayContaining(["track_order"]),
    }),
  );
});
