/*
 * Lays out the store's fixed content, section by section. The base styles of a step are for a
 * picture at the end of its card; the "other" ones are laid over them and mirror the card. Start
 * and end are used instead of left and right, so the layout turns round with the direction of
 * writing.
 */
import { StyleSheet } from "../../theme/StyleSheet";

/**
 * The numbers of a step depend on each other. A picture 185 wide that sticks out by 20 covers 165
 * of the card, 45 more than its column of 120, so the words need their padding of 50. It is 240
 * high and hangs 24 below the card, so it rises 42 above a card of 174, within the top margin of
 * 60. In otherPicture the undefined end takes back the base offset, so that start alone places the
 * picture.
 */
export const styles = StyleSheet.create({
  steps: { marginTop: 28, paddingTop: 28, paddingBottom: 52, backgroundColor: "#EDF2F4" },
  title: {
    marginBottom: 24,
    paddingHorizontal: 16,
    textAlign: "center",
    fontSize: 24,
    lineHeight: 33,
    fontWeight: "bold",
  },
  // Each card is indented on the side that the last one wasn't.
  step: {
    flexDirection: "row-reverse",
    minHeight: 174,
    marginTop: 60,
    marginStart: 50,
    marginEnd: 16,
    borderRadius: 10,
    backgroundColor: "$whiteColor",
  },
  otherStep: { flexDirection: "row", marginStart: 16, marginEnd: 50 },
  pictureColumn: { width: 120 },
  picture: { position: "absolute", bottom: -24, end: -20, width: 185, height: 240 },
  otherPicture: { start: -20, end: undefined },
  words: { flex: 1, justifyContent: "center", gap: 8, padding: 16 },
  /** The picture reaches over the column beside it. */
  wordsBeforePicture: { paddingEnd: 50 },
  wordsAfterPicture: { paddingStart: 50 },
  stepTitle: { textAlign: "center", fontSize: 16, lineHeight: 22, fontWeight: "bold" },
  stepText: { textAlign: "center", fontSize: 13, lineHeight: 19, color: "$steelColor" },

  uses: { marginTop: 40, paddingHorizontal: 24 },
  smallTitle: { marginBottom: 16, textAlign: "center", fontSize: 19, lineHeight: 27, fontWeight: "bold" },
  useRows: { flexDirection: "row", flexWrap: "wrap", justifyContent: "center", gap: 16 },
  use: { width: 72, height: 44 },

  redeem: {
    alignItems: "center",
    gap: 12,
    marginTop: 40,
    paddingVertical: 28,
    backgroundColor: "$lightBlueColor",
  },
  redeemPicture: { width: "100%", height: 130 },
  redeemText: { paddingHorizontal: 32, textAlign: "center", fontSize: 15, lineHeight: 22, fontWeight: "600" },

  questions: { paddingHorizontal: 16, paddingTop: 32, paddingBottom: 24, backgroundColor: "$lightGrayColor" },
  allQuestions: {
    alignSelf: "center",
    minHeight: 44,
    marginTop: 16,
    marginBottom: 34,
    justifyContent: "center",
  },
  link: { fontSize: 14, textDecorationLine: "underline", color: "$accentColor" },
  terms: { alignSelf: "center", minHeight: 44, justifyContent: "center" },
  greyLink: { fontSize: 13, textDecorationLine: "underline", color: "$steelColor" },
});
