/*
 * Draws one row of an order's items that can be ticked, with its price and, once ticked, a
 * selector for the quantity. The row keeps no state of its own: `useSelectedItems` holds the
 * items, the handlers report a tick or a step to it by identifier, and the changed item comes back
 * as a prop.
 */
import { View } from "react-native";
import { getFormattedPrice } from "../../../src/i18n/getFormattedPrice";
import { QuantitySelectorTicker } from "../../../src/kit/QuantitySelectorTicker";
import { RadioRow } from "../../../src/kit/RadioRow";
import { Text } from "../../../src/kit/Text";
import { About } from "../../../src/kit/Touchable";
import { useAppSelector } from "../../../src/store/AppHooks";
import { StyleSheet } from "../../../src/theme/StyleSheet";
import { ThemeManager } from "../../../src/theme/ThemeManager";
import { amountOf } from "../../../src/utils/amountOf";
import { isAmount } from "../../../src/utils/isAmount";
import { ItemPicture } from "../cart/ItemPicture";
import { identifierOf, type SelectedItem, type useSelectedItems } from "./useSelectedItems";

/**
 * Taken from the hook's return type, so the handlers can't drift from what the hook provides.
 */
interface Props
  extends Pick<ReturnType<typeof useSelectedItems>, "onSelectionTriggered" | "changeQuantityHandler"> {
  item: SelectedItem;
}

/** An item to tick. How many of it can be chosen once it is. */
export function SelectableItem({ item, onSelectionTriggered, changeQuantityHandler }: Props) {
  const currencyName = useAppSelector(({ settings }) => settings.country.currencyName);
  const { groceryBlackCheckboxChecked, groceryBlackCheckboxUnchecked } = ThemeManager.icons;
  const { selected, qty, qtyCancelled, title, size, price } = item;
  // Has to be made by the same function the hook compares with, or no item would match. Rows that
  // share an identifier change together.
  const identifier = identifierOf(item);

  // The selector reports the quantity wanted, while the hook takes a direction and moves by one.
  // At 2, a wanted 3 passes true and gives 3; a wanted 1 passes false and gives 1.
  const renderQuantitySelector = () =>
    selected ? (
      <About value={title}>
        <QuantitySelectorTicker
          quantity={qtyCancelled}
          quantityMax={qty}
          onSelectQuantity={(wanted) => changeQuantityHandler(identifier, wanted > qtyCancelled)}
        />
      </About>
    ) : null;
  // The price's `Text` is there even without an amount, since it keeps the selector at the far end
  // of the foot.
  return (
    <View style={styles.item}>
      <RadioRow
        isMulti
        isSelected={selected}
        mark={(selected ? groceryBlackCheckboxChecked : groceryBlackCheckboxUnchecked)()}
        icon={<ItemPicture item={item} count={qty} size={64} />}
        onPress={() => onSelectionTriggered(identifier)}
      >
        <View style={styles.texts}>
          <Text allowFontScaling numberOfLines={2} style={styles.title}>
            {title}
          </Text>
          {size ? <Text style={styles.size}>{size}</Text> : null}
        </View>
      </RadioRow>
      <View style={styles.foot}>
        <Text allowFontScaling style={styles.price}>
          {isAmount(price) ? getFormattedPrice(amountOf(price), currencyName) : null}
        </Text>
        {renderQuantitySelector()}
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  item: {
    paddingHorizontal: "$edgeSpacing",
    paddingVertical: 12,
    borderBottomWidth: 1,
    borderBottomColor: "$borderColor",
  },
  texts: { flex: 1, gap: 2 },
  title: { fontSize: 14, lineHeight: 20 },
  size: { fontSize: 12, color: "$steelColor" },
  /** As high with the selector as without it. */
  foot: {
    flexDirection: "row",
    alignItems: "center",
    justifyContent: "space-between",
    minHeight: 32,
    paddingStart: 108,
  },
  price: { fontSize: 14, fontWeight: "bold" },
});
