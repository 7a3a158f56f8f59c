/*
 * Button labels of the membership sheet, in English, then Arabic.
 */
import type { Texts } from "../../../src/i18n/Texts";

export const texts = {
  food_vip_open: ["Discover Zarn One", "اكتشف زارن ون"],
  food_vip_skip: ["Not now", "ليس الآن"],
} satisfies Texts;
