import { ScrollView } from "react-native";
import { getItemUniqueIdentifier } from "../../../src/basket/getItemUniqueIdentifier";
import { StyleSheet } from "../../../src/theme/StyleSheet";
import { ItemPicture } from "../cart/ItemPicture";
import type { GroceryCartItem } from "../GroceryCartData";

/** What is in an order, side by side. */
export const ItemStrip = ({ items }: { items: readonly GroceryCartItem[] }) => (
  <ScrollView
    horizontal
    showsHorizontalScrollIndicator={false}
    style={styles.strip}
    contentContainerStyle={styles.row}
  >
    {items.map((item) => (
      <ItemPicture
        key={getItemUniqueIdentifier(item.pskuCode, item.expiryLevel, item.freebieText)}
        item={item}
        count={item.qty}
        size={72}
      />
    ))}
  </ScrollView>
);

const styles = StyleSheet.create({
  strip: { marginHorizontal: "-1 * $edgeSpacing" },
  row: { gap: 10, paddingHorizontal: "$edgeSpacing" },
});
