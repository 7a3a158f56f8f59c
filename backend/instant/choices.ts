/*
 * Holds what can be chosen for products that are made ready to order, and works out what a choice
 * means and costs. The table is keyed by English product name, and everything else goes through
 * groupsOf. modifierGroupsOf writes the groups for the customer, choiceOf turns the codes that
 * come back into options or rejects them, and extraOf prices those options. Whoever changes a
 * product's English name has to change its key here too.
 */
import type { InstantModifierGroup } from "../../marketplaces/instant/catalog/InstantProductDetails";
import { priceWords } from "../cart/money";
import { priceAt } from "../catalog/prices";
import type { Product } from "../catalog/products";
import type { Call } from "../http";
import type { Country, Words } from "../words";

/**
 * Codes have to differ across all groups of one product. choiceOf looks for each code in every
 * group, so one found twice would give more options than codes and be rejected.
 */
interface Option {
  code: string;
  name: Words;
  /** Dirhams on top. */
  extra?: number;
}

/**
 * Both bounds are inclusive, and a least of 0 makes the group optional. A required group is
 * introduced with "Choose one", which fits as long as its most is 1.
 */
interface Group {
  code: string;
  name: Words;
  least: number;
  most: number;
  options: readonly Option[];
}

const cut: Group = {
  code: "cut",
  name: { en: "How shall we cut it?", ar: "كيف نقطّعها لك؟" },
  least: 1,
  most: 1,
  options: [
    { code: "whole", name: { en: "Leave it whole", ar: "بدون تقطيع" } },
    { code: "halves", name: { en: "In halves", ar: "أنصاف" } },
    { code: "cubes", name: { en: "In cubes, in a bowl", ar: "مكعبات في علبة" }, extra: 4 },
  ],
};

const thickness: Group = {
  code: "thickness",
  name: { en: "How thick?", ar: "ما السماكة؟" },
  least: 1,
  most: 1,
  options: [
    { code: "thin", name: { en: "Thin, for the pan", ar: "رقيقة للمقلاة" } },
    { code: "thick", name: { en: "Thick, for the grill", ar: "سميكة للشواء" } },
  ],
};

const seasoning: Group = {
  code: "seasoning",
  name: { en: "Seasoned already?", ar: "هل نتبّلها لك؟" },
  least: 0,
  most: 2,
  options: [
    { code: "pepper", name: { en: "Salt and pepper", ar: "ملح وفلفل" } },
    { code: "herbs", name: { en: "Garlic and herbs", ar: "ثوم وأعشاب" }, extra: 2 },
    { code: "spices", name: { en: "Seven spices", ar: "سبع بهارات" }, extra: 2 },
  ],
};

/**
 * Having no writing is an option of its own, because the group needs exactly one answer; leaving
 * it out makes the whole choice invalid.
 */
const writing: Group = {
  code: "writing",
  name: { en: "What shall it say?", ar: "ماذا نكتب عليها؟" },
  least: 1,
  most: 1,
  options: [
    { code: "nothing", name: { en: "Nothing at all", ar: "بدون كتابة" } },
    { code: "birthday", name: { en: "Happy birthday", ar: "عيد ميلاد سعيد" }, extra: 5 },
    { code: "congratulations", name: { en: "Congratulations", ar: "مبروك" }, extra: 5 },
  ],
};

const party: Group = {
  code: "party",
  name: { en: "Anything with it?", ar: "إضافات؟" },
  least: 0,
  most: 2,
  options: [
    { code: "candles", name: { en: "Ten candles", ar: "عشر شمعات" }, extra: 3 },
    { code: "sparkler", name: { en: "A sparkler", ar: "شمعة نارية" }, extra: 4 },
  ],
};

/** What is made ready for each customer, by its English name. */
const groups: Record<string, readonly Group[]> = {
  Watermelon: [cut],
  "Sweet Pineapple": [cut],
  "Beef Ribeye Steak": [thickness, seasoning],
  "Lamb Leg Steaks": [thickness, seasoning],
  "Honey Cake": [writing, party],
  "Vanilla Cupcakes": [party],
};

const groupsOf = ({ name }: Product): readonly Group[] => groups[name.en] ?? [];

export const isChosen = (product: Product): boolean => groupsOf(product).length > 0;

/**
 * Gives the country's money, not hundredths, and skips the conversion when nothing is charged.
 */
const extraFor = ({ extra = 0 }: Option, country: Country) =>
  extra ? priceAt(extra, 0, "foodRate")[country].price : 0;

export const modifierGroupsOf = (
  product: Product,
  { country, language }: Pick<Call, "country" | "language">,
): InstantModifierGroup[] =>
  groupsOf(product).map(({ code, name, least, most, options }) => ({
    modifierGroup: code,
    title: name[language],
    subtitle:
      least > 0
        ? { en: "Choose one", ar: "اختر واحدًا" }[language]
        : { en: `Up to ${most}, if you like`, ar: `حتى ${most} إن رغبت` }[language],
    minSelection: least,
    maxSelection: most,
    modifiers: options.map((option) => {
      // Multiplied by 100 below because priceWords expects hundredths. Free options get an empty
      // text.
      const extra = extraFor(option, country);
      return {
        modifierCode: option.code,
        title: option.name[language],
        priceText: extra ? `+ ${priceWords(extra * 100, country)[language]}` : "",
      };
    }),
  }));

/** The chosen options in the groups' order, or nothing where a group has too few or too many. */
export function choiceOf(product: Product, codes: readonly string[]): readonly Option[] | undefined {
  // Filtering each group's own options makes the order of the codes irrelevant: herbs, thin,
  // pepper for a steak come back as thin, pepper, herbs.
  const chosen = groupsOf(product).map((group) => ({
    ...group,
    options: group.options.filter(({ code }) => codes.includes(code)),
  }));
  const isRight = chosen.every(
    ({ options, least, most }) => options.length >= least && options.length <= most,
  );
  const options = chosen.flatMap((group) => group.options);
  // Comparing the sizes catches codes that belong to no group: "cubes" with an unknown code gives
  // one option for two codes, so undefined. A repeated code counts once. A product without groups
  // accepts only an empty list.
  return isRight && options.length === new Set(codes).size ? options : undefined;
}

/** On top of the price, in the country's money. */
export const extraOf = (options: readonly Option[], country: Country): number =>
  options.reduce((sum, option) => sum + extraFor(option, country), 0);
