import { expect, test } from "vitest";
import { fakeNavigator } from "../../shell/testing/fakeNavigator";
import type { AppStore } from "../../src/store/appStore";
import { foodDeepLinkHandler } from "./links";

test.each([
  ["https://food.zarn.example/uae-en/outlet/R1/", 0, true, "R1", undefined, "DEEPLINK"],
  ["zarn://food.zarn.example/outlet/R1/menu-item/M2", 0, true, "R1", "M2", "FOOD_IN_ZARN"],
  ["/outlet/R1", 3, true],
  ["/outlet/", 0, false],
  ["/offers", 0, false],
])(
  "%s on tab %i",
  (link, tab, isOwn, outletCode?: string, deeplinkItemCode?: string, sourceType?: string) => {
    const navigator = fakeNavigator();
    expect(foodDeepLinkHandler({ link }, navigator, tab, {} as AppStore)).toBe(isOwn);
    expect(navigator.push).toHaveBeenCalledTimes(outletCode ? 1 : 0);
    if (!outletCode) return;
    expect(navigator.push.mock.lastCall?.[0]).toMatchObject({
      screen: "zarn.FoodRestaurantDetailsScreen",
      passProps: { outletCode, deeplinkItemCode, context: { link, sourceType } },
    });
  },
);
