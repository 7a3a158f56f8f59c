import type { ScreenNavigator } from "../../navigation/ScreenNavigator";
import type { CartCouponData, CouponTray } from "../CartData";

export interface CouponInputProps {
  coupon?: CartCouponData;
  /** A coupon is being applied or removed. */
  isLoading: boolean;
  onApply: (code: string) => void;
  onRemove: () => void;
  couponTray?: CouponTray;
  /** A button opens the coupon centre. */
  showAvailableOffersButton?: boolean;
  cartTotal: number;
  navigator: ScreenNavigator;
}

/** Where the customer types a coupon, and takes it off again. */
export function CouponInput(_props: CouponInputProps): null {
  return null;
}
