/*
 * Pairs each label's English wording with its Arabic one, English first.
 */
import type { Texts } from "../../i18n/Texts";

export const texts = {
  show_more: ["Show more", "عرض المزيد"],
  show_less: ["Show less", "عرض أقل"],
  show_all: ["Show all", "عرض الكل"],
} satisfies Texts;
