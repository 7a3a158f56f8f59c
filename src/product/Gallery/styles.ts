/*
 * Styles the gallery's slides and its page dots. The dots differ by marketplace in size, border
 * and active colour; the fill colours come from indicatorColors, as values for the slider and not
 * as styles.
 */
import { Marketplace } from "../../marketplace/Marketplace";
import { StyleSheet } from "../../theme/StyleSheet";
import { ThemeManager } from "../../theme/ThemeManager";

export const styles = StyleSheet.create({
  gallery: { paddingTop: 12, paddingBottom: 24 },
  slide: { width: "$screenWidth", alignItems: "center" },
  frame: { borderRadius: 16, overflow: "hidden" },
  picture: { width: "$productImageWidth", height: "$productImageHeight" },
  dots: { paddingTop: 16, paddingBottom: 0 },
  dot: {
    // On Daily a dot grows from 6 to the 8 of activeDot when its slide is shown; elsewhere both
    // measure 8. The radius of 4 keeps either size round.
    width: () => (Marketplace.isDaily() ? 6 : 8),
    height: () => (Marketplace.isDaily() ? 6 : 8),
    borderRadius: 4,
    marginHorizontal: 4,
    borderWidth: 1,
    borderColor: () => (Marketplace.isDaily() ? "$borderColor" : "$charcoalGreyColor"),
  },
  activeDot: { width: 8, height: 8, borderRadius: 4, marginHorizontal: 4 },
});

/**
 * Gallery spreads the result into Slider, so these keys have to be the names of its props. It is
 * called in the render, when the marketplace is asked.
 */
export const indicatorColors = () => {
  const { whiteColor, charcoalGreyColor, groceryBaliHali } = ThemeManager.colors;
  return {
    indicatorColor: whiteColor(),
    indicatorActiveColor: Marketplace.isDaily() ? groceryBaliHali() : charcoalGreyColor(),
  };
};
