/*
 * Holds the cashback box's texts by key, each in English and then Arabic.
 */
import type { Texts } from "../../../src/i18n/Texts";

export const texts = {
  food_cashback_label: ["You get back", "ستسترد"],
  food_cashback_note: ["As credits, once your order has been delivered.", "على شكل رصيد بعد توصيل طلبك."],
} satisfies Texts;
