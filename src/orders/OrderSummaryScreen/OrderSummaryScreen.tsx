/*
 * Shows one order as a whole and leads on to its tracking, its invoice and the change of its
 * address. useRefreshed loads the order and supplies the state that FeedbackView turns into a
 * loader, an error with a retry, or the content. Actions report back through notify, which shows a
 * notice over the page, and a successful change reloads the order so that the page follows the
 * server. The callbacks in the props keep the screens that led here up to date.
 */
import { ScrollView, View } from "react-native";
import { OrderAddress } from "../../address/OrderAddress";
import { AnalyticsZAT } from "../../analytics/AnalyticsZAT";
import { ShippingPreferencesUtil } from "../../checkout/ShippingPreferencesUtil";
import { SmartAssistEntryPoints } from "../../help/SmartAssistCodes";
import { useLiveHelpButton } from "../../help/useLiveHelpButton";
import { I18n } from "../../i18n/I18n";
import { Button } from "../../kit/Button";
import { FeedbackView } from "../../kit/FeedbackView";
import { Image } from "../../kit/Image";
import { ProgressLoader } from "../../kit/ProgressLoader";
import { ScreenView } from "../../kit/ScreenView";
import { Text } from "../../kit/Text";
import type { ScreenComponent, ScreenProps } from "../../navigation/screens";
import { ThemeManager } from "../../theme/ThemeManager";
import { present } from "../../utils/present";
import { toSentenceCase } from "../../utils/toSentenceCase";
import { OrderService } from "../OrderService";
import type { SummaryItemGroup } from "../OrderSummaryData";
import { openInvoice } from "../openInvoice";
import { changeAddress } from "../orderActions";
import { useNotice } from "../useNotice";
import { useRefreshed } from "../useRefreshed";
import { Invoice } from "./Invoice";
import { ItemGroup } from "./ItemGroup";
import { PaymentMethod } from "./PaymentMethod";
import { styles } from "./styles";

/**
 * The callbacks are optional, as the screen can be opened without a list or a tracking page behind
 * it.
 */
export interface OrderSummaryScreenProps extends ScreenProps {
  orderNumber: string;
  /** Of the list of orders, for the tracking that opens from here. */
  onUpdateOrderListing?: (message: string, isError?: boolean) => void;
  /** Of the tracking that opened it. */
  onUpdateOrderTracking?: () => void;
  /**
   * Not used on this page, just passed on to the tracking screen that opens from a group.
   */
  rootComponentId?: string;
}

