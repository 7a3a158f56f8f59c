/*
 * Loads the customer's products and shows them as a vertical list, with loading, error and empty
 * states left to FeedbackView. A parent can reload the list or scroll it up through the ref, and
 * the error view's button runs the same reload.
 */
import { type Ref, useImperativeHandle, useRef } from "react";
import { useWindowDimensions } from "react-native";
import { useAPI } from "../../../../../src/api/useAPI";
import { FeedbackView } from "../../../../../src/kit/FeedbackView";
import { FlatList, type FlatListHandle } from "../../../../../src/kit/FlatList";
import { ProductBox } from "../../../../../src/kit/ProductBox";
import type { ScreenNavigator } from "../../../../../src/navigation/ScreenNavigator";
import { StyleSheet } from "../../../../../src/theme/StyleSheet";
import { getMyProducts } from "../myItems";

export interface DailyItemsListHandle {
  loadItems: () => void;
  scrollToTop: () => void;
}

interface Props {
  navigator: ScreenNavigator;
  ref?: Ref<DailyItemsListHandle>;
}

/** All that the customer often buys. */
export function DailyItemsList({ navigator, ref }: Props) {
  const list = useRef<FlatListHandle>(null);
  const { height } = useWindowDimensions();
  const [answer, screenState, message, , reload] = useAPI(getMyProducts, undefined);
  const loadItems = () => void reload();
  // Has no dependency list, so the handle is renewed after each render and loadItems calls the
  // latest reload.
  useImperativeHandle(ref, () => ({
    loadItems,
    // The list exists only once FeedbackView draws its content. Before that the ref is null and
    // the call does nothing.
    scrollToTop: () => list.current?.flatListRef?.scrollToOffset({ offset: 0, animated: true }),
  }));

  // Before an answer this is an empty list, which also makes the empty view count as visible;
  // screenState is passed beside it.
  const items = answer?.products ?? [];
  return (
    <FeedbackView
      state={screenState}
      offsetHeader="none"
      errorView={{ message, buttonAction: loadItems }}
      emptyView={{ type: "ITEMS", isVisible: items.length === 0 }}
    >
      {() => (
        <FlatList
          ref={list}
          data={items}
          keyExtractor={({ sku }, index) => `${sku}-${index}`}
          offsetHeader="none"
          initialNumToRender={6}
          estimatedItemSize={height / 4}
          contentContainerStyle={styles.list}
          renderItem={({ item }) => (
            <ProductBox horizontal item={item} navigator={navigator} style={styles.item} />
          )}
        />
      )}
    </FeedbackView>
  );
}

const styles = StyleSheet.create({
  list: { paddingHorizontal: "$edgeSpacing", paddingBottom: 16 },
  item: { paddingVertical: 12, borderBottomWidth: 1, borderColor: "$borderColor" },
});
