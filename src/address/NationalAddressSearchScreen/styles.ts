/*
 * Styles for the search field, the result row, the loader and the hint of the national address
 * search. Values that begin with $ are names for the theme's StyleSheet to resolve, in place of
 * fixed numbers or colours.
 */
import { StyleSheet } from "../../theme/StyleSheet";

export const styles = StyleSheet.create({
  box: {
    flexDirection: "row",
    alignItems: "center",
    gap: 10,
    margin: "$edgeSpacing",
    paddingHorizontal: 12,
    borderWidth: 1,
    borderColor: "$borderColor",
    borderRadius: 8,
  },
  icon: { width: 20, height: 20 },
  input: { flex: 1, minHeight: 44, fontSize: 16, outlineStyle: "solid", outlineWidth: 0 },
  result: {
    flexDirection: "row",
    alignItems: "center",
    gap: 12,
    minHeight: 56,
    paddingVertical: 8,
    paddingHorizontal: "$edgeSpacing",
  },
  message: { flex: 1, fontSize: 15 },
  loader: { alignItems: "center", paddingVertical: 16 },
  hint: { paddingHorizontal: "$edgeSpacing", color: "$steelColor" },
});
