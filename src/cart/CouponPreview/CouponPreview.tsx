import type { StyleProp, ViewStyle } from "react-native";
import type { CartCouponData } from "../CartData";

export interface CouponPreviewProps {
  coupon?: CartCouponData;
  showError?: boolean;
  style?: StyleProp<ViewStyle>;
}

/** What the cart's coupon does, in one line. */
export function CouponPreview(_props: CouponPreviewProps): null {
  return null;
}
