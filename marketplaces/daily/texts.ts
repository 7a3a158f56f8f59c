import type { Texts } from "../../src/i18n/Texts";

export const texts = {
  daily_update_title: ["Time for a fresh app", "حان وقت التحديث"],
  daily_update_message: [
    "Update the app to go on shopping your groceries.",
    "حدّث التطبيق لتواصل تسوّق البقالة.",
  ],
  daily_update_button: ["Update", "تحديث"],
  daily_rate: ["Rate", "قيّم"],
} satisfies Texts;
