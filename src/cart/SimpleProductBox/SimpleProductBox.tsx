/*
 * Draws one product as a radio button with its image, title and price. It keeps no state: the
 * parent says which box is selected and learns of a press through the callback, so the mark moves
 * once the parent passes a new `isSelected`.
 */
import { type StyleProp, View, type ViewStyle } from "react-native";
import { I18n } from "../../i18n/I18n";
import { ImageCDN } from "../../kit/ImageCDN";
import { Price } from "../../kit/Price";
import { Text } from "../../kit/Text";
import { Touchable } from "../../kit/Touchable";
import type { OrderItemData } from "../../orders/OrderItemData";
import { StyleSheet } from "../../theme/StyleSheet";
import { amountOf } from "../../utils/amountOf";
import { toAmount } from "../../utils/toAmount";

export interface SimpleProductBoxProps {
  item?: Pick<OrderItemData, "imageKey" | "title" | "originalPrice" | "unitPrice">;
  isSelected?: boolean;
  /** There is nothing to choose from. */
  isSingleItem?: boolean;
  /**
   * Gets no argument, so the parent must bind the product itself.
   */
  onSelectItem: () => void;
  style?: StyleProp<ViewStyle>;
}

/** One of a few products to choose from. */
export function SimpleProductBox(props: SimpleProductBoxProps) {
  const { item, isSelected, isSingleItem, onSelectItem, style } = props;
  // Without an item there is no box at all, not an empty frame.
  if (!item) return null;
  const { imageKey, title, originalPrice, unitPrice } = item;
  // In the style list later entries win: a single box takes the wide width, selection then changes
  // the border colour, and the caller's style has the last word. An original price that amounts to
  // 0 is left out rather than struck through, while a unit price of 0 reads as the word for free.
  return (
    <Touchable
      accessibilityLabel={undefined}
      accessibilityRole="radio"
      accessibilityState={{ checked: Boolean(isSelected) }}
      disabled={isSingleItem}
      onPress={onSelectItem}
      style={[styles.box, isSingleItem && styles.single, isSelected && styles.selected, style]}
    >
      <ImageCDN imageKey={imageKey} resizeMode="contain" style={styles.image} />
      <View style={styles.details}>
        <Text style={styles.title} numberOfLines={3}>
          {title}
        </Text>
        {amountOf(originalPrice) ? <Price price={originalPrice} style={styles.originalPrice} /> : null}
        {toAmount(unitPrice) === 0 ? (
          <Text style={styles.free}>{I18n.t("free")}</Text>
        ) : (
          <Price price={unitPrice} style={styles.price} />
        )}
      </View>
    </Touchable>
  );
}

/**
 * The border is 2 wide whether or not the box is selected, so selecting changes a colour and
 * shifts nothing.
 */
const styles = StyleSheet.create({
  box: {
    width: "$simpleProductBoxWidth",
    flexDirection: "row",
    alignItems: "center",
    gap: 10,
    padding: 8,
    borderWidth: 2,
    borderRadius: 8,
    borderColor: "$borderColor",
  },
  single: { width: "$screenWidth - 30" },
  selected: { borderColor: "$accentColor" },
  image: { width: 60, height: 60 },
  details: { flex: 1, gap: 2 },
  title: { fontSize: 12 },
  originalPrice: { fontSize: 10, color: "$steelColor", textDecorationLine: "line-through" },
  free: { fontSize: 12, fontWeight: "bold", color: "$accentColor" },
  price: { fontSize: 12, fontWeight: "bold" },
});
