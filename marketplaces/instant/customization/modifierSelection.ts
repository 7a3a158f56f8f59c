import { toggle } from "../../../src/catalog/filters/searchChanges";
import { amountOf } from "../../../src/utils/amountOf";
import { present } from "../../../src/utils/present";
import type { InstantModifierGroup } from "../catalog/InstantProductDetails";

/** The chosen codes of each group, in the order in which they were chosen. A group without any has no entry. */
export type Selection = Readonly<Record<string, readonly string[]>>;

/** Exactly one has to be chosen: another takes its place. */
export const takesOne = ({ minSelection, maxSelection }: InstantModifierGroup): boolean =>
  amountOf(minSelection) === 1 && amountOf(maxSelection) === 1;

export const chosenOf = (selection: Selection, { modifierGroup }: InstantModifierGroup): readonly string[] =>
  selection[modifierGroup] ?? [];

export function choose(selection: Selection, group: InstantModifierGroup, code: string): Selection {
  const codes = takesOne(group) ? [code] : toggle(chosenOf(selection, group), code);
  const { [group.modifierGroup]: _, ...others } = selection;
  return codes.length > 0 ? { ...others, [group.modifierGroup]: codes } : others;
}

/** What a line of the cart was chosen with, as far as it is still to be had. */
export const selectionOf = (
  groups: readonly InstantModifierGroup[],
  modifiers: readonly string[],
): Selection =>
  Object.fromEntries(
    groups.flatMap((group) => {
      const codes = modifiers
        .filter((code) => present(group.modifiers).some(({ modifierCode }) => modifierCode === code))
        .slice(0, group.maxSelection);
      return codes.length > 0 ? [[group.modifierGroup, codes]] : [];
    }),
  );

export const isComplete = (groups: readonly InstantModifierGroup[], selection: Selection): boolean =>
  groups.every((group) => chosenOf(selection, group).length >= (group.minSelection || 0));

/** All codes, group after group, as the cart takes them. */
export const modifiersIn = (groups: readonly InstantModifierGroup[], selection: Selection): string[] =>
  groups.flatMap((group) => chosenOf(selection, group));
