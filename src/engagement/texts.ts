/*
 * Labels for the button under a video error, English before Arabic.
 */
import type { Texts } from "../i18n/Texts";

export const texts = {
  go_back: ["Go back", "رجوع"],
  refresh_again: ["Refresh", "تحديث"],
} satisfies Texts;
