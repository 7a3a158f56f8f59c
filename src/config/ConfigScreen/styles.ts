/*
 * Styles a padded column of rows, at least 52 high, whose label fills the space beside a 24-point
 * mark.
 */
import { StyleSheet } from "../../theme/StyleSheet";

export const styles = StyleSheet.create({
  choices: {
    paddingTop: 24,
    paddingHorizontal: "$edgeSpacing",
    paddingBottom: "12 + $safeAreaBottomSpacing",
  },
  row: { flexDirection: "row", alignItems: "center", minHeight: 52 },
  label: { flex: 1, fontSize: 16 },
  radio: { width: 24, height: 24 },
});
