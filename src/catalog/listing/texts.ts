/*
 * Wording for the listing's controls and hints, each an English text followed by its Arabic one.
 * The `satisfies` check keeps the exact keys while still holding every entry to the shape of
 * Texts.
 */
import type { Texts } from "../../i18n/Texts";

export const texts = {
  filter: ["Filter", "تصفية"],
  grocery_sort_filter: ["Sort and filter", "الترتيب والتصفية"],
  image_search_result_title: ["Results for your photo", "نتائج صورتك"],
  layout_grid: ["Show as tiles", "عرض كمربعات"],
  layout_list: ["Show as a list", "عرض كقائمة"],
  listing_undo_filters: ["Undo the filters", "إلغاء التصفية"],
  plp_tool_tip_text: [
    "Found something good? <b>Send this list</b> to a friend.",
    "وجدت ما يعجبك؟ <b>أرسل القائمة</b> إلى صديق.",
  ],
  sort: ["Sort", "ترتيب"],
} satisfies Texts;
