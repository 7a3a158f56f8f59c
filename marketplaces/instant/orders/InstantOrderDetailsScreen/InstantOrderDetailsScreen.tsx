/*
 * Shows one order from top to bottom: its header, rider, address and payment, products, returns
 * and summary. useOrderDetails loads the order and tells loading, error and content apart;
 * sectionsOf then turns the order into six list sections, in the order they appear. Changes come
 * back in two ways: the header gets refresh, which loads the order again, while the rider section
 * gets showOrder, which merges what it is given without a request. When the page was opened with a
 * return number, openReturn looks it up in the order that was loaded first and brings up its
 * overlay.
 */
import { useEffect } from "react";
import { View } from "react-native";
import { AnalyticsZAT } from "../../../../src/analytics/AnalyticsZAT";
import { getDefaultApiError } from "../../../../src/api/getDefaultApiError";
import { showGenericError } from "../../../../src/api/showGenericError";
import { I18n } from "../../../../src/i18n/I18n";
import { Button } from "../../../../src/kit/Button";
import { CompoundFlatList, section } from "../../../../src/kit/CompoundFlatList";
import { FeedbackView } from "../../../../src/kit/FeedbackView";
import { ScreenView } from "../../../../src/kit/ScreenView";
import { Text } from "../../../../src/kit/Text";
import { onceSeen } from "../../../../src/navigation/onceSeen";
import { oneAtATime } from "../../../../src/navigation/oneAtATime";
import type { ScreenComponent, ScreenProps } from "../../../../src/navigation/screens";
import { showDocument } from "../../../../src/orders/showDocument";
import { StyleSheet } from "../../../../src/theme/StyleSheet";
import { ThemeManager } from "../../../../src/theme/ThemeManager";
import { present } from "../../../../src/utils/present";
import { InstantOrderSummary } from "../../cart/InstantOrderSummary";
import { InstantPaymentMethodPreview } from "../../cart/InstantPaymentMethodPreview";
import { InstantShippingAddress } from "../../cart/InstantShippingAddress";
import { InstantRiderDetails } from "../../tracking/InstantRiderDetails";
import type { InstantOrderDetailsData, InstantReturnRequest } from "../InstantOrderDetailsData";
import { InstantOrderService } from "../InstantOrderService";
import { ItemSection } from "./ItemSection";
import { OrderHeader } from "./OrderHeader";
import { ReturnRow } from "./ReturnRow";
import { useOrderDetails } from "./useOrderDetails";

export interface InstantOrderDetailsScreenProps extends ScreenProps {
  orderNr: string;
  /** The return that the customer came for. */
  returnNr?: string;
}

