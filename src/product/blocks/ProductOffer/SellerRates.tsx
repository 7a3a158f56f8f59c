/*
 * Picks two known figures from a seller's metrics and draws them as titled percentages, or nothing
 * at all if neither is there.
 */
import { View } from "react-native";
import { I18n } from "../../../i18n/I18n";
import { Text } from "../../../kit/Text";
import { StyleSheet } from "../../../theme/StyleSheet";
import { present } from "../../../utils/present";
import type { SellerMetric } from "../../ProductDetailData";

/**
 * A filter, not an order: the figures appear in the order in which the metrics come.
 */
const shown = ["ready_on_time_rate", "in_stock_rate"];

/** How often a seller keeps its promises, two figures to a row. */
export function SellerRates({ metrics }: { metrics?: readonly SellerMetric[] | null }) {
  // Compares with null so that a rate of 0 stays; a test for truth would drop it.
  const rates = present(metrics).filter(
    ({ metric, value }) => metric && shown.includes(metric) && value != null,
  );
  // Without this an empty grid would still count as a child and take up a gap in the card.
  if (rates.length === 0) return null;
  return (
    <View style={styles.grid}>
      {rates.map(({ title, value, color }, index) => (
        <View key={index} style={styles.cell}>
          <Text allowFontScaling style={styles.title}>
            {title}
          </Text>
          <Text allowFontScaling style={{ color }}>
            {I18n.t("rating_value_percent", { value })}
          </Text>
        </View>
      ))}
    </View>
  );
}

/**
 * Two cells of half the width fill a row. The space between them is padding inside the cell, since
 * a column gap would push the sum over 100% and wrap the second one.
 */
const styles = StyleSheet.create({
  grid: { flexDirection: "row", flexWrap: "wrap", rowGap: 8 },
  cell: { width: "50%", gap: 2, paddingEnd: 8 },
  title: { fontWeight: "bold" },
});
