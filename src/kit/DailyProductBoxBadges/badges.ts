/*
 * Ties each badge key to a translation key and an icon. The `DailyProductBadge` type and the check
 * `isDailyProductBadge` are both derived from the table, so a new entry needs no change to either.
 */
import { ThemeManager } from "../../theme/ThemeManager";

/**
 * The table stores the icon functions uncalled; the picture is asked for when a badge is drawn.
 */
const { icons } = ThemeManager;

/** What is worth knowing about a grocery, by the server's keys. */
export const DailyProductBadges = Object.freeze({
  frozen: { titleKey: "daily_badge_frozen", icon: icons.dailyProductBadgeFrozen },
  local: { titleKey: "daily_badge_local", icon: icons.dailyProductBadgeLocal },
  vegetarian: { titleKey: "daily_badge_vegetarian", icon: icons.dailyProductBadgeVegetarian },
  gluten_free: { titleKey: "daily_badge_gluten_free", icon: icons.dailyProductBadgeGlutenFree },
  organic: { titleKey: "daily_badge_organic", icon: icons.dailyProductBadgeOrganic },
  dairy_free: { titleKey: "daily_badge_dairy_free", icon: icons.dailyProductBadgeDairyFree },
  vegan: { titleKey: "daily_badge_vegan", icon: icons.dailyProductBadgeVegan },
  keto: { titleKey: "daily_badge_keto", icon: icons.dailyProductBadgeKeto },
  fresh: { titleKey: "daily_badge_fresh", icon: icons.dailyProductBadgeFresh },
});

export type DailyProductBadge = keyof typeof DailyProductBadges;
/**
 * Looks at own keys only; the `in` operator would also accept inherited names such as "toString".
 */
export const isDailyProductBadge = (key: string): key is DailyProductBadge =>
  Object.hasOwn(DailyProductBadges, key);
