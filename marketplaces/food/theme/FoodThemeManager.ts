/*
 * Builds the theme of the food marketplace: its own edge spacing, accent and loader colours, with
 * pictures, icons and styles inherited from the main theme.
 */
import { Icons } from "../../../src/theme/Icons";
import { Images } from "../../../src/theme/Images";
import { marketplaceStyleSheets, marketplaceThemeManager } from "../../../src/theme/marketplaceTheme";
import { Styles } from "../../../src/theme/Styles";
import { themePart } from "../../../src/theme/themePart";

export class FoodMetrics extends themePart({ edgeSpacing: 16 }) {}
export class FoodColors extends themePart({ accentColor: "#C92C39", loaderColor: "#C92C39" }) {}

/** The main theme draws this marketplace's screens, and has all of its pictures and styles. */
export class FoodIcons extends Icons {}
export class FoodImages extends Images {}
export class FoodStyles extends Styles {}

/**
 * The style sheets get the same metrics and colours as the theme itself, so that both draw on one
 * set of values.
 */
export const FoodThemeManager = marketplaceThemeManager(
  { metrics: FoodMetrics, colors: FoodColors, images: FoodImages, icons: FoodIcons, styles: FoodStyles },
  marketplaceStyleSheets(FoodMetrics, FoodColors),
);
