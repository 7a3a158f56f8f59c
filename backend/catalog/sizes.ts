import type { Words } from "../words";

const units: Record<string, string> = {
  kg: "كجم",
  g: "جم",
  L: "لتر",
  ml: "مل",
  pc: "حبة",
  pcs: "حبات",
  rolls: "لفات",
  bags: "كيس",
};

/** "12 x 500 ml" in both languages. */
export const sizeWords = (size: string): Words => ({
  en: size.replace(" x ", " × "),
  ar: size.replace(" x ", " × ").replace(/[A-Za-z]+/g, (unit) => units[unit] ?? unit),
});
