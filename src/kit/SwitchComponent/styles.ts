/*
 * Keeps one plain record of styles and makes two sheets of it, which differ only in the colour of
 * `text`. `SwitchComponent` chooses between them by marketplace.
 */
import { HTStyleSheet } from "../../../marketplaces/hastio/theme/HTStyleSheet";
import { StyleSheet } from "../../theme/StyleSheet";
import { ThemeManager } from "../../theme/ThemeManager";

/**
 * The knob is 24 high on a track of 18, so it stands out by 3 above and below. `start` and `end`
 * place it, so its sides swap with the reading direction.
 */
const sheet = {
  box: {
    minHeight: 26,
    marginVertical: 10,
    flexDirection: "row",
    alignItems: "center",
    justifyContent: "center",
  },
  text: { color: "$accentColor", fontSize: 12, fontWeight: "700", marginHorizontal: 10 },
  hint: { flexShrink: 1, fontSize: 12, marginHorizontal: 10, color: "$steelColor" },
  track: { width: 45, height: 18, borderRadius: 15, justifyContent: "center" },
  trackOn: { backgroundColor: "$grayColor" },
  trackOff: { backgroundColor: "$borderColor" },
  knob: { position: "absolute", width: 24, height: 24, borderRadius: 12 },
  knobOn: { end: 0, backgroundColor: "$accentColor" },
  knobOff: { start: 0, backgroundColor: "$grayColor" },
} as const;

export const styles = StyleSheet.create(sheet);
/**
 * An entry after the spread replaces the shared one whole, so `text` spreads `sheet.text` again to
 * keep its size, weight and margin.
 */
export const htStyles = HTStyleSheet.create({
  ...sheet,
  // This marketplace's own orange is too light for small words.
  text: { ...sheet.text, color: () => ThemeManager.colors.accentColor() },
});
