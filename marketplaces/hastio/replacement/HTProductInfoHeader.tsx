/*
 * Lays out one ordered product as a row: picture, then name, size and price, then the count. It
 * keeps no state and takes the same props as `PaidPrice`, to which it hands the product and the
 * currency.
 */
import { View } from "react-native";
import { Text } from "../../../src/kit/Text";
import { StyleSheet } from "../../../src/theme/StyleSheet";
import { leftToRight } from "../../../src/utils/leftToRight";
import { PaidPrice, type PaidPriceProps } from "../basket/PaidPrice";
import { HTImage } from "../kit/HTImage";
import { lineSizeOf } from "../product/sizeOf";
import { HTColors, HTFontSizes, HTSpacing } from "../theme/tokens";

/** What was ordered, and how many of it. */
export function HTProductInfoHeader({ product, currencyCode }: PaidPriceProps) {
  // The default stands in for a missing qty only, which then shows as x0; a qty of 3 shows as x3.
  // The first image is used, and a product without images passes undefined as the source.
  const { images, name, qty = 0 } = product;
  return (
    <View style={styles.row}>
      <HTImage source={images?.[0]} style={styles.image} otherProps={{ resizeMode: "contain" }} />
      <View style={styles.facts}>
        <Text numberOfLines={2} style={styles.name}>
          {name}
        </Text>
        <Text style={styles.size}>{lineSizeOf(product)}</Text>
        <PaidPrice product={product} currencyCode={currencyCode} />
      </View>
      <Text style={styles.count}>{leftToRight(`x${qty}`)}</Text>
    </View>
  );
}

/**
 * `flex: 1` gives the facts the width that picture and count leave over, so a long name wraps
 * within it and ends after two lines.
 */
const styles = StyleSheet.create({
  row: { flexDirection: "row", gap: HTSpacing.level6 },
  image: { width: 64, height: 64 },
  facts: { flex: 1, alignItems: "flex-start", gap: HTSpacing.level1 },
  name: { fontSize: HTFontSizes.level7, color: HTColors.fontPrimary },
  size: { fontSize: HTFontSizes.level6, color: HTColors.fontSecondary },
  count: {
    alignSelf: "flex-end",
    fontSize: HTFontSizes.level7,
    fontWeight: "bold",
    color: HTColors.fontPrimary,
  },
});
