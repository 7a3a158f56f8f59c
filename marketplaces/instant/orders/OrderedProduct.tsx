/*
 * Draws a product as a row, with the picture first and the brand and title beside it. Whatever the
 * caller nests inside comes under the title, such as a price.
 */
import type { ReactNode } from "react";
import { View } from "react-native";
import { Text } from "../../../src/kit/Text";
import { StyleSheet } from "../../../src/theme/StyleSheet";
import { InstantItemPicture } from "../cart/InstantItemPicture";
import type { InstantOrderLineItem } from "./InstantOrderDetailsData";

interface Props {
  /**
   * Just the fields that are drawn, so a return can be passed as well as an order's line.
   */
  item: Pick<InstantOrderLineItem, "imageKey" | "qty" | "brand" | "title">;
  /** Of the picture. */
  size?: number;
  /**
   * Two unless given; what doesn't fit is cut off.
   */
  titleLines?: number;
  /** What else there is to say of it. */
  children?: ReactNode;
}

/** A product that was ordered, with its picture. */
export const OrderedProduct = ({ item, size = 64, titleLines = 2, children }: Props) => (
  <View style={styles.row}>
    <InstantItemPicture imageKey={item.imageKey} qty={item.qty} size={size} isUpright />
    <View style={styles.texts}>
      <Text allowFontScaling numberOfLines={titleLines} style={styles.title}>
        {[item.brand, item.title].filter(Boolean).join(" ")}
      </Text>
      {children}
    </View>
  </View>
);

/**
 * The texts take the width the picture leaves, so a long title wraps within the row.
 */
const styles = StyleSheet.create({
  row: { flexDirection: "row", alignItems: "center", gap: 12 },
  texts: { flex: 1, gap: 4 },
  title: { fontSize: 15, lineHeight: 20, fontWeight: "600", color: "$instantCTAColor" },
});
