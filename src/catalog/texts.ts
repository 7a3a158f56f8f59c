/*
 * Holds the heading for recommended products, in English and then Arabic.
 */
import type { Texts } from "../i18n/Texts";

export const texts = {
  recommended_products: ["Recommended for you", "مختارات لك"],
} satisfies Texts;
