import { Marketplace } from "../marketplace/Marketplace";
import type { MarketplaceKey } from "../marketplace/MarketplaceContext";
import type { ScreenNavigator } from "../navigation/ScreenNavigator";
import type { AppStore } from "../store/appStore";
import { arrivals } from "./arrivals";
import type { DeepLinkEvent } from "./DeepLinkEvent";

/**
 * Runs in every tab root of its marketplace while that is selected. Answers whether the link is one of its
 * own, and acts only in the tab that owns the route.
 */
export type LinkRouter = (
  event: DeepLinkEvent,
  navigator: ScreenNavigator,
  tabIndex: number,
  store: AppStore,
) => boolean;

/** What the links need from above; handed over when the app starts. */
export interface LinkConnections {
  routers: Readonly<Partial<Record<MarketplaceKey, LinkRouter>>>;
  customerStatusHandler(navigator: ScreenNavigator, retry: () => void, onSuccess: () => void): void;
  giftCards: {
    openGiftCardsScreen(navigator: ScreenNavigator, link: string): void;
    openGiftCardsOrderScreen(navigator: ScreenNavigator, link: string): void;
  };
  game: {
    gotoZUR(options?: { bottomTabs?: { currentTabIndex?: number } }): void;
    openGameScreen(day: { date?: string; screen?: string }): void;
    removeModalVisibility(): void;
  };
}

let connections: LinkConnections | undefined;
let bring: (() => Promise<void>) | undefined;

export function connectLinks(to: LinkConnections): void {
  connections = to;
}

/** The first home does without them: `load` connects them when the first link is followed, if not before. */
export function connectLinksLater(load: () => Promise<void>): void {
  connections = undefined;
  bring = load;
}

export function getLinkConnections(): LinkConnections {
  if (!connections) throw new Error("Links are routed once the app has started");
  return connections;
}

/** At once, or as soon as the links are connected. */
export function withLinks(run: () => void): void {
  if (connections || !bring) run();
  else void arrivals.expect(bring()).then(run);
}

/** Of the marketplace that is selected, where it has links of its own. */
export const getLinkRouter = (): LinkRouter | undefined =>
  connections?.routers[Marketplace.getSelectedMarketplace()];
