/*
 * Carries out what the buttons of an order do, on whichever screen they stand. pressOrderAction
 * takes the code of a button and looks for it first among the actions that leave an event, then
 * among the others. The actions open screens with the navigator of the OrderContext, or hand a
 * link to the system. What comes of a change returns through `onUpdate`, as a message and a flag
 * for errors.
 */
import { Linking } from "react-native";
import type { AddressData } from "../address/AddressData";
import { AnalyticsZAT } from "../analytics/AnalyticsZAT";
import { showGenericError } from "../api/showGenericError";
import { I18n } from "../i18n/I18n";
import { openOutside } from "../links/openOutside";
import type { ScreenNavigator } from "../navigation/ScreenNavigator";
import { OrderActionTypes } from "../store/statuses";
import type { OrderActionButton } from "./OrderActionButton";
import type { OrderStatusInfo } from "./OrderData";

/** An order, and the screen whose buttons act on it. */
export interface OrderContext {
  navigator: ScreenNavigator;
  /** Says in events where a change was made. */
  source: "listing" | "tracking" | "summary";
  orderNumber: string;
  shipmentNumber?: string;
  /**
   * Goes to the phone verification, and its id is the address chosen beforehand when the address
   * is changed.
   */
  shippingAddress?: AddressData;
  /**
   * Read only when an address is changed from the listing.
   */
  status?: OrderStatusInfo;
  /** Go with every event of its buttons. */
  events?: Record<string, string | undefined>;
  /** Something came of it: the order is to be loaded again. An error changed nothing. */
  onUpdate: (message: string, isError?: boolean) => void;
}

/**
 * With `||` an empty actionCode gives way to the key, as a missing one does.
 */
export const codeOf = ({ actionCode, key }: OrderActionButton): string => actionCode || key || "";

const { RESCHEDULE, VERIFY_PHONE, CALL_AGENT, WHATSAPP, VIEW_QR_CODE, UPDATE_ADDRESS } = OrderActionTypes;
const { DELIVERY_CODE, LOCKER_CODE, TRACK_SHIPMENT, VIEW_LOCATION, CONTACT_CUSTOMER_SUPPORT } =
  OrderActionTypes;

/**
 * The screen's prop is spelt `tradeinRef`, unlike the parameter, so the shorthand would not reach
 * it.
 */
export const openTradeInOrder = (navigator: ScreenNavigator, tradeInRef: string) =>
  void navigator.push({ screen: "zarn.TradeInOrderDetailsScreen", passProps: { tradeinRef: tradeInRef } });

/**
 * Opens the choice of a new address. Both outcomes come back through `onUpdate`, and a failure
 * keeps the message that the screen gives.
 */
export function changeAddress(order: OrderContext, preSelectedAddressId?: string | number): void {
  const { navigator, orderNumber, source, status, onUpdate } = order;
  void navigator.showModal({
    screen: "zarn.OrderUpdateAddressV2Screen",
    passProps: {
      preSelectedAddressId,
      orderNumber,
      displayDelayNote: true,
      changeableAddressesOnly: true,
      goToAddresses: () => void navigator.push({ screen: "zarn.AddressesScreen" }),
      onUpdateAddress: () => onUpdate(I18n.t("update_address_success")),
      onFailure: (message) => onUpdate(message, true),
      source,
      ...(source === "listing" && {
        highStatus: status?.highStatusCode,
        subStatus: status?.subStatusCode,
      }),
    },
  });
}

