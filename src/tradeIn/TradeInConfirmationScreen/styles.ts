/*
 * Styles of the confirmation screen: white blocks on a tinted ground, with a shadow at either end
 * of the scrolled content.
 */
import { StyleSheet } from "../../theme/StyleSheet";

/**
 * The gap of 10 lets the ground show between the blocks. The footer's shadow is 8 high and starts
 * at -8, so it ends exactly where the footer begins.
 */
export const styles = StyleSheet.create({
  screen: { backgroundColor: "$ghostWhiteColor" },
  content: { gap: 10, paddingBottom: 20 },
  headerShadow: { position: "absolute", top: "$contentTopOffset", start: 0, end: 0, height: 8 },
  value: { paddingVertical: 20, backgroundColor: "$whiteColor" },
  title: { paddingHorizontal: "$edgeSpacing", fontSize: 19, fontWeight: "bold" },
  description: {
    marginTop: 4,
    marginBottom: 16,
    paddingHorizontal: "$edgeSpacing",
    fontSize: 14,
    lineHeight: 20,
    color: "$steelColor",
  },
  purchase: { paddingVertical: 16, backgroundColor: "$whiteColor" },
  footer: { paddingBottom: "$safeAreaBottomSpacing", backgroundColor: "$whiteColor" },
  footerShadow: { position: "absolute", top: -8, start: 0, end: 0, height: 8 },
  button: { marginTop: 12, marginHorizontal: "$edgeSpacing", marginBottom: 8, borderRadius: 8 },
  label: { textTransform: "uppercase" },
});
