/*
 * Styles shared by the grocery listing and the search row above it.
 */
import { StyleSheet } from "../../../../src/theme/StyleSheet";

/**
 * The spinner floats over the list and lets touches through, so the rows can still be scrolled
 * beneath it. `categories` takes at most 0.37 of the screen, 148 of 400, and `search` grows into
 * the rest. Radii of half the height, 18 for 36 and 15 for 30, give round ends; a change of height
 * needs its radius changed too.
 */
export const styles = StyleSheet.create({
  content: { flex: 1 },
  spinner: {
    position: "absolute",
    bottom: 50,
    start: 0,
    end: 0,
    alignItems: "center",
    pointerEvents: "none",
  },

  area: {
    flexDirection: "row",
    alignItems: "center",
    gap: 8,
    paddingHorizontal: "$edgeSpacing",
    paddingVertical: 6,
  },
  search: { flex: 1, height: 40, justifyContent: "center" },
  searchButton: { height: 36, borderWidth: 1, borderColor: "$borderColor" },
  back: { width: 32, height: 40, justifyContent: "center" },
  backIcon: { width: 24, height: 24 },
  categories: {
    flexDirection: "row",
    alignItems: "center",
    gap: 6,
    height: 36,
    maxWidth: "0.37 * $screenWidth",
    paddingHorizontal: 12,
    borderRadius: 18,
    backgroundColor: "$groceryZirconColor",
  },
  categoriesText: { flexShrink: 1, fontSize: 14 },
  homeCategoriesText: { fontSize: 16, fontWeight: "bold" },
  categoriesArrow: { width: 12, height: 12 },

  filterButton: {
    flexDirection: "row",
    alignSelf: "flex-start",
    minWidth: 120,
    height: 30,
    marginStart: "$edgeSpacing",
    marginBottom: 8,
    borderRadius: 15,
    backgroundColor: "$groceryZirconColor",
  },
  filterText: { fontSize: 12 },
  filterArrow: { width: 12, height: 12, marginStart: 6 },
});
