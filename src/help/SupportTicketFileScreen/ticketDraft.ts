import type { TicketIssue, TicketRequest } from "../TicketService";

export interface TicketDraft {
  selectedIssue?: TicketIssue;
  selectedSubIssue?: TicketIssue;
  itemsRequired: boolean;
  /** Their numbers, in the order in which they were chosen. */
  selectedItems: readonly string[];
  addNote: string;
}

export const emptyDraft: TicketDraft = { itemsRequired: false, selectedItems: [], addNote: "" };

const longestNote = 500;

/** What fits of the typed text. A character that the limit would cut in half goes as a whole. */
export const fitNote = (text: string): string => text.slice(0, longestNote).replace(/[\uD800-\uDBFF]$/, "");

export const roomLeft = (note: string): number => longestNote - note.length;

const needsItems = ({ misc }: TicketIssue) => misc?.is_items_required === true;

export const chooseIssue = (draft: TicketDraft, issue: TicketIssue): TicketDraft => ({
  ...draft,
  selectedIssue: issue,
  selectedSubIssue: undefined,
  itemsRequired: needsItems(issue),
  selectedItems: [],
});

export const chooseSubIssue = (draft: TicketDraft, issue: TicketIssue): TicketDraft => ({
  ...draft,
  selectedSubIssue: issue,
  itemsRequired: needsItems(issue),
  selectedItems: [],
});

export const toggleItem = (draft: TicketDraft, itemNr: string): TicketDraft => ({
  ...draft,
  selectedItems: draft.selectedItems.includes(itemNr)
    ? draft.selectedItems.filter((one) => one !== itemNr)
    : [...draft.selectedItems, itemNr],
});

/** What is sent of a draft; nothing while something is missing. */
export function requestOf(draft: TicketDraft, refType: string, refCode: string): TicketRequest | undefined {
  const { selectedIssue, selectedSubIssue, itemsRequired, selectedItems, addNote } = draft;
  const issue = selectedIssue?.subIssues?.length ? selectedSubIssue : selectedIssue;
  if (!issue || (itemsRequired && selectedItems.length === 0)) return undefined;
  return { refType, refCode, issueCode: issue.code, additionalNote: addNote, itemNrs: selectedItems };
}
