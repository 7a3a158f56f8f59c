/*
 * Styles the filter page: a padded body with the price fields side by side, and a footer for the
 * button.
 */
import { I18n } from "../../i18n/I18n";
import { StyleSheet } from "../../theme/StyleSheet";

/**
 * The prices align at the top of their row, so the line height of `to` has to equal the 36 of
 * `input` for the word to be level with the fields.
 */
export const styles = StyleSheet.create({
  screen: { backgroundColor: "$whiteColor" },
  content: { padding: "$edgeSpacing", paddingBottom: 24 },
  title: { marginBottom: 4, fontSize: 16, lineHeight: 24, fontWeight: "bold" },
  flag: { width: 24, height: 17, borderRadius: 2 },
  line: { height: 1, marginVertical: 16, backgroundColor: "$borderColor" },
  prices: { flexDirection: "row", alignItems: "flex-start", gap: 12, marginTop: 8 },
  field: { flex: 1 },
  input: { height: 36, writingDirection: () => (I18n.isRTL() ? "rtl" : "ltr") },
  to: { lineHeight: 36, fontSize: 14 },
  note: { marginTop: 8, fontSize: 13, lineHeight: 18, color: "$steelColor" },
  footer: {
    padding: "$edgeSpacing",
    paddingBottom: "$safeAreaBottomSpacing + 12",
    backgroundColor: "$whiteColor",
  },
});
