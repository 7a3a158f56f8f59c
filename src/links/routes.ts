/*
 * Holds the routes that are tried after those of the shop, for games, sign-in, web pages and, at
 * the end, pages of the server. deepLinkHandler takes the first route whose matches accepts the
 * link, then calls open only in the tab that the route's tab function names. A route that
 * declines, for instance because its test is off, leaves the link to those below it. isShared
 * keeps a link in the selected marketplace, and isPage makes hasOwnScreen answer false.
 */
import { platform } from "../../platform";
import config from "../api/altConfig";
import { isOwnAddress } from "../api/ownHosts";
import { TabBarItemIndex } from "../marketplace/TabBarItemIndex";
import { getLinkConnections } from "./linkConnections";
import {
  account,
  afterModals,
  aimedAt,
  behindSignIn,
  home,
  isTestOn,
  openPage,
  overSignIn,
  type Route,
  type RoutedLink,
  showTab,
} from "./RoutedLink";

const { HOME, DYNAMIC, FOOD_DYNAMIC, INSTANT_DYNAMIC, ZUR_SCHEDULE } = TabBarItemIndex;

/**
 * The path is still encoded here, so a brand with a percent escape doesn't match and falls to a
 * later route. "/gamecards/brand/abc-1" gives "abc-1".
 */
const brandPath = /^\/gamecards\/brand\/([\w-]+)$/;

/** The position of the tab whose page the server chooses. */
export function marketDynamicTabIndex(marketplaceKey: string): number | undefined {
  // An undefined result also makes isDynamicTabLink refuse the marketplace.
  switch (marketplaceKey) {
    case "zarn":
    case "daily":
      return DYNAMIC;
    case "food":
      return FOOD_DYNAMIC;
    case "zarninstant":
      return INSTANT_DYNAMIC;
    default:
      return undefined;
  }
}

const webAddress = ({ address }: RoutedLink) => address.replace("zarn://", "https://");

/**
 * The locale and the fragment are gone, the query stays as sent: "/en-ae/tv/?a=1#top" gives
 * "/tv?a=1".
 */
const pageOf = ({ path, search }: RoutedLink) => `${path}${search}`;

function isDynamicTabLink(link: RoutedLink): boolean {
  const { marketplace } = link;
  if (marketplace === "zarn" && isTestOn(link, "zur_entrypoint")) return false;
  if (marketDynamicTabIndex(marketplace) === undefined) return false;
  const experience = link.store.getState().whoami.data?.experiences?.find(({ name }) => name === marketplace);
  // The configured page must be equal including its query, so one more parameter breaks the match.
  // Until whoami has data, only the "/dynamic-tab" prefix counts.
  return experience?.config?.dynamic_tab?.link_url === pageOf(link) || link.path.startsWith("/dynamic-tab");
}

function showSignIn(link: RoutedLink, passProps?: object): void {
  link.navigator.switchToTab(link.tabIndex);
  afterModals(
    () =>
      void link.navigator.showModal({
        screen: "zarn.SingleLoginSignUpScreen",
        passProps,
        options: { animations: { push: { enabled: false } } },
      }),
  );
}

/**
 * The modal always opens over the home tab, which is why the routes that use it belong to home.
 */
function showWebPage({ navigator }: RoutedLink, passProps: object): void {
  navigator.switchToTab(HOME);
  void navigator.showModal({ screen: "zarn.WebViewScreenWithCancel", passProps });
}

