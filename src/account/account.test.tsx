/*
 * Renders account screens against a fake server, platform and navigator, and checks what a
 * customer sees, which screens are asked for and what is sent. Before each test the fakes and the
 * store are built anew and a customer is signed in, so a guest is reached by signing out. Most
 * tests press something, wait for the answer to show, and then read the calls the fakes recorded.
 * Double presses and refusals recur, because a request must go out once and a screen must stay
 * usable after a failure.
 */
import { act, fireEvent, render, screen, waitFor } from "@testing-library/react";
import type { ReactElement } from "react";
import { Alert } from "react-native";
import { Provider } from "react-redux";
import { beforeEach, describe, expect, onTestFinished, test, vi } from "vitest";
import { providePlatform } from "../../platform";
import { fakeNavigator } from "../../shell/testing/fakeNavigator";
import { fakeServer, later, Refused, silence } from "../../shell/testing/fakeServer";
import { fakePlatform } from "../../shell/testing/fakes";
import { AnalyticsZAT } from "../analytics/AnalyticsZAT";
import { configureStore } from "../app/configureStore";
import { texts } from "../app/texts";
import { I18n } from "../i18n/I18n";
import { Marketplace } from "../marketplace/Marketplace";
import type { MarketplaceKey } from "../marketplace/MarketplaceContext";
import type { OpenRequest } from "../navigation/ScreenNavigator";
import { appStore } from "../store/appStore";
import { AccountDeletionScreen } from "./AccountDeletionScreen/AccountDeletionScreen";
import { AccountScreen } from "./AccountScreen/AccountScreen";
import { MyAccountMenu } from "./AccountScreen/MyAccountMenu";
import { helpCentreAddress } from "./AccountScreen/openHelp";
import { CustomerActions } from "./CustomerActions";
import { nationalityRows } from "./PersonalizedExperienceNationalityListingScreen/nationalityRows";
import { PreferencesScreen } from "./PreferencesScreen/PreferencesScreen";
import { ProfileEditScreenV2 } from "./ProfileEditScreenV2/ProfileEditScreenV2";
import ProfileScreen from "./ProfileScreen";

const layla = { id: "C7", email: "layla@mail.example", firstName: "Layla" };
let navigator: ReturnType<typeof fakeNavigator>;
let platform: ReturnType<typeof fakePlatform>;

// Clears old calls first and then renews the state shared between tests. The store has to be set
// before the sign-in is dispatched to it. A test that needs answers calls `fakeServer` again with
// its own.
beforeEach(() => {
  vi.clearAllMocks();
  vi.spyOn(AnalyticsZAT, "track").mockImplementation(() => undefined);
  vi.spyOn(AnalyticsZAT, "trackPage").mockImplementation(() => undefined);
  vi.spyOn(Alert, "alert").mockImplementation(() => undefined);
  platform = fakePlatform();
  providePlatform(platform);
  I18n.configure(...texts);
  Marketplace.connect({ rerender: vi.fn(), fastSwitch: vi.fn(), track: vi.fn() });
  navigator = fakeNavigator();
  fakeServer({});
  appStore.set(configureStore());
  appStore.dispatch(CustomerActions.signInSuccess(layla));
});

/**
 * The screen gets the same store that `appStore` holds, so a dispatch made by a test outside React
 * reaches what is rendered.
 */
const show = (element: ReactElement) => {
  const store = appStore.get();
  if (store) render(<Provider store={store}>{element}</Provider>);
};
const props = () => ({ componentId: "screen", navigator });
/**
 * `getByRole` throws when no element or more than one matches, so each press also checks that the
 * name is there and unique.
 */
const press = (name: string | RegExp, role = "button") => fireEvent.click(screen.getByRole(role, { name }));
/**
 * Gives the screen names in the order they were asked for, so comparing the whole list also
 * catches an extra opening.
 */
const opened = (how: "push" | "showModal" | "showOverlay") =>
  vi.mocked(navigator[how]).mock.calls.map(([request]) => (request as OpenRequest).screen);

