import type { Texts } from "../i18n/Texts";

export const texts = {
  search_by_photo: ["Search by photo", "ابحث بصورة"],
  search: ["Search", "بحث"],
  search_animated: ["Search for", "ابحث عن"],
  search_placeholder: ["What are you looking for?", "عمّ تبحث؟"],
  search_placeholder_store_page: ["Search in %{brand}", "ابحث في %{brand}"],
  food_search_placeholder: ["Search restaurants and dishes", "ابحث عن مطاعم وأطباق"],
} satisfies Texts;
