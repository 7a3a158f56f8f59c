/*
 * Shows a placed order with its payment status, delivery, items and sums, and offers the way back
 * to the shop. The order comes in as orderData and passes through useOrderPayment, which replaces
 * it with newer answers while the payment is open, so whatever is drawn must be read from order
 * and not from orderData. The delivery address is the exception: it comes from the store. On
 * opening, the screen also triggers the store rating and loads the cart anew.
 */
import { useEffect } from "react";
import { ScrollView, View } from "react-native";
import { AddressLabel } from "../../../../src/address/AddressLabel";
import { getWeekDay } from "../../../../src/device/getWeekDay";
import { StoreRating } from "../../../../src/device/StoreRating";
import { I18n } from "../../../../src/i18n/I18n";
import { Text } from "../../../../src/kit/Text";
import type { ScreenComponent, ScreenProps } from "../../../../src/navigation/screens";
import { useWayHome } from "../../../../src/ordering/useWayHome";
import { PaymentMethodLine } from "../../../../src/payment/PaymentMethodPreview";
import { useAppDispatch, useAppSelector } from "../../../../src/store/AppHooks";
import { GroceryPlaceOrderStatus } from "../../../../src/store/statuses";
import { StyleSheet } from "../../../../src/theme/StyleSheet";
import { amountOf } from "../../../../src/utils/amountOf";
import { contactText } from "../../../../src/utils/contactText";
import { leftToRight } from "../../../../src/utils/leftToRight";
import { present } from "../../../../src/utils/present";
import { GroceryCartActions } from "../../GroceryCartActions";
import { GroceryButton, ScreenFooter } from "../../ScreenFooter";
import type { GroceryOrderData } from "../GroceryCheckoutData";
import { GroceryOrderSummary } from "../GroceryOrderSummary";
import { ItemStrip } from "../ItemStrip";
import { paidBy } from "../paidBy";
import { Section } from "../Section";
import { useOrderPayment } from "./useOrderPayment";

/**
 * The order as it was known when the screen opened; later answers are kept in useOrderPayment and
 * do not change this prop.
 */
export interface GroceryOrderConfirmationScreenProps extends ScreenProps {
  orderData: GroceryOrderData;
}

/**
 * These two outcomes turn the badge red. Other codes, the open ones among them, keep its ordinary
 * colours.
 */
const { CANCELLED, FAILED } = GroceryPlaceOrderStatus;

