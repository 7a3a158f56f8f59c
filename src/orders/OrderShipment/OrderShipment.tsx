/*
 * Renders one parcel from top to bottom: heading, progress, warnings, pickup code, items and
 * buttons. It keeps no state, so what shows follows from the shipment passed in, and a change
 * appears once the parent passes a new one. Results return to the parent by two routes: the cancel
 * screen reports through the success and failure callbacks, and the server-supplied action buttons
 * through onUpdate. Tracking only opens another screen.
 */
import { type StyleProp, View, type ViewStyle } from "react-native";
import { I18n } from "../../i18n/I18n";
import { Button } from "../../kit/Button";
import { HtmlView } from "../../kit/HtmlView";
import { Text } from "../../kit/Text";
import type { ScreenNavigator } from "../../navigation/ScreenNavigator";
import { OrderStatusValues } from "../../store/statuses";
import { StyleSheet } from "../../theme/StyleSheet";
import { ThemeManager } from "../../theme/ThemeManager";
import { present } from "../../utils/present";
import { getOrderItemStatusColor } from "../getOrderItemStatusColor";
import { OrderButtons } from "../OrderButtons";
import type { OrderDetailsData, OrderShipmentData } from "../OrderData";
import { OrderItem } from "../OrderItem";
import { OrderStatus } from "../OrderStatus";
import { type OrderContext, pressOrderAction } from "../orderActions";

interface Props {
  /**
   * Most parts are optional: a missing message, code, item list or action list simply leaves its
   * section out.
   */
  shipment: OrderShipmentData;
  /** Its place in the order, from 1. */
  number: number;
  orderNumber: string;
  navigator: ScreenNavigator;
  style?: StyleProp<ViewStyle>;
  /**
   * Handed to the cancel screen as onSuccess. The order may be absent, so the parent can't count
   * on getting fresh data with it.
   */
  onCancelShipmentSuccess: (order?: OrderDetailsData) => void;
  onCancelShipmentFailure: () => void;
  /** One of its buttons changed the order, or couldn't. */
  onUpdate: OrderContext["onUpdate"];
}

/** One parcel of an order: where it is, what is in it, and what can be done about it. */
export function OrderShipment(props: Props) {
  const { shipment, number, orderNumber, navigator, style, onUpdate } = props;
  const { shipmentNr, status, statusDisplay, deliveryMessage, warningMessage, pickupCode } = shipment;
  // What a pressed action button needs to know, as the button itself carries only its own data. It
  // is rebuilt on each render, so an action uses the current shipment number and callback.
  const context: OrderContext = {
    navigator,
    source: "tracking",
    orderNumber,
    shipmentNumber: shipmentNr,
    onUpdate,
  };
  // Opens the cancel screen and sends no request from here. The whole shipment is passed along,
  // not just its number.
  const cancel = () =>
    void navigator.showOverlay({
      screen: "zarn.CancelShipmentScreen",
      passProps: {
        shipment,
        orderNumber,
        onSuccess: props.onCancelShipmentSuccess,
        onFailure: props.onCancelShipmentFailure,
      },
    });
  // The empty string only satisfies the type: the button isn't rendered without a shipment number.
  // The parcel's place in the order goes along too.
  const trackParcel = () =>
    void navigator.push({
      screen: "zarn.ShipmentTrackingScreen",
      passProps: { shipmentNr: shipmentNr ?? "", number },
    });
  // A cancelled parcel loses the coloured status in its header, because OrderStatus prints the
  // cancelled line below, and it loses the tracking button.
  const isCancelled = status === OrderStatusValues.CANCELLED;
  // Once cancellation has been requested the button gives way to a notice, even if the shipment is
  // still marked cancellable. The status isn't looked at here, so isCancellable has to be right
  // for it.
  const canCancel = shipment.isCancellable && !shipment.isCancellationRequested;
  // The date renderer is undefined when there is no delivery message, since OrderStatus adds a
  // spaced line for any function it gets. The pickup code needs both a value and the
  // out-for-delivery status. Item keys join the product code with the index, so two lines of the
  // same product stay distinct.
  return (
    <View style={style}>
      <View style={styles.header}>
        <View style={styles.titles}>
          <Text accessibilityRole="header" style={styles.title}>
            {I18n.t("order_shipment", { number })}
          </Text>
          <Text selectable style={styles.note}>
            {shipmentNr}
          </Text>
        </View>
        {isCancelled ? null : (
          <Text style={[styles.status, { color: getOrderItemStatusColor(status) }]}>{statusDisplay}</Text>
        )}
      </View>
      <OrderStatus
        status={status}
        renderDate={
          deliveryMessage
            ? () => <HtmlView value={deliveryMessage} stylesheet={{ p: styles.date }} />
            : undefined
        }
      />
      {warningMessage ? <Text style={styles.warning}>{warningMessage}</Text> : null}
      {shipment.isCancellationRequested ? (
        <Text style={styles.warning}>{I18n.t("shipment_cancellation_requested")}</Text>
      ) : null}
      {pickupCode && status === OrderStatusValues.OUT_FOR_DELIVERY ? (
        <View style={styles.code}>
          <Text>{I18n.t("pickup_code")}</Text>
          <Text selectable style={styles.codeText}>
            {pickupCode}
          </Text>
        </View>
      ) : null}
      {present(shipment.items).map((item, index) => (
        <OrderItem
          key={`${item.skuConfig} ${index}`}
          item={item}
          navigator={navigator}
          showReturnability
          showDeliveryTime={false}
          style={styles.item}
        />
      ))}
      <OrderButtons
        buttons={present(shipment.actions)}
        onPress={(button) => pressOrderAction(context, button)}
      />
      {isCancelled || !shipmentNr ? null : (
        <Button
          title={I18n.t("track_parcel")}
          onPress={trackParcel}
          style={styles.cancel}
          textStyle={styles.track}
        />
      )}
      {canCancel ? (
        <Button
          title={I18n.t("cancel_shipment_button")}
          onPress={cancel}
          style={styles.cancel}
          textStyle={styles.link}
        />
      ) : null}
    </View>
  );
}

/**
 * The warning hides its overflow because iOS otherwise paints a text's background past its rounded
 * corners. Items drop their own side padding to line up with the header. The "cancel" style places
 * both the tracking and the cancel button, so a change to it moves both; their colours come from
 * "track" and "link".
 */
const styles = StyleSheet.create({
  header: { flexDirection: "row", alignItems: "center", gap: 12, marginBottom: 12 },
  titles: { flex: 1, gap: 2 },
  title: { fontSize: 17, ...ThemeManager.styles.semiboldTextStyle() },
  note: { fontSize: 12, color: "$grayColor" },
  status: { fontSize: 13, ...ThemeManager.styles.semiboldTextStyle() },
  date: { fontSize: 12, fontWeight: "bold" },
  warning: {
    marginTop: 12,
    padding: 12,
    borderRadius: 8,
    overflow: "hidden",
    fontSize: 13,
    backgroundColor: "$zarnSystemOrangeTint",
  },
  code: {
    flexDirection: "row",
    alignItems: "center",
    justifyContent: "space-between",
    marginTop: 12,
    padding: 12,
    borderRadius: 8,
    backgroundColor: "$lightGrayColor",
  },
  codeText: { fontSize: 19, letterSpacing: 3, fontWeight: "bold" },
  item: { paddingHorizontal: 0 },
  track: { color: "$accentColor", ...ThemeManager.styles.semiboldTextStyle() },
  cancel: { marginTop: 8, alignSelf: "flex-start" },
  link: { color: "$fadedRedColor", ...ThemeManager.styles.semiboldTextStyle() },
});
