/*
 * Holds the styles that Banner and FeedbackView share. Colours come from the theme, by a name with
 * "$" or by a function that reads ThemeManager when it is called.
 */
import { fill } from "../../theme/fill";
import { StyleSheet } from "../../theme/StyleSheet";
import { ThemeManager } from "../../theme/ThemeManager";

/**
 * bannerPlace neither grows nor shrinks, and its zIndex keeps the strip in front of the body that
 * the negative margin pulls up behind it.
 */
export const styles = StyleSheet.create({
  // A long text on a small phone scrolls, so that the retry can be reached.
  failure: { flexGrow: 1 },
  container: { flexGrow: 1, flexShrink: 1 },
  content: { flexGrow: 1, flexShrink: 1 },
  loader: { flexGrow: 1 },
  reloading: { ...fill, backgroundColor: () => ThemeManager.colors.whiteColor(0.6) },
  bannerPlace: { zIndex: 1, flexGrow: 0, flexShrink: 0, flexBasis: "auto" },
  banner: {
    flexDirection: "row",
    alignItems: "center",
    minHeight: 44,
    paddingVertical: 10,
    paddingHorizontal: "$edgeSpacing",
    backgroundColor: "$charcoalGreyColor",
  },
  bannerIcon: { width: 20, height: 20, marginEnd: 10 },
  bannerText: { flex: 1, fontSize: 12, lineHeight: 18, fontWeight: "bold", color: "$whiteColor" },
});
