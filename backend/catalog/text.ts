import { latinDigits } from "../words";

/** For comparing what people type: no case, no accents, no vowel marks, one shape of each Arabic letter. */
export const plain = (text: string): string =>
  latinDigits(text)
    .toLowerCase()
    .normalize("NFKD")
    .replace(/\p{Mark}|ـ/gu, "")
    .replace(/[أإآٱ]/g, "ا")
    .replace(/ى/g, "ي")
    .replace(/ة/g, "ه")
    .replace(/[^\p{Letter}\p{Number}]+/gu, " ")
    .trim();
