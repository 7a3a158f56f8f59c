/*
 * Chooses the review screen for a kind of review and passes on the entry, with the one field of
 * the item that this screen needs.
 */
import type { ScreenNavigator } from "../navigation/ScreenNavigator";
import { ReviewsType } from "../reviews/CustomerReviewsConstants";
import type { OrderReviewParams } from "../reviews/useReviewables";
import type { OrderItemData } from "./OrderItemData";

/** Opens what a customer says about a product, its delivery or its seller. */
export function openReview(
  navigator: ScreenNavigator,
  kind: string | undefined,
  entry: OrderReviewParams,
  { sku, shipmentNr, idPartner }: OrderItemData = {},
): void {
  // A kind that is neither product nor delivery, undefined included, ends at the seller's review.
  // Without an item the added field is undefined.
  if (kind === ReviewsType.Product) {
    void navigator.push({ screen: "zarn.ReviewProductScreen", passProps: { ...entry, sku } });
  } else if (kind === ReviewsType.Delivery) {
    void navigator.push({ screen: "zarn.DeliveryReviewScreen", passProps: { ...entry, shipmentNr } });
  } else void navigator.push({ screen: "zarn.ReviewSellersScreen", passProps: { ...entry, idPartner } });
}
