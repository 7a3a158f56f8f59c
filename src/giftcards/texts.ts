/*
 * Pairs the gift card wording in English and Arabic; satisfies checks the shape yet keeps the
 * exact key.
 */
import type { Texts } from "../i18n/Texts";

export const texts = {
  cashback_campaign_terms: ["How the cashback works", "كيف يعمل الاسترداد النقدي"],
} satisfies Texts;
