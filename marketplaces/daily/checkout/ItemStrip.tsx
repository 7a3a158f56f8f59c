import { View } from "react-native";
import { HorizontalScrollView } from "../../../src/kit/HorizontalScrollView";
import { StyleSheet } from "../../../src/theme/StyleSheet";
import { ItemPicture } from "../cart/ItemPicture";
import type { GroceryCartItem } from "../GroceryCartData";

const SIZE = 72;

/** What is in an order, side by side. */
export const ItemStrip = ({ items }: { items: readonly GroceryCartItem[] }) => (
  <HorizontalScrollView
    data={items}
    // Of one product a part may be on its way, and another one cancelled.
    keyExtractor={({ pskuCode }, index) => `${pskuCode}-${index}`}
    estimatedItemSize={SIZE}
    renderItem={({ item }) => <ItemPicture item={item} name={item.title} count={item.qty} size={SIZE} />}
    ItemSeparatorComponent={() => <View style={styles.gap} />}
    style={styles.strip}
    contentContainerStyle={styles.row}
  />
);

const styles = StyleSheet.create({
  strip: { flexGrow: 0, height: SIZE, marginHorizontal: "-1 * $edgeSpacing" },
  row: { paddingHorizontal: "$edgeSpacing" },
  gap: { width: 10 },
});
