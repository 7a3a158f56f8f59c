import { useRef } from "react";
import { usePages } from "../../../../src/api/usePages";
import { useAppSelector } from "../../../../src/store/AppHooks";
import { present } from "../../../../src/utils/present";
import { FoodOrderService } from "../../FoodOrderService";

export const ORDERS_AT_ONCE = 20;
const yearsWithoutJoinDate = 3;

/** The server lists one year at a time, page by page. Here the years follow each other as one list. */
export function useOrders(customerCode: string | number | undefined) {
  const joined = useAppSelector(({ customer }) => new Date(customer.joinDate ?? "").getFullYear());
  const next = useRef({ year: 0, page: 1 });

  const fetchOrders = async (index: number) => {
    const thisYear = new Date().getFullYear();
    const firstYear = joined || thisYear - yearsWithoutJoinDate;
    let place = index === 1 ? { year: thisYear, page: 1 } : next.current;
    while (place.year >= firstYear) {
      const { year, page } = place;
      const answer = await FoodOrderService.getOrders(year, page, ORDERS_AT_ONCE, customerCode);
      if (!Array.isArray(answer.data?.data)) throw new Error("No list");
      const orders = present(answer.data.data);
      const isYearOver = answer.data.data.length < ORDERS_AT_ONCE;
      place = isYearOver ? { year: year - 1, page: 1 } : { year, page: page + 1 };
      if (orders.length > 0) {
        next.current = place;
        return { data: { orders, totalPages: place.year < firstYear ? index : index + 1 } };
      }
    }
    return { data: { orders: [], totalPages: index } };
  };
  return usePages(fetchOrders, ({ orders }) => orders);
}
