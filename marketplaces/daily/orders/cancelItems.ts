import { isRefusal } from "../../../src/api/isRefusal";
import { present } from "../../../src/utils/present";
import type { UnitNumber } from "../checkout/GroceryCheckoutData";
import { GroceryOrderService } from "./GroceryOrderService";
import { itemsOf } from "./itemsOf";
import { wire } from "./wire";

/** Whether these units are gone from the order. Where the answer is lost, the order itself tells. */
export async function cancelItems(
  orderNr: string,
  itemNrs: readonly UnitNumber[],
  reasonCode: string,
): Promise<boolean> {
  // Without their numbers nobody could say afterwards what was cancelled.
  if (itemNrs.length === 0) return false;
  try {
    await GroceryOrderService.cancelOrder(orderNr, itemNrs, reasonCode);
    return true;
  } catch (failure) {
    if (isRefusal(failure)) return false;
  }
  const { data: order } = await GroceryOrderService.getOrderDetails(orderNr).catch(() => ({ data: null }));
  if (present(order?.itemSections).length === 0 || !order) return false;
  const left = itemsOf(order).flatMap((item) => wire.unitsOf(item, item.qty));
  return !itemNrs.some((itemNr) => left.includes(itemNr));
}
