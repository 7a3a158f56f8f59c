/*
 * Styles shared by the menu's sheets, such as the rounded top, the padding and the buttons. Values
 * that begin with $ are names which the app's StyleSheet resolves.
 */
import { SafeArea } from "../../../src/device/SafeArea";
import { StyleSheet } from "../../../src/theme/StyleSheet";

/** What the sheets that ask the customer something have in common. */
export const sheetStyles = StyleSheet.create({
  sheet: { borderTopStartRadius: 14, borderTopEndRadius: 14 },
  content: {
    padding: "$edgeSpacing",
    paddingTop: 24,
    // Takes the place of the general padding at the bottom and isn't added to it. Where SafeArea
    // is required, its spacing is used alone.
    paddingBottom: () => (SafeArea.isRequired() ? "$safeAreaBottomSpacing" : "$edgeSpacing"),
  },
  centred: { alignItems: "center", gap: 12, marginBottom: 24 },
  title: { fontSize: "$appFontTitleSmall", fontWeight: "bold", color: "$foodChineseBlack" },
  text: { marginTop: 6, fontSize: "$appFontSubhead", lineHeight: 22, color: "$foodSlateGray" },
  input: {
    height: 120,
    marginTop: 16,
    padding: 12,
    textAlignVertical: "top",
    fontSize: 15,
    borderWidth: 1,
    borderRadius: 12,
    borderColor: "$borderColor",
  },
  primary: { borderRadius: 14 },
  secondary: { minHeight: 48, alignItems: "center", justifyContent: "center", marginTop: 6 },
  secondaryText: { fontSize: "$appFontBody", fontWeight: "bold", color: "$accentColor" },
});
