/*
 * Shows a bar with the end time of the restaurant's flash deal, which opens the discount when
 * pressed unless it has a coupon code.
 */
import { present } from "../../../../src/utils/present";
import { showDiscount } from "../../discounts/showDiscount";
import { FoodFlashDealBar } from "../../FoodFlashDealBar";
import { type CheckoutPartProps, useCheckoutState } from "../useCheckoutState";

/** How long the restaurant's short deal still lasts. */
export function FlashDeal({ checkout }: CheckoutPartProps) {
  const { discounts, misc } = useCheckoutState(checkout).restaurantData.restaurant;
  // With several flash deals the first in the list is shown.
  const discount = present(discounts).find(({ isFlashDeal }) => isFlashDeal);
  const { endAt, ...colours } = misc?.flashDeals ?? {};
  // Both are needed: the discount gives the title, `misc` the end.
  if (!discount || !endAt) return null;
  return (
    <FoodFlashDealBar
      {...colours}
      key={endAt}
      title={discount.displayMessage}
      endsAt={endAt}
      onPress={discount.couponCode ? undefined : () => showDiscount(checkout.opener, discount)}
    />
  );
}
