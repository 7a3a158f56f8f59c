/*
 * Holds the wording for no tip, English first, then Arabic.
 */
import type { Texts } from "../i18n/Texts";

export const texts = {
  tip_none: ["None", "بدون"],
} satisfies Texts;
