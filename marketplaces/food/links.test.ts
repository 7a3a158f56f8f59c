/*
 * Checks which links the food handler claims and which tab acts on them. A helper sends one link
 * through the handler with fresh fakes and returns the navigator beside the answer, so a test can
 * tell a link that is merely claimed from one that is also opened. Links to orders wait behind a
 * stubbed sign-in, whose last argument the tests call by hand to play a customer who has signed
 * in.
 */
import { expect, test, vi } from "vitest";
import { providePlatform } from "../../platform";
import { fakeNavigator } from "../../shell/testing/fakeNavigator";
import { fakePlatform } from "../../shell/testing/fakes";
import { connectLinks, type LinkConnections } from "../../src/links/linkConnections";
import type { AppStore } from "../../src/store/appStore";
import { foodDeepLinkHandler } from "./links";

/**
 * The handler does nothing with the store but pass it on to its own retry, so an empty object is
 * enough.
 */
const store = {} as AppStore;

function follow(link: string, tabIndex: number, tab?: number) {
  providePlatform(fakePlatform());
  const navigator = fakeNavigator();
  return { navigator, isOwn: foodDeepLinkHandler({ link, tab }, navigator, tabIndex, store) };
}

test.each([
  ["https://food.zarn.example/uae-en/outlet/R1/", 0, true, "R1", undefined, "DEEPLINK"],
  ["zarn://food.zarn.example/outlet/R1/menu-item/M2", 0, true, "R1", "M2", "FOOD_IN_ZARN"],
  ["zarn://outlet/R1", 0, true, "R1", undefined, "FOOD_IN_ZARN"],
  ["/outlet/R1", 3, true],
  ["/outlet/", 0, false],
  ["/offers", 0, false],
  ["/orders/S1", 3, false],
])(
  "%s on tab %i",
  (link, tab, isFood, outletCode?: string, deeplinkItemCode?: string, sourceType?: string) => {
    const { navigator, isOwn } = follow(link, tab);
    expect(isOwn).toBe(isFood);
    // Rows without an outlet code expect no push: "/outlet/R1" on tab 3 is claimed, yet tab 0 is
    // the one that acts.
    expect(navigator.push).toHaveBeenCalledTimes(outletCode ? 1 : 0);
    if (!outletCode) return;
    expect(navigator.push.mock.lastCall?.[0]).toMatchObject({
      screen: "zarn.FoodRestaurantDetailsScreen",
      passProps: { outletCode, deeplinkItemCode, context: { link, sourceType } },
    });
  },
);

test("the search opens on the tab that asked for it", () => {
  const opened = [0, 1, 2, 3].map((tab) => follow("/search-screen", tab, 1));
  expect(opened.map(({ isOwn }) => isOwn)).toEqual([true, true, true, true]);
  // All four tabs claim the link, but only the one whose index equals the event's tab, 1, pushes
  // the screen.
  expect(opened.map(({ navigator }) => navigator.push.mock.calls.length)).toEqual([0, 1, 0, 0]);
});

test("the orders open once the customer has signed in", () => {
  const customerStatusHandler = vi.fn<LinkConnections["customerStatusHandler"]>();
  connectLinks({ customerStatusHandler } as unknown as LinkConnections);
  const { navigator } = follow("/orders", 3);
  // Argument 2 is the act that the handler holds back; arguments 0 and 1 are the navigator and the
  // retry.
  customerStatusHandler.mock.lastCall?.[2]();
  expect(navigator.push.mock.calls).toEqual([[{ screen: "zarn.FoodMyOrdersScreenWithBack" }]]);
});

test.each([
  ["/orders/F7", ["zarn.FoodMyOrdersScreenWithBack", "zarn.FoodMyOrderDetailsScreen"], { orderNumber: "F7" }],
  [
    "/orders/tracking/F7",
    ["zarn.FoodMyOrdersScreenWithBack", "zarn.FoodOrderTrackingScreen"],
    { orderNr: "F7", backMode: "CLOSE" },
  ],
])("%s opens over the orders, once the customer has signed in", async (link, screens, passProps) => {
  const customerStatusHandler = vi.fn<LinkConnections["customerStatusHandler"]>();
  connectLinks({ customerStatusHandler } as unknown as LinkConnections);
  const { navigator } = follow(link, 3);
  expect(navigator.switchToTab).toHaveBeenCalledWith(3);
  expect(navigator.push).not.toHaveBeenCalled();
  customerStatusHandler.mock.lastCall?.[2]();
  // The second screen is requested only after the first push has resolved, so the check is
  // repeated until both have arrived.
  await vi.waitFor(() => {
    const requests = [...navigator.push.mock.calls, ...navigator.showModal.mock.calls];
    expect(requests).toMatchObject([[{ screen: screens[0] }], [{ screen: screens[1], passProps }]]);
  });
});
