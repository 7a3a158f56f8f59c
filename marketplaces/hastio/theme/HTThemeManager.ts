/*
 * Joins the metrics, colours and style sheet of HTStyleSheet into one theme manager.
 */
import { marketplaceThemeManager } from "../../../src/theme/marketplaceTheme";
import { HTColors, HTMetrics, HTStyleSheet } from "./HTStyleSheet";

export const HTThemeManager = marketplaceThemeManager({ metrics: HTMetrics, colors: HTColors }, HTStyleSheet);
