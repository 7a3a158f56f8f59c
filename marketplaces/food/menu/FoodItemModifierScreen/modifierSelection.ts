import { amountOf } from "../../../../src/utils/amountOf";
import { present } from "../../../../src/utils/present";
import type { FoodModifierMap } from "../../FoodCheckoutSessionData";
import type { FoodMenuItemData, FoodMenuItemsMap } from "../../FoodMenuData";
import type {
  FoodMenuModifierData,
  FoodMenuModifiersMap,
  FoodMenuOptionData,
} from "../../FoodMenuModifierData";

/** A dish with what its choices and their options are looked up by. */
export interface Configurable {
  item: FoodMenuItemData;
  menuItemsMap: FoodMenuItemsMap;
  menuModifiersMap: FoodMenuModifiersMap;
}

/** A choice where it stands: below the option that opened it, its path begins with that option's. */
export interface ShownModifier {
  path: string;
  modifier: FoodMenuModifierData;
}

export const isMultiple = ({ maxTotalOptions = 1 }: FoodMenuModifierData) => maxTotalOptions > 1;
export const isRequired = ({ minTotalOptions = 0 }: FoodMenuModifierData) => minTotalOptions > 0;

export const countOf = (selection: FoodModifierMap, path: string, itemCode: string): number =>
  amountOf(selection[path]?.[itemCode]);

export const totalOf = (selection: FoodModifierMap, path: string): number =>
  Object.values(selection[path] ?? {}).reduce((total, count) => total + count, 0);

/** The choices to show, each followed by those that its chosen options open. */
export function getShownModifiers(dish: Configurable, selection: FoodModifierMap): ShownModifier[] {
  const { item, menuItemsMap, menuModifiersMap } = dish;
  const walk = (codes: FoodMenuItemData["modifiers"], level: number, parent: string): ShownModifier[] =>
    present(codes).flatMap((code) => {
      const modifier = menuModifiersMap[code];
      if (!modifier) return [];
      const path = parent + code;
      const opened = level < (item.depth ?? 0) ? present(modifier.options) : [];
      const nested = opened
        .filter(({ itemCode }) => countOf(selection, path, itemCode) > 0)
        .flatMap(({ itemCode }) =>
          walk(menuItemsMap[itemCode]?.modifiers, level + 1, `${path}/${itemCode}/`),
        );
      return [{ path, modifier }, ...nested];
    });
  return walk(item.modifiers, 0, "");
}

const pathsOf = (shown: readonly ShownModifier[]) => new Set(shown.map(({ path }) => path));

/**
 * Only what is shown can be chosen: what was chosen below an option that is gone goes with it, and a new choice begins
 * with its defaults, which may open more. Nothing begins with an option that is sold out.
 */
function settle(dish: Configurable, selection: FoodModifierMap, known: ReadonlySet<string>): FoodModifierMap {
  const shown = getShownModifiers(dish, selection);
  const settled: Record<string, Record<string, number>> = {};
  for (const { path, modifier } of shown) {
    const countAtFirst = ({ itemCode, defaultValue }: FoodMenuOptionData) =>
      dish.menuItemsMap[itemCode]?.isOos ? 0 : amountOf(defaultValue);
    const chosen = present(modifier.options)
      .map((option): [string, number] => [
        option.itemCode,
        known.has(path) ? countOf(selection, path, option.itemCode) : countAtFirst(option),
      ])
      .filter(([, count]) => count > 0);
    if (chosen.length > 0) settled[path] = Object.fromEntries(chosen);
  }
  return shown.every(({ path }) => known.has(path)) ? settled : settle(dish, settled, pathsOf(shown));
}

/** How a dish is offered, or, with the options of a line of the basket, as it was ordered. */
export const startSelection = (dish: Configurable, ordered?: FoodModifierMap): FoodModifierMap =>
  settle(dish, ordered ?? {}, pathsOf(ordered ? getShownModifiers(dish, ordered) : []));

/** The selection with so many of an option, in place of the others where only one can be chosen. */
export function selectOption(
  dish: Configurable,
  selection: FoodModifierMap,
  { path, modifier }: ShownModifier,
  itemCode: string,
  count: number,
): FoodModifierMap {
  const others = isMultiple(modifier) ? selection[path] : undefined;
  const changed = { ...selection, [path]: { ...others, [itemCode]: count } };
  return settle(dish, changed, pathsOf(getShownModifiers(dish, selection)));
}

/** The first choice that still has to be made. */
export const findMissingModifier = (shown: readonly ShownModifier[], selection: FoodModifierMap): number =>
  shown.findIndex(({ path, modifier }) => totalOf(selection, path) < (modifier.minTotalOptions ?? 0));
