/*
 * Pairs each text key with its English and Arabic wording; `satisfies` checks the shape against
 * `Texts` and keeps the exact keys.
 */
import type { Texts } from "../../../src/i18n/Texts";

export const texts = {
  food_add: ["Add", "أضف"],
  food_buy_x_get_y: ["Buy %{x}, get %{y} free", "اشترِ %{x} واحصل على %{y} مجانًا"],
  food_customisable: ["Customisable", "قابل للتخصيص"],
  food_menu_categories: ["Menu", "قائمة الطعام"],
  food_menu_item_sold_out: ["Sold out", "نفدت الكمية"],
} satisfies Texts;
