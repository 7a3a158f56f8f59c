/*
 * Passes the progress found in the basket to the progress bar, with an icon from the customer's
 * loyalty banners in the store. Without progress it draws nothing, while a missing icon doesn't
 * hold the bar back.
 */
import { useAppSelector } from "../../../../src/store/AppHooks";
import { FoodVipProgressBar } from "../../vip/FoodVipProgressBar";
import { type CheckoutPartProps, useCheckoutState } from "../useCheckoutState";

/** How much more brings the membership's next benefit. */
export function VIPProgress({ checkout }: CheckoutPartProps) {
  const vipProgressBar = useCheckoutState(checkout).data?.generated?.vipProgressBar;
  const icon = useAppSelector(({ customer }) => customer.loyalty?.banners?.misc?.landingPageIcon);
  return vipProgressBar ? <FoodVipProgressBar vipProgressBar={vipProgressBar} vipIcon={icon} /> : null;
}