/** One sheet to choose the day, and one that says what it changes. */
function reschedule({ navigator, orderNumber, source, onUpdate }: OrderContext): void {
  // Runs when the first sheet reports a day, and keeps the order from the outer call, since the
  // sheet hands over the date alone.
  const confirm = (newDate: string) =>
    void navigator.showOverlay({
      screen: "zarn.OrderConfirmChangesScreen",
      passProps: {
        orderNumber,
        newDate,
        updateType: "date",
        isOverlay: true,
        onUpdate: () => onUpdate(I18n.t("reschedule_delivery_success")),
        // The confirming sheet gives no reason for a failed date, so a general text stands in for
        // it.
        onFailure: () => onUpdate(I18n.t("reschedule_delivery_error"), true),
      },
    });
  void navigator.showOverlay({
    screen: "zarn.ShipmentRescheduleScreen",
    passProps: { orderNumber, source, onDeliveryDateChanged: confirm },
  });
}

function verifyPhone({ navigator, shippingAddress, onUpdate }: OrderContext, phone?: string): void {
  // The address of the order wins over the phone of the button, which serves only where there is
  // no address.
  void navigator.showModal({
    screen: "zarn.PhoneVerificationScreen",
    passProps: {
      shippingAddress: shippingAddress ?? { phone },
      dismissOnVerify: true,
      description: I18n.t("address_verify_number_description"),
      onVerify: () => onUpdate(I18n.t("verified")),
    },
  });
}

function showActionOverlay(order: OrderContext, button: OrderActionButton): void {
  const { navigator, source, orderNumber, shipmentNumber, onUpdate } = order;
  // Only tracking passes the order's number and hears of a success, which it reports with an empty
  // message.
  void navigator.showOverlay({
    screen: "zarn.OrderActionOverlayScreen",
    passProps: {
      code: button.data,
      type: codeOf(button),
      shipmentNumber,
      ...(source === "tracking" && { orderNumber, onSuccess: () => onUpdate("") }),
    },
  });
}

const openData = (_: OrderContext, { data }: OrderActionButton) => openOutside(data);

/** Each leaves an event of its code's name. */
const trackedActions: Record<string, (order: OrderContext, button: OrderActionButton) => void> = {
  [VERIFY_PHONE]: (order, { data }) => verifyPhone(order, data),
  [DELIVERY_CODE]: showActionOverlay,
  [LOCKER_CODE]: showActionOverlay,
  // Without data the `&&` passes the missing value on, where the template would make
  // "tel:undefined" of it.
  [CALL_AGENT]: (_, { data }) => openOutside(data && `tel:${data}`),
  [TRACK_SHIPMENT]: openData,
  [VIEW_LOCATION]: openData,
  [CONTACT_CUSTOMER_SUPPORT]: openData,
  [VIEW_QR_CODE]: ({ navigator }) => void navigator.push({ screen: "zarn.QRCodeScreen" }),
};

/**
 * These run without an event from pressOrderAction.
 */
const actions: typeof trackedActions = {
  [RESCHEDULE]: reschedule,
  // The address that the order has now is preselected; the button's data is used only if that has
  // no id.
  [UPDATE_ADDRESS]: (order, { data }) => changeAddress(order, order.shippingAddress?.id ?? data),
  // Encoding keeps a leading plus: "+971" becomes "%2B971", where a bare plus in a query may be
  // read as a space. openURL rejects if no app takes the link, and the customer is then told.
  [WHATSAPP]: (_, { data = "" }) =>
    void Linking.openURL(`whatsapp://send?phone=${encodeURIComponent(data)}`).catch(() =>
      showGenericError(I18n.t("whatsapp_not_supported_error_msg")),
    ),
};

/** What a button of the server's does. Codes that the app doesn't know do nothing. */
export function pressOrderAction(order: OrderContext, button: OrderActionButton): void {
  const code = codeOf(button);
  // Codes come from the server, so only own keys count; "constructor" would otherwise be found on
  // the prototype.
  if (Object.hasOwn(trackedActions, code)) {
    // The event goes out before the action runs. The order's own events are spread last and would
    // replace `bl` if they had one.
    AnalyticsZAT.track(code, { bl: order.source, ...order.events });
    trackedActions[code]?.(order, button);
  } else if (Object.hasOwn(actions, code)) actions[code]?.(order, button);
}
