/*
 * Styles for a form with a padded body and a bordered bottom bar; the `$` strings are theme names,
 * which React Native's own StyleSheet wouldn't know.
 */
import { StyleSheet } from "../../theme/StyleSheet";

export const styles = StyleSheet.create({
  screen: { flex: 1 },
  content: { padding: "$edgeSpacing" },
  first: { marginTop: 12 },
  heading: { marginTop: 12, marginBottom: 8, fontSize: 16, fontWeight: "bold" },
  names: { flexDirection: "row", gap: 20 },
  name: { flex: 1 },
  bottom: {
    paddingTop: 12,
    paddingHorizontal: "$edgeSpacing",
    paddingBottom: "12 + $safeAreaBottomSpacing",
    borderTopWidth: 1,
    borderTopColor: "$borderColor",
  },
});
