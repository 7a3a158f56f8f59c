/*
 * Holds the styles that the payment method components share. Values with a leading $ are names
 * from the theme, which React Native's own StyleSheet doesn't understand, so the theme's version
 * has to create them.
 */
import { StyleSheet } from "../../theme/StyleSheet";

/**
 * The styles note, good and missing agree in size and line height, so lines keep their height when
 * one replaces another.
 */
export const styles = StyleSheet.create({
  section: {
    gap: 4,
    marginTop: 10,
    marginHorizontal: 10,
    padding: "$edgeSpacing",
    borderRadius: 12,
    backgroundColor: "$whiteColor",
  },
  heading: { fontSize: 16, fontWeight: "bold" },
  note: { fontSize: 12, lineHeight: 17, color: "$steelColor" },
  good: { fontSize: 12, lineHeight: 17, fontWeight: "bold", color: "$greenColor" },
  missing: { fontSize: 12, lineHeight: 17, fontWeight: "bold", color: "$orangeColor" },
  tag: { paddingVertical: 0, paddingHorizontal: 0, borderTopWidth: 0, backgroundColor: "transparent" },
  tagText: { fontSize: 12, lineHeight: 17 },
  message: {
    marginBottom: 12,
    padding: 10,
    borderRadius: 8,
    overflow: "hidden",
    fontSize: 13,
    lineHeight: 18,
    backgroundColor: "$lightOrangeColor",
  },
  retry: { alignSelf: "flex-start", minHeight: 44 },
  link: { fontSize: 13, fontWeight: "bold", color: "$accentColor" },
});
