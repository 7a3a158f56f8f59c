/*
 * Renders the preferences and shipping methods against the real reducer and texts, with a fake
 * platform and navigator, and checks what is shown and what a tap sets off. Elements are found by
 * role and accessible name, so the tests also hold the accessibility labels in place. A shared
 * helper builds a fresh store for each rendering and puts the settings in before anything is
 * drawn.
 */
import { fireEvent, render, screen } from "@testing-library/react";
import { Provider } from "react-redux";
import { legacy_createStore } from "redux";
import { afterEach, beforeEach, expect, onTestFinished, test, vi } from "vitest";
import { providePlatform } from "../../../platform";
import { fakeNavigator } from "../../../shell/testing/fakeNavigator";
import { fakePlatform } from "../../../shell/testing/fakes";
import { AnalyticsZAT } from "../../analytics/AnalyticsZAT";
import { rootReducer } from "../../app/configureStore";
import { texts } from "../../app/texts";
import { I18n } from "../../i18n/I18n";
import { SettingsActions } from "../../marketplace/settings";
import type { ShippingPreferenceGroups } from "../CheckoutData";
import { ShippingMethod } from "../ShippingMethod";
import { ShippingPreferences } from "./ShippingPreferences";

beforeEach(() => {
  // The component takes its animation view from the platform while rendering, so this has to be in
  // place first.
  providePlatform(fakePlatform());
  I18n.configure(...texts);
});
// Undoes the spy on AnalyticsZAT, which would otherwise stay in place for later tests.
afterEach(() => vi.restoreAllMocks());

/**
 * Renders the preferences in a store of their own and returns the spies along with the visible
 * text. Loyalty is left as the reducer starts it.
 */
function show(preferences: ShippingPreferenceGroups, isPassOn = true) {
  const store = legacy_createStore(rootReducer);
  const abTests = { zarn_pass: { config: { enabled: isPassOn } } };
  // Dispatched before render, so the first drawing already knows the pass setting and the currency
  // that prices are written in.
  store.dispatch(
    SettingsActions.getSettingsSuccess({ ab_tests: abTests, country: { currency_name: "AED" } }),
  );
  const navigator = fakeNavigator();
  const onChange = vi.fn();
  const { container } = render(
    <Provider store={store}>
      <ShippingPreferences preferences={preferences} onChange={onChange} navigator={navigator} />
    </Provider>,
  );
  // Non-breaking spaces become plain ones, so that expected texts such as "+AED 15.00" can be
  // typed normally.
  return { navigator, onChange, text: container.textContent?.replaceAll("\u00a0", " ") ?? "" };
}

const vip = { code: "vip", name: "With Zarn One", status: "available", description: "Perks" } as const;
const today = { code: "SAME_DAY_DELIVERY", name: "Today", price: 15, status: "available" } as const;
const door = { code: "DD", name: "At the door", status: "active", description: "We ring" } as const;
const title = "How should it come?";

// The door row ends without a price because its code is DD and it has no amount. A group named
// "gifts" isn't read, so not even the title appears.
test.each<[string, ShippingPreferenceGroups, boolean, string]>([
  [
    "each with its price",
    { shipping: [today], delivery: [door] },
    true,
    `${title}Today+AED 15.00At the door`,
  ],
  ["nothing of groups that it doesn't know", { gifts: [door] }, true, ""],
  [
    "no membership while the shop is silent about it",
    { vip: [vip], delivery: [door] },
    false,
    `${title}At the door`,
  ],
])("shows %s", (_, groups, isPassOn, text) => {
  expect(show(groups, isPassOn).text).toBe(text);
});

test("a tap hands over the preference as it is; the membership's opens its plans", () => {
  const { navigator, onChange } = show({
    vip: [vip],
    shipping: [today, { ...today, code: "never", name: "Never", status: "disabled" }],
  });
  // Disabled, so this click must not reach onChange; the single call expected below proves it.
  fireEvent.click(screen.getByRole("radio", { name: /Never/ }));
  fireEvent.click(screen.getByRole("radio", { name: /Today/ }));
  // The lookahead skips the info button, whose name goes on with a colon: "With Zarn One: Learn
  // more".
  fireEvent.click(screen.getByRole("button", { name: /^With Zarn One(?!:)/ }));
  expect(onChange).toHaveBeenCalledExactlyOnceWith(today);
  expect(navigator.showModal).toHaveBeenCalledExactlyOnceWith(
    expect.objectContaining({ screen: "zarn.VIPChangePlanScreen" }),
  );
});

test("explains a preference, and the membership's on a sheet of its own that can come back", () => {
  // Only Date is faked. The clock then stands still between clicks, which makes the two quick taps
  // below fall at the same moment.
  vi.useFakeTimers({ toFake: ["Date"] });
  onTestFinished(() => void vi.useRealTimers());
  const track = vi.spyOn(AnalyticsZAT, "track").mockReturnValue(undefined);
  const { navigator } = show({ vip: [vip], delivery: [door] });
  // Two taps at once must open one overlay, as pressInfo asks mayOpen first.
  for (const _finger of [1, 2])
    fireEvent.click(screen.getByRole("button", { name: "At the door: Learn more" }));
  expect(navigator.showOverlay).toHaveBeenCalledExactlyOnceWith({
    screen: "zarn.LearnMoreScreen",
    passProps: expect.objectContaining({
      title: "At the door",
      textContent: "We ring",
      price: 0,
      code: "DD",
    }),
  });
  // Moves the clock on so that mayOpen lets the next tap through.
  vi.advanceTimersByTime(1000);
  fireEvent.click(screen.getByRole("button", { name: "With Zarn One: Learn more" }));
  const [request] = navigator.showOverlay.mock.lastCall ?? [];
  const { passProps } = request as { passProps: { title: string; reopenCallback: () => void } };
  // Calls explain directly, past mayOpen, so the sheet can come back although no time has gone by
  // since the tap.
  passProps.reopenCallback();
  expect(navigator.showOverlay.mock.lastCall?.[0]).toMatchObject({
    screen: "zarn.VIPLearnMoreScreen",
    passProps: { title: "With Zarn One" },
  });
  // The store holds no loyalty data, which gives zeros and a blank plan code.
  expect(track.mock.lastCall).toEqual([
    "checkout_preference_zarnone",
    { is_loyalty: 0, plan_code: "", is_trial: 0 },
  ]);
});

test("a tap on the chosen shipping method takes the choice back", () => {
  const onChange = vi.fn();
  const options = ["slow", "fast"].map((code) => ({ code, name: code }));
  render(
    <Provider store={legacy_createStore(rootReducer)}>
      <ShippingMethod validShippingMethods={options} shippingMethod="slow" onChange={onChange} />
    </Provider>,
  );
  fireEvent.click(screen.getByRole("radio", { name: /slow/ }));
  fireEvent.click(screen.getByRole("radio", { name: /fast/ }));
  // The second tap reports "fast" even though "slow" was just taken back: the component keeps no
  // choice itself, and the prop is still "slow".
  expect(onChange.mock.calls).toEqual([[undefined], ["fast"]]);
});
