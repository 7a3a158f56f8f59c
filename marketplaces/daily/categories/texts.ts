/*
 * Holds the title for all aisles in English and Arabic.
 */
import type { Texts } from "../../../src/i18n/Texts";

export const texts = {
  grocery_categories_title: ["All aisles", "كل الأقسام"],
} satisfies Texts;
