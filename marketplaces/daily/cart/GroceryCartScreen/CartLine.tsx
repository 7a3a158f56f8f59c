/*
 * Draws one product of the cart: picture, title, size, a price or a gift label, and the stepper
 * for its quantity. The item comes in whole from CartLines, and the stepper gets the fields that
 * identify the line along with its prices and upper limit. The component is memoised on `item`, so
 * a parent's render with the same object doesn't draw it again.
 */
import { memo } from "react";
import { View } from "react-native";
import { GroceryCartAddOrRemoveTrackingSource } from "../../../../src/analytics/GroceryAnalytics";
import { GroceryAddToCart } from "../../../../src/kit/GroceryAddToCart";
import { PriceDiscounted } from "../../../../src/kit/Price";
import { Text } from "../../../../src/kit/Text";
import { About } from "../../../../src/kit/Touchable";
import { StyleSheet } from "../../../../src/theme/StyleSheet";
import type { GroceryCartItem } from "../../GroceryCartData";
import { FreebieLabel, ItemPicture } from "../ItemPicture";

/** A product in the cart, and how many of it. */
export const CartLine = memo(function CartLine({ item }: { item: GroceryCartItem }) {
  // `pskuCode` alone doesn't name a line, since a product can be there both bought and as a gift;
  // that is why the stepper also gets `expiryLevel` and `freebieText`. A gift shows its label even
  // if it has a price.
  const { sku, pskuCode, expiryLevel, freebieText, qtyMax, title, size, price, dealPrice } = item;
  return (
    <View style={styles.line}>
      <ItemPicture item={{ imageKey: item.imageKey }} size={72} />
      <View style={styles.texts}>
        <Text allowFontScaling numberOfLines={4} style={styles.title}>
          {title}
        </Text>
        {size ? <Text style={styles.size}>{size}</Text> : null}
        {freebieText ? (
          <FreebieLabel text={freebieText} />
        ) : price ? (
          <PriceDiscounted price={price} salePrice={dealPrice} showDiscountInline />
        ) : null}
      </View>
      <View style={styles.stepper}>
        <About value={title}>
          <GroceryAddToCart
            isCartScreen
            pskuCode={pskuCode}
            sku={sku}
            price={price}
            dealPrice={dealPrice}
            freebieText={freebieText}
            expiryLevel={expiryLevel}
            itemMaxQuantity={qtyMax}
            trackSource={GroceryCartAddOrRemoveTrackingSource.CART}
          />
        </About>
      </View>
    </View>
  );
});

/**
 * The least width of the words grows with the text scale, 70 at a scale of 1 and 140 at 2, which
 * is what pushes the stepper onto the next line.
 */
const styles = StyleSheet.create({
  // Large letters put the stepper beneath the words.
  line: {
    flexDirection: "row",
    flexWrap: "wrap",
    alignItems: "center",
    gap: 12,
    paddingHorizontal: "$edgeSpacing",
    paddingVertical: 10,
  },
  texts: { flex: 1, minWidth: "70 * $textScale", gap: 3 },
  stepper: { marginStart: "auto" },
  title: { fontSize: 14, lineHeight: 19 },
  size: { fontSize: 12, color: "$steelColor" },
});
