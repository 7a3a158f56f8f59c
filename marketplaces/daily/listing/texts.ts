/*
 * Words for the home's button and the whole-aisle tab, English before Arabic.
 */
import type { Texts } from "../../../src/i18n/Texts";

export const texts = {
  grocery_home_screen_categories_button: ["Aisles", "الأقسام"],
  grocery_whole_aisle: ["All", "الكل"],
} satisfies Texts;
