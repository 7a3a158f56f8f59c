/*
 * Styles for the photo tiles and for the description field with its labels, where values that
 * start with a dollar sign name entries of the theme.
 */
import { StyleSheet } from "../../../../src/theme/StyleSheet";

/**
 * The tile for adding takes photo and add together, so it has the same 98 by 98 square as a
 * picture. The remove button lies over a tile's corner, and end instead of right lets it change
 * sides in right-to-left layouts.
 */
export const styles = StyleSheet.create({
  labels: {
    flexDirection: "row",
    alignItems: "center",
    justifyContent: "space-between",
    gap: 12,
    paddingHorizontal: "$edgeSpacing",
  },
  label: { flexShrink: 1, fontSize: 13, color: "$steelColor" },
  letters: { fontSize: 12, color: "$steelColor" },
  full: { color: "$groceryRed" },
  description: {
    height: 64,
    marginHorizontal: "$edgeSpacing",
    marginTop: 6,
    padding: 10,
    borderWidth: 1,
    borderColor: "$zarnGrey3",
    borderRadius: 8,
    textAlignVertical: "top",
  },
  photos: { flexDirection: "row", flexWrap: "wrap", gap: 12, padding: "$edgeSpacing" },
  photo: { width: 98, height: 98, borderRadius: 8, backgroundColor: "$groceryWhiteLilacColor" },
  remove: { position: "absolute", bottom: 4, end: 4 },
  removeIcon: { width: 24, height: 24 },
  add: { alignItems: "center", justifyContent: "center", gap: 6, padding: 6 },
  camera: { width: 24, height: 24 },
  addText: { fontSize: 12, textAlign: "center" },
});
