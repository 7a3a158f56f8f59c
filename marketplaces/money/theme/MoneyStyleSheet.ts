import { marketplaceStyleSheets } from "../../../src/theme/marketplaceTheme";
import { MoneyColors } from "./MoneyColors";
import { MoneyMetrics } from "./MoneyMetrics";

/** For Money's screens, and for the Money look of shared components. */
export const MoneyStyleSheet = marketplaceStyleSheets(MoneyMetrics, MoneyColors);
