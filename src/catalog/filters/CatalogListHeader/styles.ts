/*
 * Styles of the bar above a listing. Values that depend on the marketplace or the theme are mostly
 * functions, so that they aren't fixed when the module loads.
 */
import { byMarketplace } from "../../../marketplace/byMarketplace";
import { Marketplace } from "../../../marketplace/Marketplace";
import { StyleSheet } from "../../../theme/StyleSheet";
import { ThemeManager } from "../../../theme/ThemeManager";

/**
 * The food marketplace gets 15, instant 10 and the others 0.
 */
const paddingBottom = () => byMarketplace({ default: 0, food: 15, instant: 10 });

export const styles = StyleSheet.create({
  bar: {
    paddingTop: () => (Marketplace.isInstant() ? 5 : 0),
    paddingBottom,
    // Food listings have no line under the bar.
    borderBottomWidth: () => (Marketplace.isFood() ? 0 : 1),
    borderColor: "$borderColor",
    // Slightly see-through, at an opacity of 0.95.
    backgroundColor: () => ThemeManager.colors.whiteColor(0.95),
    ...ThemeManager.styles.shadow(0.08),
  },
  titleRow: {
    flexDirection: "row",
    flexWrap: "wrap",
    alignItems: "baseline",
    columnGap: 8,
    paddingTop: 4,
    paddingHorizontal: "$edgeSpacing",
  },
  title: { flexShrink: 1, fontSize: 20, fontWeight: "bold", color: "$blackColor" },
  count: { fontSize: 13, color: "$steelColor" },
  strip: { overflow: "visible" },
  buttons: { alignItems: "center", marginVertical: 11 },
  delivery: { marginStart: "$edgeSpacing" },
});
