/*
 * Holds what became of each item, and picks the text key for a cancellation that fell short.
 */
import type { OrderItemData } from "./OrderItemData";

export interface CancellationOutcome {
  cancelled: readonly OrderItemData[];
  notCancelled: readonly OrderItemData[];
}

/** Where not everything could be cancelled. */
export const outcomeText = ({ cancelled }: CancellationOutcome) =>
  cancelled.length > 0 ? "cancelled_in_part" : "cancelled_nothing";
