/*
 * Maps the paths of grocery links to a tab and to what is opened there. Each route pairs a pattern
 * with the tab that acts on it, and `routerOf` turns the table into one handler. Where a pattern
 * has a group, its match reaches `open` as `found`, which serves as order number or sku.
 */
import { NavigationUtil } from "../../src/analytics/NavigationUtil";
import { showTab } from "../../src/links/RoutedLink";
import { type PathRoute, routerOf } from "../../src/links/routerOf";
import { TabBarItemIndex } from "../../src/marketplace/TabBarItemIndex";

const { HOME, GROCERY_MY_ACCOUNT, GROCERY_CART } = TabBarItemIndex;

/**
 * The anchors matter. The product pattern is open at its start, so `/mango/Z1/p` gives `Z1`;
 * `/orders` is closed at both ends, so it does not take in `/account/orders/G1`.
 */
const routes: readonly PathRoute[] = [
  { path: /^\/cart$/, tab: GROCERY_CART, open: (link) => showTab(link, GROCERY_CART) },
  {
    path: /^\/account\/orders\/([^/]+)/,
    tab: GROCERY_MY_ACCOUNT,
    // The tab is switched at once, but the order itself waits in the callback until `behindSignIn`
    // runs it.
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
    // An overlay is laid over whatever is shown, so no tab is switched; the product screen gets
    // this navigator as its parent.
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
export const groceryDeepLinkHandler = routerOf(routes);
