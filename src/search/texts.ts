/*
 * Holds the search texts as pairs, English first and Arabic second, under the keys that callers
 * give to `I18n.t`, as `useSuggestionsAnnouncement` does with `search_suggestions`.
 */
import type { Texts } from "../i18n/Texts";

/**
 * `satisfies` checks the shape and still keeps the exact keys in the type. A placeholder such as
 * `%{brand}` must be spelled alike in both languages, as callers fill it by name. A counted text
 * has an object of plural forms in place of a string: by the Arabic rules 2 is `two`, 3 is `few`,
 * 11 is `many` and 100 is `other`, while English makes do with fewer.
 */
export const texts = {
  search_by_photo: ["Search by photo", "ابحث بصورة"],
  image_search_take: ["Take a photo", "التقط صورة"],
  image_search_pick: ["Choose a photo", "اختر صورة"],
  image_search_reset: ["Whole photo", "الصورة كاملة"],
  image_search_confirm: ["Find it", "ابحث عنه"],
  search: ["Search", "بحث"],
  search_animated: ["Search for", "ابحث عن"],
  search_placeholder: ["What are you looking for?", "عمّ تبحث؟"],
  search_placeholder_store_page: ["Search in %{brand}", "ابحث في %{brand}"],
  food_search_placeholder: ["Search restaurants and dishes", "ابحث عن مطاعم وأطباق"],
  suggestion_in_category: ["in", "في"],
  search_set: ["Put into the search field", "انقله إلى حقل البحث"],
  search_in: ["In", "في"],
  search_hint: ["Look for products, brands and categories", "ابحث عن المنتجات والعلامات التجارية والفئات"],
  search_no_suggestions: ["No suggestions for this text", "لا توجد اقتراحات لهذا النص"],
  search_suggestions: [
    { zero: "No suggestions", one: "%{count} suggestion", other: "%{count} suggestions" },
    {
      zero: "لا توجد اقتراحات",
      one: "اقتراح واحد",
      two: "اقتراحان",
      few: "%{count} اقتراحات",
      many: "%{count} اقتراحًا",
      other: "%{count} اقتراح",
    },
  ],
  search_anyway: ["Search for “%{query}”", "ابحث عن «%{query}»"],
  recent_searches: ["Recent searches", "عمليات البحث الأخيرة"],
  clear_recent_search_confirmation: ["Clear your recent searches?", "هل تريد مسح عمليات البحث الأخيرة؟"],
  store_suggestions_header: ["Stores", "المتاجر"],
} satisfies Texts;
