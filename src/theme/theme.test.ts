/*
 * Checks the colours of the themes and how style sheets take them up. Selecting a marketplace and
 * configuring the theme are separate steps here: sheets of the main theme change their accent only
 * with the second, while the sheets of money and hastio keep their own throughout. Only the
 * selection is put back after each test.
 */
import { afterEach, expect, test } from "vitest";
import { HTStyleSheet } from "../../marketplaces/hastio/theme/HTStyleSheet";
import { MoneyStyleSheet } from "../../marketplaces/money/theme/MoneyStyleSheet";
import MoneyThemeManager from "../../marketplaces/money/theme/MoneyTheme";
import { Marketplace } from "../marketplace/Marketplace";
import type { MarketplaceKey } from "../marketplace/MarketplaceContext";
import { StyleSheet } from "./StyleSheet";
import { ThemeManager } from "./ThemeManager";

/**
 * Sets the key alone, which lets a test look at the sheets before configure has run.
 */
const select = (key: MarketplaceKey) => {
  Marketplace._selectedMarketplace = key;
};
afterEach(() => select("zarn"));

test("each theme's sheets have its own accent, and keep it through a fast switch", async () => {
  const rule = { line: { backgroundColor: "$accentColor" } } as const;
  const [main, money, quick] = [
    StyleSheet.create(rule),
    MoneyStyleSheet.create(rule),
    HTStyleSheet.create(rule),
  ];
  // Reads the sheets anew at each call, since configure changes what they hold.
  const accents = () => [main, money, quick].map(({ line }) => line.backgroundColor);
  await ThemeManager.configure();
  const shop = ThemeManager.colors.accentColor();
  expect(accents()).toEqual([shop, "#3866DF", "#FE5000"]);
  select("money");
  expect(accents()).toEqual([shop, "#3866DF", "#FE5000"]);
  select("food");
  await ThemeManager.configure();
  expect(accents()).toEqual([ThemeManager.colors.accentColor(), "#3866DF", "#FE5000"]);
  // Without this, the line above would also pass if neither the theme nor the sheet had moved on
  // from the first accent.
  expect(main.line.backgroundColor).not.toBe(shop);
});

test("colours take an opacity; a theme answers before it is configured", () => {
  const { whiteColor, zarnSystemRed } = ThemeManager.colors;
  expect([whiteColor(), whiteColor(0.5)]).toEqual(["#FFFFFF", "rgba(255, 255, 255, 0.5)"]);
  expect(zarnSystemRed(0.1)).toMatch(/^rgba\(.+, 0\.1\)$/);
  // Nothing in this test configures a theme first.
  expect(MoneyThemeManager.colors.zarnBlack(0.2)).toBe("rgba(64, 69, 83, 0.2)");
});

/**
 * The contrast ratio of WCAG, from 1 for equal colours to 21: white and black give 1.05 / 0.05.
 * Sorting by luminance makes the order of the arguments irrelevant. Colours must be written as
 * #RRGGBB; an rgba() text gives NaN, which fails the comparisons.
 */
function contrast(...colors: [string, string]): number {
  const [light = 0, dark = 0] = colors
    .map((hex) =>
      [1, 3, 5]
        .map((at) => Number.parseInt(hex.slice(at, at + 2), 16) / 255)
        .map((part) => (part <= 0.04045 ? part / 12.92 : ((part + 0.055) / 1.055) ** 2.4))
        .reduce((sum, part, index) => sum + part * ([0.2126, 0.7152, 0.0722][index] ?? 0), 0),
    )
    .sort((one, other) => other - one);
  return (light + 0.05) / (dark + 0.05);
}

test.each(["zarn", "daily", "food", "zarninstant", "money"] as const)("%s is legible", (key) => {
  select(key);
  const { colors } = ThemeManager;
  // 4.5 is the WCAG AA minimum for text of normal size.
  expect(contrast(colors.accentColor(), "#FFFFFF")).toBeGreaterThan(4.5);
  for (const quiet of [
    colors.steelColor(),
    colors.charcoalGreyColor(),
    colors.greenColor(),
    colors.redColor(),
  ]) {
    expect(contrast(quiet, colors.lightGrayColor())).toBeGreaterThan(4.4);
  }
});
