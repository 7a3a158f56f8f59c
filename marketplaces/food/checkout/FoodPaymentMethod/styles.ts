/*
 * Defines the looks of payment rows, a credits-style switch and a panel of cards with a CVV field.
 * Colours and edge spacing are mostly `$` names, which are left to the theme's `StyleSheet`.
 */
import { StyleSheet } from "../../../../src/theme/StyleSheet";

/**
 * Both the knob and its track follow from this size. The track is 2 * 15 + 6 = 36 wide, and a
 * padding of 3 on each side leaves 30, so the knob moves by exactly its own width.
 */
const KNOB = 15;

/**
 * `switchOn` holds only what differs from `switch`, so it has to come after it in a style array to
 * override the alignment and the colour.
 */
export const styles = StyleSheet.create({
  row: {
    flexDirection: "row",
    alignItems: "center",
    gap: 12,
    minHeight: 56,
    marginHorizontal: "$edgeSpacing",
    paddingVertical: 8,
  },
  separated: { borderTopWidth: 1, borderColor: "$foodLightGray" },
  denied: { opacity: 0.4 },
  radio: { width: 20, height: 20 },
  texts: { flex: 1, gap: 2 },
  title: { fontSize: 15, color: "$foodChineseBlack" },
  selected: { fontWeight: "bold" },
  denial: { fontSize: 13, color: "$foodSlateGray" },
  icon: { width: 32, height: 20 },

  switch: {
    width: 2 * KNOB + 6,
    height: 20,
    alignItems: "flex-start",
    justifyContent: "center",
    paddingHorizontal: 3,
    borderRadius: 10,
    backgroundColor: "$grayColor",
  },
  switchOn: { alignItems: "flex-end", backgroundColor: "$accentColor" },
  knob: {
    width: KNOB,
    height: KNOB,
    alignItems: "center",
    justifyContent: "center",
    borderRadius: KNOB / 2,
    backgroundColor: "$whiteColor",
  },

  cards: {
    marginHorizontal: "$edgeSpacing",
    marginBottom: 12,
    overflow: "hidden",
    borderRadius: 12,
    backgroundColor: "$foodLightGray",
  },
  cardsLoader: { alignSelf: "center", marginVertical: 12 },
  card: {
    flexDirection: "row",
    alignItems: "center",
    gap: 10,
    minHeight: 55,
    paddingHorizontal: 12,
    borderBottomWidth: 1,
    borderColor: "$whiteColor",
  },
  cardChoice: { flex: 1, flexDirection: "row", alignItems: "center", gap: 10, minHeight: 44 },
  cardNumber: { flex: 1, fontSize: 15, fontWeight: "bold", color: "$foodChineseBlack" },
  cvv: {
    width: 65,
    height: 38,
    textAlign: "center",
    borderWidth: 1,
    borderRadius: 8,
    borderColor: "$grayColor",
    backgroundColor: "$whiteColor",
  },
  addCard: { minHeight: 48, alignItems: "flex-start", justifyContent: "center", paddingHorizontal: 12 },
  addCardText: { fontSize: 15, fontWeight: "600", color: "$accentColor" },
  disabledText: { color: "$grayColor" },
});
