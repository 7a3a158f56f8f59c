/*
 * Holds the looks of the tab strip, of both kinds of button and of the views beneath, so that
 * sizes which depend on each other stay together.
 */
import { fill } from "../../theme/fill";
import { StyleSheet } from "../../theme/StyleSheet";

/**
 * `tabs` is at least as wide as the screen: a few tabs grow to fill it, while many make the row
 * longer and it scrolls. `scroller` and `scrolled` belong together, as the margin of -4 takes back
 * the padding of 4 and the strip keeps its height. `hidden` takes a view out of the layout but
 * leaves it mounted, with its state.
 */
export const styles = StyleSheet.create({
  container: { flexGrow: 1, flexShrink: 1 },
  strip: { width: "$screenWidth" },
  customStrip: { marginBottom: 12 },
  baseline: { position: "absolute", start: 0, end: 0, backgroundColor: "$borderColor" },
  /** What scrolls cuts off whatever lies beyond it, also the room that a finger has beside a tab. */
  scroller: { marginVertical: -4 },
  scrolled: { paddingVertical: 4 },
  tabs: { flexDirection: "row", justifyContent: "space-around", minWidth: "$screenWidth" },
  tab: {
    flexDirection: "row",
    alignItems: "center",
    justifyContent: "center",
    flexGrow: 1,
    paddingHorizontal: "$edgeSpacing",
    borderBottomColor: "transparent",
  },
  activeTab: { borderBottomColor: "$accentColor" },
  title: { fontSize: "$appFontCallout", lineHeight: 20, fontWeight: "bold", color: "$steelColor" },
  activeTitle: { color: "$accentColor" },
  icon: { width: 14, height: 14, marginStart: 6 },
  customTab: { alignItems: "center", width: 88, paddingHorizontal: 4, paddingVertical: 4 },
  picture: {
    width: 56,
    height: 56,
    borderRadius: 28,
    overflow: "hidden",
    backgroundColor: "$ghostWhiteColor",
  },
  activePicture: { borderWidth: 2, borderColor: "$accentColor" },
  fill,
  customTitle: { marginTop: 6, fontSize: "$appFontFootnote", fontWeight: "bold", color: "$steelColor" },
  slide: { flexGrow: 1, flexShrink: 1, width: "$screenWidth", paddingVertical: 30 },
  hidden: { display: "none" },
});
