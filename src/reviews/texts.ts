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
  reviews_problem_with_order: ["A problem with this order?", "هل لديك مشكلة في هذا الطلب؟"],
  reviews_contact_support: ["Contact our support", "تواصل مع فريق الدعم"],
} satisfies Texts;
