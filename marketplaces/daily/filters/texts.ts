/*
 * Pairs each text key with its English and Arabic wording, in that order. `%{count}` is filled
 * from the values given to `I18n.t`.
 */
import type { Texts } from "../../../src/i18n/Texts";

export const texts = {
  grocery_all_categories: ["All aisles", "كل الأقسام"],
  grocery_clear_all: ["Clear all", "مسح الكل"],
  grocery_filters_see_all: ["See all", "عرض الكل"],
  grocery_filters_selected_items_count: ["%{count} chosen", "تم اختيار %{count}"],
  grocery_price_from: ["Lowest price", "أقل سعر"],
  grocery_price_to: ["Highest price", "أعلى سعر"],
} satisfies Texts;
