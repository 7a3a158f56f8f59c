import { StyleSheet } from "../../theme/StyleSheet";
import { colours } from "../shell/colours";
import { cardHeights } from "./matchCards";

/** What all four cards of a match share. */
export const cardStyles = StyleSheet.create({
  card: { justifyContent: "space-between", borderRadius: 16, backgroundColor: colours.card },
  locked: { height: cardHeights.locked, justifyContent: "center", paddingHorizontal: 12 },
  closed: { height: cardHeights.closed, paddingVertical: 16, paddingHorizontal: 12 },
  /** The border keeps its place, so that a choice moves nothing. */
  large: {
    height: cardHeights.result,
    paddingVertical: 14,
    paddingHorizontal: 10,
    borderWidth: 2,
    borderColor: colours.card,
  },
  header: { flexDirection: "row", alignItems: "center", justifyContent: "center", gap: 4 },
  middle: { flexDirection: "row", alignItems: "center", justifyContent: "space-between" },
  footer: { alignItems: "center" },
  dimmed: { opacity: 0.6 },
  scores: { flexDirection: "row", alignItems: "center", gap: 8 },
  disc: {
    width: 36,
    height: 36,
    borderRadius: 18,
    alignItems: "center",
    justifyContent: "center",
    backgroundColor: colours.disc,
  },
  score: { fontSize: 14, color: "$whiteColor" },
  versus: { fontSize: 14, color: "$zarnGrey2" },
  label: { fontSize: 12, lineHeight: 16, textTransform: "uppercase", color: colours.quiet },
  doubleBadge: { position: "absolute", top: 8, start: -4, width: 28, height: 28, zIndex: 1 },
});
