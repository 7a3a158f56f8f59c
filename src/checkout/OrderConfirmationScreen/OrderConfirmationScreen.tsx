/*
 * Shows a placed order back to the customer as one scrolling list, filled from the props that the
 * answer to placing the order provides. Parts that exist once become sections through single, the
 * ordered items through lines, and CMS content through modulesAt at four positions between them.
 * Whether the marketplace is daily is read during render, and it decides the header, the grouping
 * of the items and whether there is a footer. Both the daily header and the footer get the same
 * callback for going on shopping, which leaves through useWayHome.
 */
import { useEffect } from "react";
import { View } from "react-native";
import { DailyItemsGroupHeader } from "../../../marketplaces/daily/DailyItemsGroupHeader";
import { DailyOrderStatus } from "../../../marketplaces/daily/DailyOrderStatus";
import { DailyUtil } from "../../../marketplaces/daily/DailyUtil";
import type { DailySlotGroups } from "../../../marketplaces/daily/first/DailyCartData";
import { AnalyticsZAT } from "../../analytics/AnalyticsZAT";
import type { CartItemData } from "../../cart/CartData";
import { StaticPageUtil } from "../../cms/StaticPageUtil";
import { useModulesAt } from "../../cms/useModulesAt";
import { useVisibility } from "../../cms/useVisibility";
import { StoreRating } from "../../device/StoreRating";
import { I18n } from "../../i18n/I18n";
import { CompoundFlatList, type CompoundSection, section } from "../../kit/CompoundFlatList";
import { SnackBarAnimated } from "../../kit/SnackBarAnimated";
import { StaticImage } from "../../kit/StaticImage";
import { Text } from "../../kit/Text";
import { Touchable } from "../../kit/Touchable";
import { openOutside } from "../../links/openOutside";
import { Marketplace } from "../../marketplace/Marketplace";
import type { ScreenComponent, ScreenProps } from "../../navigation/screens";
import { useWayHome } from "../../ordering/useWayHome";
import { OrderStatus } from "../../orders/OrderStatus";
import { PaymentMethodPreview } from "../../payment/PaymentMethodPreview";
import { OrderStatusValues } from "../../store/statuses";
import { ThemeManager } from "../../theme/ThemeManager";
import { amountOf } from "../../utils/amountOf";
import { present } from "../../utils/present";
import type { PlaceOrderResponse, ShippingPreference } from "../CheckoutData";
import { DonationThank } from "../DonationThank";
import { keyOfLine, OrderLine } from "../OrderLine";
import { OrderSummary } from "../OrderSummary";
import { TradeInDevice } from "../TradeInDevice";
import { DeliveryBlock } from "./DeliveryBlock";
import { Footer } from "./Footer";
import { OrderThankyou } from "./OrderThankyou";
import { styles } from "./styles";

/**
 * Four fields of the response are left out, and shippingPreferences is declared again as optional.
 * The others, such as items, invoice and banner, keep the names they have in the response, so a
 * change there reaches this screen directly.
 */
export interface OrderConfirmationScreenProps
  extends ScreenProps,
    Omit<PlaceOrderResponse, "shippingPreferences" | "orderNr" | "status" | "message"> {
  orderNumber?: string;
  shippingPreferences?: readonly ShippingPreference[];
  isTradeIn?: boolean;
  tradeInDeviceDetails?: string;
  /** Of the first daily generation. */
  dailyDeliverySlotGroup?: DailySlotGroups;
  /**
   * Reaches the header on a daily marketplace only, as does orderStatus. The other header shows
   * the constant ORDERED status instead.
   */
  processingMessage?: string;
  orderStatus?: string;
}

const { TOP, MID_HIGH, MID_LOW, BOTTOM } = StaticPageUtil.cmsPosition;

/**
 * Wraps a row that has no data behind it. The key is a constant, so the row keeps its identity
 * across renders, and two calls with the same name would give two rows the same key.
 */
const single = (key: string, renderItem: CompoundSection["renderItem"]) =>
  section({ renderItem, keyExtractor: () => key });

