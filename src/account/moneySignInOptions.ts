import { MoneyUtil } from "../../marketplaces/money/MoneyUtil";
import type { ScreenOptions } from "../../platform";
import type { MarketplaceContext } from "../marketplace/MarketplaceContext";

/** The options of the screens that sign customers in, which Money opens in its own look. */
export const moneySignInOptions = (_: unknown, context: MarketplaceContext): ScreenOptions =>
  context.isMoney() ? MoneyUtil.getDefaultScreenOptions(false) : {};
