/*
 * Holds the texts of the store and seller screens, in English first and Arabic second. An entry is
 * a pair of strings, or of plural forms where the wording depends on a number, and %{value} marks
 * where the value goes.
 */
import type { Texts } from "../i18n/Texts";

/**
 * satisfies checks the shape yet keeps the exact keys in the type. Arabic needs more plural forms
 * than English: by the usual rules 3 takes few and 11 takes many, while the forms for one and two
 * say the number in words and have no %{value}. Some texts occur under two keys, such as
 * positive_seller_ratings and positive_ratings, so changing one leaves the other as it was.
 */
export const texts = {
  sold_by: ["Sold by", "يباع بواسطة"],
  not_enough_ratings: ["Not enough ratings yet", "لا توجد تقييمات كافية بعد"],
  rating_value_percent: ["%{value}%", "%{value}٪"],
  positive_seller_ratings: ["positive ratings", "تقييمات إيجابية"],
  partner_since_years: [
    { one: "%{value}+ year", other: "%{value}+ years" },
    {
      one: "أكثر من سنة",
      two: "أكثر من سنتين",
      few: "+%{value} سنوات",
      many: "+%{value} سنة",
      other: "+%{value} سنة",
    },
  ],

  store_follow: ["Follow", "تابع"],
  store_followed: ["Following", "تتابعه"],
  followed_stores_header: ["Stores that you follow", "المتاجر التي تتابعها"],

  address: ["Address", "العنوان"],
  open_in_maps: ["Open in maps", "افتح في الخرائط"],
  telephone: ["Telephone", "الهاتف"],
  call_now: ["Call now", "اتصل الآن"],
  email: ["E-mail", "البريد الإلكتروني"],
  open_email: ["Write an e-mail", "أرسل بريدًا"],
  trade_license_name: ["Name on the trade licence", "الاسم في الرخصة التجارية"],
  store_has_been_open_since: ["Store open since", "المتجر مفتوح منذ"],
  seller_rating: ["Seller rating", "تقييم البائع"],
  no_seller_rating_message: ["This seller has no ratings yet", "لا توجد تقييمات لهذا البائع بعد"],
  positive_ratings: ["positive ratings", "تقييمات إيجابية"],
  customers: ["Customers", "العملاء"],
  nb_customers_in_90_days: ["in the last 90 days", "خلال آخر 90 يومًا"],
  no_customers_message: ["Be this seller's first customer", "كن أول عميل لهذا البائع"],
  explain_performance_badges: [
    "Sellers earn badges for what they do well, month after month.",
    "يحصل البائعون على الشارات لأدائهم المتميز شهرًا بعد شهر.",
  ],
  top_products_by_seller: ["Top products of this seller", "أبرز منتجات هذا البائع"],
} satisfies Texts;
