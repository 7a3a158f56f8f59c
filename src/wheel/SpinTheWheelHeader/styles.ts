/*
 * Styles of the wheel's top row; the round button's shape is shared with the pill.
 */
import { StyleSheet } from "../../theme/StyleSheet";

/**
 * A radius of half the side, 20 of 40, makes a circle. The pill spreads this and then replaces the
 * width.
 */
const round = {
  alignItems: "center",
  justifyContent: "center",
  width: 40,
  height: 40,
  minWidth: 0,
  borderRadius: 20,
  backgroundColor: "$blackColor",
} as const;

export const styles = StyleSheet.create({
  row: { flexDirection: "row", alignItems: "center", gap: 8, minHeight: 56, paddingHorizontal: 16 },
  round,
  icon: { width: 20, height: 20 },
  title: { flex: 1, fontSize: 18, fontWeight: "bold", textAlign: "center", textTransform: "uppercase" },
  pill: { ...round, flexDirection: "row", gap: 6, width: "auto", paddingHorizontal: 14 },
  pillText: { fontSize: 14, fontWeight: "600", color: "$whiteColor" },
  /** As wide as the left button, so that the title stands in the middle. */
  space: { width: 40 },
});
