/*
 * Loads one order and lays it out as a list of sections, from its status down to the price
 * summary, with a reorder footer where the opener allows it. The outer screen wraps everything in
 * OfGroceryCustomer, and OrderDetails inside it does the loading. Cancelling starts from the item
 * sections and opens a modal. Its outcome comes back to onCancelItemsDone, which shows a toast,
 * loads the order again and tells the opener.
 */
import { View } from "react-native";
import { GroceryAnalytics } from "../../../../src/analytics/GroceryAnalytics";
import { NavigationUtil } from "../../../../src/analytics/NavigationUtil";
import { useRecord } from "../../../../src/api/useRecord";
import { I18n } from "../../../../src/i18n/I18n";
import { CompoundFlatList, section } from "../../../../src/kit/CompoundFlatList";
import { FeedbackView } from "../../../../src/kit/FeedbackView";
import { ScreenView } from "../../../../src/kit/ScreenView";
import { Text } from "../../../../src/kit/Text";
import { oneAtATime } from "../../../../src/navigation/oneAtATime";
import type { ScreenProps } from "../../../../src/navigation/screens";
import { contactText } from "../../../../src/utils/contactText";
import { present } from "../../../../src/utils/present";
import { useIsHere } from "../../../../src/utils/useIsHere";
import type { GroceryOrderData } from "../../checkout/GroceryCheckoutData";
import { GroceryOrderSummary } from "../../checkout/GroceryOrderSummary";
import { GroceryPaymentMethodPreview } from "../../checkout/GroceryPaymentMethodPreview";
import { GroceryModal } from "../../GroceryModalHeader";
import { OfGroceryCustomer } from "../../OfGroceryCustomer";
import { ScreenFooter } from "../../ScreenFooter";
import { showToast } from "../../showToast";
import { GroceryOrderService } from "../GroceryOrderService";
import { GroceryReorderButton } from "../GroceryReorderButton";
import { openCart } from "../openCart";
import { ItemSections } from "./ItemSections";
import { OrderInformation } from "./OrderInformation";
import { styles } from "./styles";

export interface GroceryOrderDetailsScreenProps extends ScreenProps {
  /**
   * Used for loading, for the invoice and for cancelling, so these work with the number the screen
   * was opened with and not with the one in the loaded order.
   */
  orderNr: string;
  /** Offers to order the same again. */
  canReorder?: boolean;
  /** Something of the order was cancelled. */
  onUpdateOrder?: () => void;
}

/**
 * Kept outside the component, so useRecord gets the same function on every render.
 */
function fetchOrder(orderNr: string) {
  // Tracked with each fetch, before the request goes out, so a view counts even where loading then
  // fails.
  GroceryAnalytics.trackOrderDetailsView(orderNr);
  return GroceryOrderService.getOrderDetails(orderNr);
}

/**
 * Flattens all sections into one list and keeps the items marked isCancellable. With two sections
 * of three and two items, of which one in the first is cancellable, the result is that single
 * item. Missing sections or items give an empty list.
 */
const getCancellableItems = ({ itemSections }: GroceryOrderData) =>
  present(itemSections).flatMap(({ items }) => present(items).filter(({ isCancellable }) => isCancellable));

/**
 * Uses the same filter that fills the selection screen, so the cancel link is not offered for a
 * list that would turn out empty.
 */
const shouldRenderCancelButton = (order: GroceryOrderData) => getCancellableItems(order).length > 0;

/** One order: how far it is, what is in it, and whatever can be done about it. */
export const GroceryOrderDetailsScreen = (props: GroceryOrderDetailsScreenProps) => (
  <OfGroceryCustomer navigator={props.navigator} headerTitle={I18n.t("grocery_modal_header_order_detail")}>
    <OrderDetails {...props} />
  </OfGroceryCustomer>
);

/**
 * Sits below OfGroceryCustomer, so its hooks, and with them the request for the order, begin only
 * when that wrapper renders its children.
 */
