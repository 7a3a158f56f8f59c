/*
 * Styles for the sheet of dial codes, with theme values written as "$" strings for StyleSheet to
 * fill in. The unticked state only turns the tick transparent, so it keeps its width and the codes
 * line up in all rows.
 */
import { I18nManager } from "react-native";
import { StyleSheet } from "../../theme/StyleSheet";

export const styles = StyleSheet.create({
  sheet: { maxHeight: "$screenHeight * 0.7", paddingBottom: "$safeAreaBottomSpacing" },
  header: {
    flexDirection: "row",
    alignItems: "center",
    justifyContent: "space-between",
    padding: "$edgeSpacing",
  },
  title: { flex: 1, fontSize: 18, lineHeight: 24, fontWeight: "bold" },
  close: {
    width: 32,
    height: 32,
    borderRadius: 16,
    alignItems: "center",
    justifyContent: "center",
    backgroundColor: "$zarnGrey4",
  },
  closeIcon: { width: 16, height: 16 },
  row: {
    flexDirection: "row",
    alignItems: "center",
    gap: 12,
    minHeight: 52,
    marginHorizontal: "$edgeSpacing",
    borderBottomWidth: 1,
    borderBottomColor: "$borderColor",
  },
  tick: { width: 16, height: 16 },
  hidden: { opacity: 0 },
  /** The plus sign stands before the digits in every language. */
  code: {
    minWidth: 48,
    fontSize: 15,
    fontWeight: "bold",
    writingDirection: "ltr",
    // With the writing direction held at left to right, the side has to be chosen by hand for
    // right-to-left languages. As a function, it reads isRTL when called, not while this object is
    // built.
    textAlign: () => (I18nManager.isRTL ? "right" : "left"),
  },
  name: { flex: 1, fontSize: 15 },
  flag: { width: 24, height: 24 },
  disclaimer: {
    padding: "$edgeSpacing",
    textAlign: "center",
    fontSize: 12,
    lineHeight: 18,
    color: "$steelColor",
  },
});
