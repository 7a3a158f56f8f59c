/*
 * Holds the tab names used in reports: one ordered list per marketplace, and one for the game
 * tabs. The index is the tab's position, so moving an entry changes what is reported; a
 * marketplace without a list yields undefined.
 */
import type { MarketplaceKey } from "../marketplace/MarketplaceContext";

/** The names under which tabs are reported, by position. */
export const tabNames: Readonly<Partial<Record<MarketplaceKey, readonly string[]>>> = {
  zarn: ["tab_home", "tab_category", "tab_dynamic", "tab_account_zarn", "tab_cart_zarn"],
  daily: ["tab_daily_home", "tab_daily_category", "tab_daily_dynamic", "tab_daily_account", "tab_daily_cart"],
  food: ["tab_food_home", "tab_food_dynamic", "tab_food_favorites", "tab_food_account"],
  zarninstant: [
    "tab_instant_home",
    "tab_instant_secondary_dynamic",
    "tab_instant_dynamic",
    "tab_instant_account",
    "tab_instant_cart",
  ],
};

export const gameTabNames: readonly string[] = [
  "rsl_tab_home",
  "rsl_tab_watch",
  "rsl_tab_schedule",
  "rsl_tab_leaderboard",
  "rsl_tab_predict",
];
