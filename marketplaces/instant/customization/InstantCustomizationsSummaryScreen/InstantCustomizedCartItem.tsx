/*
 * Draws one cart line with its choices, its price, a link to change the choices and a stepper for
 * the number. `useLineQuantity` holds the number being set, and both the stepper and the link read
 * it from there. The link therefore hands on what the customer sees, even where the cart line
 * still has the old number.
 */
import { View } from "react-native";
import { AnalyticsZAT } from "../../../../src/analytics/AnalyticsZAT";
import { I18n } from "../../../../src/i18n/I18n";
import { Price } from "../../../../src/kit/Price";
import { Text } from "../../../../src/kit/Text";
import { About, Touchable } from "../../../../src/kit/Touchable";
import { StyleSheet } from "../../../../src/theme/StyleSheet";
import { inSentenceCase } from "../../../../src/utils/inSentenceCase";
import type { InstantCartData, InstantCartLine } from "../../cart/InstantCartData";
import { InstantQuantitySelectorTicker } from "../../cart/InstantQuantitySelectorTicker";
import { useLineQuantity } from "../../cart/useLineQuantity";

interface Props {
  cartItem: InstantCartLine;
  /**
   * Together with `length` this serves to find the last row, which has no border beneath it.
   */
  index: number;
  length: number;
  /** Of the product, over all its lines. */
  totalInCart: number;
  /**
   * Handed to `useLineQuantity` as it is. The cart may be missing, so a receiver has to allow for
   * that.
   */
  onUpdateQty: (cart?: InstantCartData) => void;
  /** Gets how many the customer wants of it. */
  onCustomizePress: (qty: number) => void;
}

/** One way in which a product was chosen, and how many of it there are. */
export function InstantCustomizedCartItem(props: Props) {
  const { cartItem, index, length, totalInCart, onUpdateQty, onCustomizePress } = props;
  const { sku, qty, price, customizationSubtitle } = cartItem;
  // `elsewhere` is what the other lines of the product hold, since the limit applies to all of
  // them together: of 3 in the cart with 2 in this line, 1 is elsewhere. At a count of 0 the link
  // is disabled, so the customization screen isn't opened for a line that is on its way out.
  const stepper = useLineQuantity(
    { ...cartItem, isCustomizable: true },
    {
      elsewhere: totalInCart - qty,
      onUpdateQty,
      onRemove: () => AnalyticsZAT.track("remove_from_cart", { plx: "page_customizations", sku }),
    },
  );
  // Also begins the label for screen readers, which adds the choices to tell the rows apart, as in
  // "Change: plain". Without a subtitle the label is this word alone, with no colon after it.
  const change = inSentenceCase(I18n.t("instant_customize_text"));
  return (
    <View style={[styles.row, index === length - 1 && styles.last]}>
      <View style={styles.texts}>
        {customizationSubtitle ? (
          <Text numberOfLines={2} style={styles.choice}>
            {customizationSubtitle}
          </Text>
        ) : null}
        <Price price={price} style={styles.price} />
        <Touchable
          accessibilityLabel={[change, customizationSubtitle].filter(Boolean).join(": ")}
          disabled={stepper.count === 0}
          onPress={() => onCustomizePress(stepper.count)}
          style={styles.change}
        >
          <Text style={styles.link}>{change}</Text>
        </Touchable>
      </View>
      <About value={customizationSubtitle}>
        <InstantQuantitySelectorTicker stepper={stepper} shadow />
      </About>
    </View>
  );
}

const styles = StyleSheet.create({
  row: {
    flexDirection: "row",
    alignItems: "center",
    gap: 12,
    paddingVertical: 12,
    paddingHorizontal: 4,
    borderBottomWidth: 1,
    borderColor: "$instantProductBoxBorderGray",
  },
  last: { borderBottomWidth: 0 },
  texts: { flex: 1, gap: 3 },
  choice: { fontSize: 14, color: "$instantCTAColor" },
  price: { fontSize: 14, fontWeight: "bold", color: "$instantCTAColor" },
  change: { alignSelf: "flex-start" },
  link: { fontSize: 13, fontWeight: "bold", color: "$instantPrimaryColor" },
});
