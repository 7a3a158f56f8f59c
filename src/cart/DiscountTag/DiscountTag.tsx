import type { StyleProp, ViewStyle } from "react-native";
import type { ScreenNavigator } from "../../navigation/ScreenNavigator";
import type { DiscountTagData } from "../CartData";

export interface DiscountTagProps {
  tag?: DiscountTagData;
  navigator?: ScreenNavigator;
  height: number;
  isCart?: boolean;
  style?: StyleProp<ViewStyle>;
}

/** The coupon that goes with a product, as a ticket. */
export function DiscountTag(_props: DiscountTagProps): null {
  return null;
}
