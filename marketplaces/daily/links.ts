import { NavigationUtil } from "../../src/analytics/NavigationUtil";
import { getLinkConnections, type LinkRouter } from "../../src/links/linkConnections";
import { normalizePath } from "../../src/links/normalizePath";
import { decodePart, parseLink } from "../../src/links/parseLink";
import { showTab } from "../../src/links/RoutedLink";
import { TabBarItemIndex } from "../../src/marketplace/TabBarItemIndex";
import type { ScreenNavigator } from "../../src/navigation/ScreenNavigator";

const { HOME, GROCERY_MY_ACCOUNT, GROCERY_CART } = TabBarItemIndex;

interface GroceryLink {
  navigator: ScreenNavigator;
  /** What the brackets of the route's pattern have found. */
  found: string;
  /** Acts once the customer has signed in. */
  behindSignIn: (act: () => void) => void;
}

interface GroceryRoute {
  path: RegExp;
  /** The tab that acts. */
  tab: number;
  open: (link: GroceryLink) => void;
}

/** Tried in this order; the first that matches decides. */
const routes: readonly GroceryRoute[] = [
  { path: /^\/cart$/, tab: GROCERY_CART, open: (link) => showTab(link, GROCERY_CART) },
  {
    path: /^\/account\/orders\/([^/]+)/,
    tab: GROCERY_MY_ACCOUNT,
    open: ({ navigator, found, behindSignIn }) => {
      navigator.switchToTab(GROCERY_MY_ACCOUNT);
      behindSignIn(
        () =>
          void navigator.showModal({
            screen: "zarn.GroceryOrderDetailsScreen",
            passProps: { orderNr: found },
            options: NavigationUtil.getNonFullScreenModalOptions(),
          }),
      );
    },
  },
  {
    path: /\/([^/]+)\/p$/,
    tab: HOME,
    open: ({ navigator, found }) =>
      void navigator.showOverlay({
        screen: "zarn.GroceryProductDetailsScreen",
        passProps: { sku: found, parentContext: { plx: "deeplink" }, parentNavigator: navigator },
      }),
  },
  {
    path: /^\/delivery-slot-screen$/,
    tab: HOME,
    open: ({ navigator }) => {
      navigator.switchToTab(HOME);
      void navigator.showModal({
        screen: "zarn.GroceryDeliverySlotsScreen",
        options: NavigationUtil.getNonFullScreenModalOptions(),
      });
    },
  },
  {
    path: /^\/orders$/,
    tab: GROCERY_MY_ACCOUNT,
    open: (link) => {
      showTab(link, GROCERY_MY_ACCOUNT);
      void link.navigator.push({ screen: "zarn.GroceryOrdersScreen" });
    },
  },
  {
    path: /^\/good-morning-mode/,
    tab: HOME,
    open: ({ navigator }) => void navigator.showOverlay({ screen: "zarn.GroceryExperienceSwitchScreen" }),
  },
];

/** The links of groceries: a product, the cart, orders, and when they come. */
export const groceryDeepLinkHandler: LinkRouter = (event, navigator, tabIndex, store) => {
  const path = normalizePath(parseLink(event.link).path);
  const route = routes.find((one) => one.path.test(path));
  if (route?.tab === tabIndex) {
    const retry = () => void groceryDeepLinkHandler(event, navigator, tabIndex, store);
    route.open({
      navigator,
      found: decodePart(route.path.exec(path)?.[1] ?? ""),
      behindSignIn: (act) => getLinkConnections().customerStatusHandler(navigator, retry, act),
    });
  }
  return route !== undefined;
};
