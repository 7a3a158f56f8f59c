import { foodDeepLinkHandler } from "../../marketplaces/food/links";
import { customerStatusHandler } from "../account/customerStatusHandler";
import { ZURUtil } from "../game/ZURUtil";
import { GiftCardsUtil } from "../giftcards/GiftCardsUtil";
import type { LinkConnections } from "../links/linkConnections";

/** Each marketplace brings the routes of its own links in its folder's `links.ts`. */
export const links: LinkConnections = {
  routers: { food: foodDeepLinkHandler },
  customerStatusHandler,
  giftCards: GiftCardsUtil,
  game: ZURUtil,
};
