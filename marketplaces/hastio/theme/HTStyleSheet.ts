/*
 * Builds a style sheet factory from a small set of metrics and colours, which are exported so that
 * a theme manager can share them.
 */
import { marketplaceStyleSheets } from "../../../src/theme/marketplaceTheme";
import { themePart } from "../../../src/theme/themePart";

export class HTMetrics extends themePart({ edgeSpacing: 16 }) {}

export class HTColors extends themePart({
  accentColor: "#FE5000",
  primary: "#FE5000",
  fontChild: "#A3A8BE",
}) {}

/** For the quick-commerce look of shared components. */
export const HTStyleSheet = marketplaceStyleSheets(HTMetrics, HTColors);
