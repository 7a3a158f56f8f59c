/*
 * Holds two looks of the same shape for the quantity strip, so that the component can pick one by
 * marketplace and read either alike. The entries that do not differ are spread into both. The
 * width and gap stand outside the style sheet because the strip computes its scroll offsets from
 * them, so they must equal the chip's width and marginEnd.
 */
import { StyleSheet } from "../../theme/StyleSheet";

const common = {
  header: { marginTop: 10, fontSize: 16 },
  title: { fontSize: 16, fontWeight: "bold" },
  minimum: { fontSize: 16, color: "$orangeColor" },
  strip: { paddingVertical: 10 },
  lastChip: { marginEnd: 0 },
} as const;

/** A chip is so wide, and so far from the next. */
export const mainLook = {
  width: 48,
  gap: 10,
  styles: StyleSheet.create({
    ...common,
    chip: {
      width: 48,
      minWidth: 46,
      height: 32,
      marginEnd: 10,
      borderRadius: 8,
      borderWidth: 1,
      borderColor: "$borderColor",
    },
    selectedChip: { borderColor: "$accentColor", backgroundColor: "#EFF3FD" },
    text: { fontSize: 12 },
    selectedText: { color: "$accentColor", fontWeight: "bold" },
  }),
};

/**
 * The chips are round, as the radius of 18 is half of 36. A chip and its gap take 36 + 17 = 53.
 */
export const dailyLook = {
  width: 36,
  gap: 17,
  styles: StyleSheet.create({
    ...common,
    chip: {
      width: 36,
      minWidth: 36,
      height: 36,
      marginEnd: 17,
      borderRadius: 18,
      borderWidth: 1,
      borderColor: "$borderColor",
    },
    selectedChip: { borderColor: "$accentColor", backgroundColor: "$accentColor" },
    text: { fontSize: 13 },
    selectedText: { color: "$whiteColor", fontWeight: "bold" },
  }),
};
