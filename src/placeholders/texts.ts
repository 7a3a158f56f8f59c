/*
 * Builds the placeholders' texts, taking the titles from the areas table.
 */
import type { Texts } from "../i18n/Texts";
import { areas } from "./areas";

/**
 * Drops the icon: an area "home" becomes placeholder_home with its two wordings.
 */
const names: Texts = Object.fromEntries(
  Object.entries(areas).map(([area, [english, arabic]]) => [`placeholder_${area}`, [english, arabic]]),
);

export const texts = {
  ...names,
  placeholder_message: [
    "Coming soon. We are still getting this part of the shop ready for you.",
    "قريبًا. ما زلنا نجهّز هذا القسم من المتجر لك.",
  ],
  placeholder_back: ["Go back", "رجوع"],
  placeholder_continue: ["Continue", "متابعة"],
} satisfies Texts;
