/*
 * Styles of the dimmed screen and the card on it.
 */
import { fill } from "../../theme/fill";
import { StyleSheet } from "../../theme/StyleSheet";

/**
 * The screen also subtracts it twice from the row's width: 390 leaves 374.
 */
export const CARD_MARGIN = 8;

/**
 * The padding of screen keeps the card below the status bar, while the backdrop, placed by fill,
 * still covers the area behind it.
 */
export const styles = StyleSheet.create({
  screen: { flex: 1, paddingTop: "$statusBarHeight" },
  backdrop: { ...fill, backgroundColor: "rgba(0, 0, 0, 0.7)" },
  card: {
    margin: CARD_MARGIN,
    paddingVertical: 12,
    overflow: "hidden",
    borderRadius: 16,
    backgroundColor: "$whiteColor",
  },
  dimmed: { opacity: 0.1 },
  message: {
    flexDirection: "row",
    alignItems: "center",
    margin: 16,
    marginBottom: 4,
    padding: 12,
    borderWidth: 1,
    borderColor: "$borderColor",
    borderRadius: 12,
  },
  icon: { width: 48, height: 48, marginEnd: 12 },
  texts: { flex: 1 },
  title: { fontSize: "$appFontTitleSmall", fontWeight: "bold" },
  description: { marginTop: 2, fontSize: "$appFontBody" },
});