describe("the account tab", () => {
  test("greets a customer by name and leads to what is theirs; a guest is led in", async () => {
    // Only the date is faked; real timers keep running, and the clock moves just when the test
    // moves it.
    vi.useFakeTimers({ toFake: ["Date"] });
    onTestFinished(() => void vi.useRealTimers());
    show(<AccountScreen {...props()} />);
    for (const name of [/^Hello Layla/, "Orders", "Addresses"]) {
      // Both presses fall on the same instant and must open one screen. The second that passes
      // afterwards keeps the next entry from being taken for a repeated press.
      for (const _finger of [1, 2]) press(name);
      vi.advanceTimersByTime(1000);
    }
    expect(opened("push")).toEqual(["zarn.ProfileEditScreenV2", "zarn.OrdersV2Screen"]);
    expect(opened("showModal")).toEqual(["zarn.AddressSelectScreen"]);
    // The same mounted screen has to turn into the guest's when the store changes, without being
    // rendered again by the test.
    act(() => void appStore.dispatch(CustomerActions.signOutSuccess()));
    expect(screen.queryByText("My account")).toBeNull();
    press("Sign in");
    expect(opened("showModal")).toContain("zarn.SignInScreen");
  });

  // Each row gives the shop, its entries in order and the address screen it opens. `isFirst`
  // switches the second daily version off, which only the daily row asks for.
  test.each<[MarketplaceKey, string[], addresses: string, isFirst?: boolean]>([
    ["zarn", ["QR code", "Wishlist", "Addresses", "Payment", "Warranty claims"], "zarn.AddressSelectScreen"],
    ["food", ["Addresses", "Payment"], "zarn.AddressSelectScreen"],
    [
      "daily",
      ["Subscriptions", "This week's deliveries", "Addresses", "Payment", "Complaints and returns"],
      "zarn.DailyAddressSelectScreen",
      true,
    ],
  ])("leads in %s to what this shop keeps", (key, names, addresses, isFirst = false) => {
    Marketplace._selectedMarketplace = key;
    Marketplace._isDailyV2 = !isFirst;
    // These are static fields that outlive a test, so they are put back even when an assertion
    // fails.
    onTestFinished(() => {
      Marketplace._selectedMarketplace = undefined;
      Marketplace._isDailyV2 = true;
    });
    show(<MyAccountMenu navigator={navigator} />);
    expect(screen.getAllByRole("button").map((row) => row.textContent)).toEqual(names);
    press("Addresses");
    expect(opened("showModal")).toEqual([addresses]);
  });

  test("a refused sign-out says why and can be tried again", async () => {
    fakeServer({ "auth/sign-out": new Refused("Not now") });
    show(<AccountScreen {...props()} />);
    press("Sign out");
    await waitFor(() => expect(Alert.alert).toHaveBeenCalledWith(expect.anything(), "Not now"));
    // The button must not stay busy after the refusal, or the sign-out could not be tried again.
    expect(screen.getByRole("button", { name: "Sign out" }).getAttribute("aria-busy")).toBeNull();
  });

  // The language part depends on the country too: English ends in `en-us` for Egypt but in `en`
  // for the Emirates.
  test.each([
    ["EG", "ar-eg", /^https:\/\/zarn-egypt.*\/hc\/ar$/],
    ["EG", "en-eg", /^https:\/\/zarn-egypt.*\/hc\/en-us$/],
    ["AE", "en-ae", /^https:\/\/help.*\/hc\/en$/],
  ])("help for %s in %s", (country, locale, address) => {
    expect(helpCentreAddress(country, locale)).toMatch(address);
  });
});

describe("the profile", () => {
  const countries = [
    { name: "Egypt", countryCode: "EG" },
    { name: "Oman", countryCode: "OM" },
  ];

  // The two buttons are different but lead to the same form, so the second press must be dropped
  // although its name is another.
  test("two fingers on what can be changed open one form", () => {
    show(<ProfileScreen {...props()} />);
    press("Edit your information");
    press("Add a phone number");
    expect(opened("showModal")).toEqual(["zarn.ProfileEditScreen"]);
  });

  test.each<[MarketplaceKey, number]>([
    ["zarn", 2],
    ["zarninstant", 1],
  ])(
    "a new number is there in %s, and what can't be loaded after it is said %i times",
    async (key, times) => {
      Marketplace._selectedMarketplace = key;
      onTestFinished(() => {
        Marketplace._selectedMarketplace = undefined;
      });
      show(<ProfileScreen {...props()} />);
      press("Add a phone number");
      // Installed after the form is opened, so that only the loading that follows the verified
      // number goes unanswered.
      const server = fakeServer({ "customer/get": silence, whoami: silence });
      const [request] = vi.mocked(navigator.showModal).mock.lastCall ?? [];
      // Plays the part of the form, which is never rendered: the callback is taken from the props
      // of the last modal asked for.
      act(() => (request as { passProps: { onVerify: () => void } }).passProps.onVerify());
      await waitFor(() => expect(Alert.alert).toHaveBeenCalledTimes(times));
      // A second message is expected exactly where a second request is made, so the count of 2
      // also tells that `whoami` was asked.
      expect(server.asked.some((path) => path.includes("whoami"))).toBe(times > 1);
    },
  );

  test("who never had a last name saves without one; what was saved stays in the form", async () => {
    const server = fakeServer({
      "nationality-countries": { countries },
      "customer/update": { ...layla, firstName: "Lulu" },
    });
    show(<ProfileEditScreenV2 {...props()} />);
    fireEvent.change(await screen.findByLabelText("First name"), { target: { value: "Lulu" } });
    press("Save");
    // Pressed again before the first save is answered; the count below proves that one update went
    // out.
    press("Save");
    await screen.findByText("Your profile is saved.");
    expect(server.asked.filter((path) => path.endsWith("customer/update"))).toHaveLength(1);
    // The customer of these tests has no last name, and the form has to send null for it rather
    // than refuse to save.
    expect(server.bodies.at(-1)).toMatchObject({ firstName: "Lulu", lastName: null, languageCode: null });
    // The new name comes from the server's answer, which replaces what the store held.
    expect(appStore.getState()?.customer.firstName).toBe("Lulu");
  });

  // An empty search lists the frequent countries first and then all of them, so Oman stands there
  // twice. A search gives one list without regard to case, and one that finds nothing leaves no
  // header behind.
  test.each([
    ["", ["nationality_frequently_selected", "Oman", "other_nationalities", "Egypt", "Oman"]],
    ["EGY", ["nationality_search_results", "Egypt"]],
    ["x", []],
  ])("nationalities for %j", (search, rows) => {
    const list = { frequentlyUsed: countries.slice(1), countries };
    expect(nationalityRows(list, search).map(({ header, country }) => header ?? country?.name)).toEqual(rows);
  });
});

