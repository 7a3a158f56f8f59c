/*
 * Lists items of an order under a capitalised heading, or draws nothing if there are none. Rows
 * show whether an item can be returned but leave out the delivery time.
 */
import { View } from "react-native";
import { Text } from "../../kit/Text";
import type { ScreenNavigator } from "../../navigation/ScreenNavigator";
import { present } from "../../utils/present";
import { OrderItem } from "../OrderItem";
import type { OrderItemData } from "../OrderItemData";
import { styles } from "./styles";

interface Props {
  title: string;
  items?: readonly OrderItemData[];
  navigator: ScreenNavigator;
}

/** Items that don't come, and why. */
export function ItemGroup({ title, items, navigator }: Props) {
  // Takes a missing list as an empty one, so callers can pass the order's field as it is. Keys
  // join SKU and position, which keeps two rows of the same SKU apart: "A 0" and "A 1".
  const shown = present(items);
  if (shown.length === 0) return null;
  return (
    <View style={styles.block}>
      <Text accessibilityRole="header" style={styles.label}>
        {title.toUpperCase()}
      </Text>
      {shown.map((item, index) => (
        <OrderItem
          key={`${item.skuConfig} ${index}`}
          item={item}
          navigator={navigator}
          showReturnability
          showDeliveryTime={false}
          style={styles.item}
        />
      ))}
    </View>
  );
}
