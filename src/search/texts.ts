import type { Texts } from "../i18n/Texts";

export const texts = {
  search: ["Search", "بحث"],
  search_animated: ["Search for", "ابحث عن"],
  search_placeholder: ["What are you looking for?", "عمّ تبحث؟"],
  food_search_placeholder: ["Search restaurants and dishes", "ابحث عن مطاعم وأطباق"],
} satisfies Texts;
