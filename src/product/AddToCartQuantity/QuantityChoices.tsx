/*
 * Shows the quantities that can be ordered as a horizontal group of radio buttons, under a header
 * with the current one and a way to close. It keeps no state: the numbers are worked out from the
 * offer and the limits at each render, and a press goes to the caller, who changes the quantity
 * and folds the row.
 */
import { View } from "react-native";
import { I18n } from "../../i18n/I18n";
import { HorizontalScrollView } from "../../kit/HorizontalScrollView";
import { Image } from "../../kit/Image";
import { Text } from "../../kit/Text";
import { Touchable } from "../../kit/Touchable";
import { ThemeManager } from "../../theme/ThemeManager";
import type { OfferData } from "../ProductDetailData";
import { getQuantityItems } from "./quantities";
import { styles } from "./styles";

interface Props {
  offer: OfferData;
  quantity: number;
  quantityMin?: number;
  /**
   * Taken off the stock, so it moves the end of the row.
   */
  quantityInCart?: number;
  /**
   * Only for the caption in the header, which stays away for 0 or nothing; it doesn't limit the
   * choices.
   */
  inCart?: number;
  onSelect: (quantity: number) => void;
  onClose: () => void;
}

/** All numbers that can be ordered, in a row. */
export function QuantityChoices({ offer, quantity, inCart, onSelect, onClose, ...limits }: Props) {
  // With a stock of 5, a least of 2 and 1 in the cart, the row runs from 2 to 5 - 1 = 4. The box
  // for the full stock, which gets its own style, is then not among them. A quantity outside the
  // row leaves no box chosen, and selectedIndex becomes -1.
  const choices = getQuantityItems(offer, limits.quantityMin, limits.quantityInCart);
  return (
    <View style={styles.panel}>
      <View style={styles.header}>
        <Text allowFontScaling accessibilityRole="header" style={styles.headerTitle}>
          {I18n.t("quantity")} <Text style={styles.chosen}>{quantity}</Text>
        </Text>
        {inCart ? <Text style={styles.stockCaption}>{I18n.t("cart_has", { count: inCart })}</Text> : null}
        <Touchable accessibilityLabel={I18n.t("close")} onPress={onClose} style={styles.close}>
          <Image source={ThemeManager.icons.formClose()} style={styles.closeIcon} />
        </Touchable>
      </View>
      <View accessibilityRole="radiogroup" accessibilityLabel={I18n.t("quantity")}>
        <HorizontalScrollView
          data={choices}
          extraData={quantity}
          selectedIndex={choices.indexOf(quantity)}
          keyExtractor={String}
          estimatedItemSize={58}
          contentContainerStyle={styles.choices}
          renderItem={({ item }) => (
            <Touchable
              accessibilityLabel={String(item)}
              accessibilityRole="radio"
              aria-checked={item === quantity}
              onPress={() => onSelect(item)}
              style={[
                styles.box,
                item === quantity && styles.chosenBox,
                item === offer.stock && styles.lastBox,
              ]}
            >
              <Text style={[styles.boxText, item === quantity && styles.chosenBoxText]}>{item}</Text>
            </Touchable>
          )}
        />
      </View>
    </View>
  );
}
