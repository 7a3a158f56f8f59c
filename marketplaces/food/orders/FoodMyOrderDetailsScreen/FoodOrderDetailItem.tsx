/*
 * Shows an ordered dish as quantity, texts and the price of the whole line, which is worked out
 * here: 3 at 8 each give 24.
 */
import { View } from "react-native";
import { Price } from "../../../../src/kit/Price";
import { Text } from "../../../../src/kit/Text";
import { StyleSheet } from "../../../../src/theme/StyleSheet";
import { amountOf } from "../../../../src/utils/amountOf";
import { isAmount } from "../../../../src/utils/isAmount";

/**
 * A missing quantity counts as 0. A price that `isAmount` refuses is not multiplied: `Price` then
 * gets undefined instead of a product.
 */
interface Props {
  quantity?: number;
  name?: string;
  /** Of one. */
  price?: number;
  /** The chosen options. */
  modifiers: string;
  /**
   * Like the modifiers, left out when empty, so no blank line stays in the column.
   */
  notes?: string;
}

/** An ordered dish. */
export const FoodOrderDetailItem = ({ quantity = 0, name, price, modifiers, notes }: Props) => (
  <View style={styles.row}>
    <Text style={styles.quantity}>{`${quantity} x`}</Text>
    <View style={styles.texts}>
      <Text numberOfLines={2} style={styles.name}>
        {name}
      </Text>
      {modifiers ? <Text style={styles.options}>{modifiers}</Text> : null}
      {notes ? <Text style={styles.options}>{notes}</Text> : null}
    </View>
    <Price price={isAmount(price) ? amountOf(price) * quantity : undefined} style={styles.name} />
  </View>
);

const styles = StyleSheet.create({
  row: { flexDirection: "row", alignItems: "flex-start", gap: 10 },
  quantity: { minWidth: 26, fontSize: 14, lineHeight: 20, fontWeight: "bold", color: "$accentColor" },
  texts: { flex: 1, gap: 2 },
  name: { fontSize: 14, lineHeight: 20, color: "$foodChineseBlack" },
  options: { fontSize: 13, lineHeight: 18, color: "$foodSlateGray" },
});
