import type { SelectedReason } from "../ReturnableItem";
import type { ReturnableItemData, ReturnReason } from "../ReturnData";
import type { ReturnsRequest } from "../ReturnsService";

/** The sub-reason is an empty record until one is chosen. */
type Answers = Required<Pick<SelectedReason, "note" | "selectedSubReason">>;

/** By item. An item is chosen as long as it has a reason. */
export type Selection = Readonly<Record<string, ReturnReason & Answers>>;

/** A reason that is chosen anew begins without a note, even if it is the same one. */
export const select = (selection: Selection, itemId: string, reason: ReturnReason): Selection => ({
  ...selection,
  [itemId]: { ...reason, note: "", selectedSubReason: {} },
});

export const unselect = (selection: Selection, itemId: string): Selection =>
  Object.fromEntries(Object.entries(selection).filter(([id]) => id !== itemId));

export function change(selection: Selection, itemId: string, answer: Partial<Answers>): Selection {
  const reason = selection[itemId];
  return reason ? { ...selection, [itemId]: { ...reason, ...answer } } : selection;
}

/** Without what the list doesn't offer. Some servers number their items. */
export const offered = (selection: Selection, items: readonly ReturnableItemData[]): Selection =>
  Object.fromEntries(
    Object.entries(selection).filter(([id]) => items.some(({ itemId }) => String(itemId) === id)),
  );

export function isComplete(selection: Selection): boolean {
  const reasons = Object.values(selection);
  return (
    reasons.length > 0 &&
    reasons.every(
      ({ subReasonList, selectedSubReason, note }) =>
        (!subReasonList?.length || selectedSubReason.code !== undefined) &&
        (!selectedSubReason.isNoteMandatory || note.length > 0),
    )
  );
}

export const entriesOf = (selection: Selection): ReturnsRequest["items"] =>
  Object.entries(selection).map(([itemId, { code, selectedSubReason, note }]) => ({
    itemId,
    reasonCode: code,
    hasCustomerConsent: true,
    subReasonCode: selectedSubReason.code ?? null,
    note: note || null,
  }));
