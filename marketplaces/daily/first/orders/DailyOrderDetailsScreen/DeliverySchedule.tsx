/*
 * Lists an order's items under the delivery group they belong to. DailyUtil turns the flat item
 * list into groups, and each group becomes one section with a header that looks up its time in the
 * slot groups sent with the order.
 */
import type { CartItemData } from "../../../../../src/cart/CartData";
import { CompoundFlatList, section } from "../../../../../src/kit/CompoundFlatList";
import type { ScreenNavigator } from "../../../../../src/navigation/ScreenNavigator";
import { StyleSheet } from "../../../../../src/theme/StyleSheet";
import { present } from "../../../../../src/utils/present";
import { DailyItemsGroupHeader } from "../../../DailyItemsGroupHeader";
import { DailyUtil } from "../../../DailyUtil";
import type { DailyOrderDetailsData } from "../DailyOrderData";
import { OrderedItem } from "../OrderedItem";

interface Props {
  order: DailyOrderDetailsData;
  navigator: ScreenNavigator;
}

/** What comes when. */
export function DeliverySchedule({ order, navigator }: Props) {
  // An order without delivery slots, null or absent, ends up with no items and an empty slot map,
  // so the grouping below needs no checks.
  const { items, deliverySlotGroup = {} } = order.tabDeliverySlots ?? {};
  const groups = DailyUtil.getCartItemGroups(present(items));
  if (groups.length === 0) return null;
  return (
    <CompoundFlatList
      offsetHeader="none"
      contentContainerStyle={styles.content}
      compoundData={groups.map((group) =>
        section<CartItemData>({
          data: group.items,
          // The index keeps keys distinct when one skuConfig occurs twice in a group: "A-0" and
          // "A-1".
          keyExtractor: ({ skuConfig }, index) => `${skuConfig}-${index}`,
          renderHeader: () => (
            <DailyItemsGroupHeader group={group} customDeliverySlotGroup={deliverySlotGroup} />
          ),
          renderItem: (item) => (
            <OrderedItem item={item} skuEnricher={order.skuEnricher} navigator={navigator} showStatus />
          ),
        }),
      )}
    />
  );
}

const styles = StyleSheet.create({ content: { paddingBottom: "$safeAreaBottomSpacing + 24" } });
