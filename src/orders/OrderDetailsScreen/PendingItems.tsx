/*
 * Lists the order's pending items under one common status, and draws nothing at all when there are
 * none.
 */
import { View } from "react-native";
import { OrderStatusValues } from "../../store/statuses";
import { present } from "../../utils/present";
import { OrderItem } from "../OrderItem";
import { OrderStatus } from "../OrderStatus";
import type { OrderDetailsProps } from "./OrderDetailsScreen";
import { styles } from "./styles";

/** What hasn't left the warehouse. */
export function PendingItems({ order, navigator }: OrderDetailsProps) {
  const items = present(order.itemsPending);
  if (items.length === 0) return null;
  // One flag of the order decides for the whole block: CONFIRMED when it is set, PROCESSING when
  // it is false or missing.
  const { CONFIRMED, PROCESSING } = OrderStatusValues;
  // The index in the key keeps two lines with the same skuConfig apart. Turning showDeliveryTime
  // off doesn't hide the delivery line here, as OrderItem needs just one of its two delivery
  // flags.
  return (
    <View style={styles.block}>
      <OrderStatus status={order.isItemsPendingConfirmed ? CONFIRMED : PROCESSING} />
      {items.map((item, index) => (
        <OrderItem
          key={`${item.skuConfig} ${index}`}
          item={item}
          navigator={navigator}
          showReturnability
          showDeliveryTime={false}
          showOrderEstimatedDelivery
          style={styles.item}
        />
      ))}
    </View>
  );
}
