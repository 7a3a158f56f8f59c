/*
 * Hands the pages from useOrders to PagedOrders and renders each order as a FoodMyOrderItem. Year
 * headings aren't entries of the list: an item draws one above itself when its year differs from
 * that of the entry before it. This works only while orders of the same year stand together.
 */
import { Text } from "../../../../src/kit/Text";
import type { ScreenNavigator } from "../../../../src/navigation/ScreenNavigator";
import { PagedOrders } from "../../../../src/orders/PagedOrders";
import { StyleSheet } from "../../../../src/theme/StyleSheet";
import { FoodDateUtil } from "../../FoodDateUtil";
import type { FoodMyOrderData } from "../FoodMyOrderData";
import { FoodMyOrderItem } from "./FoodMyOrderItem";
import { ORDERS_AT_ONCE, useOrders } from "./useOrders";

interface Props {
  navigator: ScreenNavigator;
  customerCode?: string | number;
}

/**
 * Takes undefined because the first item is compared with `entries[-1]`. Orders from 2026, 2026
 * and 2025 get headings above the first and the third.
 */
const yearOf = (order?: FoodMyOrderData) => FoodDateUtil.format(order?.createdAt, "YYYY");

/** The customer's orders, the newest first, under the years in which they were placed. */
export function OrderList({ navigator, customerCode }: Props) {
  const pages = useOrders(customerCode);
  const { entries } = pages;
  // Refreshing on return is allowed up to 20 entries. A refresh starts again at the first page,
  // which would cut a longer list short under the reader.
  return (
    <PagedOrders
      pages={pages}
      navigator={navigator}
      canRefreshOnReturn={entries.length <= ORDERS_AT_ONCE}
      itemHeight={120}
      style={styles.screen}
      renderItem={(order, index) => (
        <>
          {yearOf(order) === yearOf(entries[index - 1]) ? null : (
            <Text accessibilityRole="header" style={styles.heading}>
              {yearOf(order)}
            </Text>
          )}
          <FoodMyOrderItem order={order} navigator={navigator} />
        </>
      )}
    />
  );
}

const styles = StyleSheet.create({
  screen: { backgroundColor: "$lightGrayColor" },
  heading: {
    paddingTop: 20,
    paddingBottom: 10,
    paddingHorizontal: "$edgeSpacing",
    borderBottomWidth: 1,
    borderColor: "$foodBrightGray",
    fontSize: "$appFontTitleSmall",
    fontWeight: "bold",
    color: "$foodChineseBlack",
    backgroundColor: "$whiteColor",
  },
});
