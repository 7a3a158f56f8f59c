/*
 * Writes a pack's size in English and Arabic. The forms for 3 to 10 must be put in first: "6 pcs"
 * takes the plural there, while "12 pcs" waits for the general table.
 */
import type { Words } from "../words";

const units: Record<string, string> = {
  kg: "كجم",
  g: "جم",
  L: "لتر",
  ml: "مل",
  pc: "حبة",
  pcs: "حبة",
  rolls: "لفة",
  bags: "كيسًا",
};

/** After the numbers from 3 to 10. */
const few: Record<string, string> = { pcs: "حبات", rolls: "لفات", bags: "أكياس" };

/** "12 x 500 ml" in both languages. */
export const sizeWords = (size: string): Words => ({
  en: size.replace(" x ", " × "),
  ar: size
    .replace(" x ", " × ")
    .replace(/(?<=\b(?:[3-9]|10) )[a-z]+/g, (unit) => few[unit] ?? unit)
    .replace(/[A-Za-z]+/g, (unit) => units[unit] ?? unit),
});
