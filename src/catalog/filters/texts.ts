/*
 * Holds the wording for a product listing's item count, sort orders, filters and empty result.
 * Each entry is a pair with English first and Arabic second, so the order within a pair carries
 * the language. A name such as %{price} marks a slot for a value and has to be spelled the same in
 * both halves.
 */
import type { Texts } from "../../i18n/Texts";

/**
 * Checking with satisfies keeps the exact keys in the type, which an annotation would widen.
 * Arabic needs six plural forms of item where English needs two, and its forms for 0, 1 and 2 are
 * plain words without the number.
 */
export const texts = {
  item: [
    { one: "%{count} item", other: "%{count} items" },
    {
      zero: "لا منتجات",
      one: "منتج واحد",
      two: "منتجان",
      few: "%{count} منتجات",
      many: "%{count} منتجًا",
      other: "%{count} منتج",
    },
  ],

  sort_by: ["Sort by", "الترتيب حسب"],
  popularity: ["Most popular", "الأكثر رواجًا"],
  price_high_low: ["Price: high to low", "السعر: من الأعلى إلى الأقل"],
  price_low_high: ["Price: low to high", "السعر: من الأقل إلى الأعلى"],
  new_arrivals: ["New arrivals", "وصل حديثًا"],
  best_rated: ["Best rated", "الأعلى تقييمًا"],
  food_delivery_time: ["Delivery time", "وقت التوصيل"],

  filter_fast_delivery: ["Fast delivery", "توصيل سريع"],
  filter_price_from: ["From %{price}", "من %{price}"],
  filter_price_up_to: ["Up to %{price}", "حتى %{price}"],
  filter_rating_from: ["%{rating} and up", "%{rating} فأعلى"],
  filter_rating_title: ["Rating", "التقييم"],
  filter_rating_description: [
    "Show what other customers rated at least this well.",
    "اعرض ما قيّمه العملاء بهذا القدر أو أعلى.",
  ],
  form_validation_min_max: ["This is less than the minimum", "أقل من الحد الأدنى"],
  form_validation_number: ["Enter a number", "أدخل رقمًا"],
  max: ["Maximum", "الحد الأقصى"],
  min: ["Minimum", "الحد الأدنى"],
  price_in: ["Price in", "السعر بـ"],
  to: ["to", "إلى"],

  apply_common: ["Apply", "تطبيق"],
  more_filters: ["More filters", "المزيد من التصفيات"],
  no_products_matched: [
    "Nothing fits all of that. Try a wider choice.",
    "لا يوجد ما يطابق كل ذلك. جرّب اختيارًا أوسع.",
  ],
  popular_brands: ["Popular brands", "علامات تجارية رائجة"],
  reset: ["Reset", "إعادة الضبط"],
  reset_common: ["Reset", "إعادة الضبط"],
} satisfies Texts;
