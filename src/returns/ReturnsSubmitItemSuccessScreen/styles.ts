/*
 * Lays out the success screen as white blocks on a grey ground, where the gap of 8 between the
 * blocks lets the grey show through.
 */
import { StyleSheet } from "../../theme/StyleSheet";

/**
 * Values such as "$whiteColor" are names, not colours, so they need the theme's StyleSheet instead
 * of the one from react-native. openArrow holds only the rotation, as it is laid over arrow.
 */
export const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: "#F3F4F8" },
  content: { gap: 8, paddingBottom: 24 },
  top: { gap: 12, padding: 24, paddingTop: 32, backgroundColor: "$whiteColor" },
  successIcon: { width: 34, height: 34 },
  title: { fontSize: 32, lineHeight: 40, fontWeight: "bold" },
  text: { fontSize: 15, lineHeight: 22 },
  section: { gap: 4, padding: "$edgeSpacing", backgroundColor: "$whiteColor" },
  sectionTitle: { fontSize: 13, color: "$steelColor" },
  details: { alignSelf: "flex-start", marginTop: 4 },
  link: { fontSize: 14, color: "$accentColor", textDecorationLine: "underline" },
  policyHeader: { flexDirection: "row", alignItems: "center", minHeight: 44 },
  policyTitle: { flex: 1, fontSize: 19, fontWeight: "bold" },
  arrow: { width: 18, height: 18 },
  openArrow: { transform: [{ rotate: "180deg" }] },
  footer: {
    paddingBottom: "$safeAreaBottomSpacing",
    borderTopWidth: 1,
    borderColor: "$borderColor",
    backgroundColor: "$whiteColor",
  },
});