/** Tried in this order; the first that matches decides. */
export const routes: readonly Route[] = [
  {
    matches: ({ path }) => path.startsWith("/zur/schedule"),
    tab: home,
    open: (link) =>
      overSignIn(link, () =>
        getLinkConnections().game.gotoZUR({ bottomTabs: { currentTabIndex: ZUR_SCHEDULE } }),
      ),
  },
  {
    matches: ({ path }) => path === config.zurUrl,
    tab: home,
    open: (link) => overSignIn(link, () => getLinkConnections().game.gotoZUR()),
  },
  {
    // With the test off, the link goes on to the routes below instead of being dropped.
    matches: (link) => link.path.startsWith(config.zurPelantoUrl) && isTestOn(link, "zur_v2"),
    tab: home,
    open: (link) =>
      overSignIn(link, () => {
        link.navigator.switchToTab(HOME);
        getLinkConnections().game.openGameScreen({ date: link.params.date, screen: link.params.screen });
      }),
  },
  {
    matches: ({ path }) => brandPath.test(path),
    tab: home,
    open: ({ navigator, path }) => {
      navigator.switchToTab(HOME);
      void navigator.push({
        screen: "zarn.GameCardsStoreScreen",
        passProps: { brandCode: brandPath.exec(path)?.[1] },
      });
    },
  },
  {
    matches: ({ path }) => /^\/gamecards(\/orders)?$/.test(path),
    tab: home,
    open: async ({ navigator, path }) => {
      navigator.switchToTab(HOME);
      // Awaited so that the landing screen lies beneath the past orders, and going back leads
      // there.
      await navigator.push({ screen: "zarn.GameCardsLandingScreen" });
      if (path.endsWith("/orders")) void navigator.push({ screen: "zarn.GameCardsPastOrdersScreen" });
    },
  },
  {
    isShared: true,
    matches: ({ path }) => path.startsWith("/reset-limit"),
    tab: account,
    open: (link) => showSignIn(link, { resetToken: link.params.token }),
  },
  {
    isShared: true,
    matches: ({ path }) => path.startsWith("/sign-in"),
    tab: account,
    open: (link) => showSignIn(link),
  },
  {
    // Has to stand before the next route, whose shorter prefix accepts episode links too and would
    // only switch the tab.
    matches: (link) => link.path.startsWith(`${config.clubUrl}-episode`) && isTestOn(link, "club_entrypoint"),
    tab: () => DYNAMIC,
    open: (link) => behindSignIn(link, () => openPage(link, pageOf(link), { link: link.event.link })),
  },
  {
    matches: (link) => link.path.startsWith(config.clubUrl) && isTestOn(link, "club_entrypoint"),
    tab: () => DYNAMIC,
    open: ({ navigator }) => navigator.switchToTab(DYNAMIC),
  },
  {
    isShared: true,
    // The word may be a name or a value anywhere in the query. The ownership check decides which
    // addresses are loaded with shared cookies; others go on to later routes.
    matches: (link) => link.query.includes("webviewWithSession") && isOwnAddress(webAddress(link)),
    tab: home,
    open: (link) => {
      // Not awaited, and a rejection is swallowed, so a failed dismissal doesn't keep the page
      // from showing.
      platform.navigation.dismissAllModals().catch(() => undefined);
      showWebPage(link, { uri: webAddress(link), sharedCookiesEnabled: true });
    },
  },
  {
    isShared: true,
    // The link only selects this route: the address shown comes from the config.
    matches: (link) => link.path.includes("hajj-live-youtube") && isOwnAddress(webAddress(link)),
    tab: home,
    open: (link) => showWebPage(link, { uri: `${config.liveVideoUrl}?autoplay=1&playsinline=1` }),
  },
  {
    isPage: true,
    matches: isDynamicTabLink,
    // Whichever of its two positions this marketplace uses for the tab.
    tab: ({ tabIndex }) => (tabIndex === FOOD_DYNAMIC || tabIndex === DYNAMIC ? tabIndex : DYNAMIC),
    // matches has already refused marketplaces without such a tab, so the fallback to HOME only
    // satisfies the type.
    open: (link) => showTab(link, marketDynamicTabIndex(link.marketplace) ?? HOME),
  },
  {
    isPage: true,
    // Accepts everything, so it must stay last: a route placed after it would never be reached.
    matches: () => true,
    tab: aimedAt,
    open: (link) => {
      link.navigator.switchToTab(link.tabIndex);
      // The source is judged by the link as it arrived, not by the normalized address.
      openPage(link, pageOf(link), {
        link: link.event.link,
        sourceType: link.event.link.startsWith("zarn:") ? "FOOD_IN_ZARN" : "DEEPLINK",
      });
    },
  },
];
