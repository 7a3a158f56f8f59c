/*
 * Styles the search field, the result rows and the messages; `placeTexts` takes the width left
 * beside the icon, and `marginEnd` keeps the gap between them in both reading directions.
 */
import { StyleSheet } from "../../theme/StyleSheet";

export const styles = StyleSheet.create({
  input: { marginVertical: 12, marginHorizontal: "$edgeSpacing" },
  loader: { paddingVertical: 24, alignItems: "center" },
  message: { padding: "$edgeSpacing" },
  place: {
    flexDirection: "row",
    alignItems: "center",
    minHeight: 56,
    paddingHorizontal: "$edgeSpacing",
    paddingVertical: 8,
  },
  placeIcon: { width: 20, height: 20, marginEnd: 12 },
  placeTexts: { flex: 1 },
  placeName: { fontSize: 15, fontWeight: "600" },
  placeCity: { color: "$steelColor" },
});
