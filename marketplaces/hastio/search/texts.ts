/*
 * Holds the search wording as pairs, English first and Arabic second. The placeholder %{text} has
 * to stay the same in both, and `satisfies` checks the shape while keeping the exact keys.
 */
import type { Texts } from "../../../src/i18n/Texts";

export const texts = {
  ht_search_search_for_item: ["What do you need?", "ماذا تحتاج؟"],
  ht_search_recent: ["Recent searches", "عمليات البحث الأخيرة"],
  ht_search_clear: ["Clear all", "مسح الكل"],
  ht_search_remove: ["Forget %{text}", "إزالة %{text}"],
  ht_search_trending: ["Popular around you", "رائج من حولك"],
  ht_search_nothing_found: ["Nothing found", "لا نتائج"],
  ht_search_nothing_found_hint: ["Try a shorter word, or another name for it.", "جرّب كلمة أقصر أو اسمًا آخر."],
} satisfies Texts;
