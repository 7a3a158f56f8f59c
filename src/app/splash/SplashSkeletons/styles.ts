/*
 * Sizes for the skeleton blocks; `block` gives the grey and the rounding, and the style listed
 * after it may override both.
 */
import { StyleSheet } from "../../../theme/StyleSheet";

/**
 * Five `tile`s want 5 × (74 + 6) + 16 = 416 across, so they may shrink. Two products at 48.5%
 * leave a 3% gap.
 */
export const styles = StyleSheet.create({
  block: { backgroundColor: "$lightGrayColor", borderRadius: 8 },
  switcher: { flexDirection: "row", justifyContent: "space-between", paddingHorizontal: 8, paddingTop: 8 },
  tile: { flexShrink: 1, width: 74, height: 75, marginHorizontal: 3 },
  wideTile: { flexGrow: 1, width: 74, height: 90, marginHorizontal: 4 },
  page: { flex: 1, paddingHorizontal: 12, overflow: "hidden" },
  search: { height: 44, marginTop: 16 },
  banner: { height: 168, marginTop: 16, borderRadius: 12 },
  row: { flexDirection: "row", justifyContent: "space-between", marginTop: 20 },
  category: { width: 68, height: 68, borderRadius: 34 },
  product: { width: "48.5%", height: 216, borderRadius: 12 },
});
