/*
 * Splash screen texts, each in English first and Arabic second; `satisfies` checks them but keeps
 * their exact keys.
 */
import type { Texts } from "../../src/i18n/Texts";

export const texts = {
  money_splash_screen_title: ["Money moves in seconds", "أموالك تصل في ثوانٍ"],
  money_splash_screen_subtitle: [
    "Send, request and top up credits with just a phone number.",
    "أرسل الرصيد واطلبه واشحنه برقم هاتف فقط.",
  ],
} satisfies Texts;
