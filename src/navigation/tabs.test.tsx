/*
 * Checks the bottom tabs of the marketplaces: first the layouts that the shells build from a
 * store's settings, then the changes that two rendered components make to tabs that already exist.
 * The layouts are flattened by `describeTabs` for comparison, while the changes are read from the
 * fake platform's `mergeOptions`. Each test gets a new platform, and the selected marketplace,
 * which is shared by the whole module, is cleared after it.
 */
import { act, render } from "@testing-library/react";
import { Provider } from "react-redux";
import { afterEach, beforeEach, describe, expect, test } from "vitest";
import { type Layout, providePlatform } from "../../platform";
import { type FakePlatform, fakePlatform } from "../../shell/testing/fakes";
import { configureStore } from "../app/configureStore";
import { firstScreens } from "../app/firstScreens";
import { Marketplace } from "../marketplace/Marketplace";
import type { MarketplaceKey } from "../marketplace/MarketplaceContext";
import { SettingsActions } from "../marketplace/settings";
import type { ExperienceConfig } from "../marketplace/WhoamiData";
import { StoreActions } from "../store/StoreActions";
import { BottomTabsCartIndicator } from "./BottomTabsCartIndicator";
import { DynamicTabButtons } from "./DynamicTabButtons";
import type { ScreenEntry } from "./screens";
import { FoodApp } from "./shells/FoodApp";
import { GroceryApp } from "./shells/GroceryApp";
import { HTApp } from "./shells/HTApp";
import { InstantApp } from "./shells/InstantApp";
import { MoneyApp } from "./shells/MoneyApp";
import { ZarnApp } from "./shells/ZarnApp";

let phone: FakePlatform;
beforeEach(() => {
  phone = fakePlatform();
  providePlatform(phone);
});
afterEach(() => {
  Marketplace._selectedMarketplace = undefined;
});

/**
 * Puts a tab's component and its button options side by side in one object. The check on the
 * layout's shape throws instead of letting a tab without a screen pass as `undefined`.
 */
const describeTabs = (tabs: Layout[]) =>
  tabs.map((tab) => {
    const root = "stack" in tab ? tab.stack.children[0] : undefined;
    if (!root || !("component" in root) || !("stack" in tab))
      throw new Error("A tab is a stack of one screen");
    const { id, name, passProps } = root.component;
    return { id, name, passProps, ...tab.stack.options?.bottomTab };
  });

/**
 * Settings go in through the action for a successful answer, so the reducers turn the server's
 * names, such as `dynamic_tab`, into state.
 */
function storeWith(config: ExperienceConfig = {}) {
  const store = configureStore();
  store.dispatch(SettingsActions.getSettingsSuccess(config));
  return store;
}

test("every tab's first screen is registered with its position", () => {
  // The loader's answer is a stub: only the table's `tabIndex` values matter here, and no screen
  // is opened.
  const registered: Record<string, ScreenEntry> = firstScreens(async () => ({}));
  const game = storeWith({ ab_tests: { zur_entrypoint_v2: { config: { enabled: 1 } } } });
  // `getTabs` is called here detached from its shell, so it must not rely on `this`.
  const sets = [ZarnApp, GroceryApp, FoodApp, InstantApp].map(({ getTabs }) => getTabs(storeWith()));
  for (const tabs of [...sets, ZarnApp.getTabs(game), MoneyApp.getTabs(), HTApp.getTabs()]) {
    const names = describeTabs(tabs).map(({ name }) => name.replace("zarn.", ""));
    // A screen missing from the table gives `undefined` for its position and fails as well. The
    // third tab, for example, must be registered with 2.
    expect(names.map((name) => [name, registered[name]?.tabIndex])).toEqual(
      [...names.entries()].map(([index, name]) => [name, index]),
    );
  }
});

describe("the main shop's third tab", () => {
  const third = (config: ExperienceConfig) => describeTabs(ZarnApp.getTabs(storeWith(config)))[2];

  test("is what the server chose, or the deals", () => {
    expect(third({ dynamic_tab: { title: "Ramadan", icon: "ramadan-moon" } })).toMatchObject({
      id: "zarn.DynamicTabScreen",
      text: "Ramadan",
    });
    // With an empty description from the server, the title falls back to the one for deals.
    expect(third({ dynamic_tab: {} })).toMatchObject({ text: "tab_deals", selectTabOnPress: true });
  });

  test("is the game's entry, which does not select itself, only while its test is on", () => {
    // The shell compares with exactly 1, so 0 leaves the dynamic tab where it was.
    const entry = (enabled: number) => third({ ab_tests: { zur_entrypoint_v2: { config: { enabled } } } });
    expect(entry(1)).toMatchObject({
      name: "zarn.ZUREmptyScreen",
      text: "zur_play",
      selectTabOnPress: false,
    });
    expect(entry(0)?.name).toBe("zarn.DynamicTabScreen");
  });
});

