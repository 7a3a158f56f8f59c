/*
 * Sends a cancellation and sorts the answer into items that were cancelled and items that weren't.
 */
import { isRefusal } from "../api/isRefusal";
import { present } from "../utils/present";
import type { CancellationOutcome } from "./cancellationOutcome";
import type { OrderItemData } from "./OrderItemData";
import { OrderService } from "./OrderService";

interface Wish<Item> {
  item: Item;
  reasonCode: string;
}

/** Takes items out of an order. Where the answer is lost, `areGone` asks the server what came of it. */
export async function cancelItems<Item extends OrderItemData & { itemNr: string }>(
  wishes: readonly Wish<Item>[],
  areGone: (items: readonly Item[]) => Promise<boolean>,
): Promise<CancellationOutcome> {
  const items = wishes.map(({ item }) => item);
  try {
    const { data } = await OrderService.cancelItems(
      wishes.map(({ item, reasonCode }) => ({ itemNr: String(item.itemNr), reasonCode })),
    );
    return { cancelled: present(data?.itemsCancelled), notCancelled: present(data?.itemsNotCancelled) };
  } catch (failure) {
    // A refusal is an answer, so it is thrown on without asking. If the check itself fails, the
    // items count as not gone, and the caller gets the first failure, not that of the check.
    if (isRefusal(failure) || !(await areGone(items).catch(() => false))) throw failure;
    // `areGone` answers for all items together, so they are all reported as cancelled.
    return { cancelled: items, notCancelled: [] };
  }
}
