import { ReturnItemStatuses } from "../store/statuses";
import { present } from "../utils/present";
import type { ReturnItemData } from "./ReturnData";
import { ReturnsService } from "./ReturnsService";

const over: readonly unknown[] = [ReturnItemStatuses.CANCELLED, ReturnItemStatuses.DECLINED];

const isReturnOf = (itemNr: string | undefined) => (one: ReturnItemData) =>
  String(one.productDetails?.mpItemNr) === String(itemNr) && !over.includes(one.status?.code);

/** The number of the return that an item is in. A new one is among the first of the list. */
export async function findReturn(itemNr: string | undefined): Promise<string | undefined> {
  if (!itemNr) return undefined;
  const { data } = await ReturnsService.getSingleReturnsList(1);
  return present(data?.items).find(isReturnOf(itemNr))?.returnItemNr;
}

/** Whether there is a return of all these items together. */
export async function hasReturnOf(items: readonly { itemId: string }[]): Promise<boolean> {
  const { data } = await ReturnsService.getReturnsList();
  return present(data?.returns).some((one) =>
    items.every(({ itemId }) => present(one.items).some(isReturnOf(itemId))),
  );
}
