import { View } from "react-native";
import { getFormattedPrice } from "../../../../src/i18n/getFormattedPrice";
import { I18n } from "../../../../src/i18n/I18n";
import { Text } from "../../../../src/kit/Text";
import { useAppSelector } from "../../../../src/store/AppHooks";
import { StyleSheet } from "../../../../src/theme/StyleSheet";
import { ItemPicture } from "../../cart/ItemPicture";
import type { GroceryReason } from "../../checkout/GroceryCheckoutData";
import { DailyPicker } from "../../DailyPicker";
import type { SelectedItem } from "../../orders/useSelectedItems";
import { wire } from "../../orders/wire";

interface Props {
  item: SelectedItem;
  reasons: readonly GroceryReason[];
  chosen?: GroceryReason;
  onChange: (reason: GroceryReason) => void;
}

/** One item, and what is wrong with it. */
export function ItemReason({ item, reasons, chosen, onChange }: Props) {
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
            {typeof item.price === "number" ? getFormattedPrice(item.price, currencyName) : null}
          </Text>
        </View>
      </View>
      <DailyPicker
        title={I18n.t("select_reason")}
        data={reasons}
        selectedValue={chosen}
        displayValue={(chosen && wire.reasonText(chosen)) ?? I18n.t("select_reason")}
        keyGetter={(reason) => reason && wire.reasonCode(reason)}
        renderItem={(reason) => (
          <Text allowFontScaling style={styles.reason}>
            {wire.reasonText(reason)}
          </Text>
        )}
        onChange={onChange}
        style={styles.picker}
        textStyle={chosen ? undefined : styles.open}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  item: { gap: 12, padding: "$edgeSpacing", borderBottomWidth: 1, borderBottomColor: "$borderColor" },
  row: { flexDirection: "row", alignItems: "center", gap: 12 },
  texts: { flex: 1, gap: 4 },
  title: { fontSize: 14, lineHeight: 20 },
  price: { fontSize: 14, fontWeight: "bold" },
  picker: { borderWidth: 1, borderColor: "$zarnGrey3", borderRadius: 8 },
  open: { fontWeight: "normal", color: "$steelColor" },
  reason: { flex: 1, fontSize: 14, lineHeight: 20 },
});
