/*
 * Texts of the welcome, each a pair with English first and Arabic second.
 */
import type { Texts } from "../../i18n/Texts";

export const texts = {
  intro_button: ["Skip", "تخطي"],
  select_country: ["Where are you shopping?", "أين تتسوق؟"],
  onboarding_text: [
    "Prices, delivery and offers follow your country. You can change it at any time.",
    "تتبع الأسعار والتوصيل والعروض بلدك، ويمكنك تغييره في أي وقت.",
  ],
} satisfies Texts;
