/*
 * Renders the thanks and the donation picker with a real root reducer and checks their text, their
 * buttons and what they report. The show helper returns the rendered text, so an empty string
 * means that the component drew nothing.
 */
import { fireEvent, render, screen } from "@testing-library/react";
import { Provider } from "react-redux";
import { legacy_createStore } from "redux";
import { beforeEach, expect, test, vi } from "vitest";
import { providePlatform } from "../../../platform";
import { fakeNavigator } from "../../../shell/testing/fakeNavigator";
import { fakePlatform } from "../../../shell/testing/fakes";
import { rootReducer } from "../../app/configureStore";
import { texts } from "../../app/texts";
import { I18n } from "../../i18n/I18n";
import { SettingsActions } from "../../marketplace/settings";
import type { CharityData } from "../CheckoutData";
import { Donation } from "../Donation";
import { DonationThank } from "./DonationThank";

beforeEach(() => {
  // The platform and the texts are set up anew before each test, ahead of any rendering.
  providePlatform(fakePlatform());
  I18n.configure(...texts);
});

const charity = { name: "Green Palms", logo: "https://cdn.example/palm.png", message: "Thank you" };

/**
 * DonationThank reads the currency from the store, so the settings are dispatched before the
 * render. Formatted prices can hold non-breaking spaces, which become plain ones here so that
 * tests can write "AED 10 ".
 */
function show(content: React.ReactNode) {
  const store = legacy_createStore(rootReducer);
  store.dispatch(SettingsActions.getSettingsSuccess({ country: { currency_name: "AED" } }));
  const { container } = render(<Provider store={store}>{content}</Provider>);
  return container.textContent?.replaceAll("\u00a0", " ") ?? "";
}

test("thanks for whole units, and says who got them", () => {
  const navigator = fakeNavigator();
  // The trailing space matters: it shows that 10.4 is printed as 10 with no decimals after it.
  expect(show(<DonationThank charity={charity} amount={10.4} navigator={navigator} />)).toContain("AED 10 ");
  fireEvent.click(screen.getByRole("button", { name: "Learn more" }));
  // The charity's message arrives as the text of the overlay, and its name becomes part of the
  // title.
  expect(navigator.showOverlay).toHaveBeenCalledWith({
    screen: "zarn.LearnMoreScreen",
    passProps: expect.objectContaining({ title: "Donate to Green Palms", textContent: "Thank you" }),
  });
});

// The last column says whether the thanks appear. Just the missing message hides them; a charity
// without a name or a logo is still thanked for.
test.each<[string, CharityData, boolean]>([
  ["no message", { ...charity, message: "" }, false],
  ["no name", { ...charity, name: "" }, true],
  ["no picture", { ...charity, logo: undefined }, true],
])("with %s there is no more to learn", (_, incomplete, isShown) => {
  expect(show(<DonationThank charity={incomplete} amount={10} />) !== "").toBe(isShown);
  expect(screen.queryByRole("button")).toBeNull();
});

test("nobody is thanked for nothing", () => {
  expect(show(<DonationThank charity={charity} amount={0} />)).toBe("");
});

// The mock does not feed the new amount back, so 15 stays the chosen one through both taps. The
// tap on 20 therefore reports 20, and the tap on 15 reports 0. As 15 is not a usual amount, this
// also relies on it being added to the list.
test("a second tap on an amount takes the donation back", () => {
  const onChange = vi.fn();
  show(<Donation charity={charity} currentDonation={15} navigator={fakeNavigator()} onChange={onChange} />);
  fireEvent.click(screen.getByRole("radio", { name: /20/ }));
  fireEvent.click(screen.getByRole("radio", { name: /15/ }));
  expect(onChange.mock.calls).toEqual([[20], [0]]);
});
