/*
 * Draws one ordered item as a row, with the picture and its quantity on one side and title, size
 * and price on the other.
 */
import { View } from "react-native";
import { HtmlView } from "../../../../src/kit/HtmlView";
import { Text } from "../../../../src/kit/Text";
import { FreebieLabel, ItemPicture } from "../../cart/ItemPicture";
import type { GroceryOrderItem } from "../../checkout/GroceryCheckoutData";
import { styles } from "./styles";

/**
 * A freebie text takes the place of the price, so the two do not appear together. The price is
 * given as HTML, which is why its style is set for the p tag and not on a Text.
 */
export const OrderItem = ({ item }: { item: GroceryOrderItem }) => (
  <View style={styles.item}>
    <ItemPicture item={{ imageKey: item.imageKey }} count={item.qty} size={64} />
    <View style={styles.itemTexts}>
      <Text allowFontScaling numberOfLines={1} style={styles.itemTitle}>
        {item.title}
      </Text>
      {item.size ? <Text style={styles.itemSize}>{item.size}</Text> : null}
      {item.freebieText ? (
        <FreebieLabel text={item.freebieText} />
      ) : (
        <HtmlView value={item.priceText} stylesheet={{ p: styles.itemPrice }} />
      )}
    </View>
  </View>
);
