/*
 * Checks what the top bar shows and does: which buttons each header type gets on either platform,
 * which search screen a press opens, and when a store's name is a link. The platform services are
 * faked anew before each test, while the operating system and the selected marketplace are shared
 * globals that have to be put back afterwards.
 */
import { render } from "@testing-library/react";
import { Platform } from "react-native";
import { afterEach, beforeEach, describe, expect, test, vi } from "vitest";
import { providePlatform } from "../../platform";
import { fakePlatform } from "../../shell/testing/fakes";
import { EventEmitter } from "../links/EventEmitter";
import { Marketplace } from "../marketplace/Marketplace";
import { ButtonsSet } from "./ButtonsSet";
import { type HeaderType, HeaderTypes } from "./HeaderTypes";
import { Logo } from "./header/Logo";
import { headerHandler } from "./headerHandler";
import type { ScreenNavigator } from "./ScreenNavigator";

/**
 * Changes the shared `Platform` object in place, so code that reads `Platform.OS` as it runs sees
 * the new value.
 */
const use = (OS: "ios" | "android") => Object.assign(Platform, { OS });

beforeEach(() => providePlatform(fakePlatform()));
afterEach(() => {
  use("ios");
  Marketplace._selectedMarketplace = undefined;
});

describe("the buttons of the top bar", () => {
  // The bar `|` parts left from right: `back logo | search` means two buttons on the left and one
  // on the right.
  const table: [HeaderType, ios: string, android: string][] = [
    [HeaderTypes.BACK, "back logo |", "back |"],
    [HeaderTypes.BACK_NO_LOGO, "back |", "back |"],
    [HeaderTypes.BACK_FADE, "back-fade logo |", "back-fade |"],
    [HeaderTypes.BACK_SEARCH, "back logo | search", "back | search"],
    [HeaderTypes.BACK_ES, "back experience-switcher |", "back |"],
    [HeaderTypes.CLOSE, "logo | close", "| close"],
    [HeaderTypes.CLOSE_NO_LOGO, "| close", "| close"],
    [HeaderTypes.DONE, "logo | done", "| done"],
    [HeaderTypes.NONE, "|", "|"],
    [HeaderTypes.EMPTY, "|", "|"],
  ];

  test.each(table)("%s", (header, ios, android) => {
    const list = (OS: "ios" | "android") => {
      use(OS);
      // A header type may have no set or lack a side; both count as empty and leave just `|`.
      const { leftButtons = [], rightButtons = [] } = ButtonsSet.buttons(header) ?? {};
      const ids = [...leftButtons, { id: "|" }, ...rightButtons].map((button) => button.id);
      return ids.join(" ").replaceAll("zarn-", "");
    };
    expect([list("ios"), list("android")]).toEqual([ios, android]);
  });
});

test("search opens the screen of the selected marketplace, whatever the screen's own", () => {
  const push = vi.fn(async () => undefined);
  const navigator = { push } as Partial<ScreenNavigator> as ScreenNavigator;
  for (const key of ["zarn", "food", "zarninstant"] as const) {
    Marketplace._selectedMarketplace = key;
    headerHandler({ buttonId: "zarn-search" }, navigator);
  }
  // Each call has a single argument, so flattening once gives the list of requests.
  expect(push.mock.calls.flat()).toEqual(
    ["zarn.SearchScreen", "zarn.FoodSearchScreen", "zarn.InstantSearchScreen"].map((screen) => ({
      screen,
      animationType: "fade",
    })),
  );
});

test("a store's name leads to the store, also from the first tab", () => {
  const raised = vi.fn();
  const subscription = EventEmitter.onDeepLink(raised);
  const storeInfo = { storeUrl: "/apple", settings: { name: "Apple" } };
  const { getByRole, rerender } = render(<Logo storeInfo={storeInfo} />);
  getByRole("heading").click();
  // The first press had no tab index and raised nothing. Index 0 is falsy but still a tab, so this
  // one is the only link expected below.
  rerender(<Logo storeInfo={storeInfo} screenTabIndex={0} />);
  getByRole("button").click();
  subscription.remove();
  expect(raised.mock.calls).toEqual([
    [{ link: "/store", payload: "inAppDeepLink", storeLink: "/apple", tab: 0 }],
  ]);
});
