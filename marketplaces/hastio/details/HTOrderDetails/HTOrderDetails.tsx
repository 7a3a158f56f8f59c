/*
 * Shows one order: its status card, its lines in three groups, the price breakdown, the delivery
 * address and the way it was paid. The exported screen only gives `Details` the owner's id as a
 * key, so that a change of owner mounts it anew and no state of the former owner stays behind.
 * `Details` gets the order from `useHTOrder` and hands it to `renderOrder`, which has `sort`
 * divide the lines. Ordering again and fetching the invoice both take time, and a `Veil` lies over
 * the screen while either runs.
 */
import { useState } from "react";
import { ScrollView, View } from "react-native";
import { OfCustomer } from "../../../../src/account/OfCustomer";
import { useOwner } from "../../../../src/account/useOwner";
import { I18n } from "../../../../src/i18n/I18n";
import { ScreenView } from "../../../../src/kit/ScreenView";
import type { ScreenComponent, ScreenProps } from "../../../../src/navigation/screens";
import { StyleSheet } from "../../../../src/theme/StyleSheet";
import { present } from "../../../../src/utils/present";
import { HTAccountHeader } from "../../account/HTAccountHeader";
import { HTBasketList } from "../../basket/HTBasketList";
import { HTPriceBreakdown } from "../../basket/HTPriceBreakdown";
import type { HTProductData } from "../../catalog/HTProductData";
import { HTOrderProductStatusCode, OrderStatus } from "../../codes";
import { HTComponentDivider } from "../../kit/HTComponentDivider";
import { HTLoader } from "../../kit/HTLoader";
import { Veil } from "../../kit/Veil";
import { htNavigation } from "../../navigation/htNavigation";
import type { HTOrderData } from "../../orders/HTOrderData";
import { HTOrderHistoryCardFooter, HTOrderHistoryCardHeader } from "../../orders/HTOrderHistoryCard";
import { HTReviewChangesWidgetWithTimer } from "../../orders/HTReviewChangesWidgetWithTimer";
import { NoOrder } from "../../orders/NoOrder";
import { openReOrder } from "../../orders/openReOrder";
import { HTColors, HTSpacing } from "../../theme/tokens";
import { useHTOrder } from "../../tracking/useHTOrder";
import { HTDeliveryAddress, HTPaymentMethodViewOnly } from "../OrderFact";
import { ReplacedProducts } from "../ReplacedProducts";
import { useHTInvoiceToken } from "../useHTInvoiceToken";

export interface HTOrderDetailsProps extends ScreenProps {
  /**
   * Left out, it becomes an empty string in `Details`, so that the code below deals with a string
   * throughout.
   */
  orderNr?: string;
}

/** What comes as it was ordered, what comes instead of something, and what doesn't come. */
function sort({ products }: HTOrderData) {
  // The groups are all cut from this one array, and each line ends up in exactly one of them.
  const all = present(products);
  // The product code decides, not the mere presence of `replacedWith`: a replacement without a
  // code leaves the line among those that come as ordered.
  const replaced = all.filter(({ replacedWith }) => replacedWith?.productCode);
  // `includes` compares by identity. This works because both arrays hold the same objects; if the
  // lines were copied in between, a replaced one would show up twice.
  const asOrdered = all.filter((product) => !replaced.includes(product));
  // Asked only of lines that were not replaced, so a replacement outweighs a cancellation. Take A
  // canceled, B canceled but replaced by C, and D with no status: `replaced` is B, `cancelled` is
  // A and `others` is D.
  const isCancelled = ({ statusCode }: HTProductData) => statusCode === HTOrderProductStatusCode.CANCELED;
  return {
    replaced,
    cancelled: asOrdered.filter(isCancelled),
    others: asOrdered.filter((product) => !isCancelled(product)),
  };
}

/** All about one order, also long after it has come. */
export const HTOrderDetails: ScreenComponent = (props: HTOrderDetailsProps) => (
  <Details key={useOwner()?.id} {...props} />
);

