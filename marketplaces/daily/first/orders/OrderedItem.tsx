/*
 * Fills in brand, title and picture from a map by SKU and leaves the drawing to `OrderItem`.
 */
import type { ScreenNavigator } from "../../../../src/navigation/ScreenNavigator";
import { OrderItem } from "../../../../src/orders/OrderItem";
import type { OrderItemData } from "../../../../src/orders/OrderItemData";
import type { SkuEnricher } from "./DailyOrderData";

interface Props {
  item: OrderItemData;
  skuEnricher?: SkuEnricher | null;
  navigator: ScreenNavigator;
  showStatus?: boolean;
}

/** An item of an order that knows its product by the SKU alone. */
export const OrderedItem = ({ item, skuEnricher, navigator, showStatus }: Props) => {
  // Without a map or an entry all three are undefined. They are spread after the item's own
  // fields, so they replace any it has.
  const { brand, title, imageKey } = skuEnricher?.[item.sku ?? ""] ?? {};
  return (
    <OrderItem
      item={{ ...item, brand, title, imageKey }}
      navigator={navigator}
      showReturnability
      showDeliveryTime={false}
      showStatus={showStatus}
    />
  );
};
