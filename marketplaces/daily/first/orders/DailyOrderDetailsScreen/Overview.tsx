/*
 * Lays out the first tab of an order: its items by status, then payment, costs and delivery
 * address. The item part opens other screens for review, help, cancelling and shipments, handing
 * them the order or its number. Nothing is stored here; a cancellation reports back through the
 * callback received from the parent, which reloads the order and so redraws this tab.
 */
import { ScrollView, View } from "react-native";
import { ShippingAddress } from "../../../../../src/address/ShippingAddress";
import { OrderSummary } from "../../../../../src/checkout/OrderSummary";
import { ShippingFlags } from "../../../../../src/checkout/ShippingFlags";
import { ShippingPreferencesFlags } from "../../../../../src/checkout/ShippingPreferencesFlags";
import { I18n } from "../../../../../src/i18n/I18n";
import { Button } from "../../../../../src/kit/Button";
import { Image } from "../../../../../src/kit/Image";
import { Text } from "../../../../../src/kit/Text";
import type { ScreenNavigator } from "../../../../../src/navigation/ScreenNavigator";
import { PaymentMethodPreview } from "../../../../../src/payment/PaymentMethodPreview";
import { OrderStatusValues } from "../../../../../src/store/statuses";
import { StyleSheet } from "../../../../../src/theme/StyleSheet";
import { ThemeManager } from "../../../../../src/theme/ThemeManager";
import { amountOf } from "../../../../../src/utils/amountOf";
import { leftToRight } from "../../../../../src/utils/leftToRight";
import { present } from "../../../../../src/utils/present";
import { DailyOrderStatusPill } from "../../../DailyOrderStatusPill";
import type { DailyOrderDetailsData } from "../DailyOrderData";
import { DailyReorderButton } from "../DailyReorderButton";
import { openCart } from "../openCart";
import { StatusGroup } from "./StatusGroup";

interface Props {
  order: DailyOrderDetailsData;
  orderNumber: string;
  navigator: ScreenNavigator;
  /**
   * Not called here: it is passed on to the cancel screen, which reports through it. The type is
   * unknown because the value crosses a screen boundary, and the receiver tests it for truth
   * alone.
   */
  onCancelItems: (isChanged: unknown) => void;
}

/** What was ordered and how it stands, what it cost, and where it goes. */
export function Overview(props: Props) {
  const { order } = props;
  const { paymentMethodCode, cardType, cardMask, invoice, shippingAddress } = order;
  // Items carries the order number, the reorder button and the help button as well as the groups,
  // so all of these disappear when tabOverview yields no groups. The credit flag depends on the
  // amount differing from zero, so a credit sent as a negative discount counts too.
  return (
    <ScrollView contentContainerStyle={styles.content}>
      {present(order.tabOverview).length > 0 ? <Items {...props} /> : null}
      <PaymentMethodPreview
        paymentMethodCode={paymentMethodCode}
        cardType={cardType}
        cardMask={cardMask}
        isZarnCredit={amountOf(invoice?.discountCredit) !== 0}
      />
      <OrderSummary invoice={invoice} style={styles.section} />
      <View style={styles.section}>
        <ShippingAddress title={I18n.t("shipping_address")} shippingAddress={shippingAddress} />
        <ShippingFlags shippingFlags={order.shippingFlags} />
        <ShippingPreferencesFlags preferences={order.shippingPreferences} />
      </View>
    </ScrollView>
  );
}

/**
 * Draws the order's header and actions once, then a StatusGroup for each group. The groups know
 * nothing of navigation: the callbacks that open the cancel and shipment screens are made here.
 */
