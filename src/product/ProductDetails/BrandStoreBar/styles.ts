/*
 * Sets out the brand bar as one row of fixed height that cuts off what overflows, such as an
 * invitation sliding in or out.
 */
import { StyleSheet } from "../../../theme/StyleSheet";

/**
 * In a tight row the invitation has twice the brand's shrink factor.
 */
export const styles = StyleSheet.create({
  bar: {
    flexDirection: "row",
    alignItems: "center",
    height: 40,
    paddingHorizontal: "$edgeSpacing",
    overflow: "hidden",
    backgroundColor: "$lightBlueColor",
  },
  tick: { width: 20, height: 20, marginEnd: 6 },
  brand: { flexShrink: 1, fontSize: 14, fontWeight: "bold" },
  separator: { width: 1, height: 14, marginHorizontal: 8, backgroundColor: "$zarnGrey2" },
  invitation: { flexShrink: 2, flexDirection: "row", alignItems: "center", gap: 4 },
  text: { flexShrink: 1, fontSize: 14, color: "$accentColor" },
  arrow: { width: 12, height: 12, tintColor: "$accentColor" },
});
