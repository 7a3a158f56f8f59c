/*
 * Checks the reason, sub-reason and note of a form against the reasons offered for the item, and
 * throws a bad request when they don't fit together.
 */
import { badRequest, type Call, type Fields } from "../http";
import type { OrderedItem } from "../orders/record";
import { reasonsFor } from "./answers";

const longestNote = 1000;

/** Why something goes back, as far as that is one of the reasons for it. */
export function readReason(call: Call, item: OrderedItem, fields: Fields) {
  const { reasonCode, subReasonCode, note = "" } = fields;
  const reason = reasonsFor(item, call).find(({ code }) => code === reasonCode);
  // Stays undefined for a reason without sub-reasons, whatever code was sent; the next line
  // demands a match only where there is a list.
  const subReason = reason?.subReasonList?.find(({ code }) => code === subReasonCode);
  if (!reason || (reason.subReasonList?.length && !subReason)) throw badRequest();
  // The default above covers undefined alone, and a form may send null for no note.
  const text = note ?? "";
  if (typeof text !== "string" || text.length > longestNote) throw badRequest();
  if (subReason?.isNoteMandatory && !text) throw badRequest();
  return { reason: reason.code, subReason: subReason?.code, note: text };
}
