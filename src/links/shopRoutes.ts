import { platform } from "../../platform";
import { Marketplace } from "../marketplace/Marketplace";
import type { MarketplaceKey } from "../marketplace/MarketplaceContext";
import { TabBarItemIndex } from "../navigation/TabBarItemIndex";
import type { AppStore } from "../store/appStore";
import type { DeepLinkEvent } from "./DeepLinkEvent";
import { FreshdeskChatChannels } from "./FreshdeskChatChannels";
import { normalizePath } from "./normalizePath";
import { parseLink } from "./parseLink";
import { account, behindSignIn, home, openPage, type Route, showTab } from "./RoutedLink";

const searchScreens: Partial<Record<MarketplaceKey, string>> = {
  food: "zarn.FoodSearchScreen",
  zarninstant: "zarn.InstantSearchScreen",
  rerududire: "zarn.HTSearchScreen",
};

const marketplacesWithCart: readonly MarketplaceKey[] = ["zarn", "daily", "zarninstant"];

const orderPath = /^\/account\/orders(?:\/([\w-]+))?$/;

const aimedAt = ({ event }: { event: DeepLinkEvent }) => event.tab ?? TabBarItemIndex.HOME;

const isUnder = (path: string, root: string) => path === root || path.startsWith(`${root}/`);

/** The chat channel that a help link asks for. */
export function getFreshdeskChatLinkFromChannelId(event: DeepLinkEvent, store: AppStore): unknown {
  const { path, params } = parseLink(event.link);
  if (!normalizePath(path).startsWith("/freshdesk-chat")) return "";
  const channels = store.getState().settings.freshdeskChatChannels ?? FreshdeskChatChannels;
  const id = params.channelId ?? "";
  return Object.hasOwn(channels, id) ? channels[id] : undefined;
}

/** The places of the shop that screens of the app link to. */
export const shopRoutes: readonly Route[] = [
  {
    matches: ({ path }) => path === "/",
    tab: home,
    open: (link) => showTab(link, TabBarItemIndex.HOME),
  },
  {
    matches: ({ path }) =>
      path === "/cart" && marketplacesWithCart.includes(Marketplace.getSelectedMarketplace()),
    tab: () => TabBarItemIndex.CART,
    open: (link) => showTab(link, TabBarItemIndex.CART),
  },
  {
    matches: ({ path }) => path === "/search-screen",
    tab: aimedAt,
    open: ({ navigator }) =>
      void navigator.push({
        screen: searchScreens[Marketplace.getSelectedMarketplace()] ?? "zarn.SearchScreen",
        animationType: "fade",
      }),
  },
  {
    matches: ({ path, event }) => path === "/store" && !!event.storeLink,
    tab: aimedAt,
    open: (link) => {
      const { path, search } = parseLink(link.event.storeLink ?? "");
      openPage(link, `${normalizePath(path)}${search}`);
    },
  },
  {
    matches: ({ path }) => path === "/account",
    tab: account,
    open: (link) => showTab(link, link.tabIndex),
  },
  {
    matches: ({ path }) => path === "/account/wishlist",
    tab: account,
    open: (link) => {
      showTab(link, link.tabIndex);
      behindSignIn(link, () => void link.navigator.push({ screen: "zarn.WishlistScreen" }));
    },
  },
  {
    matches: ({ path }) => orderPath.test(path),
    tab: account,
    open: (link) => {
      showTab(link, link.tabIndex);
      behindSignIn(link, async () => {
        const orderNumber = orderPath.exec(link.path)?.[1];
        await link.navigator.push({ screen: "zarn.OrdersV2Screen" });
        if (!orderNumber) return;
        await link.navigator.push({ screen: "zarn.OrderDetailsScreen", passProps: { orderNumber } });
      });
    },
  },
  {
    matches: ({ path }) => path.startsWith("/freshdesk-chat"),
    tab: home,
    open: ({ event, store }) =>
      platform.freshdeskChat.startChat({ channel: getFreshdeskChatLinkFromChannelId(event, store) }),
  },
  {
    matches: ({ path }) => isUnder(path, "/gift-cards/orders"),
    tab: home,
    open: (link) =>
      behindSignIn(link, () => {
        const orderId = link.path.split("/")[3];
        void link.navigator.push({
          screen: orderId ? "zarn.GiftCardsOrderDetailsScreen" : "zarn.GiftCardsOrderHistoryScreen",
          passProps: { ...(orderId && { orderId }), parentContext: link.params },
        });
      }),
  },
  {
    matches: ({ path }) => isUnder(path, "/gift-cards"),
    tab: home,
    open: (link) => {
      const categoryCode = link.path.split("/")[2];
      link.navigator.switchToTab(TabBarItemIndex.HOME);
      void link.navigator.push({
        screen: categoryCode ? "zarn.GiftCardsCategoryScreen" : "zarn.GiftCardsLandingScreen",
        passProps: { ...(categoryCode && { categoryCode }), parentContext: link.params },
      });
    },
  },
];
