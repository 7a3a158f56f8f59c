/*
 * Checks the draft's functions without rendering anything: which choices make a request complete,
 * and where a note is cut.
 */
import { expect, test } from "vitest";
import type { TicketIssue } from "../TicketService";
import { chooseIssue, chooseSubIssue, emptyDraft, fitNote, requestOf, toggleItem } from "./ticketDraft";

/**
 * Leaving out the second argument gives `undefined`, which counts as no items required.
 */
const issue = (code: string, is_items_required?: boolean, subIssues?: TicketIssue[]): TicketIssue => ({
  code,
  name: code,
  misc: { is_items_required },
  subIssues,
});
const late = issue("late");
/**
 * The issue and its two sub-issues differ on purpose: "box" needs no items, while "broken" and
 * "product" do.
 */
const broken = issue("broken", true, [issue("box"), issue("product", true)]);
const [box, product] = broken.subIssues as [TicketIssue, TicketIssue];

test("the last choice says whether items must be marked, and each choice unmarks them", () => {
  const send = (draft: typeof emptyDraft) => requestOf(draft, "order", "N1");
  expect(send(emptyDraft)).toBeUndefined();
  expect(send(chooseIssue(emptyDraft, late))).toMatchObject({ issueCode: "late", itemNrs: [] });

  const marked = toggleItem(toggleItem(chooseIssue(emptyDraft, broken), "2"), "1");
  // Two items are marked, but "broken" has sub-issues and none is chosen yet.
  expect(send(marked)).toBeUndefined();
  expect(send(chooseSubIssue(marked, box))).toMatchObject({ issueCode: "box", itemNrs: [] });
  // Choosing "product" has emptied the marks, so the required items are missing again.
  expect(send(chooseSubIssue(marked, product))).toBeUndefined();
  const chosen = toggleItem(toggleItem(chooseSubIssue(marked, product), "2"), "1");
  expect(send(chosen)).toMatchObject({ issueCode: "product", itemNrs: ["2", "1"] });
  expect(send(toggleItem(chosen, "2"))).toMatchObject({ itemNrs: ["1"] });
  expect(chooseIssue(chosen, broken)).toMatchObject({ selectedSubIssue: undefined, selectedItems: [] });
});

test("a note ends at 500, and never in the middle of a character", () => {
  expect(fitNote("a".repeat(600))).toHaveLength(500);
  // The emoji takes two UTF-16 units, 501 in all. The cut at 500 leaves its first half, which is
  // dropped, so 499 remain.
  expect(fitNote(`${"a".repeat(499)}😀`)).toBe("a".repeat(499));
  expect(fitNote(`${"a".repeat(498)}😀`)).toHaveLength(500);
});
