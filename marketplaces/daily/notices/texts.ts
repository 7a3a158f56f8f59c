/*
 * Holds the words of both notices, each as English followed by Arabic. Being checked with
 * satisfies, the object must fit Texts and still keeps its exact keys as its type.
 */
import type { Texts } from "../../../src/i18n/Texts";

export const texts = {
  daily_update_screen_main: ["Time for a fresh app", "حان وقت التحديث"],
  daily_update_screen_info_one: [
    "Groceries have learnt a lot since this version.",
    "تطوّر قسم البقالة كثيرًا منذ هذا الإصدار.",
  ],
  daily_update_screen_info_two: [
    "Update the app to go on shopping. Your cart waits for you.",
    "حدّث التطبيق لتواصل التسوّق، فعربتك بانتظارك.",
  ],
  daily_update_screen_button: ["Update", "تحديث"],
  daily_sign_up_title: ["You are on the list", "أنت على القائمة"],
  daily_sign_up_description: [
    "We tell you as soon as we deliver groceries to your area.",
    "سنخبرك فور توفر توصيل البقالة إلى منطقتك.",
  ],
} satisfies Texts;
