import { platform } from "../../platform";
import { Marketplace } from "../marketplace/Marketplace";
import type { MarketplaceKey } from "../marketplace/MarketplaceContext";
import { TabBarItemIndex } from "../marketplace/TabBarItemIndex";
import type { ScreenNavigator } from "../navigation/ScreenNavigator";
import type { AppStore } from "../store/appStore";
import { CustomerState } from "../store/states";
import type { DeepLinkEvent } from "./DeepLinkEvent";
import { getLinkConnections } from "./linkConnections";
import type { ParsedLink } from "./parseLink";

/** A link as one tab root sees it. */
export interface RoutedLink extends ParsedLink {
  event: DeepLinkEvent;
  /** The event's link in the form that all routes read. */
  address: string;
  /** That of the link's host; the selected one where it names no host. */
  marketplace: MarketplaceKey;
  navigator: ScreenNavigator;
  tabIndex: number;
  store: AppStore;
  /** Routes the link again in this tab root. */
  retry: () => void;
}

export interface Route {
  matches(link: RoutedLink): boolean;
  /** The position of the tab that acts; every other tab root leaves the link to it. */
  tab(link: RoutedLink): number;
  open(link: RoutedLink): void;
  /** Works in every marketplace, whatever host the link names. */
  isShared?: boolean;
  /** Shows a page that the server describes, and no screen of the app's own. */
  isPage?: boolean;
}

export const home = () => TabBarItemIndex.HOME;
export const account = () => Marketplace.shop.accountTab;

/** The tab that a screen of the app raised the link for. */
export const aimedAt = ({ event }: RoutedLink) => event.tab ?? TabBarItemIndex.HOME;

export const isTestOn = (link: RoutedLink, test: string): boolean =>
  link.store.getState().settings.abTests[test]?.config?.enabled === 1;

export function afterModals(act: () => void): void {
  void platform.navigation
    .dismissAllModals()
    .catch(() => undefined)
    .then(act);
}

/** Lets the link go on once the customer has signed in, on the tab that is now shown. */
export function behindSignIn(link: RoutedLink, act: () => void): void {
  getLinkConnections().customerStatusHandler(link.navigator, link.retry, () => {
    link.navigator.switchToTab(link.tabIndex);
    act();
  });
}

/** As above; a signed-in customer stays on the present tab, without the modals over it. */
export function overSignIn(link: RoutedLink, act: () => void): void {
  if (link.store.getState().customer.status === CustomerState.SIGNED_IN) afterModals(act);
  else behindSignIn(link, act);
}

/** Brings a tab to the front as if it had just been opened. */
export function showTab({ navigator }: Pick<RoutedLink, "navigator">, tab: number): void {
  platform.navigation.dismissAllModals().catch(() => undefined);
  void navigator.popToRoot();
  navigator.switchToTab(tab);
}

export function openPage(link: RoutedLink, path: string, context?: Record<string, unknown>): void {
  void link.navigator.push({
    screen: "zarn.DynamicLoaderScreen",
    animationType: "fade",
    passProps: { unstructured: path, context, parentContext: { plx: "deeplink" } },
  });
}
