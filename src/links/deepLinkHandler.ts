import { isOwnAddress } from "../api/ownHosts";
import { Marketplace } from "../marketplace/Marketplace";
import type { MarketplaceKey } from "../marketplace/MarketplaceContext";
import { TabBarItemIndex } from "../marketplace/TabBarItemIndex";
import type { ScreenNavigator } from "../navigation/ScreenNavigator";
import { type AppStore, appStore } from "../store/appStore";
import { afterPayment } from "./afterPayment";
import type { DeepLinkEvent } from "./DeepLinkEvent";
import { getLinkRouter, withLinks } from "./linkConnections";
import { normalizePath } from "./normalizePath";
import { parseLink } from "./parseLink";
import type { RoutedLink } from "./RoutedLink";
import { routes } from "./routes";
import { hasCart, shopRoutes } from "./shopRoutes";

const allRoutes = [...shopRoutes, ...routes];

/**
 * Decides what a link does. Every tab root runs it for every link, with its own position; only the tab that
 * owns the route acts.
 */
export function deepLinkHandler(...given: Parameters<typeof follow>): void {
  withLinks(() => follow(...given));
}

function follow(
  event: DeepLinkEvent,
  navigator: ScreenNavigator,
  tabIndex: number,
  store: AppStore,
  marketplaceKey?: MarketplaceKey,
): void {
  if (!isTabSetInFront(marketplaceKey)) return;
  const link = toRoutedLink(event, navigator, tabIndex, store, marketplaceKey);
  const route = allRoutes.find(({ matches }) => matches(link));
  const other = route?.isShared ? undefined : getOtherMarketplace(link);
  if (other) {
    if (tabIndex === TabBarItemIndex.HOME) afterPayment(() => void openInMarketplace(other, event.link));
    return;
  }
  if (getLinkRouter()?.(event, navigator, tabIndex, store)) return;
  if (route?.tab(link) === tabIndex) route.open(link);
}

function toRoutedLink(
  event: DeepLinkEvent,
  navigator: ScreenNavigator,
  tabIndex: number,
  store: AppStore,
  marketplaceKey?: MarketplaceKey,
): RoutedLink {
  // Links of notifications and of the app's own screens come as they are.
  const address = Marketplace.normalizeDeeplinkUrl(event.link);
  const parsed = parseLink(address);
  return {
    ...parsed,
    path: normalizePath(parsed.path),
    address,
    marketplace: parsed.host
      ? Marketplace.getMarketplaceFromUrl(address)
      : Marketplace.getSelectedMarketplace(),
    event,
    navigator,
    tabIndex,
    store,
    retry: () => deepLinkHandler(event, navigator, tabIndex, store, marketplaceKey),
  };
}

/** A position where no route acts: the router only says whether a link is one of its own. */
const NO_TAB = -1;

/** Whether a screen of the app's own stands behind a link, such as the cart, and no page of the server's. */
export function hasOwnScreen(link: string, navigator: ScreenNavigator): boolean {
  const store = appStore.get();
  if (!store) return false;
  if (getLinkRouter()?.({ link }, navigator, NO_TAB, store)) return true;
  const routed = toRoutedLink({ link }, navigator, TabBarItemIndex.HOME, store);
  return !allRoutes.find(({ matches }) => matches(routed))?.isPage;
}

/** The tabs of a marketplace with a tab set of its own stay alive, and hear links, behind the common ones. */
function isTabSetInFront(marketplaceKey?: MarketplaceKey): boolean {
  const selected = Marketplace.getSelectedMarketplace();
  const own = [marketplaceKey ?? "", selected].find(Marketplace.isFastSwitchMarketplace);
  return own === undefined || marketplaceKey === selected;
}

/** Where the customer has to go for this link, when that is another marketplace and is offered. */
function getOtherMarketplace({ address, host, path, marketplace, store }: RoutedLink) {
  const isOwn = !host || address.startsWith("zarn:") || isOwnAddress(`https://${host}`);
  const key = !host && path === "/cart" && !hasCart(marketplace) ? "zarn" : marketplace;
  if (!isOwn || key === Marketplace.getSelectedMarketplace()) return undefined;
  return store.getState().whoami.data?.experiences?.some(({ name }) => name === key) ? key : undefined;
}

/** The link waits in storage, and is raised again when the other marketplace is there. */
async function openInMarketplace(key: MarketplaceKey, link: string): Promise<void> {
  await Marketplace.saveUrl(link);
  await Marketplace.switchToMarketplace(key);
}
