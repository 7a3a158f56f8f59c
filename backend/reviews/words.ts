/*
 * Holds the fixed texts around reviews, in English and Arabic: reasons to report one, prompts for
 * rating sellers, products and deliveries, tags for a delivery, and a refusal. Nothing is computed
 * here; each table is looked up by a code, and the caller then takes the language it needs. The
 * codes are the contract with whoever asks for them, so a text can change freely but a renamed key
 * loses its text.
 */
import type { Words } from "../words";

/**
 * The three texts are told apart only by their place in the tuple, so swapping two of them still
 * compiles. The longest one may carry markup, as the bold part under "offensive" does, while the
 * title and the short description are plain text.
 */
export const reportReasons: Record<string, readonly [title: Words, desc: Words, more: Words]> = {
  offensive: [
    { en: "It is offensive", ar: "مسيء" },
    { en: "Insults, threats or hate.", ar: "إهانات أو تهديدات أو كراهية." },
    {
      en: "Nobody has to read this. <b>We look at such reviews first</b>, within a day.",
      ar: "لا ينبغي لأحد أن يقرأ هذا. <b>نراجع هذه التقييمات أولًا</b> خلال يوم.",
    },
  ],
  off_topic: [
    { en: "It isn't about the product", ar: "لا يتعلق بالمنتج" },
    { en: "Written about something else.", ar: "كُتب عن شيء آخر." },
    {
      en: "A review of a delivery belongs to the order. We move it there.",
      ar: "تقييم التوصيل مكانه الطلب، وننقله إليه.",
    },
  ],
  fake: [
    { en: "It is advertising or made up", ar: "إعلان أو مختلق" },
    { en: "Written by the seller or for money.", ar: "كتبه البائع أو كُتب مقابل المال." },
    {
      en: "We compare it with what was bought, and with what else the same person wrote.",
      ar: "نقارنه بما تم شراؤه وبما كتبه الشخص نفسه.",
    },
  ],
  private: [
    { en: "It shows private data", ar: "يكشف بيانات خاصة" },
    { en: "A phone number, an address or a face.", ar: "رقم هاتف أو عنوان أو وجه." },
    { en: "We take the photo or the line out at once.", ar: "نزيل الصورة أو السطر فورًا." },
  ],
};

/**
 * Keys are typed as plain strings, so the compiler doesn't notice a misspelt one. One item and
 * several have separate keys, "sing" and "plrl", because the Arabic and English wording changes
 * with the number.
 */
export const sellerPrompts: Record<string, Words> = {
  seller_cta_rating: { en: "How was this seller?", ar: "كيف كان هذا البائع؟" },
  seller_cta_welldescribed_sing: { en: "Was everything as described?", ar: "هل كان كل شيء مطابقًا للوصف؟" },
  seller_cta_comment: { en: "Tell others more", ar: "أخبر الآخرين بالمزيد" },
  seller_cta_editreview: { en: "Change what you wrote", ar: "عدّل ما كتبته" },
  seller_guide_comment: {
    en: "Packing, speed, answers: what would you have liked to know?",
    ar: "التغليف والسرعة والردود: ما الذي كنت تود معرفته؟",
  },
  seller_itemdesc_sing: { en: "You bought this here", ar: "اشتريت هذا منه" },
  seller_itemdesc_plrl: { en: "You bought these here", ar: "اشتريت هذه المنتجات منه" },
  seller_label_notwelldescribed: { en: "Not as described", ar: "غير مطابق للوصف" },
  seller_title_notwelldescribed: { en: "Which ones weren't as described?", ar: "أي منها لم يطابق الوصف؟" },
};

/**
 * "product_cta_comment" repeats the wording of "seller_cta_comment", but the two are separate
 * entries: changing one leaves the other as it was.
 */
export const productPrompts: Record<string, Words> = {
  product_cta_rating: { en: "How do you like it?", ar: "ما رأيك به؟" },
  product_cta_comment: { en: "Tell others more", ar: "أخبر الآخرين بالمزيد" },
  product_guide_comment: {
    en: "Size, quality, daily use: what would you have liked to know?",
    ar: "المقاس والجودة والاستخدام اليومي: ما الذي كنت تود معرفته؟",
  },
};

/**
 * The plural key ends in "plural" here but in "plrl" among the seller's prompts, so a key can't be
 * built the same way for both. "went_well" and "went_wrong" are also the keys of the tag groups
 * below and give the question that belongs to each group.
 */
export const deliveryPrompts: Record<string, Words> = {
  delivery_label_subtitle: {
    en: "Your stars help our drivers get better.",
    ar: "نجومك تساعد سائقينا على التحسن.",
  },
  delivery_cta_rating: { en: "How did it arrive?", ar: "كيف وصلك؟" },
  changed_mind_tell_us_more: { en: "You changed your mind? Tell us why.", ar: "غيّرت رأيك؟ أخبرنا بالسبب." },
  delivery_itemdesc_sing: { en: "In this parcel", ar: "في هذا الطرد" },
  delivery_itemdesc_plural: { en: "In this parcel", ar: "في هذا الطرد" },
  went_well: { en: "What went well?", ar: "ما الذي أعجبك؟" },
  went_wrong: { en: "What went wrong?", ar: "ما الذي لم يعجبك؟" },
};

/**
 * The two groups are fixed by the type, so leaving one out or adding a third fails to compile,
 * whereas the tags inside are free. A tag's code is unique across both groups at present, which
 * lets a code alone tell praise from complaint.
 */
export const deliveryTags: Record<"went_well" | "went_wrong", Record<string, Words>> = {
  went_well: {
    on_time: { en: "On time", ar: "في الموعد" },
    kind_driver: { en: "Friendly driver", ar: "سائق لطيف" },
    well_packed: { en: "Well packed", ar: "تغليف جيد" },
    followed_notes: { en: "Followed my notes", ar: "اتبع ملاحظاتي" },
  },
  went_wrong: {
    late: { en: "Late", ar: "متأخر" },
    rude_driver: { en: "Unfriendly driver", ar: "سائق غير لطيف" },
    damaged: { en: "Damaged parcel", ar: "طرد متضرر" },
    wrong_place: { en: "Left in the wrong place", ar: "تُرك في مكان خاطئ" },
    no_call: { en: "Nobody called", ar: "لم يتصل أحد" },
  },
};

/**
 * The number of days is part of the wording in both languages, so a new limit has to be written in
 * twice, and changing it here changes only what is said.
 */
export const tooLate: Words = {
  en: "This can be rated for 30 days after it came.",
  ar: "يمكن التقييم خلال 30 يومًا من الوصول.",
};
