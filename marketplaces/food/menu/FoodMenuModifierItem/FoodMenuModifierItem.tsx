/*
 * Draws one basket line of a dish, with its chosen options, its price before and after discount, a
 * button to customise it and a stepper for its quantity. It holds no state of its own: the
 * quantity shown is that of the line, and changes go out through the callbacks, so a new number
 * appears once the caller passes a changed line.
 */
import { View } from "react-native";
import { I18n } from "../../../../src/i18n/I18n";
import { joinWords } from "../../../../src/i18n/joinWords";
import { Button } from "../../../../src/kit/Button";
import { PriceDiscounted } from "../../../../src/kit/Price";
import { QuantitySelectorTicker } from "../../../../src/kit/QuantitySelectorTicker";
import { Text } from "../../../../src/kit/Text";
import { StyleSheet } from "../../../../src/theme/StyleSheet";
import { ThemeManager } from "../../../../src/theme/ThemeManager";
import type { FoodSessionItem } from "../../FoodCheckoutSessionData";
import type { FoodMenuItemData, FoodMenuItemsMap } from "../../FoodMenuData";
import type { FoodMenuModifiersMap } from "../../FoodMenuModifierData";
import { FoodRestaurantMenuUtil } from "../../FoodUtils";
import { getUnitPrice } from "../itemPrice";

export interface FoodMenuModifierItemProps {
  /** The dish. */
  item: FoodMenuItemData;
  /**
   * Supplies the chosen options, the notes and the quantity; name and prices come from the dish.
   */
  line: FoodSessionItem;
  /**
   * Used to turn the chosen options into text.
   */
  menuItemsMap: FoodMenuItemsMap;
  /**
   * Used to price the chosen options.
   */
  menuModifiersMap: FoodMenuModifiersMap;
  /** Of this line, besides the other lines of the dish. */
  quantityMax: number;
  /**
   * Drops the border that separates this line from the next.
   */
  isLast: boolean;
  /** Another line is being changed. */
  disabled?: boolean;
  /**
   * Called by the button beside the options; the line itself isn't changed here.
   */
  onCustomize: () => void;
  /** The stepper waits for the end of it. 0 takes the line out of the basket. */
  onSelectQuantity: (quantity: number) => Promise<unknown>;
}

/** One way in which a dish is in the basket: its options, its price, and how many. */
export function FoodMenuModifierItem(props: FoodMenuModifierItemProps) {
  const { item, line, menuItemsMap, menuModifiersMap, quantityMax, isLast, disabled } = props;
  // A line without options gets an empty object, so that the text and the price can be worked out
  // in the same way for all lines.
  const { modifiers = {}, notes, qty } = line;
  const options = FoodRestaurantMenuUtil.getSelectedModifierOptions(modifiers, menuItemsMap);
  // Price of the whole line, the unit price times the quantity: a unit price of 33.6 and a
  // quantity of 2 make 67.2. It is called twice below, once with a copy of the dish stripped of
  // both discount fields and once with the dish as it is. The options are the same in both calls,
  // so the two prices can differ only through the dish's own discount.
  const priceOf = (priced: FoodMenuItemData) => getUnitPrice(priced, modifiers, menuModifiersMap) * qty;
  // With neither options nor notes the dish's name stands in, so the text isn't blank. The stepper
  // goes down to 0 because that is how a line is removed. Both it and the button are disabled
  // while another line is being changed.
  return (
    <View style={[styles.row, isLast && styles.lastRow]}>
      <View style={styles.top}>
        <Text style={styles.options}>{joinWords([options, notes]) || item.name}</Text>
        <Button
          title={I18n.t("food_customise")}
          disabled={disabled}
          onPress={props.onCustomize}
          textStyle={styles.customise}
        />
      </View>
      <View style={styles.bottom}>
        <PriceDiscounted
          price={priceOf({ ...item, discountPrice: undefined, discountPercentage: 0 })}
          salePrice={priceOf(item)}
          isCompact
          priceStyle={styles.price}
          salePriceStyle={styles.salePrice}
        />
        <QuantitySelectorTicker
          quantity={qty}
          quantityMin={0}
          quantityMax={quantityMax}
          disabled={disabled}
          onSelectQuantity={props.onSelectQuantity}
          quantityTextStyle={styles.quantity}
        />
      </View>
    </View>
  );
}

/**
 * The options take the free width and wrap, while the button beside them keeps its own size.
 */
const styles = StyleSheet.create({
  row: {
    paddingHorizontal: "$edgeSpacing",
    paddingVertical: 20,
    borderBottomWidth: 1,
    borderColor: "$borderColor",
    backgroundColor: "$whiteColor",
  },
  lastRow: { borderBottomWidth: 0 },
  top: { flexDirection: "row", marginBottom: 10 },
  options: {
    flex: 1,
    marginEnd: 20,
    fontSize: "$appFontBody",
    lineHeight: 22,
    color: "$foodChineseBlack",
  },
  customise: {
    fontSize: "$appFontSubhead",
    ...ThemeManager.styles.semiboldTextStyle(),
    color: "$accentColor",
  },
  bottom: { flexDirection: "row", alignItems: "center", justifyContent: "space-between" },
  price: { fontSize: "$appFontSubhead" },
  salePrice: { fontSize: "$appFontSubhead", fontWeight: "bold" },
  quantity: { minWidth: 40, fontSize: "$appFontSubhead", fontWeight: "bold" },
});
