/*
 * Lists a product's specifications as rows of name and value inside a container that can fold. The
 * header is left out in the daily marketplace, which also has its own tint and font size.
 */
import { View } from "react-native";
import { I18n } from "../../../i18n/I18n";
import { ShowMoreContent } from "../../../kit/ShowMoreContent";
import { Text } from "../../../kit/Text";
import { Marketplace } from "../../../marketplace/Marketplace";
import { StyleSheet } from "../../../theme/StyleSheet";
import type { ProductData } from "../../ProductDetailData";

export interface SpecificationsProps {
  specifications: ProductData["specifications"];
  /** A long table folds again when it changes. */
  customKey?: string;
}

/** The product in figures. */
export function Specifications({ specifications, customKey }: SpecificationsProps) {
  // As the React key of ShowMoreContent, a new customKey mounts a fresh container, which drops the
  // unfolded state of the old one. Rows are keyed by position, so two specifications with the same
  // name do not clash. Rows 0, 2, 4 and so on are tinted.
  return (
    <View style={styles.block}>
      <ShowMoreContent key={customKey}>
        {Marketplace.isDaily() ? null : (
          <Text allowFontScaling accessibilityRole="header" style={styles.header}>
            {I18n.t("specifications")}
          </Text>
        )}
        {specifications.map(({ name, value }, index) => (
          <View key={index} style={[styles.row, index % 2 === 0 && styles.tintedRow]}>
            <Text allowFontScaling selectable style={[styles.cell, styles.name]}>
              {name}
            </Text>
            <Text allowFontScaling selectable style={styles.cell}>
              {value}
            </Text>
          </View>
        ))}
      </ShowMoreContent>
    </View>
  );
}

const styles = StyleSheet.create({
  block: {
    // Zarn has 16 on all four sides. Other marketplaces use the edge spacing above and below and 0
    // at the sides, so their rows reach the block's full width.
    paddingVertical: () => (Marketplace.isZarn() ? 16 : "$edgeSpacing"),
    paddingHorizontal: () => (Marketplace.isZarn() ? 16 : 0),
  },
  header: { marginBottom: 8, fontSize: 16, fontWeight: "bold" },
  row: { flexDirection: "row", gap: 12, padding: 10, backgroundColor: "$whiteColor" },
  tintedRow: {
    backgroundColor: () => (Marketplace.isDaily() ? "$dailyGrayWhiteLilacColor" : "$lightBlueColor"),
  },
  cell: { flex: 1, fontSize: () => (Marketplace.isDaily() ? "$increasedBaseFont" : 14) },
  name: { color: "$steelColor" },
});
