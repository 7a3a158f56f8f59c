import type { Texts } from "../i18n/Texts";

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
} satisfies Texts;
