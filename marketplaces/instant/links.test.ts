/*
 * Checks which links the instant marketplace follows, in which tab and with what screen. Every tab
 * has its own navigator and hears of each link, so the tests look both at the tab that acts and at
 * those that must keep still.
 */
import { expect, test, vi } from "vitest";
import { providePlatform } from "../../platform";
import { fakeNavigator } from "../../shell/testing/fakeNavigator";
import { fakePlatform } from "../../shell/testing/fakes";
import { connectLinks, type LinkConnections } from "../../src/links/linkConnections";
import type { ScreenNavigator } from "../../src/navigation/ScreenNavigator";
import type { AppStore } from "../../src/store/appStore";
import { instantDeepLinkHandler } from "./links";

const [HOME, ACCOUNT, CART] = [0, 3, 4];

// A row without a screen, like the cart's, expects only a change of tab.
test.each<[link: string, tab: number, screen?: string, passProps?: object]>([
  ["/cart", CART],
  ["zarn://quickos.zarn.example/now-product/Z1", HOME, "InstantProductDetailsScreen", { sku: "Z1" }],
  [
    "https://quickos.zarn.example/uae-ar/now-product/Z1?o=2",
    HOME,
    "InstantProductDetailsScreen",
    { sku: "Z1" },
  ],
  ["/orders", ACCOUNT, "InstantOrdersScreen"],
  ["/account/orders/N1", ACCOUNT, "InstantOrderDetailsScreen", { orderNr: "N1" }],
  ["/orders/N1?returnNr=R2", ACCOUNT, "InstantOrderDetailsScreen", { orderNr: "N1", returnNr: "R2" }],
  ["/referrals", ACCOUNT, "InstantReferralScreen"],
  ["/account/profile", ACCOUNT, "InstantProfileScreen"],
])("%s is followed by tab %i alone", (link, own, screen, passProps) => {
  providePlatform(fakePlatform());
  // Acts at once, as for a customer who is signed in, so the account's screens open within the
  // same call.
  const customerStatusHandler: LinkConnections["customerStatusHandler"] = (_navigator, _retry, act) => act();
  connectLinks({ customerStatusHandler } as unknown as LinkConnections);
  for (const tab of [0, 1, 2, 3, 4]) {
    const navigator = fakeNavigator();
    // The answer is true in all five tabs, also where nothing opens: the link is known, even if
    // another tab follows it.
    expect(instantDeepLinkHandler({ link }, navigator, tab, {} as AppStore)).toBe(true);
    const opened = [navigator.push, navigator.showOverlay].flatMap(({ mock }) => mock.calls.flat());
    const isOpened = tab === own && screen;
    // Arrays must match in length too, so this also proves that nothing else was opened.
    expect(opened).toMatchObject(
      isOpened ? [{ screen: `zarn.${screen}`, ...(passProps && { passProps }) }] : [],
    );
    // A product lies over whatever is in front, so its link changes no tab.
    expect(navigator.switchToTab).toHaveBeenCalledTimes(tab === own && own !== HOME ? 1 : 0);
  }
});

test("a product's brand opens in the tab that has followed the product's link, with nothing over it", async () => {
  const phone = fakePlatform();
  providePlatform(phone);
  const navigator = fakeNavigator();
  instantDeepLinkHandler({ link: "/now-product/Z1" }, navigator, HOME, {} as AppStore);
  const [request] = navigator.showOverlay.mock.lastCall ?? [];
  const { parentNavigator } = (request as { passProps: { parentNavigator: ScreenNavigator } }).passProps;
  await parentNavigator.push({ screen: "zarn.DynamicLoaderScreen", passProps: {} });
  expect(navigator.switchToTab).toHaveBeenCalledExactlyOnceWith(HOME);
  expect(navigator.push).toHaveBeenCalledOnce();
  await parentNavigator.showModal({ screen: "zarn.WebViewScreenWithCancel", passProps: {} });
  // Two in all: one before the push and one before the modal.
  expect(phone.navigation.dismissAllOverlays).toHaveBeenCalledTimes(2);
});

test("a shelf is no link of the instant marketplace alone", () => {
  const navigator = fakeNavigator();
  // The product path lacks its SKU and the last path has a part too many, so neither pattern fits.
  for (const link of ["/", "/fruit", "/now-product", "/orders/N1/more"]) {
    expect(instantDeepLinkHandler({ link }, navigator, HOME, {} as AppStore)).toBe(false);
  }
  vi.clearAllMocks();
});
