/*
 * Connects the handling of links with the features that answer them. The links stand on a lower
 * floor and can't import features, so they get this table of handlers.
 */
import { groceryDeepLinkHandler } from "../../marketplaces/daily/links";
import { foodDeepLinkHandler } from "../../marketplaces/food/links";
import { hastioDeepLinkHandler } from "../../marketplaces/hastio/links";
import { instantDeepLinkHandler } from "../../marketplaces/instant/links";
import { moneyDeepLinkHandler } from "../../marketplaces/money/links";
import { customerStatusHandler } from "../account/customerStatusHandler";
import { ZURUtil } from "../game/ZURUtil";
import { GiftCardsUtil } from "../giftcards/GiftCardsUtil";
import type { LinkConnections } from "../links/linkConnections";
import { Marketplace } from "../marketplace/Marketplace";

/** Each marketplace brings the routes of its own links in its folder's `links.ts`. */
export const links: LinkConnections = {
  routers: {
    food: foodDeepLinkHandler,
    // Asked anew for each link: outside the grocery marketplace the answer is false, and the
    // handler doesn't get to see the link.
    daily: (...link) => Marketplace.isGrocery() && groceryDeepLinkHandler(...link),
    zarninstant: instantDeepLinkHandler,
    rerududire: hastioDeepLinkHandler,
    money: moneyDeepLinkHandler,
  },
  customerStatusHandler,
  giftCards: GiftCardsUtil,
  game: ZURUtil,
};