/** An order as a whole: what it cost, how it was paid, and where its items are. */
export const OrderSummaryScreen: ScreenComponent = (props: OrderSummaryScreenProps) => {
  const { navigator, orderNumber, rootComponentId } = props;
  // notify sets the text, and notice is the element to render; it sits outside FeedbackView below,
  // so it doesn't depend on the state of loading.
  const { notice, notify } = useNotice();
  // The first function loads the order and the second reports the visit. They are kept apart so
  // that a reload, as after a new address, isn't counted as another visit.
  const { data, screenState, message, reload } = useRefreshed(
    async () => (await OrderService.getOrderDetailsV2(orderNumber)).data,
    // The name's last letter is a blank.
    () => AnalyticsZAT.trackPage("order_summary ", { on: orderNumber }),
  );
  useLiveHelpButton(navigator, SmartAssistEntryPoints.ORDER_SUMMARY);

  // Starts the change of address, or explains why it can't be changed. The server's refusal is
  // checked first, so a refused order shows its message and opens no form.
  const editAddress = () => {
    const refusal = data?.actions?.update_address?.errorMessage;
    if (refusal) return notify(refusal, true);
    // Gets the outcome of the change. A failure is just shown; a success also reloads this page
    // and tells the tracking page that opened it, which would otherwise keep the old address.
    const onUpdate = (text: string, isError = false) => {
      notify(text, isError);
      if (isError) return;
      void reload();
      props.onUpdateOrderTracking?.();
    };
    // The present address goes along by its id, so the form can start with it selected. Without an
    // address the id is undefined.
    changeAddress({ navigator, orderNumber, source: "summary", onUpdate }, data?.shippingAddress?.id);
  };
  // Needs nothing from the loaded order but its number, as the invoice's token is requested later,
  // by the screen that shows it.
  const showInvoice = () => {
    AnalyticsZAT.track("view_order_invoice");
    openInvoice(navigator, orderNumber);
  };
  // Opens the tracking of one group. The numbers that the group carries decide whether an item, a
  // shipment or the order is followed.
  const trackGroup = ({ shipmentNr, itemNr, ...group }: SummaryItemGroup) => {
    // With || an empty number also falls back to the order on this page: a group with orderNr ""
    // opened from N1 is tracked as N1.
    const orderNr = group.orderNr || orderNumber;
    // The narrowest number known is reported: item before shipment before order. A group with
    // shipment S1 and no item gives S1.
    AnalyticsZAT.track("order_summary_view_more", { rn: itemNr || shipmentNr || orderNr });
    // The tracking screen gets the callback of the list, not one of this page, so changes made
    // there reach the list directly.
    void navigator.push({
      screen: "zarn.OrderTrackingDetailsScreen",
      passProps: {
        orderNumber: orderNr,
        shipmentNumber: shipmentNr,
        itemNumber: itemNr,
        onUpdateOrder: props.onUpdateOrderListing,
        rootComponentId,
      },
    });
  };

  // The content is a function, so it is called by FeedbackView when needed; data may still be
  // undefined for the type checker, hence the optional chaining inside. The invoice button is
  // hidden just when hasInvoices is exactly false, so an answer without that field still shows it.
  return (
    <ScreenView>
      <FeedbackView
        state={screenState}
        offsetHeader="none"
        renderLoader={() => <ProgressLoader />}
        errorView={{ message, buttonAction: reload }}
      >
        {() => (
          <ScrollView contentContainerStyle={styles.content}>
            {present(data?.itemGroups).map((group, index) => (
              <ItemGroup key={`${group.text} ${index}`} group={group} onTrack={() => trackGroup(group)} />
            ))}
            {data?.shippingAddress ? (
              <View style={styles.block}>
                <OrderAddress
                  navigator={navigator}
                  title={I18n.t("delivery_address")}
                  shippingAddress={data.shippingAddress}
                  onEditAddress={editAddress}
                  editAddressTitle={data.actions?.update_address?.text}
                  onVerifyPhone={(text) => {
                    // A verified phone number changes the order's address on the server's side, so
                    // the order is loaded again after the notice.
                    notify(text);
                    void reload();
                  }}
                />
              </View>
            ) : null}
            {ShippingPreferencesUtil.flattenPreferences(data?.shippingPreferences).map(
              ({ code, name, description }) => (
                <View key={code} style={[styles.block, styles.preference]}>
                  <Image source={ThemeManager.icons.shippingMethod(code)} style={styles.icon} />
                  <View style={styles.texts}>
                    <Text>{name}</Text>
                    <Text style={styles.note}>{description}</Text>
                  </View>
                </View>
              ),
            )}
            <View style={styles.block}>
              <Invoice sections={present(data?.invoice?.sections)} />
              <PaymentMethod payment={data?.payment} />
              {data?.hasInvoices === false ? null : (
                <Button
                  title={I18n.t("view_order_invoice")}
                  onPress={showInvoice}
                  style={styles.button}
                  textStyle={styles.link}
                />
              )}
            </View>
          </ScrollView>
        )}
      </FeedbackView>
      {notice}
    </ScreenView>
  );
};
// A function rather than a plain object, so the title is translated when the options are asked for
// and not when the module loads.
OrderSummaryScreen.options = () => ({
  topBar: { title: { text: toSentenceCase(I18n.t("order_summary")) } },
});
