/*
 * Styles of the account tab's page and greeting. flexGrow lets short content still fill the
 * screen, and values with a $ are names from the theme.
 */
import { StyleSheet } from "../../../../src/theme/StyleSheet";

export const styles = StyleSheet.create({
  page: { backgroundColor: "$instantScreensBGColor" },
  content: { flexGrow: 1, gap: 8, paddingBottom: 24 },
  greeting: {
    gap: 4,
    paddingHorizontal: "$edgeSpacing",
    paddingVertical: 20,
    backgroundColor: "$whiteColor",
  },
  wayIn: { marginTop: 16 },
  hello: { fontSize: 22, lineHeight: 30, fontWeight: "bold" },
  underHello: { fontSize: 14, lineHeight: 20, color: "$steelColor" },
});
