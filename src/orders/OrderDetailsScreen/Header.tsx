/*
 * Shows the top of an order's details: number and date, invoice, address, flags, gift message,
 * phone, reviews, cancellation and requests for help. Which parts appear depends on the flags and
 * data in the order. Actions open modals that get a callback, and most of those lead to loadOrder,
 * so the screen shows what the server has afterwards and not a guess made here.
 */
import { View } from "react-native";
import { ShippingAddress } from "../../address/ShippingAddress";
import { AnalyticsZAT } from "../../analytics/AnalyticsZAT";
import { ShippingFlags } from "../../checkout/ShippingFlags";
import { ShippingPreferencesFlags } from "../../checkout/ShippingPreferencesFlags";
import { ShippingPreferencesUtil } from "../../checkout/ShippingPreferencesUtil";
import { SupportTicketDetails } from "../../help/SupportTicketDetails";
import { formatDate } from "../../i18n/formatDate";
import { I18n } from "../../i18n/I18n";
import { Button } from "../../kit/Button";
import { Text } from "../../kit/Text";
import { Marketplace } from "../../marketplace/Marketplace";
import { ThemeManager } from "../../theme/ThemeManager";
import { hasMembers } from "../../utils/hasMembers";
import { leftToRight } from "../../utils/leftToRight";
import { GiftMessageRow } from "../GiftMessageRow";
import { OrderPhoneVerification } from "../OrderPhoneVerification";
import { openInvoice } from "../openInvoice";
import type { OrderDetailsProps } from "./OrderDetailsScreen";
import { ReviewRows } from "./ReviewRows";
import { styles } from "./styles";

/** Which order it is, where it goes, and what can be asked or changed about all of it. */
export function Header(props: OrderDetailsProps) {
  const { order, navigator, orderNumber, loadOrder, notify } = props;
  // The number the screen was opened with stands in when the order's own is undefined, so the
  // heading, invoice, phone check and help requests have one to work with.
  const {
    orderNr = orderNumber,
    cancellationMessage,
    shippingAddress,
    giftMessage,
    supportTicketing,
  } = order;

  // Opens the address choice with the present address selected. Once it was updated there, the
  // order is loaded again, since address, flags and options may all differ.
  const changeAddress = () => {
    AnalyticsZAT.track("od_change_address_cta", { oid: orderNumber });
    void navigator.showModal({
      screen: "zarn.OrderUpdateAddressScreen",
      passProps: {
        preSelectedAddressId: shippingAddress?.id,
        orderNumber,
        displayDelayNote: true,
        changeableAddressesOnly: order.isAddressChangeable,
        onUpdateAddress: loadOrder,
      },
    });
  };
  // Cancelling goes through its own modal, and nothing changes on this screen until that reports
  // back.
  const cancelItems = () =>
    void navigator.showModal({
      screen: "zarn.OrderCancelItemsScreen",
      passProps: {
        orderNumber,
        // The success is told at once, without waiting for the reload that brings the remaining
        // items.
        onCancelItems: () => {
          notify(I18n.t("cancellation_success_text"));
          loadOrder();
        },
      },
    });
  // Flattened once, then filtered below to those that can't be changed. The changeable ones are
  // left to DeliveryOptions, so a wish doesn't appear both as a flag and as a switch.
  const preferences = ShippingPreferencesUtil.flattenPreferences(order.shippingPreferences);
  // Both must hold: the marketplace and the order's own flag. Otherwise ShippingAddress gets no
  // onEditAddress, and no button for a change is offered.
  const canChangeAddress = Marketplace.isZarn() && order.isAddressChangeable;
  // The address is passed as a copy without its phone, because the number has its own block
  // further down with its verification; the order itself isn't altered. A missing address stays
  // undefined. The label above it speaks of the gift's recipient as soon as there is a gift
  // message.
  return (
    <View style={styles.header}>
      <View style={styles.heading}>
        <Text accessibilityRole="header" style={styles.title}>
          {I18n.t("order_id")} -{" "}
          <Text selectable style={styles.title}>
            {leftToRight(orderNr)}
          </Text>
        </Text>
        {cancellationMessage ? <Text style={styles.cancellation}>{cancellationMessage}</Text> : null}
        <Text style={styles.note}>
          {I18n.t("placed_on")} {formatDate(order.createdAt, "MMM D, YYYY, hh:mm A")}
        </Text>
        {order.hasInvoices ? (
          <Button
            title={I18n.t("order_details_invoice")}
            onPress={() => openInvoice(navigator, orderNr)}
            style={styles.linkPlace}
            textStyle={styles.link}
          />
        ) : null}
      </View>
      <ShippingAddress
        hideBorder
        title={I18n.t(giftMessage ? "gift_recipient_address" : "shipping_address")}
        titleStyle={styles.label}
        shippingAddress={shippingAddress && { ...shippingAddress, phone: undefined }}
        onEditAddress={canChangeAddress ? changeAddress : undefined}
      />
      <ShippingFlags shippingFlags={order.shippingFlags} style={styles.flags} />
      <ShippingPreferencesFlags
        preferences={preferences.filter(({ isChangeable }) => !isChangeable)}
        style={styles.flags}
      />
      {giftMessage ? (
        <GiftMessageRow message={giftMessage} icon={ThemeManager.icons.giftYellow} navigator={navigator} />
      ) : null}
      {shippingAddress?.phone ? (
        <View>
          <Text accessibilityRole="header" style={styles.label}>
            {I18n.t("phone_number")}
          </Text>
          <OrderPhoneVerification
            hideTitle
            showIcon={false}
            orderNumber={orderNr}
            isPhoneVerified={shippingAddress.isPhoneVerified}
            phone={shippingAddress.phone}
            navigator={navigator}
            onVerify={loadOrder}
          />
        </View>
      ) : null}
      {order.isReviewable ? <ReviewRows {...props} /> : null}
      {order.isCancellable ? (
        <Button
          title={I18n.t("cancel_order_items")}
          onPress={cancelItems}
          style={styles.button}
          textStyle={styles.buttonText}
        />
      ) : null}
      {hasMembers(supportTicketing) ? (
        <View style={styles.support}>
          <SupportTicketDetails
            supportTicketing={supportTicketing}
            refCode={orderNr}
            navigator={navigator}
            onCreateTicket={loadOrder}
          />
        </View>
      ) : null}
    </View>
  );
}
