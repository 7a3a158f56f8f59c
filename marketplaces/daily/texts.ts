/*
 * Holds daily texts as pairs, English first and Arabic second.
 */
import type { Texts } from "../../src/i18n/Texts";

export const texts = {
  daily_rate: ["Rate", "قيّم"],
  grocery_delivery_time: ["Delivery time", "موعد التوصيل"],
  grocery_no_slot: ["No times left", "لا مواعيد متاحة"],
} satisfies Texts;