/** The order is placed: all of it, and how its payment goes. */
export const GroceryOrderConfirmationScreen: ScreenComponent = ({
  navigator,
  orderData,
}: GroceryOrderConfirmationScreenProps) => {
  const order = useOrderPayment(orderData);
  const dispatch = useAppDispatch();

  // Used by the button below, and it takes care of the back press too: that is reported as handled
  // instead of popping to the checkout.
  const leave = useWayHome(navigator);
  // Depends on dispatch alone, which stays the same between renders. Each answer about the payment
  // renders the screen again, and without this list the rating and the cart request would be
  // repeated each time.
  useEffect(() => {
    void StoreRating.show();
    dispatch(GroceryCartActions.getCartData(true));
  }, [dispatch]);

  // Read anew on each render, so the badge's text and colour change together when an answer
  // arrives. The payment details may be missing, in which case code is undefined and the order
  // does not count as unpaid.
  const { paymentDetails, deliveryDate, cancellationNote } = order;
  const code = paymentDetails?.statusCodePayment;
  const isUnpaid = code === CANCELLED || code === FAILED;
  // The sections are flattened into one list, so the strip and the count cover the same items.
  const items = present(order.itemSections).flatMap((section) => present(section.items));
  // Counts pieces, not lines: quantities of "2" and "1" in two sections give 3. amountOf makes
  // each a number before it is added, as a string would be joined to the sum instead. A quantity
  // that is undefined adds 0.
  const count = items.reduce((sum, { qty = 0 }) => sum + amountOf(qty), 0);
  // The badge and the delivery day are left out when they have no text, while a missing slot gives
  // an empty line. The badge is a polite live region, so Android's screen reader can announce a
  // status that changes while the customer waits.
  return (
    <View style={styles.screen}>
      <ScrollView contentContainerStyle={styles.content}>
        <View style={styles.top}>
          <Text allowFontScaling accessibilityRole="header" style={styles.title}>
            {I18n.t("grocery_order_received")}
          </Text>
          {paymentDetails?.statusPayment ? (
            <Text accessibilityLiveRegion="polite" style={[styles.badge, isUnpaid && styles.unpaid]}>
              {paymentDetails.statusPayment}
            </Text>
          ) : null}
          {deliveryDate ? (
            <Text allowFontScaling style={styles.text}>
              {I18n.t("grocery_order_delivery_slot_title", { date: getWeekDay(deliveryDate) })}
            </Text>
          ) : null}
          <Text allowFontScaling style={styles.slot}>
            {leftToRight(order.deliverySlot?.name ?? "")}
          </Text>
          <Text allowFontScaling selectable style={styles.text}>
            {order.orderNr}
          </Text>
        </View>
        <Section title={I18n.t("grocery_items_ordered_count", { count })}>
          <ItemStrip items={items} />
        </Section>
        <DeliveryAddress />
        <Section title={I18n.t("grocery_order_paid_by")}>
          <PaymentMethodLine {...paidBy(paymentDetails ?? undefined)} />
        </Section>
        <Section title={I18n.t("grocery_checkout_order_summary")}>
          <GroceryOrderSummary orderSummary={order.orderSummary} />
        </Section>
        <Text allowFontScaling style={styles.note}>
          {cancellationNote}
        </Text>
      </ScrollView>
      <ScreenFooter>
        <GroceryButton title={I18n.t("grocery_order_continue_shopping")} onPress={() => leave()} />
      </ScreenFooter>
    </View>
  );
};
// The swipe back is turned off because it would lead into the checkout of an order that is already
// placed. Leaving goes through useWayHome instead, and the pop it causes is not animated.
GroceryOrderConfirmationScreen.options = () => ({
  popGesture: false,
  animations: { pop: { enabled: false } },
});

/** Where the order goes, in the customer's own words. */
function DeliveryAddress() {
  // Takes the first address marked as the shipping default. If there is none, the empty object
  // below leaves each field undefined, and the section shows its title alone.
  const address = useAppSelector((state) => state.address.addresses.find((one) => one.defaultShipping));
  const { label, streetAddress, area, phone } = address ?? {};
  // The area stands in when the street is missing or empty. Fields without a value come out as
  // undefined or "", and the filter drops them so that they leave no blank lines.
  const lines = [
    label && AddressLabel.getLabelTextFromIdOrText(label),
    streetAddress || area,
    phone && contactText(phone),
  ].filter(Boolean);
  return (
    <Section title={I18n.t("grocery_delivery_details")}>
      {lines.map((line) => (
        <Text key={line} allowFontScaling style={styles.text}>
          {line}
        </Text>
      ))}
    </Section>
  );
}

/**
 * In a list of styles the later one wins: unpaid replaces the two colours of badge and keeps its
 * padding, radius and font.
 */
const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: "$whiteColor" },
  content: { paddingTop: "$statusBarHeight" },
  top: {
    gap: 8,
    alignItems: "flex-start",
    padding: "$edgeSpacing",
    borderBottomWidth: 8,
    borderBottomColor: "$groceryWhiteLilacColor",
  },
  title: { fontSize: 22, lineHeight: 30, fontWeight: "bold" },
  badge: {
    paddingHorizontal: 10,
    paddingVertical: 5,
    overflow: "hidden",
    borderRadius: 6,
    fontSize: 13,
    fontWeight: "bold",
    color: "$accentColor",
    backgroundColor: "$groceryLightAccent",
  },
  unpaid: { color: "$groceryRed", backgroundColor: "$zarnSystemRedTint" },
  text: { fontSize: 14, lineHeight: 20, color: "$groceryShuttleGray" },
  slot: { fontSize: 17, fontWeight: "bold" },
  note: {
    margin: "$edgeSpacing",
    padding: 14,
    overflow: "hidden",
    borderRadius: 8,
    fontSize: 13,
    lineHeight: 19,
    backgroundColor: "$groceryZirconColor",
  },
});
