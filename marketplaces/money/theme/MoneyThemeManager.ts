/*
 * Joins the parts of Money's theme and its style sheets into one manager.
 */
import { marketplaceThemeManager } from "../../../src/theme/marketplaceTheme";
import { MoneyColors } from "./MoneyColors";
import { MoneyIcons } from "./MoneyIcons";
import { MoneyImages } from "./MoneyImages";
import { MoneyMetrics } from "./MoneyMetrics";
import { MoneyStyleSheet } from "./MoneyStyleSheet";
import { MoneyStyles } from "./MoneyStyles";

/**
 * MoneyStyleSheet is built from these same metrics and colours; replace either in both places, or
 * styles and theme will differ.
 */
export const MoneyThemeManager = marketplaceThemeManager(
  {
    metrics: MoneyMetrics,
    colors: MoneyColors,
    images: MoneyImages,
    icons: MoneyIcons,
    styles: MoneyStyles,
  },
  MoneyStyleSheet,
);
