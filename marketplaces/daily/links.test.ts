/*
 * Checks which grocery links are claimed, and that only one tab acts on each. `follow` gives the
 * same link to the handler five times, once per tab index, each with a navigator of its own, and
 * gathers what each navigator was asked to do. The tests then compare the tab that should act with
 * the other four.
 */
import { expect, test, vi } from "vitest";
import { providePlatform } from "../../platform";
import { fakeNavigator } from "../../shell/testing/fakeNavigator";
import { fakePlatform } from "../../shell/testing/fakes";
import { connectLinks, type LinkConnections } from "../../src/links/linkConnections";
import type { AppStore } from "../../src/store/appStore";
import { groceryDeepLinkHandler } from "./links";

/** Hands the link to every tab root, and tells which of them has opened something. */
function follow(link: string) {
  providePlatform(fakePlatform());
  return [0, 1, 2, 3, 4].map((tab) => {
    const navigator = fakeNavigator();
    const isOwn = groceryDeepLinkHandler({ link }, navigator, tab, {} as AppStore);
    // Takes the first argument of each push, modal and overlay, so a case names the screen without
    // saying how it is opened. The list is a snapshot: calls made later are not in it.
    const opened = [navigator.push, navigator.showModal, navigator.showOverlay].flatMap(({ mock }) =>
      mock.calls.map(([request]) => request),
    );
    return { isOwn, opened, shown: navigator.switchToTab.mock.calls.flat(), navigator };
  });
}

// `shown` lists the tabs switched to. The product link gives `Z1`, the segment before `/p`, and
// expects no switch because its overlay opens over the current tab.
test.each<[link: string, tab: number, shown: number[], screen?: string, passProps?: object]>([
  ["https://daily.zarn.example/en-ae/cart/", 4, [4]],
  ["/uae-ar/mango/Z1/p?o=2", 0, [], "GroceryProductDetailsScreen", { sku: "Z1" }],
  ["zarn://daily.zarn.example/delivery-slot-screen", 0, [0], "GroceryDeliverySlotsScreen"],
  ["/orders", 3, [3], "GroceryOrdersScreen"],
  ["/good-morning-mode/on", 0, [], "GroceryExperienceSwitchScreen"],
])("%s is followed by tab %i alone", (link, tab, shown, screen, passProps) => {
  const tabs = follow(link);
  // Each tab reports the link as its own, even the four that do nothing with it.
  expect(tabs.map(({ isOwn }) => isOwn)).toEqual([true, true, true, true, true]);
  expect(tabs[tab]?.shown).toEqual(shown);
  expect(tabs[tab]?.opened).toMatchObject(
    screen ? [{ screen: `zarn.${screen}`, ...(passProps && { passProps }) }] : [],
  );
  const others = tabs.filter((_, index) => index !== tab);
  expect(others.flatMap(({ shown, opened }) => [...shown, ...opened])).toEqual([]);
});

// Near misses: `/orders/G1` goes on after the word, `/p` has no product before it, and
// `/account/orders` lacks the order number.
test.each(["/orders/G1", "/p", "/fruit", "/account/orders", "/"])(
  "%s is no link of groceries alone",
  (link) => {
    expect(follow(link).some(({ isOwn }) => isOwn)).toBe(false);
  },
);

test("an order opens once the customer has signed in", () => {
  const customerStatusHandler = vi.fn<LinkConnections["customerStatusHandler"]>();
  connectLinks({ customerStatusHandler } as unknown as LinkConnections);
  const { navigator, opened } = follow("/account/orders/G1")[3] ?? {};
  expect(opened).toEqual([]);
  // The third argument is the action to run after sign-in. Calling it by hand plays the customer
  // signing in, so the modal is checked on the navigator and not in `opened`, which was filled
  // earlier.
  customerStatusHandler.mock.lastCall?.[2]();
  expect(navigator?.showModal).toHaveBeenCalledExactlyOnceWith(
    expect.objectContaining({ screen: "zarn.GroceryOrderDetailsScreen", passProps: { orderNr: "G1" } }),
  );
});
