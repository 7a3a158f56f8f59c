/*
 * Holds the looks of the grocery account page, shared by its greeting, tiles, menu and version
 * line. Values that begin with $ are names from the theme, which is why the sheet is made with the
 * app's own StyleSheet and not React Native's.
 */
import { StyleSheet } from "../../../../src/theme/StyleSheet";

/**
 * `awaited` is as high as a tile's minHeight, 110, so the page hardly moves when the loader gives
 * way to the tiles. Three tiles need 3 × 84 + 2 × 10 = 272 between the side paddings; with less
 * room the last one wraps. `unknown` is 100% wide and so takes a row of its own.
 */
export const styles = StyleSheet.create({
  page: { backgroundColor: "$whiteColor" },
  content: { flexGrow: 1, paddingBottom: 24 },

  greeting: { gap: 4, paddingHorizontal: "$edgeSpacing", paddingTop: 24, paddingBottom: 16 },
  hello: { fontSize: 24, lineHeight: 32, fontWeight: "bold" },
  underHello: { fontSize: 14, lineHeight: 20, color: "$steelColor" },

  awaited: { height: 110, alignItems: "center", justifyContent: "center" },
  tiles: {
    flexDirection: "row",
    flexWrap: "wrap",
    gap: 10,
    paddingHorizontal: "$edgeSpacing",
    paddingBottom: 16,
  },
  tile: {
    flex: 1,
    alignItems: "center",
    gap: 8,
    minWidth: 84,
    minHeight: 110,
    paddingHorizontal: 8,
    paddingVertical: 14,
    borderRadius: 12,
    backgroundColor: "$groceryZirconColor",
  },
  tileIcon: { width: 45, height: 45 },
  tileText: { fontSize: 13, lineHeight: 18, fontWeight: "bold", textAlign: "center" },
  unknown: { width: "100%", height: 110, alignItems: "center", justifyContent: "center", gap: 4 },
  unknownText: { fontSize: 14, lineHeight: 20, textAlign: "center", color: "$steelColor" },
  refresh: { minHeight: 44 },
  refreshText: { fontSize: 14, fontWeight: "bold", color: "$accentColor" },

  section: { paddingHorizontal: "$edgeSpacing" },
  divided: { borderBottomWidth: 8, borderBottomColor: "$groceryZirconColor" },
  otherLanguage: { fontSize: 14, fontWeight: "bold", color: "$accentColor" },

  version: { alignSelf: "center", marginTop: 16, padding: 12 },
  versionText: { fontSize: 12, color: "$steelColor" },
  staging: { textAlign: "center", fontSize: 17, fontWeight: "bold" },
});
