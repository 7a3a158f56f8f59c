/*
 * Styles shared by the claims screen, its cards and the rows of claimed items. Values with a $ are
 * names that the theme's StyleSheet resolves.
 */
import { StyleSheet } from "../../theme/StyleSheet";

/**
 * `details` takes the width beside the picture. `more` aligns itself to the start, since a column
 * would otherwise stretch the link's touch area over its full width.
 */
export const styles = StyleSheet.create({
  screen: { backgroundColor: "#F3F4F8" },
  filter: {
    flexDirection: "row",
    alignItems: "center",
    justifyContent: "space-between",
    paddingHorizontal: "$edgeSpacing",
    backgroundColor: "$whiteColor",
  },
  footer: { paddingBottom: "$safeAreaBottomSpacing" },

  card: { marginTop: 10, backgroundColor: "$whiteColor" },
  header: { gap: 2, padding: "$edgeSpacing" },
  number: { fontSize: 15 },
  bold: { fontWeight: "bold" },
  secondary: { fontSize: 13, lineHeight: 19, color: "$steelColor" },
  address: {
    gap: 4,
    padding: "$edgeSpacing",
    borderTopWidth: 1,
    borderBottomWidth: 1,
    borderColor: "$borderColor",
  },
  item: { flexDirection: "row", gap: 12, padding: "$edgeSpacing" },
  picture: { width: 58, height: 70 },
  details: { flex: 1, gap: 4 },
  more: { alignSelf: "flex-start" },
  link: { color: "$accentColor", textDecorationLine: "underline" },
  type: { flexDirection: "row", alignItems: "center", gap: 6, marginTop: 4 },
  typeIcon: { width: 17, height: 17 },
});
