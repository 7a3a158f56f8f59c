/*
 * The card form of the returnable item, with the same props, parts and order of questions as
 * ReturnableItem. The differences are in the layout: the product sits in its own white card, and
 * the fields follow below at full width.
 */
import { View } from "react-native";
import { Image } from "../../kit/Image";
import { Touchable } from "../../kit/Touchable";
import { StyleSheet } from "../../theme/StyleSheet";
import { ThemeManager } from "../../theme/ThemeManager";
import { ItemAndOrder } from "./ItemAndOrder";
import { PolicyBox } from "./PolicyBox";
import { ReasonFields } from "./ReasonFields";
import type { ReturnableItemProps } from "./ReturnableItem";

/** The same as cards, with the mark in the item's corner. */
export function ReturnableItemV2(props: ReturnableItemProps) {
  const { item, isSelected, onPressItem } = props;
  const { radioChecked, radioUnchecked } = ThemeManager.icons;
  return (
    <View style={styles.blocks}>
      <Touchable
        accessibilityLabel={item.title}
        accessibilityRole="checkbox"
        aria-checked={isSelected}
        onPress={onPressItem}
        style={styles.block}
      >
        <ItemAndOrder {...props} />
        <Image source={isSelected ? radioChecked() : radioUnchecked()} style={styles.mark} />
      </Touchable>
      <ReasonFields {...props} />
      <PolicyBox policy={item.policy} />
    </View>
  );
}

/**
 * The mark is taken out of the row, so it claims no width and lies over the product's corner;
 * coming after the product, it is drawn on top. Its offsets of 12 equal the card's padding.
 */
const styles = StyleSheet.create({
  blocks: { gap: 12, padding: "$edgeSpacing" },
  block: { flexDirection: "row", padding: 12, borderRadius: 12, backgroundColor: "$whiteColor" },
  mark: { position: "absolute", end: 12, top: 12, width: 22, height: 22 },
});
