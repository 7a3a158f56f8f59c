/*
 * Maps the paths of the instant marketplace to what they open. Each route names the tab that
 * follows it and a function that opens the screen, and routerOf makes the one handler of them.
 * Account routes show their tab first and push once behindSignIn lets them, while a product is
 * laid over the current tab.
 */
import { platform } from "../../platform";
import { showTab } from "../../src/links/RoutedLink";
import { type PathRoute, routerOf } from "../../src/links/routerOf";
import { TabBarItemIndex } from "../../src/marketplace/TabBarItemIndex";
import type { ScreenNavigator } from "../../src/navigation/ScreenNavigator";
import { InstantProductUrlPrefix } from "./instantConstants";
import { openOrderTracking } from "./orders/openOrder";

const { HOME, INSTANT_CART, INSTANT_MY_ACCOUNT } = TabBarItemIndex;

/** What stands in the account behind a sign-in. */
const inAccount = (
  path: RegExp,
  screen: "zarn.InstantOrdersScreen" | "zarn.InstantProfileScreen" | "zarn.InstantReferralScreen",
): PathRoute => ({
  path,
  tab: INSTANT_MY_ACCOUNT,
  // The tab changes at once; only the push waits for the sign-in.
  open: ({ navigator, behindSignIn }) => {
    showTab({ navigator }, INSTANT_MY_ACCOUNT);
    behindSignIn(() => void navigator.push({ screen }));
  },
});

/**
 * The patterns are anchored and a captured part ends at a slash, so /orders/tracking/N1 can't be
 * taken for an order's details.
 */
const routes: readonly PathRoute[] = [
  { path: /^\/cart$/, tab: INSTANT_CART, open: (link) => showTab(link, INSTANT_CART) },
  {
    path: new RegExp(`^${InstantProductUrlPrefix}([^/]+)$`),
    tab: HOME,
    open: ({ navigator, found }) => {
      // The product shows over whatever tab is in front, and maybe over another product, which would hide what opens.
      const uncover = () => void platform.navigation.dismissAllOverlays().catch(() => undefined);
      // Handed to the product's screen in place of the plain navigator, so that what it opens
      // isn't hidden beneath it. The spread copies own properties only, so the navigator's methods
      // must not sit on a prototype.
      const parentNavigator: ScreenNavigator = {
        ...navigator,
        // The overlays' dismissal is not awaited and its failure is ignored, so the push happens
        // either way. The home tab comes to the front first, since the new screen goes onto its
        // stack.
        push: (request) => {
          uncover();
          navigator.switchToTab(HOME);
          return navigator.push(request);
        },
        showModal: (request) => {
          uncover();
          return navigator.showModal(request);
        },
      };
      void navigator.showOverlay({
        screen: "zarn.InstantProductDetailsScreen",
        passProps: { sku: found, parentContext: { plx: "deeplink" }, parentNavigator },
      });
    },
  },
  {
    path: /^\/(?:account\/)?orders\/([^/]+)$/,
    tab: INSTANT_MY_ACCOUNT,
    // /orders/N1?returnNr=R2 passes both numbers on. Without a returnNr the prop is left out
    // altogether, not passed as undefined.
    open: ({ navigator, found, params: { returnNr }, behindSignIn }) => {
      showTab({ navigator }, INSTANT_MY_ACCOUNT);
      behindSignIn(
        () =>
          void navigator.push({
            screen: "zarn.InstantOrderDetailsScreen",
            passProps: { orderNr: found, ...(returnNr && { returnNr }) },
          }),
      );
    },
  },
  {
    path: /^\/orders\/tracking\/([^/]+)$/,
    tab: INSTANT_MY_ACCOUNT,
    open: ({ navigator, found: orderNr, behindSignIn }) => {
      showTab({ navigator }, INSTANT_MY_ACCOUNT);
      behindSignIn(() => openOrderTracking(navigator, orderNr));
    },
  },
  inAccount(/^\/(?:account\/)?orders$/, "zarn.InstantOrdersScreen"),
  inAccount(/^\/(?:account\/)?profile$/, "zarn.InstantProfileScreen"),
  inAccount(/^\/referrals$/, "zarn.InstantReferralScreen"),
];

/** The links of the instant marketplace: a product, the cart, orders and what else is the customer's. */
export const instantDeepLinkHandler = routerOf(routes);
