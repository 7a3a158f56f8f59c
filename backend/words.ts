export type Language = "en" | "ar";
export type Country = "AE" | "SA" | "EG";
export type Marketplace = "zarn" | "daily" | "food" | "zarninstant" | "rerududire" | "money";

/** A text in both languages. */
export type Words = Record<Language, string>;

const arabicDigits = "٠١٢٣٤٥٦٧٨٩";

/** Western digits, as shops of the region print prices and sizes, whatever digits come in. */
export const latinDigits = (text: string) =>
  text.replace(/[٠-٩]/g, (digit) => String(arabicDigits.indexOf(digit)));
