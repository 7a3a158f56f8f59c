/*
 * Lays out the address chooser: a padded list with an outlined add button, a bar at the bottom for
 * confirming, a warning box, and a centred empty state. The features of that empty state share one
 * row equally, since each has a `flex` of 1.
 */
import { StyleSheet } from "../../theme/StyleSheet";

/**
 * Strings with `$` are theme names, and `paddingBottom` even holds a sum, so these entries need
 * the theme's StyleSheet. `featureCircle` is round because its radius of 30 is half of its 60 by
 * 60 box.
 */
export const styles = StyleSheet.create({
  slide: { paddingVertical: 0 },
  list: { padding: "$edgeSpacing" },
  add: {
    alignItems: "center",
    justifyContent: "center",
    minHeight: 40,
    marginBottom: 12,
    borderWidth: 1,
    borderColor: "$accentColor",
    borderRadius: 8,
  },
  addText: { fontSize: 13, fontWeight: "bold", color: "$accentColor" },
  spacer: { height: 10 },
  bottom: {
    paddingTop: 12,
    paddingHorizontal: "$edgeSpacing",
    paddingBottom: "12 + $safeAreaBottomSpacing",
    borderTopWidth: 1,
    borderTopColor: "$borderColor",
    backgroundColor: "$whiteColor",
  },
  confirm: { minHeight: 48 },
  disabled: { backgroundColor: "$grayColor" },

  warning: { marginBottom: 12, padding: 12, borderRadius: 8, backgroundColor: "$instantBrownColor" },
  warningText: { fontWeight: "bold", color: "$whiteColor" },

  empty: { flexGrow: 1, alignItems: "center", justifyContent: "center", padding: 24, gap: 24 },
  emptyTitle: { fontSize: 18, fontWeight: "bold", textAlign: "center" },
  emptyImage: { width: 200, height: 200 },
  emptyMessage: { fontSize: 14, textAlign: "center", color: "$steelColor" },
  features: { flexDirection: "row", gap: 12 },
  feature: { flex: 1, alignItems: "center", gap: 10 },
  featureCircle: {
    alignItems: "center",
    justifyContent: "center",
    width: 60,
    height: 60,
    borderRadius: 30,
    backgroundColor: "#F7E93B",
  },
  featureIcon: { width: 35, height: 37 },
  featureText: { textAlign: "center" },
});
