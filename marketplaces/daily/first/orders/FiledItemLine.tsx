/*
 * Draws one filed item as a product line with a border above it. The line's `head` slot takes the
 * item number and the status, and its children take the reason, so picture, names and price stay
 * the business of `ProductLine`.
 */
import type { ReactNode } from "react";
import { View } from "react-native";
import { I18n } from "../../../../src/i18n/I18n";
import { Text } from "../../../../src/kit/Text";
import type { ScreenNavigator } from "../../../../src/navigation/ScreenNavigator";
import { StyleSheet } from "../../../../src/theme/StyleSheet";
import { leftToRight } from "../../../../src/utils/leftToRight";
import type { FiledItem, SkuEnricher } from "./DailyOrderData";
import { ProductLine } from "./ProductLine";

interface Props {
  /**
   * The reason shown is `reason`, or `complainReason` where the first is missing or empty: `||`
   * lets "" fall through, which `??` would not.
   */
  item: FiledItem;
  product: SkuEnricher[string];
  /** With one the picture opens the product's page. */
  navigator?: ScreenNavigator;
  /** How it stands. */
  status?: ReactNode;
}

/** An item of a complaint or a return, below a line. */
export const FiledItemLine = ({ item, product, navigator, status }: Props) => (
  <View style={styles.item}>
    <ProductLine
      product={product}
      price={item.unitPrice}
      link={navigator && { navigator, sku: item.sku }}
      head={
        <View style={styles.head}>
          <Text allowFontScaling style={styles.number}>
            {I18n.t("daily_item_no", { itemNr: leftToRight(item.itemNr) })}
          </Text>
          {status}
        </View>
      }
    >
      <Text allowFontScaling style={styles.reason}>
        {item.reason || item.complainReason}
      </Text>
    </ProductLine>
  </View>
);

/**
 * The number grows to fill the row, which pushes the status to the far end, and a status too wide
 * for it wraps below.
 */
const styles = StyleSheet.create({
  item: { flexDirection: "row", paddingVertical: 12, borderTopWidth: 1, borderTopColor: "$borderColor" },
  head: { alignSelf: "stretch", flexDirection: "row", flexWrap: "wrap", alignItems: "center", gap: 6 },
  number: { flexGrow: 1, fontSize: 12, color: "$steelColor" },
  reason: { fontSize: 13, fontWeight: "600" },
});
