import { useRef } from "react";
import { readList } from "../../../../src/api/readList";
import { usePages } from "../../../../src/api/usePages";
import { useAppSelector } from "../../../../src/store/AppHooks";
import { FoodOrderService } from "../../FoodOrderService";

export const ORDERS_AT_ONCE = 20;
const yearsWithoutJoinDate = 3;

/** The server lists one year at a time, page by page. Here the years follow each other as one list. */
export function useOrders(customerCode: string | number | undefined) {
  const joinDate = useAppSelector(({ customer }) => customer.joinDate);
  const begin = () => ({ year: new Date().getFullYear(), page: 1, seen: new Set<string>() });
  const latest = useRef(begin());

  const fetchOrders = async (index: number) => {
    // A list that begins anew keeps its own place, out of reach of late answers to the old one.
    const place = index === 1 ? begin() : latest.current;
    const firstYear =
      new Date(joinDate ?? "").getFullYear() || new Date().getFullYear() - yearsWithoutJoinDate;
    const isNew = ({ orderNr }: { orderNr: string }) => !place.seen.has(orderNr);
    while (place.year >= firstYear) {
      const { data } = await FoodOrderService.getOrders(place.year, place.page, ORDERS_AT_ONCE, customerCode);
      const answered = readList(data?.data);
      // An order placed in the meantime pushes another one onto the next page, where it would show again.
      const orders = answered.filter(isNew);
      const isYearOver = answered.length < ORDERS_AT_ONCE || orders.length === 0;
      place.page = isYearOver ? 1 : place.page + 1;
      if (isYearOver) place.year -= 1;
      if (orders.length === 0) continue;
      for (const { orderNr } of orders) place.seen.add(orderNr);
      latest.current = place;
      return { data: { orders, totalPages: place.year < firstYear ? index : index + 1 } };
    }
    return { data: { orders: [], totalPages: index } };
  };
  return usePages(fetchOrders, ({ orders }) => orders);
}
