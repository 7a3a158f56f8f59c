/*
 * Holds the texts of the offers by key, each in English and then Arabic.
 */
import type { Texts } from "../../../src/i18n/Texts";

export const texts = {
  food_applied: ["Applied", "تم التطبيق"],
  food_auto_applied: ["Applied automatically", "يطبَّق تلقائيًا"],
  food_choose_an_offer: ["Choose an offer", "اختر عرضًا"],
  food_see_less: ["See less", "عرض أقل"],
  food_see_more: ["See more", "عرض المزيد"],
  food_view_offers: ["View offers", "عرض العروض"],
} satisfies Texts;
