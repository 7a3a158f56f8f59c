import { amountOf } from "../../utils/amountOf";
import { isRecord } from "../../utils/isRecord";
import { present } from "../../utils/present";
import type { OrderCardData, OrderGroup, OrderListData } from "../OrderData";

export type OrderRow = { header: OrderGroup } | { order: OrderCardData; groupType?: string };

/** Each group's header with its orders. A group that counts no items isn't shown. */
export const rowsOf = (groups: readonly OrderGroup[]): OrderRow[] =>
  groups
    .filter(({ itemCount = 0 }) => itemCount > 0)
    .flatMap((header): OrderRow[] => [
      { header },
      ...present(header.data).map((order) => ({
        order: { type: "order", dataGroup: header.dataGroup, ...order },
        groupType: order.dataGroup ?? header.dataGroup,
      })),
    ]);

/** The orders with an item of which anything contains the words; counts stay those of the server. */
export function findOrders(groups: readonly OrderGroup[], query: string): readonly OrderGroup[] {
  const wanted = query.toLowerCase();
  if (!wanted) return groups;
  const isMeant = ({ items }: OrderCardData) =>
    present(items).some((item) =>
      Object.values(item).some((value) => !isRecord(value) && String(value).toLowerCase().includes(wanted)),
    );
  return groups
    .map((group) => ({ ...group, data: present(group.data).filter(isMeant) }))
    .filter(({ data }) => data.length > 0);
}

export const hasOrders = (groups: readonly OrderGroup[]) => rowsOf(groups).some((row) => "order" in row);

/** How many items are how far, for the event of the page. */
export function countsOf({ dataGroups }: OrderListData) {
  const find = (name: string) => present(dataGroups).find(({ dataGroup }) => dataGroup === name);
  const open = find("processing");
  const count = (code: string) =>
    present(open?.data)
      .filter(({ status }) => status?.highStatusCode === code)
      .flatMap(({ items }) => present(items))
      .reduce((sum, { quantity = 0 }) => sum + amountOf(quantity), 0);
  return {
    ac: count("pending_pick_up"),
    cc: count("confirmed"),
    dc: count("dispatched"),
    oc: count("out_for_delivery"),
    pc: count("packed"),
    prc: count("processing"),
    ipc: open?.itemCount ?? 0,
    cb: (find("completed")?.itemCount ?? 0) > 0,
  };
}
