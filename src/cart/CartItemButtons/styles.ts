/*
 * Style sheets for a row of small buttons and its quantity control. Both hold the keys quantity,
 * openQuantity, quantityText, arrowPlace and arrow, so the control can be drawn from either one,
 * while the keys for the row and its buttons exist only in the first.
 */
import { StyleSheet } from "../../theme/StyleSheet";
import { ThemeManager } from "../../theme/ThemeManager";

/**
 * A function rather than a number, so the width is read when it is called and not when the module
 * loads: 320 gives 11, 321 gives 12.
 */
const textSize = () => (ThemeManager.metrics.screenWidth() <= 320 ? 11 : 12);

export const styles = StyleSheet.create({
  row: { flexDirection: "row", flexWrap: "wrap", alignItems: "center", columnGap: 16, rowGap: 4 },
  others: {
    flexGrow: 1,
    flexDirection: "row",
    flexWrap: "wrap",
    justifyContent: "flex-end",
    columnGap: 16,
  },
  button: { minWidth: 0, minHeight: 36, flexDirection: "row", gap: 5 },
  icon: { width: 15, height: 15 },
  text: { fontSize: textSize, color: "$charcoalGreyColor" },
  quantity: {
    width: 60,
    height: 32,
    flexDirection: "row",
    gap: 6,
    borderWidth: 1,
    borderRadius: 8,
    borderColor: "$borderColor",
  },
  openQuantity: { borderColor: "$charcoalGreyColor" },
  quantityText: { fontSize: textSize, fontWeight: "bold" },
  arrowPlace: {},
  arrow: { width: 10, height: 10 },
  flipped: { transform: [{ rotate: "180deg" }] },
  reserved: { opacity: 0.3 },
});

/**
 * Both radii are half their height, 17 of 34 and 14 of 28, which rounds the ends fully; change
 * them in pairs.
 */
export const dailyStyles = StyleSheet.create({
  quantity: {
    height: 34,
    paddingStart: 14,
    paddingEnd: 3,
    flexDirection: "row",
    gap: 10,
    borderWidth: 1,
    borderRadius: 17,
    borderColor: "$borderColor",
  },
  openQuantity: {},
  quantityText: { fontSize: 13, fontWeight: "bold" },
  arrowPlace: {
    width: 28,
    height: 28,
    borderRadius: 14,
    alignItems: "center",
    justifyContent: "center",
    backgroundColor: "$lightGreenColor",
  },
  arrow: { width: 10, height: 10 },
});
