/*
 * Holds the English and Arabic wording, in that order, for the delivery filter and the product
 * badges. The satisfies check keeps the exact keys in the type while testing the shape.
 */
import type { Texts } from "../../../../src/i18n/Texts";

export const texts = {
  daily_earliest_delivery_filter_arrives: ["Arrives", "يصل"],
  daily_badge_list_title: ["What the signs mean", "معاني الرموز"],
  daily_badge_frozen: ["Frozen", "مجمّد"],
  daily_badge_local: ["Local", "محلي"],
  daily_badge_vegetarian: ["Vegetarian", "نباتي"],
  daily_badge_gluten_free: ["Gluten free", "خالٍ من الغلوتين"],
  daily_badge_organic: ["Organic", "عضوي"],
  daily_badge_dairy_free: ["Dairy free", "خالٍ من الألبان"],
  daily_badge_vegan: ["Vegan", "نباتي صرف"],
  daily_badge_keto: ["Keto", "كيتو"],
  daily_badge_fresh: ["Fresh", "طازج"],
} satisfies Texts;
