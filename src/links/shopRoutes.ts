/*
 * Holds the routes that are tried before all others: home, cart, search, account, orders,
 * membership, chat and gift cards. Each one compares the normalized path, and some also look at
 * the marketplace or the event. Once deepLinkHandler has found the owning tab, open switches to it
 * where needed and pushes a screen, shows a modal or starts a chat. Steps that need a customer are
 * handed to the sign-in helpers as callbacks.
 */
import { platform } from "../../platform";
import { Marketplace } from "../marketplace/Marketplace";
import type { MarketplaceKey } from "../marketplace/MarketplaceContext";
import { TabBarItemIndex } from "../marketplace/TabBarItemIndex";
import type { AppStore } from "../store/appStore";
import type { DeepLinkEvent } from "./DeepLinkEvent";
import { FreshdeskChatChannels } from "./FreshdeskChatChannels";
import { getLinkConnections } from "./linkConnections";
import { membershipRoutes } from "./membershipRoutes";
import { normalizePath } from "./normalizePath";
import { decodePart, parseLink } from "./parseLink";
import {
  account,
  aimedAt,
  behindSignIn,
  home,
  openPage,
  overSignIn,
  type Route,
  showTab,
} from "./RoutedLink";

/** Whether a marketplace has a tab for its cart. */
export const hasCart = (marketplace: MarketplaceKey): boolean =>
  Marketplace.shopOf(marketplace).basket !== undefined;

/**
 * Exactly one part may follow, still encoded: "a%2Fb" passes as one part and becomes "a/b" only
 * when the route decodes it.
 */
const sharedWishlist = /^\/wishlist\/share\/([^/]+)$/;

/**
 * The number is optional: "/account/orders" matches with nothing captured, "/account/orders/N-12"
 * captures "N-12".
 */
const orderPath = /^\/account\/orders(?:\/([\w-]+))?$/;

const wheelPath = /^\/spin-the-wheel\/([^/]+)$/;

/**
 * The added slash keeps lookalikes out: "/gift-cards/x" is under "/gift-cards", "/gift-cards-old"
 * is not.
 */
const isUnder = (path: string, root: string) => path === root || path.startsWith(`${root}/`);

/** The chat channel that a help link asks for. */
export function getFreshdeskChatLinkFromChannelId(event: DeepLinkEvent, store: AppStore): unknown {
  // Parses the event's link itself, so it needs no routed link. The answer is an empty string for
  // a link that isn't for the chat, and undefined for an unknown channel.
  const { path, params } = parseLink(Marketplace.normalizeDeeplinkUrl(event.link));
  if (!normalizePath(path).startsWith("/freshdesk-chat")) return "";
  // Channels from the settings replace the built-in ones as a whole; the two are not merged.
  const channels = store.getState().settings.freshdeskChatChannels ?? FreshdeskChatChannels;
  const id = params.channelId ?? "";
  // Without the own-property check, an id such as "constructor" would find something inherited
  // from the object's prototype.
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
    // Where the marketplace has no cart this declines, and getOtherMarketplace aims a "/cart"
    // without a host at "zarn" if the customer has that experience.
    matches: ({ path, marketplace }) => path === "/cart" && hasCart(marketplace),
    tab: () => TabBarItemIndex.CART,
    open: (link) => showTab(link, TabBarItemIndex.CART),
  },
  {
    matches: ({ path }) => path === "/search-screen",
    tab: aimedAt,
    open: ({ navigator, tabIndex, marketplace }) => {
      navigator.switchToTab(tabIndex);
      void navigator.push({
        screen: `zarn.${Marketplace.shopOf(marketplace).search.screen}`,
        animationType: "fade",
      });
    },
  },
  {
    // The page to open travels in the event, not in the address; "/store" without it is left to
    // later routes.
    matches: ({ path, event }) => path === "/store" && !!event.storeLink,
    tab: aimedAt,
    open: (link) => {
      const { path, search } = parseLink(link.event.storeLink ?? "");
      link.navigator.switchToTab(link.tabIndex);
      // Normalized like any link: "/en-ae/tv/?a=1" opens "/tv?a=1".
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
      // Only the push waits for the sign-in step; the tab is shown before it.
      behindSignIn(link, () => void link.navigator.push({ screen: "zarn.WishlistScreen" }));
    },
  },
  {
    matches: ({ path }) => sharedWishlist.test(path),
    tab: home,
    open: ({ navigator, path }) => {
      const [, code = ""] = sharedWishlist.exec(path) ?? [];
      navigator.switchToTab(TabBarItemIndex.HOME);
      void navigator.push({ screen: "zarn.WishlistScreen", passProps: { sharedLink: decodePart(code) } });
    },
  },
  {
    matches: ({ path }) => orderPath.test(path),
    tab: account,
    open: (link) => {
      showTab(link, link.tabIndex);
      behindSignIn(link, async () => {
        const orderNumber = orderPath.exec(link.path)?.[1];
        // Only groceries' first generation comes here: the second has routes of its own.
        const isDaily = link.marketplace === "daily";
        // The list is pushed and awaited first, so that going back from a single order leads to
        // it.
        await link.navigator.push({ screen: isDaily ? "zarn.OrdersScreen" : "zarn.OrdersV2Screen" });
        // A link without a number ends at the list.
        if (!orderNumber) return;
        const screen = isDaily ? "zarn.DailyOrderDetailsScreen" : "zarn.OrderDetailsScreen";
        await link.navigator.push({ screen, passProps: { orderNumber } });
      });
    },
  },
  ...membershipRoutes,
  {
    matches: ({ path }) => wheelPath.test(path),
    tab: home,
    open: (link) =>
      overSignIn(link, () => {
        // The code is read from the path again because matches passes nothing on to open.
        const wheelCode = decodePart(wheelPath.exec(link.path)?.[1] ?? "");
        void link.navigator.showModal({ screen: "zarn.SpinTheWheelScreen", passProps: { wheelCode } });
      }),
  },
  {
    matches: ({ path }) => path.startsWith("/freshdesk-chat"),
    tab: home,
    open: ({ event, store }) =>
      platform.freshdeskChat.startChat({ channel: getFreshdeskChatLinkFromChannelId(event, store) }),
  },
  {
    matches: ({ path }) => isUnder(path, "/gift-cards"),
    tab: home,
    open: ({ navigator, path, address }) => {
      // This throws while nothing is connected; deepLinkHandler goes through withLinks, which
      // waits for a pending load first.
      const { giftCards } = getLinkConnections();
      navigator.switchToTab(TabBarItemIndex.HOME);
      // Orders are asked for first, since their paths also lie under "/gift-cards". The screens
      // get the whole address, with its query.
      if (isUnder(path, "/gift-cards/orders")) giftCards.openGiftCardsOrderScreen(navigator, address);
      else giftCards.openGiftCardsScreen(navigator, address);
    },
  },
];
