/*
 * Lays out a label at the start and an amount at the end, with an optional info icon beside the
 * label. The amount side shows one of three things: the word for free, a price with two decimals,
 * or a dash when there is no amount.
 */
import { View } from "react-native";
import { I18n } from "../../../../src/i18n/I18n";
import { Image } from "../../../../src/kit/Image";
import { Text } from "../../../../src/kit/Text";
import { Touchable } from "../../../../src/kit/Touchable";
import { StyleSheet } from "../../../../src/theme/StyleSheet";
import { isAmount } from "../../../../src/utils/isAmount";
import { Icons } from "../../theme/Icons";
import { HTColors, HTFontSizes, HTSpacing } from "../../theme/tokens";
import { inCents, inCurrency } from "../amounts";

interface HTPriceBreakdownItemProps {
  text: string;
  /**
   * In whole currency units, not cents; discounts come in negative.
   */
  price?: number;
  currencyCode?: string;
  isTotal?: boolean;
  /**
   * Shows the icon; onInfoPress is what a press on it calls.
   */
  showInfo?: boolean;
  onInfoPress?: () => void;
  /**
   * Wins over the price, which is then not looked at. The caller decides it, so a price of 0
   * without this reads as 0.00.
   */
  isFree?: boolean;
}

/** One line of what a basket or an order comes to. */
export const HTPriceBreakdownItem = (props: HTPriceBreakdownItemProps) => {
  const { text, price, currencyCode, isTotal, showInfo, onInfoPress, isFree } = props;
  // Comes after the base text style in both lists, so its larger size wins for the total.
  const bold = isTotal && styles.bold;
  // The price passes through cents and back before it gets its two decimals: 63 becomes "63.00".
  return (
    <View style={styles.line}>
      <View style={styles.label}>
        <Text style={[styles.text, bold]}>{text}</Text>
        {showInfo ? (
          <Touchable accessibilityLabel={`${I18n.t("ht_basket_explain")}: ${text}`} onPress={onInfoPress}>
            <Image source={Icons.info()} style={styles.info} />
          </Touchable>
        ) : null}
      </View>
      {isFree ? (
        <Text style={[styles.text, styles.free]}>{I18n.t("free")}</Text>
      ) : (
        <Text style={[styles.text, bold]}>
          {isAmount(price) ? inCurrency(currencyCode, (inCents(price) / 100).toFixed(2)) : "–"}
        </Text>
      )}
    </View>
  );
};

/**
 * The label may shrink, so a long one wraps instead of pushing the amount out.
 */
const styles = StyleSheet.create({
  line: {
    flexDirection: "row",
    alignItems: "center",
    justifyContent: "space-between",
    gap: HTSpacing.level6,
    minHeight: 28,
  },
  label: { flexDirection: "row", alignItems: "center", flexShrink: 1, gap: HTSpacing.level2 },
  text: { fontSize: HTFontSizes.level7, color: HTColors.fontPrimary },
  bold: { fontSize: HTFontSizes.level8, fontWeight: "bold" },
  free: { fontWeight: "bold", color: HTColors.statusOpen },
  info: { width: 16, height: 16 },
});
