/*
 * Draws an item's picture in a fixed frame and lays a small count over its corner when there is
 * more than one. A quantity of 3 gives "x3", while 1, 0 or a missing quantity gives no bubble.
 */
import { View } from "react-native";
import { ImageCDN } from "../kit/ImageCDN";
import { Text } from "../kit/Text";
import { StyleSheet } from "../theme/StyleSheet";
import type { OrderItemData } from "./OrderItemData";

interface Props {
  /**
   * Only then does the picture carry the title as its label; otherwise a screen reader would hear
   * the title twice.
   */
  item: OrderItemData;
  /** No text beside the picture says what it shows. */
  isAlone?: boolean;
}

/** An item's picture, and how many of it there are. */
export const OrderPicture = ({ item, isAlone }: Props) => (
  <View style={styles.frame}>
    <ImageCDN
      imageKey={item.imageKey}
      accessibilityLabel={isAlone ? item.title : undefined}
      resizeMode="contain"
      style={styles.picture}
    />
    {(item.quantity ?? 0) > 1 ? (
      <Text style={styles.bubble}>
        x<Text style={styles.count}>{item.quantity}</Text>
      </Text>
    ) : null}
  </View>
);

/**
 * The bubble is placed by "end", so it changes sides in right-to-left layouts.
 */
const styles = StyleSheet.create({
  frame: { width: 64, height: 72, borderRadius: 8, backgroundColor: "$ghostWhiteColor" },
  picture: { width: "100%", height: "100%" },
  bubble: {
    position: "absolute",
    end: 2,
    bottom: 2,
    paddingHorizontal: 5,
    borderRadius: 9,
    fontSize: 11,
    lineHeight: 18,
    backgroundColor: "$whiteColor",
  },
  count: { fontSize: 11, fontWeight: "bold" },
});
