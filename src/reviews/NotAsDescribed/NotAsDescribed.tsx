/*
 * Shows a red icon and a label on a product when a review line says that it was not as described.
 * A line belongs to the product if its `sku` equals the product's `skuConfig`; without a line that
 * both belongs and complains, nothing is drawn.
 */
import { View } from "react-native";
import { Image } from "../../kit/Image";
import { Text } from "../../kit/Text";
import { StyleSheet } from "../../theme/StyleSheet";
import { ThemeManager } from "../../theme/ThemeManager";
import { present } from "../../utils/present";
import type { ReviewedItem, ReviewLine } from "../ReviewRecords";

interface Props {
  product: ReviewedItem;
  reviewLines?: readonly ReviewLine[];
  label?: string;
}

/** Older reviews say 0 where newer ones say false. */
export const isNotAsDescribed = ({ isAsDescribed }: ReviewLine) =>
  isAsDescribed === false || isAsDescribed === 0;

/** Marks a product that was not what its page had promised. */
export function NotAsDescribed({ product, reviewLines, label }: Props) {
  // One such line is enough, whatever others say of the same product. A line with `isAsDescribed`
  // undefined is no complaint.
  const isMarked = present(reviewLines).some(
    (line) => line.sku === product.skuConfig && isNotAsDescribed(line),
  );
  if (!isMarked) return null;
  return (
    <View style={styles.row}>
      <Image source={ThemeManager.icons.reviewRed()} style={styles.icon} />
      <Text style={styles.label}>{label}</Text>
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: "row", alignItems: "center", gap: 4 },
  icon: { width: 12, height: 12 },
  label: { flexShrink: 1, fontSize: 11, color: "$redColor" },
});
