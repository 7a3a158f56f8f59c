/*
 * Puts together the instant marketplace's theme from its own spacing and colours and from
 * subclasses of the main icons, images and styles, which add nothing yet.
 */
import { Icons } from "../../../src/theme/Icons";
import { Images } from "../../../src/theme/Images";
import { marketplaceStyleSheets, marketplaceThemeManager } from "../../../src/theme/marketplaceTheme";
import { Styles } from "../../../src/theme/Styles";
import { themePart } from "../../../src/theme/themePart";

export class InstantMetrics extends themePart({ edgeSpacing: 16 }) {}
export class InstantColors extends themePart({ accentColor: "#5039B8", loaderColor: "#5039B8" }) {}

/** The main theme draws this marketplace's screens, and has all of its pictures and styles. */
export class InstantIcons extends Icons {}
export class InstantImages extends Images {}
export class InstantStyles extends Styles {}

/**
 * Metrics and colours are passed twice, as theme parts and to the style sheets, so a replacement
 * class has to go in both places.
 */
export const InstantThemeManager = marketplaceThemeManager(
  {
    metrics: InstantMetrics,
    colors: InstantColors,
    images: InstantImages,
    icons: InstantIcons,
    styles: InstantStyles,
  },
  marketplaceStyleSheets(InstantMetrics, InstantColors),
);
