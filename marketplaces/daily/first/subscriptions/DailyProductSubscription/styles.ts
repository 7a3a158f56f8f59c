/*
 * Holds the styles shared by the product page's subscription block, its two offers and its
 * delivery card, so that all of them look like one family of cards.
 */
import { StyleSheet } from "../../../../../src/theme/StyleSheet";

/**
 * `quietButton` replaces just the background of `button` and has to follow it in a style array.
 * `texts` takes the width left over in a `row`, which keeps icons and buttons at their own size.
 * `section` and `row` can be combined on one view, as the one-time offer does.
 */
export const styles = StyleSheet.create({
  block: { marginHorizontal: "$edgeSpacing" },
  section: {
    gap: 10,
    marginTop: 12,
    padding: 12,
    borderWidth: 1,
    borderColor: "$borderColor",
    borderRadius: 10,
    backgroundColor: "$whiteColor",
  },
  row: { flexDirection: "row", alignItems: "center", gap: 10 },
  texts: { flex: 1, gap: 2 },
  title: { fontSize: 14, lineHeight: 20, fontWeight: "bold" },
  text: { fontSize: 13, lineHeight: 18, color: "$steelColor" },
  how: { flexDirection: "row", alignItems: "center", gap: 4 },
  icon: { width: 22, height: 22 },
  smallIcon: { width: 14, height: 14 },
  button: {
    minHeight: 36,
    justifyContent: "center",
    paddingHorizontal: 14,
    borderRadius: 8,
    backgroundColor: "$accentColor",
  },
  buttonText: { fontSize: 13, fontWeight: "bold", color: "$whiteColor" },
  quietButton: { backgroundColor: "$dailyLightGreen" },
  quietButtonText: { fontSize: 13, fontWeight: "bold", color: "$accentColor" },
  divider: { height: 1, backgroundColor: "$borderColor" },
});
