import { View } from "react-native";
import { ImageCDN } from "../../../src/kit/ImageCDN";
import { Text } from "../../../src/kit/Text";
import { fill } from "../../../src/theme/fill";
import { StyleSheet } from "../../../src/theme/StyleSheet";
import type { GroceryCartItem } from "../GroceryCartData";

interface Props {
  item: Pick<GroceryCartItem, "imageKey" | "freebieText">;
  /** How many of it; left out where that stands elsewhere. */
  count?: number;
  /** For screen readers, where it isn't written beside the picture. */
  name?: string;
  size: number;
}

/** A product at a glance: its picture, how many, and why it is free. */
export const ItemPicture = ({ item, count, name, size }: Props) => (
  <View style={{ width: size, height: size }}>
    <ImageCDN imageKey={item.imageKey} accessibilityLabel={name} resizeMode="contain" style={fill} />
    <View style={[fill, styles.tint]} />
    {item.freebieText ? <FreebieLabel text={item.freebieText} style={styles.label} /> : null}
    {count ? <Text style={styles.count}>{`x${count}`}</Text> : null}
  </View>
);

/** Stands in the price's place, too. */
export const FreebieLabel = ({ text, style }: { text: string; style?: object }) => (
  <Text adjustsFontSizeToFit numberOfLines={1} style={[styles.freebie, style]}>
    {text}
  </Text>
);

const styles = StyleSheet.create({
  tint: { borderRadius: 8, backgroundColor: "rgba(29, 30, 36, 0.03)" },
  count: {
    position: "absolute",
    bottom: 0,
    end: 0,
    minWidth: 24,
    paddingHorizontal: 5,
    paddingVertical: 2,
    overflow: "hidden",
    borderRadius: 10,
    fontSize: 11,
    fontWeight: "bold",
    textAlign: "center",
    color: "$whiteColor",
    backgroundColor: "$groceryBrightGray",
  },
  freebie: {
    alignSelf: "flex-start",
    paddingHorizontal: 6,
    paddingVertical: 2,
    overflow: "hidden",
    borderRadius: 4,
    fontSize: 11,
    fontWeight: "bold",
    color: "$groceryGold",
    backgroundColor: "$groceryFreebieBgColor",
  },
  label: { position: "absolute", top: 0, start: 0, maxWidth: "100%" },
});
