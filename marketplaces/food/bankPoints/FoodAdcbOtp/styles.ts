import { fill } from "../../../../src/theme/fill";
import { StyleSheet } from "../../../../src/theme/StyleSheet";

export const styles = StyleSheet.create({
  content: { alignItems: "center", paddingHorizontal: 8, paddingVertical: 24 },
  title: {
    marginBottom: 20,
    fontSize: "$appFontTitleSmall",
    fontWeight: "bold",
    textAlign: "center",
    color: "$foodChineseBlack",
  },
  code: { maxWidth: "100%" },
  boxes: { flexDirection: "row", gap: 5 },
  /** Numbers run from left to right in every language. */
  mirrored: { flexDirection: "row-reverse" },
  box: {
    flexShrink: 1,
    width: 38,
    height: 38,
    alignItems: "center",
    justifyContent: "center",
    borderWidth: 1,
    borderRadius: 8,
    borderColor: "$grayColor",
  },
  nextBox: { borderColor: "$foodChineseBlack" },
  digit: { fontSize: 22, lineHeight: 30, color: "$foodChineseBlack" },
  /**
   * Lies unseen over the boxes, so that a press on them types and pastes. The tiny text leaves nearly all of them to its
   * end, where the next digit comes and the last one goes; its line is as high as they are, as a press above it would
   * lead to its beginning.
   */
  input: { ...fill, height: 38, padding: 0, opacity: 0, fontSize: 1, lineHeight: 38, textAlign: "left" },
  error: { minHeight: 48, marginTop: 12, justifyContent: "center" },
  errorText: { fontSize: 14, lineHeight: 20, textAlign: "center", color: "$redColor" },
  resend: { minHeight: 48, marginTop: 12, justifyContent: "center", paddingHorizontal: 12 },
  resendText: { fontSize: 15, fontWeight: "600", color: "$pinkColor" },
  lockedText: { color: "$foodSlateGray" },
  bar: {
    paddingHorizontal: "$edgeSpacing",
    paddingTop: 12,
    paddingBottom: "$safeAreaBottomSpacing + 12",
    borderTopWidth: 1,
    borderColor: "$foodLightGray",
  },
});
