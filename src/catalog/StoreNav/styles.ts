/*
 * Styles of a store's header: a banner, a logo that hangs over its lower edge, the texts below and
 * a row of tabs. `$logo` is a local value that the logo's size, its overhang and the space above
 * the texts share.
 */
import { StyleSheet } from "../../theme/StyleSheet";

/**
 * With `$logo` at 90 the logo hangs 30 below the banner, and the texts start 38 down, which leaves
 * 8 between them.
 */
export const styles = StyleSheet.create({
  $logo: 90,
  store: { paddingBottom: 12 },
  banner: { width: "$screenWidth", height: "$screenWidth * 0.45", backgroundColor: "$lightBlueColor" },
  shade: { position: "absolute", bottom: 0, start: 0, end: 0, height: 60 },
  logo: {
    width: "$logo",
    height: "$logo",
    marginStart: "$edgeSpacing",
    borderRadius: 15,
    borderWidth: 2,
    borderColor: "#F3F4F8",
    backgroundColor: "$lightBlueColor",
  },
  hanging: { position: "absolute", bottom: "-$logo / 3" },
  texts: { paddingTop: "$logo / 3 + 8", paddingHorizontal: "$edgeSpacing" },
  name: { fontSize: 25, fontWeight: "bold", color: "$blackColor" },
  subtitle: { fontSize: 16, color: "$steelColor" },
  tabs: { gap: 8, paddingHorizontal: "$edgeSpacing", paddingTop: 12 },
  tab: { paddingHorizontal: 16, paddingVertical: 10, borderRadius: 20, backgroundColor: "$zarnGrey4" },
  selectedTab: { backgroundColor: "$blackColor" },
  tabText: { fontSize: 14, fontWeight: "bold", color: "$charcoalGreyColor" },
  selectedTabText: { color: "$whiteColor" },
});
