import { View } from "react-native";
import { useStepper } from "../../../../src/basket/useStepper";
import { I18n } from "../../../../src/i18n/I18n";
import { HtmlView } from "../../../../src/kit/HtmlView";
import { ImageCDN } from "../../../../src/kit/ImageCDN";
import { Price } from "../../../../src/kit/Price";
import { Text } from "../../../../src/kit/Text";
import { Touchable } from "../../../../src/kit/Touchable";
import { useAppDispatch } from "../../../../src/store/AppHooks";
import { StyleSheet } from "../../../../src/theme/StyleSheet";
import { InstantCartActions } from "../InstantCartActions";
import type { InstantCartData, InstantCartLine } from "../InstantCartData";
import { instantBasket } from "../InstantCartService";
import { InstantQuantitySelectorTicker } from "../InstantQuantitySelectorTicker";

interface Props {
  cartItem: InstantCartLine;
  /** How many there are of each product, over all its lines. */
  itemQtyMap: ReadonlyMap<string, number>;
  onUpdateQty: (cart?: InstantCartData) => void;
  /** Opens the choices that the product was ordered with. */
  onCustomizePress: () => void;
}

/** One line of the cart, with plus and minus. */
export function InstantCartItem({ cartItem, itemQtyMap, onUpdateQty, onCustomizePress }: Props) {
  const { sku, itemCode, qty, title, imageKey, price, priceText, isFreebie, qtyMax } = cartItem;
  const { customizationSubtitle, selectedModifiers = [] } = cartItem;
  const dispatch = useAppDispatch();
  const isCustomized = selectedModifiers.length > 0 && itemCode !== undefined;
  // The most that there may be is counted over all lines of the product.
  const elsewhere = (itemQtyMap.get(sku) ?? qty) - qty;
  const stepper = useStepper({
    basket: instantBasket,
    line: isCustomized ? `edit ${itemCode}` : sku,
    quantity: qty,
    most: qtyMax === undefined ? undefined : qtyMax - elsewhere,
    pause: 500,
    change: (wanted, onEnd) => {
      const onDone = (_?: true, cart?: InstantCartData) => {
        onEnd();
        onUpdateQty(cart);
      };
      if (!isCustomized) {
        dispatch(
          wanted > 0
            ? InstantCartActions.setItemQty({ sku, qty: wanted }, onDone)
            : InstantCartActions.removeFromCart({ sku }, onDone),
        );
      } else if (wanted > 0) {
        dispatch(InstantCartActions.setCustomizationQty({ sku, itemCode, qty: wanted }, onDone));
      } else dispatch(InstantCartActions.removeCustomizationFromCart({ sku, itemCode }, onDone));
    },
  });
  return (
    <View style={styles.row}>
      <ImageCDN imageKey={imageKey} resizeMode="contain" style={styles.picture} />
      <View style={styles.texts}>
        <Text numberOfLines={2} style={styles.title}>
          {title}
        </Text>
        {customizationSubtitle ? <Text style={styles.choice}>{customizationSubtitle}</Text> : null}
        {isCustomized ? (
          <Touchable accessibilityLabel={`${I18n.t("change")}: ${title ?? ""}`} onPress={onCustomizePress}>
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
        <InstantQuantitySelectorTicker stepper={stepper} />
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