function Items({ order, orderNumber, navigator, onCancelItems }: Props) {
  const { orderStatus = "", orderStatusDisplay, paymentMethodCode, skuEnricher } = order;
  // The dividers below look at groups[index - 1], so they must index this filtered list. In the
  // raw one a null entry could stand between two groups that are drawn next to each other.
  const groups = present(order.tabOverview);
  const { PROCESSING, DELIVERED, PARTIALLY_DELIVERED, CANCELLED } = OrderStatusValues;
  const review = () =>
    void navigator.showModal({ screen: "zarn.OrderReviewableItemsScreen", passProps: { orderNumber } });
  // The payment method goes along because the help screen hands it on to the complaint or return
  // step that follows.
  const getHelp = () =>
    void navigator.showModal({
      screen: "zarn.DailyOrderReturnComplainScreen",
      passProps: { orderNumber, paymentMethodCode },
    });
  // A group gets a line above it when the group before it is PROCESSING, or when it is CANCELLED
  // and not alone. For PROCESSING, SHIPPED, CANCELLED the first gets none, as groups[-1] is
  // undefined; the second gets one for its neighbour, the third for its own status. Keys join
  // status and index, so two groups of the same status stay apart. Help depends on the status of
  // the whole order, not on that of a group.
  return (
    <View style={styles.section}>
      <View style={styles.row}>
        <View style={styles.names}>
          <Text allowFontScaling selectable accessibilityRole="header" style={styles.number}>
            {leftToRight(orderNumber)}
          </Text>
          <Text allowFontScaling style={styles.date}>
            {[order.orderDateDisplay, order.orderTimeDisplay].filter(Boolean).join(" • ")}
          </Text>
        </View>
        {orderStatus ? <DailyOrderStatusPill value={orderStatusDisplay} statusCode={orderStatus} /> : null}
      </View>
      <View style={styles.row}>
        <DailyReorderButton
          orderNumber={orderNumber}
          icon={ThemeManager.icons.dailyReorderWhite}
          loaderColor="white"
          onSuccess={openCart}
          style={[styles.button, styles.reorder]}
          textStyle={styles.reorderText}
        />
        {order.isReviewable ? (
          <Button
            title={I18n.t("daily_rate")}
            onPress={review}
            renderBefore={() => <Image source={ThemeManager.icons.dailyReviewGreen()} style={styles.icon} />}
            style={[styles.button, styles.rate]}
            textStyle={styles.rateText}
          />
        ) : null}
      </View>
      {groups.map((group, index) => (
        <StatusGroup
          key={`${group.status} ${index}`}
          group={group}
          skuEnricher={skuEnricher ?? {}}
          hasLineAbove={
            groups[index - 1]?.status === PROCESSING || (group.status === CANCELLED && groups.length > 1)
          }
          onCancel={() =>
            void navigator.showModal({
              screen: "zarn.DailyOrderCancelItemsScreen",
              passProps: { orderNumber, onCancelItems },
            })
          }
          onViewShipments={() =>
            void navigator.push({ screen: "zarn.DailyOrderShipmentsScreen", passProps: { order } })
          }
        />
      ))}
      {orderStatus === DELIVERED || orderStatus === PARTIALLY_DELIVERED ? (
        <Button
          title={I18n.t("daily_need_help_with_order")}
          onPress={getHelp}
          style={styles.help}
          textStyle={styles.helpText}
        />
      ) : null}
    </View>
  );
}

/**
 * The grey content background shows through the gap of 8 between the white sections and so
 * separates them. Both buttons have flex 1: they share the row evenly, and the reorder button
 * takes its full width when the order can't be reviewed.
 */
const styles = StyleSheet.create({
  content: { gap: 8, paddingBottom: "$safeAreaBottomSpacing + 24", backgroundColor: "$lightGrayColor" },
  section: { gap: 14, padding: "$edgeSpacing", backgroundColor: "$whiteColor" },
  row: { flexDirection: "row", alignItems: "center", gap: 10 },
  names: { flex: 1, gap: 2 },
  number: { fontSize: 17, fontWeight: "bold" },
  date: { fontSize: 12, color: "$steelColor" },
  button: {
    flex: 1,
    flexDirection: "row",
    alignItems: "center",
    justifyContent: "center",
    gap: 6,
    minHeight: 44,
    borderRadius: 8,
  },
  reorder: { backgroundColor: "$accentColor" },
  reorderText: { color: "$whiteColor" },
  rate: { borderWidth: 1, borderColor: "$accentColor" },
  rateText: { fontSize: 14, fontWeight: "bold", color: "$accentColor" },
  icon: { width: 18, height: 18 },
  help: { minHeight: 44, alignItems: "center", justifyContent: "center" },
  helpText: { fontSize: 14, textDecorationLine: "underline", color: "$accentColor" },
});
