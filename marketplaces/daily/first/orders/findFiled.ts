import { OrderService } from "../../../../src/orders/OrderService";
import { ReturnsService } from "../../../../src/returns/ReturnsService";
import { present } from "../../../../src/utils/present";
import type { DailyComplaint, DailyOrderHelpItem, DailyReturn, FiledItem } from "./DailyOrderData";

type Items = readonly DailyOrderHelpItem[];

const isSame = (one: DailyOrderHelpItem) => (other: DailyOrderHelpItem) =>
  String(one.itemNr) === String(other.itemNr) && one.sku === other.sku;

const holdsAll = (items: Items, filed: readonly (FiledItem | null)[] | null | undefined) =>
  items.every((item) => present(filed).some(isSame(item)));

/** What is filed can't be filed again. Numbers of items are those of their order: another one may have the same. */
async function areAllFiled(
  orderNumber: string,
  items: Items,
  kind: "complains" | "returns",
): Promise<boolean> {
  const { data } = await OrderService.getDailyOrderReturnComplain(orderNumber);
  return !items.some((item) => present(data[kind]).some(isSame(item)));
}

/** The complaint about all of these, where its answer was lost. */
export async function findComplaint(orderNumber: string, items: Items): Promise<DailyComplaint | undefined> {
  if (!(await areAllFiled(orderNumber, items, "complains"))) return undefined;
  const { data } = await ReturnsService.getDailyComplainList();
  return present(data.complains).find(({ complainItems }) => holdsAll(items, complainItems));
}

export async function findReturn(orderNumber: string, items: Items): Promise<DailyReturn | undefined> {
  if (!(await areAllFiled(orderNumber, items, "returns"))) return undefined;
  const { data } = await ReturnsService.getDailyReturnList();
  return present(data.returns).find((one) => holdsAll(items, one.items));
}
