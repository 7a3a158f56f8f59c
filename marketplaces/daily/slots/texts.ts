/*
 * Holds the texts of the slot screens as pairs, English first and Arabic second.
 */
import type { Texts } from "../../../src/i18n/Texts";

/**
 * satisfies checks the pairs against Texts and still keeps the exact keys in the type, which a
 * plain annotation would widen.
 */
export const texts = {
  grocery_arrives_to: ["Arrives at", "يصل إلى"],
  grocery_pick_date: ["Pick a day", "اختر اليوم"],
  grocery_pick_slot: ["Pick a time", "اختر الوقت"],
  grocery_no_slots: [
    "There is no time left. Please look again later.",
    "لا مواعيد متاحة الآن. يرجى المحاولة لاحقًا.",
  ],
  grocery_phone_verified: ["Verified", "موثّق"],
  grocery_phone_unverified: ["Not verified", "غير موثّق"],
  grocery_good_morning_mode: ["Good morning mode", "وضع صباح الخير"],
  grocery_enable_good_morning_mode: ["Turn on good morning mode", "تفعيل وضع صباح الخير"],
  grocery_disable_good_morning_mode: ["Turn off good morning mode", "إيقاف وضع صباح الخير"],
} satisfies Texts;
