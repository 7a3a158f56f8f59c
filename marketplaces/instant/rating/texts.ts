/*
 * Holds the rating texts by key, each as an English and Arabic pair in that order.
 */
import type { Texts } from "../../../src/i18n/Texts";

export const texts = {
  instant_more: ["more", "أخرى"],
  instant_rate_order: ["Rate your order", "قيّم طلبك"],
  instant_rating_comment: ["Tell us more", "أخبرنا المزيد"],
  instant_submit_rating: ["Send rating", "إرسال التقييم"],
} satisfies Texts;
