/*
 * Draws one line of the basket: the dish with its chosen options, a quantity ticker, the price of
 * the whole line and any note. The dish itself is looked up in the menu by the line's `itemCode`,
 * and the parts that need it fall away when the menu has no such dish. Nothing is kept here: the
 * quantity is the one in `orderItem`, so a change goes out through `onUpdateQty` and shows once
 * the parent passes a new line. Pressing the texts and pressing the edit button lead to two
 * different callbacks.
 */
import { View } from "react-native";
import { I18n } from "../../../../src/i18n/I18n";
import { Button } from "../../../../src/kit/Button";
import { Price } from "../../../../src/kit/Price";
import { QuantitySelectorTicker } from "../../../../src/kit/QuantitySelectorTicker";
import { Text } from "../../../../src/kit/Text";
import { About, Touchable } from "../../../../src/kit/Touchable";
import { StyleSheet } from "../../../../src/theme/StyleSheet";
import { ThemeManager } from "../../../../src/theme/ThemeManager";
import type { FoodSessionItem } from "../../FoodCheckoutSessionData";
import type { FoodMenuItemsMap } from "../../FoodMenuData";
import type { FoodMenuModifiersMap } from "../../FoodMenuModifierData";
import { FoodRestaurantMenuUtil } from "../../FoodUtils";
import { isCustomisable } from "../../menu/isCustomisable";
import { getUnitPrice } from "../../menu/itemPrice";

export interface FoodOrderItemProps {
  orderItem: FoodSessionItem;
  /**
   * The first line goes without the rule above it, so rules stand between lines and not over the
   * list.
   */
  isFirst: boolean;
  menuItemsMap: FoodMenuItemsMap;
  menuModifiersMap: FoodMenuModifiersMap;
  /** Of this line, besides the other lines of the dish. */
  quantityMax: number;
  /**
   * Holds for the texts, the edit button and the ticker together, so the parent can block the
   * whole line at once, for instance while a change is under way.
   */
  disabled: boolean;
  /** Opens the dish's options. */
  onPress: () => void;
  /** Opens the sheet that changes the line. */
  onOpen: () => void;
  /**
   * Gets the wanted quantity itself, not the difference: going from 2 to 3 sends 3. The ticker
   * goes down to 0, so a `qty` of 0 must be understood as taking the line away. Code and hash are
   * both passed, since the code alone names the dish and not the line.
   */
  onUpdateQty: (itemCode: string, itemHash: string, qty: number) => Promise<unknown>;
  /** Said of dishes that offers leave out. */
  itemExclusionLabel?: string;
}

/** A dish of the basket as it was ordered, of which more or fewer can still be had. */
export function FoodOrderItem(props: FoodOrderItemProps) {
  const { orderItem, isFirst, menuItemsMap, menuModifiersMap, disabled, itemExclusionLabel } = props;
  // A line without options has no `modifiers`; the empty object lets the options text and the unit
  // price be worked out in the same way as for other lines.
  const { itemCode, itemHash, qty, modifiers = {}, notes } = orderItem;
  // May be undefined, although the index type need not say so. The texts can then not be pressed,
  // and the name, the edit button and the price are left out, but the ticker stays, so that the
  // customer can still remove the line.
  const item = menuItemsMap[itemCode];
  // The chosen options as text, with their names taken from the same menu map as the dish. An
  // empty result leaves out the description and the gap before it.
  const options = FoodRestaurantMenuUtil.getSelectedModifierOptions(modifiers, menuItemsMap);
  return (
    <View style={styles.item}>
      {isFirst ? null : <View style={styles.separator} />}
      <View style={styles.row}>
        <View style={styles.texts}>
          <Touchable
            accessibilityLabel={undefined}
            disabled={disabled || !item}
            onPress={props.onOpen}
            style={styles.texts}
          >
            <Text style={styles.title}>{item?.name}</Text>
            {options ? <Text style={styles.description}>{options}</Text> : null}
          </Touchable>
          {item && isCustomisable(item) ? (
            <Button
              title={I18n.t("food_edit_item")}
              accessibilityLabel={[I18n.t("food_edit_item"), item.name].filter(Boolean).join(": ")}
              disabled={disabled}
              onPress={props.onPress}
              style={styles.edit}
              textStyle={styles.editText}
            />
          ) : null}
        </View>
        <View style={styles.end}>
          <About value={item?.name}>
            <QuantitySelectorTicker
              quantity={qty}
              quantityMin={0}
              quantityMax={props.quantityMax}
              disabled={disabled}
              onSelectQuantity={(wanted) => props.onUpdateQty(itemCode, itemHash, wanted)}
              style={styles.quantity}
            />
          </About>
          {item ? (
            <Price price={getUnitPrice(item, modifiers, menuModifiersMap) * qty} style={styles.price} />
          ) : null}
        </View>
      </View>
      {item?.isOffersExcluded && itemExclusionLabel ? (
        <Text style={styles.exclusion}>{itemExclusionLabel}</Text>
      ) : null}
      {notes ? (
        <Text style={styles.note}>
          <Text style={styles.noteTitle}>{I18n.t("food_item_note")}</Text> {notes}
        </Text>
      ) : null}
    </View>
  );
}

/**
 * The separator is positioned absolutely at the top edge, so it takes no part in the column's
 * `gap` and the first line, which lacks it, has the same height as the others.
 */
const styles = StyleSheet.create({
  item: { gap: 8, marginHorizontal: "$edgeSpacing", paddingVertical: 12, backgroundColor: "$whiteColor" },
  separator: {
    position: "absolute",
    top: 0,
    start: 0,
    end: 0,
    height: 1,
    backgroundColor: "$foodBrightGray",
  },
  row: { flexDirection: "row", gap: 12 },
  texts: { flexGrow: 1, flexShrink: 1, gap: 3 },
  title: { fontSize: 15, fontWeight: "600", color: "$foodChineseBlack" },
  description: { fontSize: 13, lineHeight: 18, color: "$foodSlateGray" },
  edit: { alignSelf: "flex-start", minWidth: 44, minHeight: 28, alignItems: "flex-start" },
  editText: { fontSize: 13, ...ThemeManager.styles.semiboldTextStyle(), color: "$accentColor" },
  end: { alignItems: "flex-end", gap: 8 },
  quantity: { padding: 2, borderWidth: 1, borderRadius: 10, borderColor: "$accentColor" },
  price: { fontSize: 14, ...ThemeManager.styles.semiboldTextStyle(), color: "$charcoalGreyColor" },
  exclusion: { alignSelf: "flex-end", fontSize: 12, color: "$foodBlueColor" },
  note: {
    padding: 10,
    fontSize: 13,
    lineHeight: 18,
    overflow: "hidden",
    borderRadius: 8,
    color: "$foodChineseBlack",
    backgroundColor: "$foodFloralWhite",
  },
  noteTitle: { fontSize: 13, fontWeight: "bold" },
});
