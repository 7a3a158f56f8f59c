/*
 * Styles of the profile screen: padded sections, rows with a title over its value, and links drawn
 * as underlined text.
 */
import { StyleSheet } from "../../../../src/theme/StyleSheet";
import { HTColors, HTFontSizes, HTSpacing } from "../../theme/tokens";

/**
 * lastFact is laid over fact, so its border width of 0 wins over 1. A link is at least 44 high,
 * which makes one small line of text easy to tap.
 */
export const styles = StyleSheet.create({
  section: { padding: HTSpacing.level8 },
  title: { color: HTColors.fontPrimary, fontSize: HTFontSizes.level9, fontWeight: "bold" },
  fact: {
    gap: HTSpacing.level1,
    paddingVertical: HTSpacing.level6,
    borderBottomWidth: 1,
    borderBottomColor: HTColors.borderColor,
  },
  lastFact: { borderBottomWidth: 0 },
  factTitle: { color: HTColors.fontSecondary, fontSize: HTFontSizes.level6 },
  value: { color: HTColors.fontPrimary, fontSize: HTFontSizes.level8 },
  note: { color: HTColors.fontSecondary, fontSize: HTFontSizes.level6, lineHeight: 19 },
  link: { alignSelf: "flex-start", justifyContent: "center", minHeight: 44 },
  linkText: { color: HTColors.primary, fontSize: HTFontSizes.level7, textDecorationLine: "underline" },
});
