/*
 * Shows one item of a complaint with its picture, title and price, and below them a picker for
 * what is wrong with it. It keeps no choice itself: `chosen` comes from the screen, and a new pick
 * goes back through onChange. The picker reads a reason's code and name through wire, whose
 * reasonCode also makes the code that the screen passes on.
 */
import { View } from "react-native";
import { getFormattedPrice } from "../../../../src/i18n/getFormattedPrice";
import { I18n } from "../../../../src/i18n/I18n";
import { Text } from "../../../../src/kit/Text";
import { About } from "../../../../src/kit/Touchable";
import { useAppSelector } from "../../../../src/store/AppHooks";
import { StyleSheet } from "../../../../src/theme/StyleSheet";
import { amountOf } from "../../../../src/utils/amountOf";
import { isAmount } from "../../../../src/utils/isAmount";
import { ItemPicture } from "../../cart/ItemPicture";
import type { GroceryReason } from "../../checkout/GroceryCheckoutData";
import type { SelectedItem } from "../../orders/useSelectedItems";
import { wire } from "../../orders/wire";
import { ReasonPicker } from "../../ReasonPicker";

interface Props {
  item: SelectedItem;
  reasons: readonly GroceryReason[];
  /**
   * Undefined until the customer has picked something for this item.
   */
  chosen?: GroceryReason;
  onChange: (reason: GroceryReason) => void;
}

/** One item, and what is wrong with it. */
export function ItemReason({ item, reasons, chosen, onChange }: Props) {
  // The currency is that of the country in the settings, as the item's price is formatted without
  // one of its own. A price that isn't an amount leaves its line empty.
  const currencyName = useAppSelector(({ settings }) => settings.country.currencyName);
  return (
    <View style={styles.item}>
      <View style={styles.row}>
        <ItemPicture item={item} count={item.qtyCancelled} size={64} />
        <View style={styles.texts}>
          <Text allowFontScaling numberOfLines={2} style={styles.title}>
            {item.title}
          </Text>
          <Text allowFontScaling style={styles.price}>
            {isAmount(item.price) ? getFormattedPrice(amountOf(item.price), currencyName) : null}
          </Text>
        </View>
      </View>
      <About value={item.title}>
        <ReasonPicker
          title={I18n.t("select_reason")}
          placeholder={I18n.t("select_reason")}
          reasons={reasons}
          chosen={chosen}
          codeOf={wire.reasonCode}
          nameOf={wire.reasonText}
          onChange={onChange}
        />
      </About>
    </View>
  );
}

/**
 * The texts take the width that the picture leaves, so a long title wraps beside it and is cut
 * after two lines.
 */
const styles = StyleSheet.create({
  item: { gap: 12, padding: "$edgeSpacing", borderBottomWidth: 1, borderBottomColor: "$borderColor" },
  row: { flexDirection: "row", alignItems: "center", gap: 12 },
  texts: { flex: 1, gap: 4 },
  title: { fontSize: 14, lineHeight: 20 },
  price: { fontSize: 14, fontWeight: "bold" },
});
