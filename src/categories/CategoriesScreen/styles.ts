/*
 * Holds the styles that the screen, its loader and its blocks share. The values that begin with
 * "$" are names for the theme's StyleSheet to resolve.
 */
import { StyleSheet } from "../../theme/StyleSheet";

/**
 * The width of side and the horizontal padding of content have to agree with tileLayout, which
 * takes mainCategoryWidth and twice edgeSpacing off the screen width; wider padding here would
 * push the last tile of a row onto the next. Several entries are overlays that work only after
 * their base in a style array: selectedMain replaces the bottom line of main with a thicker one at
 * the start, smallCaption shrinks caption, and bold adds nothing but weight.
 */
export const styles = StyleSheet.create({
  search: { paddingHorizontal: "$edgeSpacing", paddingTop: 5, paddingBottom: 10 },
  menu: { flex: 1, flexDirection: "row", backgroundColor: "$whiteColor" },
  side: { flexGrow: 0, flexShrink: 0, width: "$mainCategoryWidth", backgroundColor: "$lightBlueColor" },
  content: { paddingHorizontal: "$edgeSpacing", paddingVertical: 15 },

  main: {
    minHeight: 52,
    justifyContent: "center",
    paddingVertical: 10,
    paddingHorizontal: 5,
    borderBottomWidth: 1,
    borderColor: "$borderColor",
    backgroundColor: "$lightBlueColor",
  },
  selectedMain: {
    borderBottomWidth: 0,
    borderStartWidth: 3,
    borderColor: "$charcoalGreyColor",
    backgroundColor: "$whiteColor",
  },
  mainText: { fontSize: 12, lineHeight: 16, textAlign: "center" },
  bold: { fontWeight: "bold" },
  accent: { color: "$accentColor" },

  tiles: { flexDirection: "row", flexWrap: "wrap" },
  tile: { alignItems: "center", marginBottom: 20 },
  caption: { marginTop: 7, fontSize: 12, lineHeight: 16, textAlign: "center", color: "$charcoalGreyColor" },
  smallCaption: { fontSize: 10, lineHeight: 13 },

  header: {
    flexDirection: "row",
    alignItems: "center",
    justifyContent: "space-between",
    paddingTop: 5,
    paddingBottom: 15,
  },
  headerText: { flex: 1, fontSize: 12, fontWeight: "bold" },
  headerButton: { minWidth: 0, minHeight: 0, paddingHorizontal: 0, paddingVertical: 0 },
  headerAction: { fontSize: 12, color: "$accentColor" },

  /** Neighbouring rows share a line. */
  textRow: {
    marginTop: -1,
    paddingVertical: 15,
    borderTopWidth: 1,
    borderBottomWidth: 1,
    borderColor: "$lightBlueColor",
  },
  rowText: { flexShrink: 1, fontSize: 13, color: "$charcoalGreyColor" },

  submenu: { borderBottomWidth: 1, borderColor: "$lightBlueColor" },
  submenuHeader: { flexDirection: "row", alignItems: "center", gap: 8, paddingVertical: 15 },
  submenuArrow: { width: 14, height: 14 },
  upsideDown: { transform: [{ rotate: "180deg" }] },

  loader: { flex: 1, overflow: "hidden" },
  progress: { height: 4 },
  sideOutline: { gap: 12, padding: 12 },
  mainOutline: { height: 28 },
});
