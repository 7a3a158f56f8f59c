import { I18nManager, Platform } from "react-native";
import { StyleSheet } from "../../theme/StyleSheet";
import { ThemeManager } from "../../theme/ThemeManager";

/** Puts the number into the basket of the cart icon, which the glyphs of each script sit in differently. */
export function countOffset(count: number) {
  const { isRTL } = I18nManager;
  const start = (isRTL ? 12 : 14) - (count > 9 ? 2 : 0) + (count === 1 ? 0.5 : 0);
  const [ios, android] = isRTL ? [6, 5] : [7, 8];
  return { start, top: Platform.OS === "ios" ? ios : android };
}

export const styles = StyleSheet.create({
  place: { alignSelf: "flex-end", marginTop: 12 },
  // Presses that just miss are meant for the cart, not for the product beneath.
  reach: { position: "absolute", top: -15, bottom: -15, start: -15, end: -15 },
  closed: {
    width: 32,
    minWidth: 32,
    height: 32,
    borderRadius: 8,
    backgroundColor: "$whiteColor",
    ...ThemeManager.styles.shadow(0.16),
  },
  inside: { width: 32, height: 32, alignItems: "center", justifyContent: "center" },
  filled: { backgroundColor: "$blueColor" },
  open: {
    width: 76,
    height: 32,
    borderRadius: 8,
    borderWidth: 1,
    borderColor: "$accentColor",
    backgroundColor: "$blueColor",
    flexDirection: "row",
    alignItems: "center",
    justifyContent: "space-between",
  },
  side: { width: 26, minWidth: 26, height: 30 },
  disabled: { opacity: 0.5 },
  icon: { width: 16, height: 16 },
  smallIcon: { width: 13, height: 13 },
  cart: { width: 30, height: 30 },
  white: { tintColor: "$whiteColor" },
  count: { fontSize: 13, fontWeight: "bold", color: "$whiteColor" },
  badge: {
    position: "absolute",
    fontSize: 11,
    lineHeight: 13,
    color: "$whiteColor",
    ...ThemeManager.styles.semiboldTextStyle(),
  },
});