/** All about one order. */
export const InstantOrderDetailsScreen: ScreenComponent = (props: InstantOrderDetailsScreenProps) => {
  const { navigator, orderNr, returnNr } = props;
  // What this component opens itself goes through this wrapper. The child components get the plain
  // navigator, and so does the return overlay, as its parentNavigator.
  const screens = oneAtATime(navigator);

  // Shared by the button of a return row and by openReturn, so a return opens with the same props
  // either way.
  const showReturn = (item: InstantReturnRequest) =>
    void screens.showOverlay({
      screen: "zarn.InstantReturnItemDetailsScreen",
      passProps: { orderNr, item, parentNavigator: navigator },
    });
  const openReturn = ({ returnRequests }: InstantOrderDetailsData) => {
    // Without a return number the page simply opens; that is no error.
    if (!returnNr) return;
    // String makes a numeric returnNr comparable with the text from the props: 71 matches "71",
    // which === alone would refuse. If several products share the number, the first one is taken.
    const item = present(returnRequests).find((one) => String(one.returnNr) === returnNr);
    // The item is looked up before onceSeen, so the callback works with the order the page opened
    // with. An unknown number leads to the general error message, but the order stays loaded
    // because screenState is not touched.
    onceSeen(navigator, () => (item ? showReturn(item) : showGenericError(getDefaultApiError({}))));
  };
  // The hook calls openReturn after the first successful load and after a successful reload. Polls
  // and refresh do not bring the overlay back.
  const { order, screenState, message, refresh, reload, showOrder } = useOrderDetails(orderNr, openReturn);
  // The empty dependency list ties the event to mounting; without it, a poll that renders the page
  // again would count as another view.
  useEffect(() => AnalyticsZAT.track("page_order_details"), []);

  // The token request is handed over as a function, so showDocument decides when it is made.
  const showInvoice = () => showDocument(screens, () => InstantOrderService.getInvoiceToken({ orderNr }));
  const showRefundInfo = () => {
    AnalyticsZAT.track("payment_refund_info", { oid: orderNr });
    void screens.showOverlay({ screen: "zarn.InstantRefundInfoScreen", passProps: { orderNr } });
  };

  // Runs again with each render that has an order, so a poll reaches every section. A part without
  // data gives null instead of changing the number of sections.
  const sectionsOf = (data: InstantOrderDetailsData) => {
    const returns = present(data.returnRequests);
    return [
      section({
        // refresh leaves the loading state alone, so the page stays visible while the order is
        // fetched again.
        renderItem: () => <OrderHeader {...{ orderNr, navigator }} order={data} onChange={refresh} />,
      }),
      section({
        renderItem: () => (
          <InstantRiderDetails
            rider={data.rider}
            navigator={navigator}
            orderNr={orderNr}
            orderStatus={data.statusCode}
            isTracking={false}
            padding={ThemeManager.metrics.edgeSpacing()}
            poTipPaymentMethodConfigs={data.poTipPaymentMethodConfigs}
            onPostOrderTipScreenUpdated={showOrder}
          />
        ),
      }),
      section({
        // The address and the line beneath it come and go together, so a missing addressKey leaves
        // no stray line above the payment method. cardType and cardMask stand after the spread and
        // therefore win over fields of the same name in data.
        renderItem: () => (
          <View style={styles.box}>
            {data.addressKey ? (
              <>
                <InstantShippingAddress addressKey={data.addressKey} />
                <View style={styles.line} />
              </>
            ) : null}
            <InstantPaymentMethodPreview
              {...data}
              cardType={data.creditCardType}
              cardMask={data.creditCardMask}
            />
          </View>
        ),
      }),
      section({
        data: present(data.itemSections),
        // Two groups may carry the same title, so the index keeps their keys apart, as in
        // "Delivered-0" and "Delivered-1".
        keyExtractor: ({ title }, index) => `${title}-${index}`,
        renderItem: (items) => <ItemSection section={items} navigator={navigator} />,
        // attached takes away the box's top margin and padding, so the invoice button looks like
        // the end of the product groups. A later poll can bring it, once isInvoiceReady is set.
        renderFooter: () =>
          data.isInvoiceReady ? (
            <View style={[styles.box, styles.attached]}>
              <View style={styles.line} />
              <Button
                title={I18n.t("instant_view_invoice")}
                onPress={showInvoice}
                style={styles.button}
                textStyle={styles.buttonText}
              />
            </View>
          ) : null,
      }),
      section({
        data: returns,
        // One return can hold several products, so its number alone would repeat as a key: return
        // 7 gives "7-t-a" and "7-t-b". This returnNr is the item's and hides the one from the
        // props.
        keyExtractor: ({ returnNr, itemCode, sku }) => `${returnNr}-${itemCode || sku}`,
        renderHeader: () =>
          returns.length > 0 ? (
            <Text allowFontScaling accessibilityRole="header" style={styles.heading}>
              {I18n.t("instant_return_items")}
            </Text>
          ) : null,
        renderItem: (item) => <ReturnRow item={item} navigator={navigator} onShow={() => showReturn(item)} />,
      }),
      section({
        renderItem: () => (
          <View style={styles.box}>
            <InstantOrderSummary orderSummary={data.orderSummary} />
            {data.refundInfoText ? (
              <Button
                title={data.refundInfoText}
                onPress={showRefundInfo}
                style={styles.button}
                textStyle={styles.buttonText}
              />
            ) : null}
          </View>
        ),
      }),
    ];
  };
  return (
    <ScreenView style={styles.screen}>
      <FeedbackView
        state={screenState}
        offsetHeader="none"
        errorView={{ message, buttonText: I18n.t("retry"), buttonAction: reload }}
      >
        {() =>
          order ? (
            <CompoundFlatList
              compoundData={sectionsOf(order)}
              offsetHeader="none"
              showsVerticalScrollIndicator={false}
              removeClippedSubviews={false}
              contentContainerStyle={styles.content}
            />
          ) : null
        }
      </FeedbackView>
    </ScreenView>
  );
};
// Being a function, it reads the translation when the options are asked for and not when the
// module loads.
InstantOrderDetailsScreen.options = () => ({ topBar: { title: { text: I18n.t("instant_order_details") } } });

const styles = StyleSheet.create({
  screen: { backgroundColor: "$instantScreensBGColor" },
  content: { paddingBottom: "$safeAreaBottomSpacing + 16" },
  box: { gap: 16, marginTop: 8, padding: "$edgeSpacing", backgroundColor: "$whiteColor" },
  attached: { marginTop: 0, paddingTop: 0 },
  line: { height: 1, backgroundColor: "$borderColor" },
  button: {
    minHeight: 46,
    justifyContent: "center",
    borderWidth: 1,
    borderColor: "$instantCTAColor",
    borderRadius: 10,
  },
  buttonText: { fontSize: 15, fontWeight: "bold", color: "$instantCTAColor" },
  heading: {
    marginTop: 8,
    paddingTop: 16,
    paddingHorizontal: "$edgeSpacing",
    fontSize: "$instantHeading",
    fontWeight: "bold",
    color: "$instantCTAColor",
    backgroundColor: "$whiteColor",
  },
});