test("an account goes only with a reason and an agreement, and once", async () => {
  // Holds the answer back until the test gives it, so both presses on the button fall while the
  // request is still open.
  const answer = later();
  const reason = { reasonCode: "unused", name: "I don't use it" };
  // The null among the reasons checks that a gap in the server's list does not break the screen.
  const server = fakeServer({
    "deactivation-config": { data: { accountDeactivationReasons: [null, reason] } },
    "account/deactivate": answer.reply,
  });
  show(<AccountDeletionScreen {...props()} />);
  const confirm = await screen.findByRole("button", { name: "DELETE MY ACCOUNT" });
  press(/agree/, "checkbox");
  // The agreement alone is not enough; the button stays disabled until a reason is chosen as well.
  expect(confirm.getAttribute("aria-disabled")).toBe("true");
  press(/Why are you leaving/);
  const [overlay] = vi.mocked(navigator.showOverlay).mock.calls[0] as [OpenRequest];
  const { onSelect } = overlay.passProps as { onSelect: (chosen: typeof reason) => void };
  // The overlay is not rendered either, so the choice is made through the callback it was handed.
  act(() => onSelect(reason));
  fireEvent.click(confirm);
  fireEvent.click(confirm);
  answer.answer(new Refused("You have an open order"));
  await waitFor(() => expect(Alert.alert).toHaveBeenCalledWith(expect.anything(), "You have an open order"));
  expect(server.asked.filter((path) => path.endsWith("deactivate"))).toHaveLength(1);
  // After the refusal the button is enabled again, with the reason and the agreement still in
  // place.
  expect(confirm.getAttribute("aria-disabled")).toBeNull();
});

test("a refused preference falls back, and tells nobody of a change", async () => {
  const options = [
    { code: "credits", name: "Credits" },
    { code: "card", name: "Card" },
  ];
  const refund = { code: "refund", type: "single", name: "Refunds", selected: ["credits"], options };
  const server = fakeServer({ preferences: { data: [refund] } });
  const onChange = vi.fn();
  show(<PreferencesScreen {...props()} onChange={onChange} />);
  const card = await screen.findByRole("radio", { name: "Card" });
  // The replies are changed after the screen has loaded, so the list arrives and only the saving
  // is refused.
  server.replies.preferences = new Refused("Not now");
  fireEvent.click(card);
  await waitFor(() => expect(Alert.alert).toHaveBeenCalledWith(expect.anything(), "Not now"));
  // The card was not selected before, so falling back means it is unchecked again, and the
  // listener has heard nothing.
  expect([card.getAttribute("aria-checked"), onChange.mock.calls.length]).toEqual(["false", 0]);
  server.replies.preferences = {};
  // The option is disabled while a save is under way; a click before it is released would not
  // count as a second try.
  await waitFor(() => expect(card.getAttribute("aria-disabled")).toBeNull());
  fireEvent.click(card);
  await waitFor(() => expect(onChange).toHaveBeenCalledOnce());
  // A single choice is still sent as a list, under the code of its preference.
  expect(server.bodies.at(-1)).toEqual({ data: { refund: ["card"] } });
});