test("only home tabs of the common set get the home screen's properties", () => {
  const given = { skipHeaderNudge: true };
  const props = (tabs: Layout[]) => describeTabs(tabs).map(({ passProps }) => passProps);
  // The shell passes the home's properties at index 0 alone; the other tabs fall back to the empty
  // object that `getTab` has as its default.
  expect(props(FoodApp.getTabs(storeWith(), given))).toEqual([given, {}, {}, {}]);
  expect(props(InstantApp.getTabs(storeWith(), given)).slice(0, 2)).toEqual([given, { isSecondary: true }]);
});

test("the dynamic tab that groceries share with the main shop knows that it is theirs", () => {
  // The third tab's screen also heads a tab of the main shop, and the key is not "zarn", so the
  // shell adds the context of "daily".
  const [, , tab] = describeTabs(GroceryApp.getTabs(storeWith()));
  expect(tab?.passProps).toEqual({
    marketplaceParentContext: Marketplace.getContextObjForMarketplace("daily"),
  });
});

test.each<[MarketplaceKey, string]>([
  ["zarn", "zarn.CartScreen 12"],
  ["daily", "zarn.GroceryCartScreen 3"],
  ["zarninstant", "zarn.InstantCartScreen 1"],
])("the cart tab of %s shows the number of items, and nothing for none", (key, expected) => {
  Marketplace._selectedMarketplace = key;
  // A throwaway store lends its initial slices, so that the preloaded state is complete apart from
  // the counts.
  const { cart, groceryCart, instantCart } = configureStore().getState();
  const store = configureStore({
    cart: { ...cart, count: 12 },
    groceryCart: { ...groceryCart, cartData: { ...groceryCart.cartData, count: 3 } },
    instantCart: { ...instantCart, cartData: { ...instantCart.cartData, count: 1 } },
  });
  // Joins the tab and its badge from the latest call, for example "zarn.CartScreen 12".
  const badge = () => {
    const [tab, options] = phone.navigation.mergeOptions.mock.lastCall ?? [];
    return `${tab} ${options?.bottomTab?.badge}`;
  };
  render(
    <Provider store={store}>
      <BottomTabsCartIndicator />
    </Provider>,
  );
  expect(badge()).toBe(expected);
  act(() => void store.dispatch(StoreActions.reset()));
  // Cutting the digits leaves "zarn.CartScreen " with its space, so the badge has to be an empty
  // string: `undefined` would be printed as a word.
  expect(badge()).toBe(expected.replace(/\d+$/, ""));
});

test("tabs that the server chooses get their new titles at once, though they were never opened", () => {
  Marketplace._selectedMarketplace = "zarninstant";
  const tabOf = (title: string, link_url = "/page/a") => ({ title, icon: "deals", link_url });
  const store = storeWith({ dynamic_tab: tabOf("Eid"), secondary_dynamic_tab: tabOf("Aisles") });
  render(
    <Provider store={store}>
      <DynamicTabButtons />
    </Provider>,
  );
  const { mergeOptions } = phone.navigation;
  // Forgets the calls made by the first render, so that what follows counts changes alone.
  mergeOptions.mockClear();
  const choose = (dynamic_tab: object) =>
    act(() => {
      store.dispatch(
        SettingsActions.getSettingsSuccess({ dynamic_tab, secondary_dynamic_tab: tabOf("Aisles") }),
      );
    });
  // Only the link differs from before, which changes nothing on the tab's button.
  choose(tabOf("Eid", "/page/b"));
  expect(mergeOptions).not.toHaveBeenCalled();
  // The list must match in length too: one call for the changed title, and none for the second
  // tab, which is still "Aisles".
  choose(tabOf("Sale"));
  expect(mergeOptions.mock.calls).toMatchObject([
    ["zarn.InstantDynamicTabScreen", { bottomTab: { text: "Sale" } }],
  ]);
});
