/*
 * Holds the measures and colours that the payment methods screen shares with the pieces in its
 * folder. Values such as "$edgeSpacing" are theme names, which need the app's own StyleSheet
 * instead of the one from React Native.
 */
import { StyleSheet } from "../../../../../src/theme/StyleSheet";

export const styles = StyleSheet.create({
  content: { gap: 35, paddingHorizontal: "$edgeSpacing", paddingTop: 20, paddingBottom: 32 },
  title: { fontSize: 25, lineHeight: 34, fontWeight: "bold" },
  subtitle: { fontSize: 15, lineHeight: 22 },
  sectionTitle: { marginBottom: 8, fontSize: 15, lineHeight: 22, fontWeight: "bold" },
  /** In line with the cards. */
  choices: { paddingHorizontal: 12 },
  fee: { paddingBottom: 12, paddingStart: 32, fontSize: 13, lineHeight: 19, color: "$steelColor" },
  add: { flexDirection: "row", alignItems: "center", gap: 12, minHeight: 56, paddingHorizontal: 12 },
  addText: { flex: 1, fontSize: 14 },
  icon: { width: 20, height: 20 },
  arrow: { width: 14, height: 14 },
  confirm: { height: 50 },
});
