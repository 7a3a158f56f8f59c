/*
 * Styles of the assistant's sheet, with colours and the bottom inset taken from theme variables.
 */
import { StyleSheet } from "../../theme/StyleSheet";

/**
 * The number and the icon share a size of 44, so the title sits at the same height under either.
 * Radii of 22 and 4 are half the sides and make circles. The current style goes after dot in the
 * list and replaces only its colour.
 */
export const styles = StyleSheet.create({
  sheet: {
    paddingTop: 28,
    paddingHorizontal: 0,
    paddingBottom: "$safeAreaBottomSpacing + 12",
    borderTopStartRadius: 25,
    borderTopEndRadius: 25,
  },
  /** Tall enough for the longest step, so that the buttons stay where they are. */
  step: { minHeight: 190, paddingHorizontal: 24 },
  loader: { flex: 1 },
  number: {
    width: 44,
    height: 44,
    alignItems: "center",
    justifyContent: "center",
    borderRadius: 22,
    backgroundColor: "$accentColor",
  },
  digit: { fontSize: 20, fontWeight: "bold", color: "$whiteColor" },
  icon: { width: 44, height: 44 },
  title: { marginTop: 16, fontSize: 22, fontWeight: "bold" },
  description: { marginTop: 8, fontSize: 16, lineHeight: 24, color: "$steelColor" },
  dots: { flexDirection: "row", justifyContent: "center", gap: 8, marginVertical: 16 },
  dot: { width: 8, height: 8, borderRadius: 4, backgroundColor: "$borderColor" },
  current: { backgroundColor: "$accentColor" },
  button: { marginTop: 8, marginHorizontal: 24, borderRadius: 8 },
  label: { textTransform: "uppercase" },
});
