/*
 * Sums up the cart's coupon in a row with an icon: its message or, if the caller asks for errors,
 * its error. Nothing is drawn when the text so chosen is missing or empty.
 */
import { type StyleProp, View, type ViewStyle } from "react-native";
import { Image } from "../../kit/Image";
import { Text } from "../../kit/Text";
import { StyleSheet } from "../../theme/StyleSheet";
import { ThemeManager } from "../../theme/ThemeManager";
import type { CartCouponData } from "../CartData";

export interface CouponPreviewProps {
  coupon?: CartCouponData;
  /**
   * Off by default: a coupon with an error then shows its message, if it has one.
   */
  showError?: boolean;
  style?: StyleProp<ViewStyle>;
}

/** What the cart's coupon does, in one line. */
export function CouponPreview({ coupon, showError = false, style }: CouponPreviewProps) {
  // With showError set, the error "Over" wins over a message, while an empty error lets the
  // message through.
  const isError = showError && Boolean(coupon?.error);
  const text = isError ? coupon?.error : coupon?.message;
  if (!text) return null;
  // Renamed because coupon is already the prop.
  const { couponError, coupon: ticket } = ThemeManager.icons;
  return (
    <View style={[styles.row, isError && styles.errorRow, style]}>
      <Image source={isError ? couponError() : ticket()} style={styles.icon} />
      <Text style={[styles.text, isError && styles.errorText]}>{text}</Text>
    </View>
  );
}

const styles = StyleSheet.create({
  row: {
    flexDirection: "row",
    alignItems: "center",
    gap: 8,
    padding: 10,
    borderRadius: 8,
    backgroundColor: "$lightGreenColor",
  },
  errorRow: { backgroundColor: "rgba(191, 66, 55, 0.08)" },
  icon: { width: 16, height: 16 },
  text: { flex: 1, fontSize: 12, color: "$greenColor" },
  errorText: { color: "$fadedRedColor" },
});
