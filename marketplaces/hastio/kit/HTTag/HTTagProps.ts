import type { StyleProp, TextStyle, ViewStyle } from "react-native";

export interface HTTagProps {
  /** Which tag it is; nothing is drawn for one that there isn't. */
  type?: string;
  /** The words; of "limit-tag" the most that can be ordered. */
  text?: string;
  customStyle?: StyleProp<ViewStyle>;
  customTextStyle?: StyleProp<TextStyle>;
  onPress?: () => void;
  /** Of a pill by which something is chosen. */
  isSelected?: boolean;
  /** Of "order-status": an order's `customerStatusCode`. */
  status?: string;
  /** Of "review-order-status": what becomes of a line that the store wants to change. */
  reviewStatus?: string;
  /** Of "order-status": the icon alone. */
  mini?: boolean;
}

export interface HTDiscountTagProps {
  discount?: string;
}
