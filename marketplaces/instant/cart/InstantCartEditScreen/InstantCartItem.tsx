/*
 * Draws one cart line: picture, title, choices, price and either a stepper or, for a freebie, a
 * fixed count. `useLineQuantity` gives the `stepper`, which feeds both the plus and minus and the
 * button that opens the choices, so both go by the same count. The hook is handed `onUpdateQty` to
 * tell the screen of a new cart.
 */
import { View } from "react-native";
import { I18n } from "../../../../src/i18n/I18n";
import { HtmlView } from "../../../../src/kit/HtmlView";
import { ImageCDN } from "../../../../src/kit/ImageCDN";
import { Price } from "../../../../src/kit/Price";
import { Text } from "../../../../src/kit/Text";
import { About, Touchable } from "../../../../src/kit/Touchable";
import { StyleSheet } from "../../../../src/theme/StyleSheet";
import type { InstantCartData, InstantCartLine } from "../InstantCartData";
import { InstantQuantitySelectorTicker } from "../InstantQuantitySelectorTicker";
import { isCustomized, useLineQuantity } from "../useLineQuantity";

interface Props {
  cartItem: InstantCartLine;
  /** How many there are of each product, over all its lines. */
  itemQtyMap: ReadonlyMap<string, number>;
  /**
   * The cart is optional, so a receiver has to cope with a call that brings none.
   */
  onUpdateQty: (cart?: InstantCartData) => void;
  /** Opens the choices that the product was ordered with. Gets how many the customer wants of it. */
  onCustomizePress: (qty: number) => void;
}

/** One line of the cart, with plus and minus. */
export function InstantCartItem({ cartItem, itemQtyMap, onUpdateQty, onCustomizePress }: Props) {
  const { sku, qty, title, imageKey, price, priceText, isFreebie, customizationSubtitle } = cartItem;
  // How many of the product stand in other lines. With "plain" at 1 and "happy" at 2 the map says
  // 3, so "plain" gets 2 and "happy" gets 1. A sku missing from the map counts as this line alone,
  // which gives 0. It matters because `qtyMax` holds for the product over all its lines.
  const elsewhere = (itemQtyMap.get(sku) ?? qty) - qty;
  const stepper = useLineQuantity(cartItem, { elsewhere, onUpdateQty });
  // The choices can't be opened at a count of 0. `priceText` wins over `price` where both are
  // there. A freebie gets no stepper, so its quantity can't be changed here.
  return (
    <View style={styles.row}>
      <ImageCDN imageKey={imageKey} resizeMode="contain" style={styles.picture} />
      <View style={styles.texts}>
        <Text numberOfLines={2} style={styles.title}>
          {title}
        </Text>
        {customizationSubtitle ? <Text style={styles.choice}>{customizationSubtitle}</Text> : null}
        {isCustomized(cartItem) ? (
          <Touchable
            accessibilityLabel={`${I18n.t("change")}: ${title ?? ""}`}
            disabled={stepper.count === 0}
            onPress={() => onCustomizePress(stepper.count)}
          >
            <Text style={styles.link}>{I18n.t("change")}</Text>
          </Touchable>
        ) : null}
        {priceText ? (
          <HtmlView value={priceText} stylesheet={{ p: styles.price }} />
        ) : (
          <Price price={price} style={styles.price} />
        )}
      </View>
      {isFreebie ? (
        <Text style={styles.choice}>{`x${qty}`}</Text>
      ) : (
        <About value={title}>
          <InstantQuantitySelectorTicker stepper={stepper} />
        </About>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  row: {
    flexDirection: "row",
    alignItems: "center",
    gap: 12,
    paddingVertical: 12,
    borderBottomWidth: 1,
    borderBottomColor: "$instantProductBoxBorderGray",
  },
  picture: { width: 56, height: 56, borderRadius: 6 },
  texts: { flex: 1, gap: 3 },
  title: { fontSize: 14, color: "$instantCTAColor" },
  choice: { fontSize: 13, color: "$instantGrayColor" },
  link: { fontSize: 13, fontWeight: "bold", color: "$instantPrimaryColor" },
  price: { fontSize: 14, fontWeight: "bold", color: "$instantCTAColor" },
});
