/*
 * Lays the checkout out as one scrolling list of single-item sections, ending in a section with a
 * line for each cart item. What it shows is read mostly from the checkout state in `preview`. A
 * choice of shipping, preferences or donation goes back through `orderPreview` as a request with
 * just the field that changed, while payment choices go to the handlers of `usePaymentChoice`. The
 * card offer is different: its flag belongs to the parent, and the list passes the press on.
 */
import type { CartItemData } from "../../cart/CartData";
import { I18n } from "../../i18n/I18n";
import { CompoundFlatList, type CompoundSection, section } from "../../kit/CompoundFlatList";
import { Text } from "../../kit/Text";
import { OrderMessages } from "../../orders/OrderMessages";
import { ApplyCard } from "../../payment/ApplyCard";
import { PaymentMethod } from "../../payment/PaymentMethod";
import { useAppDispatch } from "../../store/AppHooks";
import { ScreenState } from "../../store/states";
import { amountOf } from "../../utils/amountOf";
import { present } from "../../utils/present";
import { CheckoutActions } from "../CheckoutActions";
import type { CheckoutOrderInfo } from "../CheckoutData";
import { Donation } from "../Donation";
import { GiftMessages } from "../GiftMessages";
import { keyOfLine, OrderLine } from "../OrderLine";
import { OrderSummary } from "../OrderSummary";
import { ShippingMethod } from "../ShippingMethod";
import { ShippingPreferences } from "../ShippingPreferences";
import { ShippingPreferencesUtil } from "../ShippingPreferencesUtil";
import { styles } from "../styles";
import { TradeInDevice } from "../TradeInDevice";
import { AddressBlock } from "./AddressBlock";
import type { CheckoutScreenProps } from "./CheckoutScreenProps";
import type { OrderPreview } from "./useOrderPreview";
import { usePaymentChoice } from "./usePaymentChoice";

interface Props extends CheckoutScreenProps {
  /**
   * The result of the parent's own `useOrderPreview` call, handed down so that the list and the
   * placing of the order work from the same preview.
   */
  preview: OrderPreview;
  /**
   * Not picked out by the component below. It reaches `AddressBlock` because that gets all props
   * spread into it.
   */
  onChangeAddress: () => void;
  /**
   * Held by the parent, which also needs it to decide whether the card's code goes along with the
   * order.
   */
  isCardApplied: boolean;
  /**
   * Works as a switch: the parent flips the flag, so a second call takes the offer back.
   */
  onApplyCard: () => void;
}

/**
 * Wraps one element as a section. The key extractor ignores its argument and gives the fixed name,
 * so each call needs a name of its own and must keep it between renders.
 */
const single = (key: string, renderItem: CompoundSection["renderItem"]) =>
  section({ renderItem, keyExtractor: () => key });

/** The order as it would be placed now, with everything about it that can be chosen. */
export function CheckoutList(props: Props) {
  const { navigator, preview, tradeInDeviceDetails, isCardApplied, onApplyCard } = props;
  const { checkout, orderPreview } = preview;
  const { invoice, charity } = checkout;
  const dispatch = useAppDispatch();
  const payment = usePaymentChoice(preview);
  // One array serves the count, the summary and the item lines, so these three can't disagree
  // about what is ordered.
  const items = present(checkout.items);
  // Counts pieces, not lines: two lines with quantities 2 and 3 give 5, and an empty list gives 0.
  // Quantities go through `amountOf` first, so that the sum adds numbers.
  const count = items.reduce((sum, { quantity }) => sum + amountOf(quantity), 0);
  // Asks for the preview again with a single wish. `isReloading` belongs to each request made from
  // this list, including the one that dismisses messages.
  const change = (wish: CheckoutOrderInfo) => orderPreview(wish, { isReloading: true });

  // Does two things that must stay together: the choice is stored, and the preview is asked for
  // with the same value. The method is passed in the wish itself, so the request needn't wait for
  // a render that has seen the store change.
  const changeShippingMethod = (shippingMethod?: string) => {
    dispatch(CheckoutActions.setShippingMethod(shippingMethod));
    change({ shippingMethod });
  };
  return (
    <CompoundFlatList
      isKeyboardAware
      keyboardShouldPersistTaps="handled"
      contentContainerStyle={styles.content}
      compoundData={[
        single("messages", () => (
          <OrderMessages
            messages={present(checkout.orderMessages)}
            navigator={navigator}
            onDismiss={() => orderPreview({}, { isReloading: true, dismissMessages: true })}
          />
        )),
        single("address", () => <AddressBlock {...props} />),
        single("gift", () => <GiftMessages giftMessages={checkout.giftMessages} navigator={navigator} />),
        single("shipping method", () => (
          <ShippingMethod
            validShippingMethods={checkout.validShippingMethods}
            shippingMethod={checkout.shippingMethod}
            onChange={changeShippingMethod}
          />
        )),
        single("shipping preferences", () => (
          <ShippingPreferences
            preferences={checkout.shippingPreferences}
            navigator={navigator}
            onChange={(tapped) =>
              change({
                shippingPreferences: ShippingPreferencesUtil.createRequestBody(
                  checkout.shippingPreferences,
                  tapped,
                ),
              })
            }
            style={styles.frame}
          />
        )),
        single("payment", () => (
          <PaymentMethod
            validPaymentMethods={present(checkout.validPaymentMethods)}
            navigator={navigator}
            currentPaymentMethod={checkout.paymentMethod}
            disabled={checkout.screenState !== ScreenState.SUCCESS}
            invoice={invoice}
            availableZarnCredit={checkout.zarnCredit}
            zarnCreditsEnabled={checkout.useZarnCredit}
            zarnPayWallet={checkout.zarnPayWallet}
            bnplMaxInstallments={checkout.bnplMaxInstallments}
            onChange={payment.onPaymentMethodChange}
            onZarnCreditChange={payment.onZarnCreditChange}
          />
        )),
        single("card offer", () => (
          <ApplyCard
            applyCard={checkout.applyCard}
            applySelected={isCardApplied}
            onApplyCard={onApplyCard}
            navigator={navigator}
          />
        )),
        single("donation", () => (
          <Donation
            charity={charity}
            currentDonation={invoice?.donation}
            navigator={navigator}
            onChange={(donation) => change({ donation })}
          />
        )),
        single("summary", () => (
          <OrderSummary
            isCheckout
            invoice={invoice}
            coupon={checkout.coupon}
            cartCount={count}
            shippingFeeGroupDetails={checkout.shippingFeeGroupDetails}
            items={items}
            paymentMethodCode={checkout.paymentMethod}
            navigator={navigator}
            style={styles.frame}
          />
        )),
        single("device", () => <TradeInDevice device={tradeInDeviceDetails} />),
        section<CartItemData>({
          data: items,
          // Uses the same sum of quantities as the summary, so the wording follows the number of
          // pieces even when there is only one line.
          renderHeader: () => (
            <Text allowFontScaling accessibilityRole="header" style={styles.heading}>
              {I18n.t("item", { count })}
            </Text>
          ),
          keyExtractor: keyOfLine,
          renderItem: (item) => (
            <OrderLine
              item={item}
              navigator={navigator}
              showDeliveryTime
              showReturnability
              showFastShippingMessage
              style={styles.line}
            />
          ),
        }),
      ]}
    />
  );
}
