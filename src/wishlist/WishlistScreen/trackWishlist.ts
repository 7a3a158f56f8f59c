/*
 * Reports which list is looked at, with its number of products and the number of lists. Without
 * lists no event is sent, and an index outside the array sends an empty code.
 */
import { AnalyticsZAT } from "../../analytics/AnalyticsZAT";
import { present } from "../../utils/present";
import type { WishlistEntry } from "../WishlistService";

/** The customer looks at one of the lists. */
export function trackWishlist(lists: readonly WishlistEntry[], index: number): void {
  if (lists.length === 0) return;
  AnalyticsZAT.track("wishlist_PLP", {
    wishlist_id: lists[index]?.wishlistCode ?? "",
    wishlist_sku_num: present(lists[index]?.items).length,
    total_wishlist_num: lists.length,
  });
}
