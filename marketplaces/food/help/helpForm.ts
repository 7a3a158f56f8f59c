/*
 * Holds the rules for answers in a help form: how they begin, when they count and how they are
 * sent. Modules come in through withFirstValue, which gives answerable ones a value; validateForm
 * and entriesOf then read that value by way of textOf and quantitiesOf.
 */
import { FoodHelpModuleTypes as Types } from "../FoodConstants";
import type { FoodHelpEntry, FoodHelpModuleData, FoodHelpValue } from "./FoodHelpPageData";

export const isStickyModule = ({ displayDetails }: FoodHelpModuleData): boolean =>
  displayDetails?.isSticky === true;

/**
 * The keys decide which types can be answered. The single choice is listed although it begins with
 * undefined, because withFirstValue asks for the key and not for its value.
 */
const firstValues: Readonly<Record<string, FoodHelpValue | undefined>> = {
  [Types.SingleOptionsSelector]: undefined,
  [Types.MultiOptionsSelector]: {},
  [Types.TextInput]: "",
  [Types.ImageUploader]: "",
};

/** Whatever can be answered begins with its answer. */
export const withFirstValue = (module: FoodHelpModuleData): FoodHelpModuleData =>
  Object.hasOwn(firstValues, module.type)
    ? { ...module, value: module.defaultValue ?? firstValues[module.type] }
    : module;

/**
 * A value of the other kind, or none yet, reads as empty here and in textOf, so callers needn't
 * check the type first.
 */
export const quantitiesOf = ({ value }: FoodHelpModuleData): Readonly<Record<string, number>> =>
  typeof value === "object" ? value : {};
export const textOf = ({ value }: FoodHelpModuleData): string => (typeof value === "string" ? value : "");

/** Nothing is answered by none of everything. */
const isAnswered = (module: FoodHelpModuleData): boolean =>
  textOf(module) !== "" || Object.values(quantitiesOf(module)).some((quantity) => quantity > 0);

/** Whether everything that the server insists on has been answered. */
export const validateForm = (modules: readonly FoodHelpModuleData[]): boolean =>
  modules.every((module) => !module.isRequired || isAnswered(module));

/**
 * Returns a list so that flatMap can drop modules without an answer, such as paragraphs.
 */
function entryOf(module: FoodHelpModuleData): FoodHelpEntry[] {
  const { type, externalRef, items = [] } = module;
  const text = textOf(module);
  if (type === Types.SingleOptionsSelector) return [{ externalRef, items: text ? [text] : [] }];
  if (type === Types.TextInput) return [{ externalRef, text }];
  if (type === Types.ImageUploader) return [{ externalRef, url: text }];
  if (type !== Types.MultiOptionsSelector) return [];
  const quantities = quantitiesOf(module);
  // Goes through the items on offer, not the counts: with tea and rice on offer, {rice: 2} is sent
  // as tea 0 and rice 2.
  return [{ externalRef, items: items.map(({ value }) => ({ value, quantity: quantities[value] ?? 0 })) }];
}

/** What the customer's complaint says, in the order of the page. */
export const entriesOf = (modules: readonly FoodHelpModuleData[]): FoodHelpEntry[] =>
  modules.flatMap(entryOf);
