/*
 * Stacks the slider's label above its rail and lays the thumb over the rail at the bottom. The
 * slider moves the label and the thumb by the same start, so both take their width from thumbSize,
 * which the touch arithmetic uses too.
 */
import { StyleSheet } from "../../theme/StyleSheet";
import { ThemeManager } from "../../theme/ThemeManager";
import { thumbSize } from "./getValueForPosition";

/**
 * The rail's 8 and its two margins of 8.5 make 25, the thumb's height, so the thumb is centred on
 * it. The notch is an empty box whose borders form a triangle that points down.
 */
export const styles = StyleSheet.create({
  container: { minHeight: 72, justifyContent: "flex-end" },
  /** Touches count from the edge of the whole slider, not of its parts. */
  untouched: { pointerEvents: "none" },
  label: { width: thumbSize, alignItems: "center", marginBottom: 6 },
  labelContent: {
    minWidth: 32,
    paddingHorizontal: 8,
    paddingVertical: 3,
    borderRadius: 6,
    alignItems: "center",
    backgroundColor: "$charcoalGreyColor",
  },
  labelText: { fontWeight: "bold", color: "$whiteColor" },
  notch: {
    width: 0,
    height: 0,
    borderTopWidth: 5,
    borderStartWidth: 5,
    borderEndWidth: 5,
    borderTopColor: "$charcoalGreyColor",
    borderStartColor: "transparent",
    borderEndColor: "transparent",
  },
  rail: {
    height: 8,
    marginVertical: 8.5,
    borderRadius: 4,
    overflow: "hidden",
    backgroundColor: "$borderColor",
  },
  chosen: { height: 8, backgroundColor: "$accentColor" },
  thumb: {
    position: "absolute",
    bottom: 0,
    width: thumbSize,
    height: thumbSize,
    borderRadius: 12.5,
    borderWidth: 2,
    borderColor: "$accentColor",
    backgroundColor: "$whiteColor",
    ...ThemeManager.styles.shadow2(),
  },
});
