/*
 * Builds the size guide as HTML in both languages, once, when the module loads. Each table becomes
 * a heading, a line on how to measure and a list of sizes, and a closing piece of advice follows
 * the last one.
 */
import type { Language, Words } from "./words";

interface Table {
  name: Words;
  how: Words;
  /** Sizes with what they measure, in centimetres. */
  sizes: Record<string, string>;
}

/**
 * The lists follow the key order of sizes. Keys like 37 come out in ascending order however they
 * are written, but S to XXL and "3-4" appear as they stand here.
 */
const tables: readonly Table[] = [
  {
    name: { en: "Clothes", ar: "الملابس" },
    how: { en: "Measure around the fullest part of your chest.", ar: "قِس محيط أعرض جزء من صدرك." },
    sizes: { S: "86–91", M: "92–97", L: "98–103", XL: "104–110", XXL: "111–117" },
  },
  {
    name: { en: "Shoes", ar: "الأحذية" },
    how: {
      en: "Stand on a sheet of paper and measure from your heel to your longest toe.",
      ar: "قف على ورقة وقِس من الكعب إلى أطول إصبع.",
    },
    sizes: { 37: "23.5", 38: "24", 39: "24.5", 40: "25.5", 41: "26", 42: "26.5", 43: "27.5" },
  },
  {
    name: { en: "Children's clothes, by age", ar: "ملابس الأطفال حسب العمر" },
    how: { en: "Measure from head to heel.", ar: "قِس الطول من الرأس إلى الكعب." },
    sizes: { "3-4": "98–104", "5-6": "110–116", "7-8": "122–128", "9-10": "134–140" },
  },
];

function written(language: Language): string {
  const unit = { en: "cm", ar: "سم" }[language];
  // The bdi elements keep a range such as 86–91 in left-to-right order within Arabic text. Nothing
  // is escaped, so the tables must hold text that is fit for HTML.
  const row = ([size, measure]: [string, string]) =>
    `<li><b><bdi dir="ltr">${size}</bdi></b>: <bdi dir="ltr">${measure}</bdi> ${unit}</li>`;
  return tables
    .map(
      ({ name, how, sizes }) =>
        `<h2>${name[language]}</h2><p>${how[language]}</p><ul>${Object.entries(sizes).map(row).join("")}</ul>`,
    )
    .join("");
}

export const sizeGuide: { title: Words; text: Words } = {
  title: { en: "Find your size", ar: "اعرف مقاسك" },
  text: {
    en: `${written("en")}<p>Between two sizes, take the larger one.</p>`,
    ar: `${written("ar")}<p>إن كنت بين مقاسين فاختر الأكبر.</p>`,
  },
};
