/*
 * Holds the styles shared by the parts of the cart's payment block: the coupon, the prices and the
 * footer. The values that begin with "$" are names from the theme, which the app's own
 * `StyleSheet` takes and React Native's doesn't know.
 */
import { StyleSheet } from "../../../../../src/theme/StyleSheet";
import { ThemeManager } from "../../../../../src/theme/ThemeManager";

/**
 * The shadow is spread last in `block`, so it wins over a key of the same name above it. Texts
 * that stand beside icons have `flexShrink`, without which a long one would push its neighbours
 * out of the row. `tag` is laid over `coupon` and adds only what a filled one needs.
 */
export const styles = StyleSheet.create({
  block: {
    gap: 6,
    paddingVertical: 10,
    paddingHorizontal: "$edgeSpacing",
    borderTopWidth: 1,
    borderColor: "$borderColor",
    backgroundColor: "$whiteColor",
    ...ThemeManager.styles.shadow(0.12),
  },
  row: { flexDirection: "row", alignItems: "center", justifyContent: "space-between", gap: 12 },
  grow: { flex: 1 },
  icon: { width: 20, height: 20 },
  smallIcon: { width: 14, height: 14 },
  tinyIcon: { width: 10, height: 10 },

  couponPlace: { flex: 1, alignItems: "flex-start" },
  coupon: { maxWidth: "100%", flexDirection: "row", alignItems: "center", gap: 8, minHeight: 36 },
  tag: { paddingHorizontal: 10, borderRadius: 8, backgroundColor: "$lightGreenColor" },
  couponText: { flexShrink: 1, fontSize: 14, fontWeight: "bold" },

  label: { flexShrink: 1, fontSize: 14 },
  total: { fontSize: 18, fontWeight: "bold" },
  credits: { minHeight: 40 },

  footer: { flexDirection: "row", alignItems: "center", gap: 12, minHeight: 48 },
  select: {
    flexDirection: "row",
    alignItems: "center",
    gap: 12,
    minHeight: 52,
    paddingHorizontal: 12,
    borderRadius: 8,
    backgroundColor: "$lightOrangeColor",
  },
  selectText: { fontSize: 15, fontWeight: "bold" },
  error: { fontSize: 12, lineHeight: 17, color: "$redColor" },
  method: { flexShrink: 1, gap: 4, minHeight: 44, justifyContent: "center" },
  methodTitle: { flexDirection: "row", alignItems: "center", gap: 6 },
  small: { fontSize: 11 },
  methodIcon: { width: 28, height: 18 },
  methodText: { flexShrink: 1, fontSize: 13, fontWeight: "bold" },
  auto: { flexDirection: "row", alignItems: "center", justifyContent: "flex-end", gap: 8 },
  autoText: { flexShrink: 1, fontSize: 14, fontWeight: "bold" },
});
