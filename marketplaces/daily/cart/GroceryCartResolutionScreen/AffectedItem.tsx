/*
 * Draws one row of the resolution screen: the picture, the title cut at two lines, and the size
 * where there is one. The count on the picture is `oosQty`, not the ordered quantity: with qty 3
 * and oosQty 2 it gets 2.
 */
import { View } from "react-native";
import { Text } from "../../../../src/kit/Text";
import { StyleSheet } from "../../../../src/theme/StyleSheet";
import type { GroceryCartItem } from "../../GroceryCartData";
import { ItemPicture } from "../ItemPicture";

/** A product that can't come, or not all of it. */
export const AffectedItem = ({ item }: { item: GroceryCartItem }) => (
  <View style={styles.item}>
    <ItemPicture item={item} count={item.oosQty} size={64} />
    <View style={styles.texts}>
      <Text allowFontScaling numberOfLines={2} style={styles.title}>
        {item.title}
      </Text>
      {item.size ? (
        <Text allowFontScaling style={styles.size}>
          {item.size}
        </Text>
      ) : null}
    </View>
  </View>
);

const styles = StyleSheet.create({
  item: { flexDirection: "row", alignItems: "center", gap: 12 },
  texts: { flex: 1, gap: 2 },
  title: { fontSize: 14, lineHeight: 20 },
  size: { fontSize: 13, color: "$steelColor" },
});