function Details({ navigator, orderNr = "" }: HTOrderDetailsProps) {
  // The order and its tracking details are separate values. The address row below is drawn from
  // the latter, which may still be undefined when the order is there.
  const { orderDetails, trackOrderDetails, isLoadingOrderDetails, reOrder } = useHTOrder(
    orderNr,
    true,
    navigator,
  );
  const invoice = useHTInvoiceToken(navigator);
  const [isReordering, setReordering] = useState(false);
  const orderAgain = async () => {
    // Set before the wait, so that the veil is up while `openReOrder` is under way.
    setReordering(true);
    await openReOrder(navigator, orderNr, reOrder);
    setReordering(false);
  };

  // Takes the order as a parameter, so nothing in here has to ask whether there is one. Two
  // different codes steer it: the review of changes appears by `orderStatusCode`, the invoice is
  // offered by `customerStatusCode`. A group without lines is left out together with its title.
  const renderOrder = (order: HTOrderData) => {
    const { replaced, cancelled, others } = sort(order);
    // Spread into each of the three groups. `ReplacedProducts` picks only the navigator and the
    // currency from it and sets `hideActions` on its items itself.
    const shared = { navigator, currencyCode: order.currencyCode, hideActions: true };
    return (
      <ScrollView style={styles.content} contentContainerStyle={styles.end}>
        {order.orderStatusCode === OrderStatus.PENDING_CX_APPROVAL ? (
          <HTReviewChangesWidgetWithTimer
            changesNr={order.adjustmentRequests?.length ?? 0}
            adjustments={order.adjustmentRequests}
            navigator={navigator}
            orderNumber={order.orderNr}
          />
        ) : null}
        <View style={styles.card}>
          <HTOrderHistoryCardHeader order={order} navigator={navigator} fromOrderDetails />
          <HTOrderHistoryCardFooter
            order={order}
            onPressTrackOrder={() => htNavigation(navigator).goToOrderTracking(order.orderNr)}
            onPressReOrder={() => void orderAgain()}
          />
        </View>
        <HTComponentDivider />
        {others.length > 0 ? (
          <HTBasketList {...shared} products={others} headerTitle={I18n.t("ht_order_details_items")} />
        ) : null}
        {replaced.length > 0 ? <ReplacedProducts {...shared} products={replaced} /> : null}
        {cancelled.length > 0 ? (
          <HTBasketList
            {...shared}
            products={cancelled}
            headerTitle={I18n.t("ht_order_details_cancelld")}
            hideCount
          />
        ) : null}
        <HTPriceBreakdown
          basket={order}
          navigator={navigator}
          viewInvoice={order.customerStatusCode === "delivered"}
          onViewInvoice={() => void invoice.goToInvoice(order.orderNr)}
          noZarnOneBanner
        />
        <HTDeliveryAddress trackOrderDetails={trackOrderDetails} />
        <HTPaymentMethodViewOnly order={order} />
      </ScrollView>
    );
  };
  // The order is asked for before the loading flag, so one that is already there stays in view
  // while it is loaded again. The loader shows only when there is nothing yet, and `NoOrder` when
  // loading has ended without a result. The header shows `orderRef`, while the actions go by
  // `orderNr`.
  return (
    <ScreenView offsetHeader="statusbar" style={styles.screen}>
      <HTAccountHeader
        navigator={navigator}
        title={I18n.t("ht_order_details_title")}
        orderNr={orderDetails?.orderRef}
        chatSupport
      />
      <OfCustomer navigator={navigator}>
        {orderDetails ? (
          renderOrder(orderDetails)
        ) : isLoadingOrderDetails ? (
          <HTLoader />
        ) : (
          <NoOrder orderNr={orderNr} navigator={navigator} />
        )}
      </OfCustomer>
      {isReordering || invoice.isLoading ? <Veil /> : null}
    </ScreenView>
  );
}

/**
 * The padding in `end` is a formula that the app's own `StyleSheet` works out; React Native's
 * would not understand it.
 */
const styles = StyleSheet.create({
  screen: { backgroundColor: HTColors.white },
  content: { flex: 1 },
  end: { paddingBottom: "$safeAreaBottomSpacing + 16" },
  card: { gap: HTSpacing.level6, paddingVertical: HTSpacing.level8 },
});
