/*
 * Maps the paths of Money's links to what they open. Each route names the tab whose root acts on
 * it, and the router tries the paths and hands `open` the link with its navigator, its parameters
 * and the part found in the path. Help, top-ups and amounts are pushed as screens, whereas the
 * history is selected as a tab and then told what to show. Links that depend on who the customer
 * is wait behind the sign-in.
 */
import { CustomerActions } from "../../src/account/CustomerActions";
import { showTab } from "../../src/links/RoutedLink";
import { type PathRoute, routerOf } from "../../src/links/routerOf";
import { Marketplace } from "../../src/marketplace/Marketplace";
import { TabBarItemIndex } from "../../src/marketplace/TabBarItemIndex";
import { appStore } from "../../src/store/appStore";
import { TRANSACTIONS, tellHistory } from "./showHistory";

const { HOME, MONEY_HISTORY, MONEY_MY_ACCOUNT } = TabBarItemIndex;

const routes: readonly PathRoute[] = [
  {
    path: /^\/requests\/([A-Za-z0-9]+)$/,
    tab: MONEY_HISTORY,
    open: (link) => {
      showTab(link, MONEY_HISTORY);
      // `found` is what the brackets in the path caught: RQ31775108 for /requests/RQ31775108.
      tellHistory({ requestId: link.found });
    },
  },
  {
    path: /^\/history\/transactions$/,
    tab: MONEY_HISTORY,
    open: (link) => {
      showTab(link, MONEY_HISTORY);
      // The time makes the props differ on each visit, so following the same link twice is still
      // noticed. The null takes back a request that an earlier link may have named.
      tellHistory({ filter: TRANSACTIONS, deepLinkRefreshProp: Date.now(), requestId: null });
    },
  },
  {
    path: /^\/faq$/,
    tab: HOME,
    open: (link) => {
      showTab(link, HOME);
      void link.navigator.push({ screen: "zarn.MoneyFaqsScreen" });
    },
  },
  {
    path: /^\/home$/,
    tab: MONEY_MY_ACCOUNT,
    // Waits for the sign-in, because the address in the link can only be compared once there is a
    // customer.
    open: ({ navigator, params: { email }, behindSignIn }) =>
      behindSignIn(() => {
        const customer = appStore.getState()?.customer;
        // A link without an address is meant for anybody. The comparison minds capitals.
        if (!email || email === customer?.email) {
          navigator.switchToTab(HOME);
          return;
        }
        // The link was meant for somebody else, who can sign in now. The app starts anew for them, on the same tab.
        appStore.dispatch(CustomerActions.signOut(() => void Marketplace.saveUrl("/account")));
        navigator.switchToTab(MONEY_MY_ACCOUNT);
      }),
  },
  {
    path: /^\/zarn-dostek-coffee$/,
    tab: HOME,
    open: (link) =>
      link.behindSignIn(() => {
        showTab(link, HOME);
        void link.navigator.push({
          screen: "zarn.MoneySendAmountSelectionScreen",
          passProps: { isCoffee: true },
        });
      }),
  },
  {
    path: /^\/topup$/,
    tab: HOME,
    // Selects no tab, unlike its neighbours: the screen is put on the home's stack and whatever is
    // in front stays there.
    open: ({ navigator }) => void navigator.push({ screen: "zarn.MoneyTopupAmountSelectionScreen" }),
  },
];

/** Money's links: a request, the history, help, a top-up, and who is meant by an invitation. */
export const moneyDeepLinkHandler = routerOf(routes);
