/*
 * Tests the switcher row and the button back to the main shop, with analytics and switching
 * replaced by spies. show puts the offered experiences into a new store and renders the row within
 * a given marketplace context; press then clicks a button by its spoken name. The selected
 * marketplace is a static field that outlives a test, so beforeEach sets it back.
 */
import { act, render, screen } from "@testing-library/react";
import { Linking } from "react-native";
import { Provider } from "react-redux";
import { beforeEach, expect, test, vi } from "vitest";
import { providePlatform } from "../../../platform";
import { fakePlatform } from "../../../shell/testing/fakes";
import { Analytics } from "../../analytics/Analytics";
import { AnalyticsZAT } from "../../analytics/AnalyticsZAT";
import { configureStore } from "../../app/configureStore";
import { Marketplace } from "../../marketplace/Marketplace";
import type { MarketplaceContext } from "../../marketplace/MarketplaceContext";
import type { ExperienceSwitcherConfig } from "../../marketplace/WhoamiData";
import { WhoamiActions } from "../../marketplace/whoami";
import { MoveToZarnButton } from "../MoveToZarnButton";
import { ExperienceSwitcher } from ".";

const switchTo = vi.spyOn(Marketplace, "switchToMarketplace");
const touch = vi.spyOn(Analytics, "trackTouch").mockImplementation(() => undefined);
const track = vi.spyOn(AnalyticsZAT, "track").mockImplementation(() => undefined);

beforeEach(() => {
  providePlatform(fakePlatform());
  // The reset also drops a rejection that a test queued and didn't use up; the resolved answer has
  // to be set again after it.
  switchTo.mockReset().mockResolvedValue(undefined);
  touch.mockClear();
  Marketplace._selectedMarketplace = "zarn";
});

/**
 * The keys of offered become the names of the experiences. The context is that of the surrounding
 * screens, which is apart from the selected marketplace.
 */
function show(
  offered: Record<string, ExperienceSwitcherConfig>,
  context: MarketplaceContext = Marketplace.zarnContext,
) {
  const store = configureStore();
  const experiences = Object.entries(offered).map(([name, switcherConfig]) => ({
    name,
    config: {},
    switcherConfig,
  }));
  store.dispatch(WhoamiActions.getWhoamiSuccess({ experiences }));
  render(
    <Provider store={store}>
      <Marketplace.context.Provider value={context}>
        <ExperienceSwitcher expandedSwitcher />
      </Marketplace.context.Provider>
    </Provider>,
  );
}

const offered = {
  zarn: { name: "Zarn", code: "z" },
  food: { name: "Food", code: "f", subtext: "Restaurants" },
  money: { name: "Money", code: "m" },
};
/**
 * The async act lets promises started by the click settle before the test goes on.
 */
const press = (name: string | RegExp) => act(async () => screen.getByRole("button", { name }).click());

test("a press is tracked and switches; the active marketplace does neither", async () => {
  show(offered);
  // Zarn is the active entry, so its button is found but disabled.
  await press("Zarn");
  expect(touch).not.toHaveBeenCalled();
  // The button has no label of its own, so its name is the title and the subtext run together,
  // with or without a space.
  await press(/^Food ?Restaurants$/);
  // The label is the experience's name, whereas the other tracker gets its code.
  expect(touch).toHaveBeenCalledWith({ eventAction: "touch_switcher", eventLabel: "food" });
  expect(track).toHaveBeenCalledWith("touch_switcher", { code: "f" });
  expect(switchTo).toHaveBeenCalledWith("food", undefined, { type: "switcher" });
});

test("an entry for another app opens it, or its store page, and never switches", async () => {
  // The first address fails as if the app weren't installed, and the next one, the store page,
  // opens.
  const openURL = vi.spyOn(Linking, "openURL").mockRejectedValueOnce(new Error("not installed"));
  openURL.mockResolvedValueOnce(undefined);
  const entry = {
    name: "Rides",
    isExternal: true,
    iosAppUrl: "rides://",
    appStoreUrl: "https://store.example",
  };
  show({ ...offered, velmar: entry });
  await press("Rides");
  expect(openURL.mock.calls).toEqual([["rides://"], ["https://store.example"]]);
  expect(switchTo).not.toHaveBeenCalled();
});

test("a marketplace that can't be entered leaves the row as it was", async () => {
  // Rejects the first switch alone; the second press falls back to the answer from beforeEach.
  switchTo.mockRejectedValueOnce(new Error("Unsupported marketplace: (velmar)"));
  show({ ...offered, velmar: { name: "Velmar" } });
  await press("Velmar");
  await press("Money");
  // The second call shows that the row still takes presses after the failure.
  expect(switchTo).toHaveBeenCalledTimes(2);
});

test.each([
  ["zarn", "main", Marketplace.zarnContext, "z"],
  ["money", "Money", Marketplace.moneyContext, "m"],
  ["money", "main", Marketplace.zarnContext, undefined],
] as const)(
  "while %s is selected, the %s screens show their own marketplace as active",
  (selected, _, context, code) => {
    // Set apart from the context, to show that the latter decides. In the last row Money is
    // selected, yet the main screens mark no entry as active.
    Marketplace._selectedMarketplace = selected;
    show(offered, context);
    // Without a code both sides are undefined: no active button is found, and none is expected.
    expect(screen.queryByTestId(/switcher_button_active/)?.dataset.testid).toBe(
      code && `switcher_button_active_${code}`,
    );
  },
);

test("the way back to the main shop asks for fresh data, and is not there in the main shop", async () => {
  const { rerender } = render(<MoveToZarnButton />);
  expect(screen.queryByRole("button")).toBeNull();
  // A plain static field, so changing it renders nothing by itself; hence the rerender.
  Marketplace._selectedMarketplace = "food";
  rerender(<MoveToZarnButton style={{}} />);
  await press("move_to_zarn");
  // The main shop is entered with loadWhoami, which the switches from the row above don't pass.
  expect(switchTo).toHaveBeenCalledWith("zarn", {
    loadWhoami: true,
    homeScreenProps: { skipHeaderNudge: true },
  });
});
