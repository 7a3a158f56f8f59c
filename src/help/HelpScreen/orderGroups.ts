import type { OrderCardData, OrderGroup } from "../../orders/OrderData";
import { present } from "../../utils/present";

/** The group that is open at first. */
export const firstGroup = (groups: readonly OrderGroup[]): string =>
  (groups.find(({ itemCount = 0 }) => itemCount > 0) ?? groups[0])?.dataGroup ?? "";

/** The group's orders that hold an item in which some field has the text. */
export function findOrders(groups: readonly OrderGroup[], dataGroup: string, text: string): OrderCardData[] {
  const wanted = text.trim().toLowerCase();
  const orders = groups.filter((group) => group.dataGroup === dataGroup).flatMap(({ data }) => present(data));
  return orders.filter(({ items }) =>
    present(items).some((item) =>
      Object.values(item).some((value) =>
        String(value ?? "")
          .toLowerCase()
          .includes(wanted),
      ),
    ),
  );
}

/** What an order's card says beneath its pictures. */
export function descriptionOf({ status, description }: OrderCardData, dataGroup: string): string {
  const message = description?.deliveryMessage ?? "";
  return dataGroup === "completed" ? `${status?.highStatus ?? ""} ${message}`.trim() : message;
}
