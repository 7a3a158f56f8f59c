/*
 * Draws one order of the list as a card and leads on from it. Pressing the text part opens the
 * details as a modal, and the reorder button below puts the items into the cart and then opens it.
 * Whether reordering is possible is decided once here and given to both the card and the details
 * screen, so the two agree. A change made in the details comes back through onUpdateOrder.
 */
import { View } from "react-native";
import { NavigationUtil } from "../../../../src/analytics/NavigationUtil";
import { formatDate } from "../../../../src/i18n/formatDate";
import { I18n } from "../../../../src/i18n/I18n";
import { Image } from "../../../../src/kit/Image";
import { Price } from "../../../../src/kit/Price";
import { Text } from "../../../../src/kit/Text";
import { Touchable } from "../../../../src/kit/Touchable";
import { oneAtATime } from "../../../../src/navigation/oneAtATime";
import type { ScreenNavigator } from "../../../../src/navigation/ScreenNavigator";
import { StyleSheet } from "../../../../src/theme/StyleSheet";
import { ThemeManager } from "../../../../src/theme/ThemeManager";
import { isAmount } from "../../../../src/utils/isAmount";
import { ItemStrip } from "../../checkout/ItemStrip";
import { isAutoCheckout } from "../../isAutoCheckout";
import type { GroceryListedOrder } from "../GroceryOrderList";
import { GroceryReorderButton } from "../GroceryReorderButton";
import { countItems, itemsOf } from "../itemsOf";
import { OrderPill } from "../OrderPill";
import { openCart } from "../openCart";
import { wire } from "../wire";

interface Props {
  order: GroceryListedOrder;
  navigator: ScreenNavigator;
  /**
   * Handed to the details screen, which calls it after a cancellation was tried, successful or
   * not, so that the list can catch up.
   */
  onUpdateOrder: () => void;
}

/** One order of the list: when, how much, how far, and what. */
export function GroceryOrderCard({ order, navigator, onUpdateOrder }: Props) {
  const { orderNr, orderTotal, statusCodeLogistics, statusMessage, checkoutMode } = order;
  // One list serves the count, the picture strip and the reorder button, so all three speak of the
  // same items.
  const items = itemsOf(order);
  // Read through wire and not from the order's field directly, as is the date it was placed.
  const canReorder = wire.canReorder(order);
  // Only the number travels along, not the order, so the details screen loads its own copy and
  // does not depend on how much of an order the list holds.
  const open = () =>
    void oneAtATime(navigator).showModal({
      screen: "zarn.GroceryOrderDetailsScreen",
      passProps: { orderNr, canReorder, onUpdateOrder },
      options: NavigationUtil.getNonFullScreenModalOptions(),
    });
  // The empty object covers an order without logistics status, whose pill then gets neither name
  // nor color.
  const { name, color } = statusCodeLogistics ?? {};
  // The strip and the reorder button lie outside the touchable, so pressing them does not open the
  // details as well. The dot belongs to the price and goes with it, so a card without a valid
  // total shows the date alone.
  return (
    <View style={styles.card}>
      <Touchable accessibilityLabel={undefined} onPress={open} style={styles.texts}>
        <View style={styles.header}>
          <Text allowFontScaling style={styles.bold}>
            {formatDate(wire.placedAt(order))}
          </Text>
          {isAmount(orderTotal) ? (
            <>
              <View style={styles.dot} />
              <Price price={orderTotal} style={styles.bold} />
            </>
          ) : null}
          <View style={styles.rest} />
          <Image source={ThemeManager.icons.arrowRight()} style={styles.arrow} />
        </View>
        <Text allowFontScaling style={styles.count}>
          {I18n.t("item", { count: countItems(items) })}
        </Text>
        <View style={styles.status}>
          <OrderPill color={color}>{name}</OrderPill>
          {isAutoCheckout(checkoutMode) ? (
            <Image
              source={ThemeManager.icons.groceryOrangeCircle()}
              accessibilityLabel={I18n.t("daily_switch_auto_checkout")}
              style={styles.auto}
            />
          ) : null}
        </View>
        <Text allowFontScaling style={styles.bold}>
          {statusMessage}
        </Text>
      </Touchable>
      <ItemStrip items={items} />
      {canReorder ? (
        <GroceryReorderButton
          orderNr={orderNr}
          navigator={navigator}
          orderItems={items}
          loaderColor="white"
          onSuccess={() => void openCart()}
          style={styles.reorder}
          textStyle={styles.reorderText}
        />
      ) : null}
    </View>
  );
}

/**
 * In the header, rest grows into the free space and so pushes the arrow to the far end, while bold
 * may shrink to keep a long date or price from crowding it out.
 */
const styles = StyleSheet.create({
  card: { gap: 14, marginTop: 8, padding: "$edgeSpacing", backgroundColor: "$whiteColor" },
  texts: { gap: 8 },
  header: { flexDirection: "row", alignItems: "center", gap: 8 },
  bold: { flexShrink: 1, fontSize: 14, lineHeight: 20, fontWeight: "bold" },
  dot: { width: 4, height: 4, borderRadius: 2, backgroundColor: "$steelColor" },
  rest: { flexGrow: 1 },
  arrow: { width: 14, height: 14 },
  count: { fontSize: 13, color: "$steelColor" },
  status: { flexDirection: "row", alignItems: "center", gap: 8 },
  auto: { width: 20, height: 20 },
  reorder: { backgroundColor: "$accentColor" },
  reorderText: { fontSize: 14, color: "$whiteColor" },
});