function OrderDetails(props: GroceryOrderDetailsScreenProps) {
  const { navigator, orderNr, canReorder, onUpdateOrder } = props;
  const { data: order, screenState, message, load: loadOrder } = useRecord(fetchOrder, orderNr);

  const isHere = useIsHere();

  // Both callers' views of the order are brought up to date here: this screen loads again only
  // while isHere holds, whereas the opener is told in either case, because its list is out of date
  // even if this screen is gone.
  const updateOrder = () => {
    if (isHere()) void loadOrder();
    onUpdateOrder?.();
  };
  // Runs after the selection modal was asked to close, so the toast is meant for this screen. A
  // false outcome means the cancellation was sent but did not succeed.
  const onCancelItemsDone = (isCancelled: boolean) => {
    if (isCancelled) showToast(navigator, I18n.t("grocery_cancel_items_success_msg"));
    else showToast(navigator, I18n.t("common_something_went_wrong"), "error");
    // Done after a failure as well, so what is shown comes from the server and not from an
    // assumption about what the failed request changed.
    updateOrder();
  };
  // Takes the reasons and the message out of the loaded order and leaves the rest, item sections
  // included, for getCancellableItems. The selection screen therefore needs no request of its own
  // to begin.
  const onCancelItems = ({ cancelReasons, cancellationMessage, ...shown }: GroceryOrderData) =>
    void oneAtATime(navigator).showModal({
      screen: "zarn.GroceryCancelItemsSelectionScreen",
      passProps: {
        cancellableItems: getCancellableItems(shown),
        cancelReasons,
        orderNr,
        cancellationMessage,
        onCancelDone: onCancelItemsDone,
      },
      options: NavigationUtil.getNonFullScreenModalOptions(),
    });

  // The order is checked along with the screen state, since the record's data can be absent while
  // the render function is called. The retry button runs the same load as an update does.
  return (
    <GroceryModal navigator={navigator} headerTitle={I18n.t("grocery_modal_header_order_detail")}>
      <FeedbackView
        state={screenState}
        offsetHeader="none"
        errorView={{ message, buttonAction: () => void loadOrder() }}
      >
        {() =>
          order ? (
            <ScreenView offsetHeader="none">
              <CompoundFlatList
                offsetHeader="none"
                isKeyboardAware
                keyboardShouldPersistTaps="handled"
                showsVerticalScrollIndicator={false}
                compoundData={[
                  section({
                    renderItem: () => (
                      <OrderInformation order={order} orderNr={orderNr} navigator={navigator} />
                    ),
                  }),
                  section({ renderItem: () => <DeliveryAddress order={order} /> }),
                  section({ renderItem: () => <Payment order={order} /> }),
                  section({
                    // The callback is left out when nothing can be cancelled, and ItemSections
                    // takes its absence as the sign to hide the link.
                    renderItem: () => (
                      <ItemSections
                        itemSections={order.itemSections}
                        onCancelItems={
                          shouldRenderCancelButton(order) ? () => onCancelItems(order) : undefined
                        }
                        navigator={navigator}
                      />
                    ),
                  }),
                  section({ renderItem: () => <Summary order={order} /> }),
                ]}
              />
              {canReorder ? (
                <ScreenFooter>
                  <GroceryReorderButton
                    orderNr={orderNr}
                    navigator={navigator}
                    loaderColor="white"
                    onSuccess={() => void openCart()}
                    style={styles.reorder}
                    textStyle={styles.reorderText}
                  />
                </ScreenFooter>
              ) : null}
            </ScreenView>
          ) : null
        }
      </FeedbackView>
    </GroceryModal>
  );
}

/**
 * Shared by the small parts below, each of which picks its own piece out of the whole order.
 */
interface PartProps {
  order: GroceryOrderData;
}

/**
 * The heading stays even where the order has no shipping address, while the phone line disappears
 * without a number.
 */
function DeliveryAddress({ order: { shippingAddress } }: PartProps) {
  // The empty object lets a null or missing address be taken apart without throwing.
  const { address, phone } = shippingAddress ?? {};
  return (
    <View style={styles.block}>
      <Text allowFontScaling accessibilityRole="header" style={styles.title}>
        {I18n.t("shipping_address")}
      </Text>
      <Text allowFontScaling style={styles.text}>
        {address}
      </Text>
      {phone ? (
        <Text allowFontScaling style={styles.text}>
          {`${I18n.t("phone_number")}: ${contactText(phone)}`}
        </Text>
      ) : null}
    </View>
  );
}

/**
 * Only translates the order's field names into the preview's props. Missing payment details arrive
 * there as undefined values, not as a crash.
 */
function Payment({ order: { paymentDetails } }: PartProps) {
  const { paymentMethodCode, ccType, creditCardMask, useCredits } = paymentDetails ?? {};
  return (
    <GroceryPaymentMethodPreview
      paymentMethodCode={paymentMethodCode}
      cardType={ccType}
      cardMask={creditCardMask}
      isZarnCredit={useCredits}
      style={styles.block}
    />
  );
}

/**
 * Title and block spacing come from here, the lines of the sum from GroceryOrderSummary.
 */
const Summary = ({ order: { orderSummary } }: PartProps) => (
  <View style={styles.block}>
    <Text allowFontScaling accessibilityRole="header" style={styles.title}>
      {I18n.t("daily_order_summary")}
    </Text>
    <GroceryOrderSummary orderSummary={orderSummary} textStyle={styles.summary} />
  </View>
);
