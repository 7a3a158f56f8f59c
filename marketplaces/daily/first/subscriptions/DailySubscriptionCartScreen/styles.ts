/*
 * Holds the looks of the week screen and of its line of preferences. Values with "$" are names
 * from the theme, which React Native's own StyleSheet does not know, so the project's StyleSheet
 * has to create them.
 */
import { StyleSheet } from "../../../../../src/theme/StyleSheet";

/**
 * The texts with flexShrink give way when space is short, so the timer and the arrows beside them
 * keep their place. The automatic margin of atEnd pushes the address to the far end, even where no
 * slot stands before it.
 */
export const styles = StyleSheet.create({
  week: { flexDirection: "row", gap: 10, paddingHorizontal: "$edgeSpacing", paddingVertical: 14 },
  expiry: {
    flexDirection: "row",
    alignItems: "center",
    justifyContent: "center",
    gap: 8,
    minHeight: 40,
    paddingHorizontal: "$edgeSpacing",
    backgroundColor: "$dartexYellowColor",
  },
  expiryText: { flexShrink: 1, fontSize: 13 },
  digits: { fontSize: 14, fontWeight: "bold", color: "$charcoalGreyColor" },
  icon: { width: 18, height: 18 },
  preferences: {
    flexDirection: "row",
    alignItems: "center",
    gap: 16,
    paddingHorizontal: "$edgeSpacing",
    borderBottomWidth: 1,
    borderBottomColor: "$borderColor",
  },
  preference: { flexShrink: 1, flexDirection: "row", alignItems: "center", gap: 6, minHeight: 48 },
  atEnd: { marginStart: "auto" },
  slot: { fontSize: 14, fontWeight: "bold", color: "$accentColor", textDecorationLine: "underline" },
  area: { flexShrink: 1, fontSize: 14, fontWeight: "bold" },
  arrow: { width: 12, height: 12 },
  list: { gap: 12, padding: "$edgeSpacing", paddingBottom: "$edgeSpacing + $safeAreaBottomSpacing" },
});
