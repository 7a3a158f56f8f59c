/*
 * Holds the looks of the search bar and the width of its field for each type of bar. The keys of
 * fieldWidths must match the bar's type values, which index it directly.
 */
import { StyleSheet } from "../../theme/StyleSheet";
import { ThemeManager } from "../../theme/ThemeManager";

const besides = (others: number) => ThemeManager.metrics.screenWidth() - others;

/** What the pieces beside the field leave of the screen. */
export const fieldWidths = {
  full: () => besides(32),
  // The logo takes 96 of these, 86 wide and 10 of margin. On a screen 390 wide the field gets 254,
  // or 220 with the wishlist.
  logo: (isWishlist: boolean) => besides(isWishlist ? 170 : 136),
  cancel: () => besides(95),
};

export const styles = StyleSheet.create({
  bar: { flexDirection: "row", alignItems: "center" },
  logo: { width: 86, height: 25, marginEnd: 10 },
  field: { borderRadius: 8, backgroundColor: "rgba(255, 255, 255, 0.5)" },
  foodField: { borderWidth: 0, borderRadius: 4, backgroundColor: "$lightBlueColor" },
  camera: {
    position: "absolute",
    top: 1,
    bottom: 1,
    end: 1,
    borderRadius: 8,
    backgroundColor: "$whiteColor",
  },
  cancel: { flex: 1, alignItems: "center", paddingVertical: 10 },
  cancelText: { fontSize: 14, fontWeight: "600", color: "$accentColor" },
});
