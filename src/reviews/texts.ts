/*
 * Holds the wording of reviews as pairs, English first and Arabic second. Where a number decides
 * the form, a record of plural forms takes the place of the string: two for English, six for
 * Arabic.
 */
import type { Texts } from "../i18n/Texts";

/**
 * `satisfies` checks the shape but keeps the exact keys in the type. `%{count}` must stay as
 * written in a translation.
 */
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
  review_add_photo: ["Add a photo", "أضف صورة"],
  review_pick_photo_from_library: ["Choose from your photos", "اختر من صورك"],
  review_take_photo: ["Take a photo", "التقط صورة"],
  review_unsupported_image_type_error_description: [
    "Please choose a JPEG, HEIF or PNG.",
    "يرجى اختيار صورة بصيغة JPEG أو HEIF أو PNG.",
  ],
  review_unsupported_image_type_error_title: ["This photo can't be used", "لا يمكن استخدام هذه الصورة"],
  review_upload_image_error_button: ["OK", "حسنًا"],
} satisfies Texts;
