/*
 * Holds the styles that the store screens share, with colours, sizes and spacing taken from the
 * theme's tokens.
 */
import { StyleSheet } from "../../../src/theme/StyleSheet";
import { DeviceHeight, HTColors, HTFontSizes, HTSpacing } from "../theme/tokens";

/**
 * The loader doesn't grow and takes half the device's height. In offers, rowGap parts the rows and
 * space-evenly the cards within a row. The selectedTab styles hold just what differs from tab and
 * tabText, so they add to those and don't replace them.
 */
export const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: HTColors.pageBackground },
  loader: { flexGrow: 0, flexBasis: DeviceHeight / 2 },
  failure: { flex: 1, justifyContent: "center" },
  offers: {
    flexDirection: "row",
    flexWrap: "wrap",
    justifyContent: "space-evenly",
    rowGap: HTSpacing.level6,
    paddingVertical: HTSpacing.level6,
  },
  tabs: { flexGrow: 0, borderBottomWidth: 1, borderBottomColor: HTColors.indicatorBackground },
  tab: { paddingHorizontal: HTSpacing.level6, paddingVertical: HTSpacing.level5 },
  selectedTab: { borderBottomWidth: 2, borderBottomColor: HTColors.primary },
  tabText: { color: HTColors.fontSecondary, fontSize: HTFontSizes.level7 },
  selectedTabText: { color: HTColors.primary, fontWeight: "bold" },
  search: { flexGrow: 0, flexShrink: 0, margin: HTSpacing.level6 },
  grid: { paddingTop: HTSpacing.level6 },
  pair: { justifyContent: "space-evenly", marginBottom: HTSpacing.level6 },
  more: { padding: HTSpacing.level8 },
});
