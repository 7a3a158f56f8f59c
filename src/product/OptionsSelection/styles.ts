/*
 * Styles a titled group of options whose header sets title and guide at opposite ends, with a
 * translucent veil for laying over it.
 */
import { fill } from "../../theme/fill";
import { StyleSheet } from "../../theme/StyleSheet";
import { ThemeManager } from "../../theme/ThemeManager";

export const styles = StyleSheet.create({
  group: { paddingTop: 16 },
  header: {
    flexDirection: "row",
    alignItems: "center",
    justifyContent: "space-between",
    paddingHorizontal: "$edgeSpacing",
    paddingBottom: 10,
  },
  title: { fontSize: 18, fontWeight: "600" },
  guide: { flexDirection: "row", alignItems: "center", gap: 4 },
  guideIcon: { width: 16, height: 16 },
  guideText: { fontSize: 14, fontWeight: "600", color: "$accentColor" },
  veil: {
    ...fill,
    alignItems: "center",
    justifyContent: "center",
    // A function puts off asking the theme for its colour; a plain value would be read once, as
    // the module loads.
    backgroundColor: () => ThemeManager.colors.whiteColor(0.8),
  },
});
