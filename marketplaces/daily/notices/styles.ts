/*
 * Holds the looks of both notices. They share screen and foot, while the other styles belong to
 * one of them, so a change to these two shows in both places.
 */
import { SafeArea } from "../../../src/device/SafeArea";
import { StyleSheet } from "../../../src/theme/StyleSheet";
import { ThemeManager } from "../../../src/theme/ThemeManager";

/**
 * Handed to the style sheet uncalled, so the safe area isn't read here while the module loads.
 * Without a required safe area the foot keeps a plain distance of 10.
 */
const bottom = () => (SafeArea.isRequired() ? ThemeManager.metrics.safeAreaBottomSpacing() : 10);

export const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: "$whiteColor" },
  foot: { gap: 8, paddingHorizontal: "$edgeSpacing", paddingTop: 8, paddingBottom: bottom },

  centred: { flexGrow: 1, alignItems: "center", justifyContent: "center", gap: 12, padding: 24 },
  picture: { width: 160, height: 160, marginBottom: 12 },
  updateTitle: { fontSize: 21, lineHeight: 28, fontWeight: "bold", textAlign: "center" },
  updateWhy: { fontSize: 15, lineHeight: 22, textAlign: "center", color: "$grayColor" },
  updateHow: { fontSize: 14, lineHeight: 20, fontWeight: "500", textAlign: "center" },
  leave: { height: 50, marginTop: 0 },

  waysOn: { width: "100%", gap: 8 },
  yellow: { minHeight: 48, marginTop: 0, borderRadius: 8, backgroundColor: "$yellowColor" },
  notifyTitle: {
    marginTop: 24,
    marginHorizontal: 24,
    fontSize: 20,
    lineHeight: 28,
    fontWeight: "bold",
    textAlign: "center",
  },
  notifyText: { marginTop: 8, marginHorizontal: 24, fontSize: 14, lineHeight: 20, textAlign: "center" },
  space: { flex: 1 },
});
