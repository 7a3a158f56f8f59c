/*
 * Lays out the ticker and picks the colours of a step button by marketplace, kind and disabled
 * state. The ticker calls getLook for each button at each render, so the colours are read from the
 * theme anew every time.
 */
import { Marketplace } from "../../marketplace/Marketplace";
import { fill } from "../../theme/fill";
import { StyleSheet } from "../../theme/StyleSheet";
import { ThemeManager } from "../../theme/ThemeManager";

export const styles = StyleSheet.create({
  row: { flexDirection: "row", alignItems: "center", justifyContent: "space-between" },
  button: {
    alignItems: "center",
    justifyContent: "center",
    // A radius of 50 makes a circle of any button up to 100 wide.
    borderRadius: () => (Marketplace.isDaily() ? 50 : Marketplace.isFood() ? 0 : 4),
  },
  quantity: { minWidth: 36, fontSize: 15, fontWeight: "bold", textAlign: "center" },
  loader: fill,
  hidden: { opacity: 0 },
});

/**
 * Without a border colour the ticker sets the border width to 0.
 */
interface Look {
  fill?: string;
  border?: string;
  icon: string;
}

/** Each marketplace's own colours of a step button. */
export function getLook(kind: "minus" | "plus", isDisabled: boolean): Look {
  const { colors } = ThemeManager;
  const isPlus = kind === "plus";
  const icon = isDisabled ? colors.zarnGrey2() : colors.charcoalGreyColor();
  // The first marketplace that matches returns, and the lines after the last test serve all
  // others.
  if (Marketplace.isInstant()) return { icon };
  if (Marketplace.isDaily()) {
    // Plus is green while it can be pressed. Otherwise it shares the grey ground of minus.
    const isGreen = isPlus && !isDisabled;
    return { icon, fill: isGreen ? colors.dailyWillowBrookColor() : colors.dailyGrayAthensColor() };
  }
  if (Marketplace.isFood()) {
    const ground = colors.lightGrayColor();
    if (!isPlus) return { icon, fill: ground, border: isDisabled ? colors.borderColor() : undefined };
    // An enabled plus has a border in the colour of its ground, so the line does not show.
    return { icon, fill: ground, border: isDisabled ? colors.charcoalGreyColor() : ground };
  }
  if (isDisabled)
    return { icon, border: colors.borderColor(), fill: isPlus ? colors.borderColor() : undefined };
  // An enabled minus is a mere outline, while an enabled plus is filled and has a white icon.
  if (!isPlus) return { icon, border: colors.steelColor() };
  return { icon: colors.whiteColor(), border: colors.accentColor(), fill: colors.accentColor() };
}
