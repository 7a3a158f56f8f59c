/*
 * Turns links into food screens through a table of routes. The handler reduces a link to its path,
 * takes the first route that matches, and lets it act only if the tab being asked is the one that
 * the route names. It answers true for a matching path even when another tab has to act. The
 * routes for orders hold their pushes back behind the sign-in, which also gets a way to run the
 * same link again.
 */
import { IN_APP_URL } from "../../src/cms/ModuleHelper";
import { restaurantPage } from "../../src/kit/FoodRestaurantBox";
import type { DeepLinkEvent } from "../../src/links/DeepLinkEvent";
import { getLinkConnections, type LinkRouter } from "../../src/links/linkConnections";
import { normalizePath } from "../../src/links/normalizePath";
import { parseLink } from "../../src/links/parseLink";
import { showTab } from "../../src/links/RoutedLink";
import { Marketplace } from "../../src/marketplace/Marketplace";
import { TabBarItemIndex } from "../../src/marketplace/TabBarItemIndex";
import type { ScreenNavigator } from "../../src/navigation/ScreenNavigator";
import { FoodOrderTrackingBackModes, FoodOutletUrlPrefix, FoodTrackingSources } from "./FoodConstants";
import { FoodZendeskChat } from "./FoodZendeskChat";

interface FoodLink {
  event: DeepLinkEvent;
  /** What stands between the slashes of the path. */
  parts: readonly (string | undefined)[];
  navigator: ScreenNavigator;
  /** Acts once the customer has signed in. */
  behindSignIn: (act: () => void) => void;
}

interface FoodRoute {
  matches: (path: string) => boolean;
  /** The tab that acts. */
  tab: (event: DeepLinkEvent) => number;
  open: (link: FoodLink) => void;
}

const { HOME, FOOD_MY_ACCOUNT } = TabBarItemIndex;

/** Order numbers of restaurants begin with an F; others belong to the main shop. */
const routes: readonly FoodRoute[] = [
  {
    matches: (path) => path === "/search-screen",
    // Without a tab in the event this falls back to HOME. The same default stands in open, and the
    // two must agree, or the search would open on a tab other than the one that acts.
    tab: ({ tab = HOME }) => tab,
    open: ({ navigator, event: { tab = HOME } }) => {
      navigator.switchToTab(tab);
      void navigator.push({ screen: "zarn.FoodSearchScreen", animationType: "fade" });
    },
  },
  {
    matches: (path) => path === "/orders",
    tab: () => FOOD_MY_ACCOUNT,
    open: ({ navigator, behindSignIn }) => {
      showTab({ navigator }, FOOD_MY_ACCOUNT);
      behindSignIn(() => void navigator.push({ screen: "zarn.FoodMyOrdersScreenWithBack" }));
    },
  },
  {
    // The capital F keeps the routes apart: "/orders/tracking/F7" doesn't begin with "/orders/F",
    // and "/orders/S1" matches neither, so it is left to others.
    matches: (path) => path.startsWith("/orders/tracking/F"),
    tab: () => FOOD_MY_ACCOUNT,
    // The parts of "/orders/tracking/F7" are "orders", "tracking" and "F7", so the first two are
    // skipped.
    open: ({ navigator, parts: [, , orderNr = ""], behindSignIn }) => {
      showTab({ navigator }, FOOD_MY_ACCOUNT);
      behindSignIn(async () => {
        // Waiting for this push keeps the screens in order: the list of orders lies underneath
        // when the tracking opens.
        await navigator.push({ screen: "zarn.FoodMyOrdersScreenWithBack" });
        await navigator.showModal({
          screen: "zarn.FoodOrderTrackingScreen",
          passProps: { orderNr, backMode: FoodOrderTrackingBackModes.CLOSE },
        });
      });
    },
  },
  {
    matches: (path) => path.startsWith("/orders/F"),
    tab: () => FOOD_MY_ACCOUNT,
    open: ({ navigator, parts: [, orderNumber = ""], behindSignIn }) => {
      showTab({ navigator }, FOOD_MY_ACCOUNT);
      behindSignIn(async () => {
        await navigator.push({ screen: "zarn.FoodMyOrdersScreenWithBack" });
        await navigator.push({
          screen: "zarn.FoodMyOrderDetailsScreen",
          animationType: "fade",
          passProps: { orderNumber },
        });
      });
    },
  },
  {
    matches: (path) => path === "/zendesk-chat",
    tab: () => FOOD_MY_ACCOUNT,
    open: ({ navigator }) => {
      navigator.switchToTab(FOOD_MY_ACCOUNT);
      FoodZendeskChat.showChatScreen();
    },
  },
  {
    matches: (path) => path.startsWith(FoodOutletUrlPrefix),
    tab: () => HOME,
    // For "/outlet/R1/menu-item/M2" the parts are "outlet", "R1", "menu-item" and "M2", of which
    // the first and third are skipped. A link without a dish leaves deeplinkItemCode undefined.
    open: ({ navigator, event: { link }, parts: [, outletCode, , deeplinkItemCode] }) => {
      const isOwn = link.startsWith(IN_APP_URL);
      const sourceType = isOwn ? FoodTrackingSources.FOOD_IN_ZARN : FoodTrackingSources.DEEPLINK;
      showTab({ navigator }, HOME);
      void navigator.push({
        ...restaurantPage({ outletCode, deeplinkItemCode, context: { link, sourceType } }),
        animationType: "fade",
      });
    },
  },
];

/** The links of restaurants, their dishes, orders and help. */
export const foodDeepLinkHandler: LinkRouter = (event, navigator, tabIndex, store) => {
  const path = normalizePath(parseLink(Marketplace.normalizeDeeplinkUrl(event.link)).path);
  const route = routes.find(({ matches }) => matches(path));
  // Without a match the left side is undefined, which equals no tab index, so nothing opens.
  if (route?.tab(event) === tabIndex) {
    // Starts over with the same event and tab, for the sign-in to call.
    const retry = () => void foodDeepLinkHandler(event, navigator, tabIndex, store);
    route.open({
      event,
      parts: path.split("/").slice(1),
      navigator,
      // The connections are looked up at the moment of use, so they may be connected after this
      // module has loaded.
      behindSignIn: (act) => getLinkConnections().customerStatusHandler(navigator, retry, act),
    });
  }
  return route !== undefined;
};
