/*
 * Lays out the pictures of an order's items in one horizontal row, where pressing a picture opens
 * its product. Up to five items are rendered at once in a plain scroll view, while a longer order
 * goes to a list that is told how many to begin with. Both ways share the same draw and key
 * functions, so an item looks and behaves alike in either.
 */
import { ScrollView } from "react-native";
import { OptimizedFlatList } from "../../../../src/kit/OptimizedFlatList";
import { Touchable } from "../../../../src/kit/Touchable";
import type { ScreenNavigator } from "../../../../src/navigation/ScreenNavigator";
import { StyleSheet } from "../../../../src/theme/StyleSheet";
import { InstantItemPicture } from "../../cart/InstantItemPicture";
import type { InstantOrderLineItem } from "../InstantOrderDetailsData";
import { openOrderedProduct } from "../openOrderedProduct";

interface Props {
  items: readonly InstantOrderLineItem[];
  navigator: ScreenNavigator;
}

/**
 * Five items still go to the scroll view; with six the list takes over and starts with 5 + 1 = 6
 * of them.
 */
const FEW = 5;
/**
 * With the item's end margin of 8 each one takes 60 + 8 = 68, the width the list is told to
 * expect. Change the margin and that sum has to follow.
 */
const WIDTH = 60;

/** A gift may be of a product that was bought as well. */
const keyOf = ({ itemCode, sku }: InstantOrderLineItem, index: number) => itemCode || `${sku} ${index}`;

/** What was ordered, side by side. */
export function ProductStrip({ items, navigator }: Props) {
  // The key set here serves the mapped row, as the list has its own from keyExtractor. An item
  // without a quantity is read out as x1.
  const draw = (item: InstantOrderLineItem, index: number) => (
    <Touchable
      key={keyOf(item, index)}
      accessibilityLabel={[item.title, `x${item.qty ?? 1}`].filter(Boolean).join(" ")}
      onPress={() => openOrderedProduct(navigator, item)}
      style={styles.item}
    >
      <InstantItemPicture imageKey={item.imageKey} qty={item.qty} size={WIDTH} isUpright />
    </Touchable>
  );
  if (items.length <= FEW) {
    return (
      <ScrollView horizontal showsHorizontalScrollIndicator={false} contentContainerStyle={styles.strip}>
        {items.map(draw)}
      </ScrollView>
    );
  }
  return (
    <OptimizedFlatList
      horizontal
      showsHorizontalScrollIndicator={false}
      data={items}
      keyExtractor={keyOf}
      initialVisibleItems={FEW + 1}
      initialItemWidth={WIDTH + 8}
      renderItem={({ item, index }) => draw(item, index)}
      contentContainerStyle={styles.strip}
    />
  );
}

const styles = StyleSheet.create({
  strip: { paddingHorizontal: "$edgeSpacing" },
  item: { marginEnd: 8 },
});
