/*
 * Styles the search screen together with its scope button, hint and store suggestions, which share
 * this one sheet. A change to a shared entry can therefore show in several components.
 */
import { StyleSheet } from "../../theme/StyleSheet";

/**
 * `strip` has a fixed height, so the list doesn't jump when the loader comes and goes. The sizes
 * of the logo depend on each other: a radius of 24 is half of 48 and makes a circle, and the
 * picture's 46 is what the border of 1 on both sides leaves.
 */
export const styles = StyleSheet.create({
  strip: { height: 15, alignItems: "center", justifyContent: "center" },

  scope: {
    flexDirection: "row",
    alignItems: "center",
    alignSelf: "stretch",
    gap: 4,
    paddingHorizontal: 8,
    borderEndWidth: 1,
    borderColor: "$borderColor",
  },
  scopeText: { maxWidth: 70, fontSize: 12, color: "$charcoalGreyColor" },
  scopeArrow: { width: 12, height: 12 },

  hint: { alignItems: "center", gap: 12, paddingTop: 40, paddingHorizontal: 40 },
  hintPicture: { width: 96, height: 96 },
  hintText: { fontSize: 14, lineHeight: 20, textAlign: "center", color: "$steelColor" },
  hintButton: { fontSize: 14, fontWeight: "bold", textAlign: "center", color: "$accentColor" },

  clearButton: { minWidth: 0, paddingHorizontal: 0 },

  stores: { paddingBottom: 12, borderBottomWidth: 1, borderColor: "$borderColor" },
  storesHeader: {
    paddingVertical: 10,
    paddingHorizontal: "$edgeSpacing",
    fontSize: 14,
    fontWeight: "bold",
    color: "$charcoalGreyColor",
  },
  storesRow: { gap: 12, paddingHorizontal: "$edgeSpacing" },
  store: { width: 72, alignItems: "center", gap: 6 },
  storeLogo: {
    width: 48,
    height: 48,
    overflow: "hidden",
    borderRadius: 24,
    borderWidth: 1,
    borderColor: "$borderColor",
  },
  storePicture: { width: 46, height: 46 },
  storeName: { fontSize: 11, lineHeight: 14, textAlign: "center", color: "$charcoalGreyColor" },
});
