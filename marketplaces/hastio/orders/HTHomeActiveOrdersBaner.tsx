/*
 * Shows the active orders as slides to swipe through sideways, or nothing when there are none.
 * Each slide names the store and the status, and below them has either the progress bars or a note
 * that changes wait for an answer. The order's own status code decides which of the two it is and
 * where a press leads, while the customer's status code feeds the status text and the bars.
 */
import { memo } from "react";
import { ScrollView, View } from "react-native";
import { I18n } from "../../../src/i18n/I18n";
import { Text } from "../../../src/kit/Text";
import { Touchable } from "../../../src/kit/Touchable";
import type { ScreenNavigator } from "../../../src/navigation/ScreenNavigator";
import { StyleSheet } from "../../../src/theme/StyleSheet";
import { present } from "../../../src/utils/present";
import { OrderStatus } from "../codes";
import { HTImage } from "../kit/HTImage";
import { htNavigation } from "../navigation/htNavigation";
import { HTColors, HTFontSizes, HTSpacing } from "../theme/tokens";
import { getOrderStatusTagText } from "../utils/orderStatus";
import { HTBannerProgressBar } from "./HTBannerProgressBar";
import type { HTOrderData } from "./HTOrderData";
import { HTReviewChangesWidget } from "./HTReviewChangesWidget";

interface HTHomeActiveOrdersBanerProps {
  activeOrders: readonly HTOrderData[];
  navigator: ScreenNavigator;
}

interface SlideProps {
  order: HTOrderData;
  navigator: ScreenNavigator;
}

const Slide = ({ order, navigator }: SlideProps) => {
  const { orderNr, orderStatusCode, customerStatusCode, storeInfo } = order;
  // Counts the entries, not their quantities: two of milk and one bread make 2. At 0 the text is
  // left out.
  const count = present(order.products).length;
  // Settles both the lower half of the slide and the target of a press, so the two agree. The note
  // is told of at least 1 change, because the status alone says that one waits: without
  // adjustmentRequests, the larger of 1 and 0 is still 1.
  const isChanged = orderStatusCode === OrderStatus.PENDING_CX_APPROVAL;
  // Two statuses ask the customer for something and have their own screens; whatever else the code
  // is, even none, leads to tracking.
  const open = () => {
    const { goToOrderReview, goToPaymentReview, goToOrderTracking } = htNavigation(navigator);
    if (isChanged) goToOrderReview(orderNr);
    else if (orderStatusCode === OrderStatus.PENDING_PAYMENT_UPDATE) goToPaymentReview(orderNr);
    else goToOrderTracking(orderNr);
  };
  return (
    <Touchable accessibilityLabel={undefined} onPress={open} style={styles.slide}>
      <View style={styles.header}>
        <HTImage source={storeInfo?.image} style={styles.logo} />
        <Text numberOfLines={1} style={styles.name}>
          {storeInfo?.name}
        </Text>
        {count > 0 ? <Text style={styles.count}>{I18n.t("ht_order_items", { count })}</Text> : null}
        <Text style={styles.status}>{getOrderStatusTagText(customerStatusCode)}</Text>
      </View>
      <View style={styles.progress}>
        {isChanged ? (
          <HTReviewChangesWidget changesNr={Math.max(1, present(order.adjustmentRequests).length)} />
        ) : (
          <HTBannerProgressBar status={customerStatusCode} width={0.18} />
        )}
      </View>
    </Touchable>
  );
};

/** The orders that are on their way, one beside the other. */
export const HTHomeActiveOrdersBaner = memo(function HTHomeActiveOrdersBaner(
  props: HTHomeActiveOrdersBanerProps,
) {
  // memo compares the props shallowly, so a change shows only when activeOrders is a new array.
  // One altered in place would not be drawn again.
  const { activeOrders, navigator } = props;
  const orders = present(activeOrders);
  // The key is the number of the first order. When another order takes that place, React mounts a
  // new ScrollView, which starts at its beginning; a change further along keeps the key and so the
  // place the customer has scrolled to.
  return orders.length > 0 ? (
    <ScrollView
      // A new order comes first, and is shown.
      key={orders[0]?.orderNr}
      horizontal
      pagingEnabled
      showsHorizontalScrollIndicator={false}
      style={styles.slides}
    >
      {orders.map((order) => (
        <Slide key={order.orderNr} order={order} navigator={navigator} />
      ))}
    </ScrollView>
  ) : null;
});

/**
 * A slide is as wide as the screen because pagingEnabled stops at multiples of the scroll view's
 * own width. With narrower slides the stops would drift away from their edges.
 */
const styles = StyleSheet.create({
  slides: { flexGrow: 0, flexShrink: 0 },
  slide: {
    width: "$screenWidth",
    paddingBottom: HTSpacing.level3,
    borderTopWidth: 1,
    borderTopColor: HTColors.shadow,
    backgroundColor: HTColors.pageBackground,
  },
  header: {
    flexDirection: "row",
    alignItems: "center",
    gap: HTSpacing.level4,
    paddingHorizontal: HTSpacing.level8,
    paddingTop: HTSpacing.level5,
  },
  /** The same for orders that wait for an answer, so that all stand in one line. */
  progress: { justifyContent: "center", minHeight: 36 },
  logo: { width: 20, height: 20, borderRadius: 4 },
  name: {
    flexShrink: 1,
    maxWidth: "0.6 * $screenWidth",
    fontSize: HTFontSizes.level7,
    fontWeight: "bold",
    color: HTColors.fontPrimary,
  },
  count: { flexShrink: 0, fontSize: HTFontSizes.level6, color: HTColors.fontSecondary },
  status: {
    marginStart: "auto",
    fontSize: HTFontSizes.level6,
    fontWeight: "bold",
    color: HTColors.fontPrimary,
  },
});
