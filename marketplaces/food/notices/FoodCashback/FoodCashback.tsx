/*
 * Draws a box with the amount that an order gives back and, unless it is hidden, a note beneath
 * it. It keeps no state, so the box follows its props alone.
 */
import { View } from "react-native";
import { I18n } from "../../../../src/i18n/I18n";
import { Image } from "../../../../src/kit/Image";
import { Price } from "../../../../src/kit/Price";
import { Text } from "../../../../src/kit/Text";
import { StyleSheet } from "../../../../src/theme/StyleSheet";
import { ThemeManager } from "../../../../src/theme/ThemeManager";

interface FoodCashbackProps {
  /** With or without a minus. */
  cashback?: number;
  /**
   * Leaves out the sentence beneath the amount; the label and the price stay.
   */
  hideNote?: boolean;
}

/** What an order gives back. */
export function FoodCashback({ cashback, hideNote = false }: FoodCashbackProps) {
  // Zero ends here as well as a missing amount, so the box never promises nothing.
  if (!cashback) return null;
  // The sign is dropped for the price, so -5 and 5 both show as 5.00.
  return (
    <View style={styles.box}>
      <View style={styles.row}>
        <Image source={ThemeManager.icons.zarnPayCashback()} resizeMode="contain" style={styles.icon} />
        <Text numberOfLines={1} style={styles.label}>
          {I18n.t("food_cashback_label")}
        </Text>
        <Price price={Math.abs(cashback)} style={styles.amount} />
      </View>
      {hideNote ? null : <Text style={styles.note}>{I18n.t("food_cashback_note")}</Text>}
    </View>
  );
}

const styles = StyleSheet.create({
  box: { gap: 6, padding: 12, borderRadius: 10, backgroundColor: "$foodLightBlueColor" },
  row: { flexDirection: "row", alignItems: "center", gap: 8 },
  icon: { width: 22, height: 22 },
  label: { flex: 1, fontSize: 14, color: "$foodChineseBlack" },
  amount: { fontSize: 14, fontWeight: "bold", color: "$foodBlueColor" },
  note: { fontSize: 12, lineHeight: 16, color: "$foodSlateGray" },
});
