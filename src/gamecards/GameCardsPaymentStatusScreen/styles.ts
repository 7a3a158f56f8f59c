/*
 * Styles shared by the payment status screen and Delivered. The waiting style serves the loader's
 * View and the ScrollView's content alike: flexGrow fills the height so that short content is
 * centred, while longer content can grow and scroll.
 */
import { StyleSheet } from "../../theme/StyleSheet";

export const styles = StyleSheet.create({
  region: { flex: 1 },
  screen: { backgroundColor: "$gameCardsCreamColor" },
  content: { gap: 12, padding: "$edgeSpacing", paddingBottom: "$safeAreaBottomSpacing + 24" },
  waiting: {
    flexGrow: 1,
    alignItems: "center",
    justifyContent: "center",
    gap: 12,
    padding: "$edgeSpacing",
    backgroundColor: "$gameCardsCreamColor",
  },
  picture: { width: 140, height: 140 },
  title: { padding: 16, textAlign: "center", fontSize: 20, lineHeight: 28, fontWeight: "bold" },
  order: { fontSize: 15, lineHeight: 22, fontWeight: "600" },
  text: { textAlign: "center", fontSize: 15, lineHeight: 22, color: "$steelColor" },
  button: { alignSelf: "stretch", marginTop: 8 },
});
