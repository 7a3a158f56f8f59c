import type { Texts } from "../i18n/Texts";

export const texts = {
  ratings: [
    { one: "%{count} rating", other: "%{count} ratings" },
    {
      zero: "لا تقييمات",
      one: "تقييم واحد",
      two: "تقييمان",
      few: "%{count} تقييمات",
      many: "%{count} تقييمًا",
      other: "%{count} تقييم",
    },
  ],
  review_verified_purchase: ["Verified purchase", "عملية شراء موثقة"],
} satisfies Texts;
