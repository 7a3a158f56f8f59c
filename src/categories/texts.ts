/*
 * Category texts, each a pair with English first and Arabic second.
 */
import type { Texts } from "../i18n/Texts";

export const texts = {
  all_in: ["All in", "الكل في"],
  category_view_all: ["View all", "عرض الكل"],
} satisfies Texts;