/** The order is placed: all of it, for the customer to read once more. */
export const OrderConfirmationScreen: ScreenComponent = (props: OrderConfirmationScreenProps) => {
  const { navigator, orderNumber, invoice, banner, cms, isTradeIn, paymentMethodCode } = props;
  const items = present(props.items);
  const isDaily = Marketplace.isDaily();
  // Both values must come from the same call: referenceOf goes to the CMS modules and the callback
  // pairs of handler go to the list, which together track what is in view. React Native lists
  // don't accept changed pairs once mounted.
  const { handler, referenceOf } = useVisibility();
  const modulesAt = useModulesAt(cms, {
    referenceOf,
    isActiveScreen: true,
    navigator,
    canonicalUrl: "/order-confirmation",
  });

  const leave = useWayHome(navigator);
  // Drops whatever the pressed button passes on. The function from useWayHome can take a
  // destination, as the V2 screen does with its link to the orders, so a press event handed
  // straight to it would land in that place.
  const continueShopping = () => leave();
  // The empty dependency list ties the rating prompt and the page view to mounting, so later
  // renders don't repeat them. The void discards the promise, which isn't waited for: the page
  // view is tracked without regard to how the prompt ends.
  useEffect(() => {
    void StoreRating.show();
    AnalyticsZAT.trackPage("success");
  }, []);

  // Builds one section of order lines. A daily order calls this once per group with a header for
  // that group, any other order once with the heading that counts the items. The estimated
  // delivery is switched off for daily orders.
  const lines = (data: readonly CartItemData[], renderHeader?: CompoundSection["renderHeader"]) =>
    section<CartItemData>({
      data,
      renderHeader,
      keyExtractor: keyOfLine,
      renderItem: (item) => (
        <OrderLine
          item={item}
          navigator={navigator}
          showReturnability
          showOrderEstimatedDelivery={!isDaily}
        />
      ),
    });

  // The daily header brings its own button to go on shopping, which is why it gets the callback
  // that other orders hand to the footer.
  const header = () =>
    isDaily ? (
      <DailyOrderStatus
        processingMessage={props.processingMessage}
        orderNumber={orderNumber}
        orderStatus={props.orderStatus}
        onContinueShopping={continueShopping}
        navigator={navigator}
      />
    ) : (
      <View style={styles.section}>
        <OrderThankyou isTradeIn={isTradeIn} />
        <View style={styles.row}>
          <Text allowFontScaling style={styles.label}>
            {I18n.t("order_no")}
          </Text>
          <Text allowFontScaling selectable style={styles.number}>
            {orderNumber}
          </Text>
        </View>
        <OrderStatus status={OrderStatusValues.ORDERED} style={styles.status} />
      </View>
    );
  // Counts pieces, not lines: two lines with quantities 2 and 1 give 3. The starting value of 0
  // lets reduce work on an empty list. Only the heading of an order that isn't daily shows this
  // number.
  const count = items.reduce((sum, { quantity }) => sum + amountOf(quantity), 0);
  const itemsHeading = () => (
    <Text allowFontScaling accessibilityRole="header" style={styles.heading}>
      {I18n.t("products_ordered")} <Text style={styles.count}>({I18n.t("item", { count })})</Text>
    </Text>
  );

  // The order of compoundData is the order on the screen. Daily groups are spread into it, so
  // three groups add three sections where another order adds one. The banner row renders nothing
  // without an image. The bottom padding of the list has to leave room for the floating footer,
  // and a trade-in gets the smaller one.
  return (
    <View style={styles.screen}>
      <CompoundFlatList
        offsetHeader="statusbar"
        viewabilityConfigCallbackPairs={handler.viewabilityConfigCallbackPairs}
        contentContainerStyle={isTradeIn ? styles.shortEnd : styles.end}
        compoundData={[
          modulesAt(TOP),
          single("banner", () =>
            banner?.imageUrl ? (
              <Touchable
                accessibilityLabel={I18n.t("learn_more")}
                activeOpacity={1}
                onPress={() => openOutside(banner.linkUrl)}
              >
                <StaticImage url={banner.imageUrl} width={ThemeManager.metrics.screenWidth()} />
              </Touchable>
            ) : null,
          ),
          single("header", header),
          modulesAt(MID_HIGH),
          single("delivery", () => <DeliveryBlock {...props} />),
          single("summary", () => (
            <OrderSummary
              invoice={invoice}
              cobrandCashbackMessage={props.cobrandCashbackMessage}
              paymentMethodCode={paymentMethodCode}
              navigator={navigator}
            />
          )),
          single("payment", () => (
            <PaymentMethodPreview
              paymentMethodCode={paymentMethodCode}
              cardType={props.cardType}
              cardMask={props.cardMask}
              emi={props.emi}
              isZarnCredit={amountOf(invoice?.discountCredit) > 0}
            />
          )),
          single("donation", () => (
            <DonationThank charity={props.charity} amount={invoice?.donation} navigator={navigator} />
          )),
          modulesAt(MID_LOW),
          ...(isDaily
            ? DailyUtil.getCartItemGroups(items).map((group) =>
                lines(group.items, () => (
                  <DailyItemsGroupHeader
                    group={group}
                    customDeliverySlotGroup={props.dailyDeliverySlotGroup ?? {}}
                  />
                )),
              )
            : [lines(items, itemsHeading)]),
          single("device", () => <TradeInDevice device={props.tradeInDeviceDetails} />),
          modulesAt(BOTTOM),
        ]}
      />
      {isDaily ? null : (
        <Footer
          navigator={navigator}
          orderNumber={orderNumber}
          isTradeIn={isTradeIn}
          onContinueShopping={continueShopping}
        />
      )}
      <SnackBarAnimated />
    </View>
  );
};
// Neither the swipe back nor an animated pop is available here, because the way on from a placed
// order is out of the checkout, through useWayHome, and not back into it.
OrderConfirmationScreen.options = () => ({
  popGesture: false,
  animations: { pop: { enabled: false } },
});
