/*
 * Holds the looks of the coupon card and of its hurdles; row and texts are used by both, so
 * changing either moves both layouts.
 */
import { StyleSheet } from "../../theme/StyleSheet";

/**
 * The applied label has the minimum height of the button, 34, so the card doesn't jump when one
 * replaces the other. disabled and disabledText override only colours and must come after the base
 * styles in the style arrays, where the last value wins.
 */
export const styles = StyleSheet.create({
  card: {
    padding: 14,
    gap: 8,
    borderWidth: 1,
    borderRadius: 10,
    borderColor: "$borderColor",
    backgroundColor: "$whiteColor",
  },
  row: { flexDirection: "row", alignItems: "center", gap: 10 },
  icon: { width: 24, height: 24 },
  texts: { flex: 1, gap: 3 },
  title: { fontSize: 15, fontWeight: "bold" },
  code: { fontSize: 12, color: "$steelColor" },
  description: { fontSize: 13 },

  button: {
    minWidth: 84,
    minHeight: 34,
    paddingHorizontal: 14,
    borderRadius: 8,
    backgroundColor: "$accentColor",
  },
  disabled: { backgroundColor: "$zarnGrey4" },
  buttonText: { fontWeight: "bold", color: "$whiteColor" },
  disabledText: { color: "$steelColor" },
  applied: { minHeight: 34, flexDirection: "row", alignItems: "center", gap: 5 },
  validIcon: { width: 15, height: 15 },
  appliedText: { fontWeight: "bold", color: "$greenColor" },

  links: { flexDirection: "row", flexWrap: "wrap", columnGap: 20 },
  link: { minWidth: 0, minHeight: 28, flexDirection: "row", gap: 5 },
  linkText: { fontSize: 12, fontWeight: "bold", color: "$blueColor" },
  infoIcon: { width: 14, height: 14 },
  hurdles: { paddingTop: 8, gap: 12 },
  hurdleIcon: { width: 18, height: 18 },
  hurdleText: { fontSize: 12 },
});
