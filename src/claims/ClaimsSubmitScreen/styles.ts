/*
 * Styles shared by the claim form, its type rows and the note block. Values that begin with "$"
 * are theme names, which React Native doesn't know, so they depend on the theme's own StyleSheet
 * being used here.
 */
import { StyleSheet } from "../../theme/StyleSheet";

/**
 * The sections have no top padding, so noteTitle brings its own margin to stand clear of the type
 * rows.
 */
export const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: "$whiteColor" },
  content: { paddingBottom: 24 },
  section: { padding: "$edgeSpacing", paddingTop: 0 },
  title: { paddingHorizontal: "$edgeSpacing", paddingVertical: 8, fontSize: 17, fontWeight: "bold" },
  type: {
    marginHorizontal: "$edgeSpacing",
    paddingVertical: 12,
    borderBottomWidth: 1,
    borderColor: "$borderColor",
  },
  typeIcon: { width: 34, height: 34 },
  bold: { fontSize: 15, fontWeight: "bold" },
  expiry: { fontWeight: "bold", color: "$greenColor" },
  noteTitle: { marginTop: 24, marginBottom: 8, fontSize: 17, fontWeight: "bold" },
  note: {
    height: 150,
    padding: 12,
    borderWidth: 1,
    borderColor: "$zarnGrey3",
    borderRadius: 8,
    fontSize: 15,
    textAlignVertical: "top",
  },
  counter: { alignSelf: "flex-end", marginTop: 4, fontSize: 13, color: "$steelColor" },
  footnote: { marginTop: 4, fontSize: 13, color: "$steelColor" },
  footer: { paddingBottom: "$safeAreaBottomSpacing" },
});
