/*
 * Pairs each text key of the daily carousels with its English and Arabic wording, in that order.
 */
import type { Texts } from "../../../src/i18n/Texts";

export const texts = {
  daily_estimated_delivery_tag_auto: ["Comes by itself", "يصلك تلقائيًا"],
  daily_estimated_delivery_tag_manual: ["Arrives", "يصل"],
  grocery_mini_carousel_default_link_text: ["View all", "عرض الكل"],
  grocery_mini_carousel_product: ["Product %{place}", "المنتج %{place}"],
} satisfies Texts;
