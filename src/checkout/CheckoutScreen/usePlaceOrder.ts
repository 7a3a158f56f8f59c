/*
 * Sends the order that the preview describes and handles what can come between that and the
 * confirmation: a verification, a bank's page or a provider's redirect. placeOrder collects the
 * order from the store and the preview and hands callbacks to the CheckoutActions thunk, which end
 * in handlePlaceOrderSuccess or in showBankPage. followOrder uses the same bank callback for an
 * order placed earlier. The callbacks may run after the customer has left, so those that navigate
 * or are reported have to allow for that.
 */
import { useEffect } from "react";
import { Analytics } from "../../analytics/Analytics";
import { Recommendation } from "../../analytics/Recommendation";
import { CartActions } from "../../cart/CartActions";
import { closeModals } from "../../navigation/closeModals";
import { tellNews } from "../../ordering/tellNews";
import type { BankAnswer } from "../../payment/bankSteps";
import { openBankPage } from "../../payment/openBankPage";
import { PaymentCardActions } from "../../payment/PaymentCardActions";
import { PaymentMethods } from "../../payment/PaymentMethods";
import { ThreeDSecure } from "../../payment/ThreeDSecure";
import { useAppDispatch, useAppSelector } from "../../store/AppHooks";
import { toAmount } from "../../utils/toAmount";
import { useIsHere } from "../../utils/useIsHere";
import { CheckoutActions, type OnOrderPlaced, type PaymentContext } from "../CheckoutActions";
import type { CheckoutOrderInfo, PlaceOrderResponse } from "../CheckoutData";
import { firstOrders, tradeInOrders } from "../firstOrders";
import { reportOnce } from "../reportOnce";
import { ShippingPreferencesUtil } from "../ShippingPreferencesUtil";
import type { CheckoutScreenProps } from "./CheckoutScreenProps";
import type { OrderPreview } from "./useOrderPreview";

/** When the cart is loaded again after an order: by then the server has emptied it. */
const CART_DELAY = 4000;

/** Turns the preview into an order, and follows it to its confirmation. */
export function usePlaceOrder(props: CheckoutScreenProps, preview: OrderPreview, applyCard?: string) {
  const { navigator, tradeInOrderNumber, tradeInDeviceDetails } = props;
  const { checkout, selectedAddress, getOrderInfo } = preview;
  const isTradeIn = Boolean(tradeInOrderNumber);
  const dispatch = useAppDispatch();
  const typedCvv = useAppSelector(({ paymentCard }) => paymentCard.cvv);
  const emiPlan = useAppSelector(({ paymentCard }) => paymentCard.emiPlanId) ?? undefined;
  // A code typed earlier stays in the store, so it is left out here unless this checkout requires
  // one.
  const cvv = checkout.cvvRequired ? typedCvv : "";

  // A function and not a value: the callbacks below call it when an answer arrives, long after the
  // render that made them.
  const isHere = useIsHere();
  // Nothing happens on mount. The inner function is the cleanup, so the typed code and the chosen
  // plan are dropped from the store when the screen goes away.
  useEffect(
    () => () => {
      dispatch(PaymentCardActions.clearCvv());
      dispatch(PaymentCardActions.clearEmiPlan());
    },
    [dispatch],
  );

  const goToCart = () => navigator.popToRoot();

  // The cart is loaded again after 4000 ms even if the customer has left, since the timer isn't
  // tied to the screen. Just the push to the confirmation depends on isHere; without that check it
  // would open over whatever the customer went on to.
  const handlePlaceOrderSuccess = (order: PlaceOrderResponse) => {
    setTimeout(() => dispatch(CartActions.getCartData()), CART_DELAY);
    // The address and the preferences are taken out of the rest because the confirmation gets them
    // in another form: the address with the collection point of the selected one, the preferences
    // flattened.
    const { orderNr: orderNumber = "", shippingAddress, shippingPreferences, ...rest } = order;
    const { collectionPointCode, collectionType } = selectedAddress;
    if (isHere()) {
      void navigator.push({
        screen: "zarn.OrderConfirmationScreen",
        passProps: {
          ...rest,
          orderNumber,
          shippingAddress: { ...shippingAddress, collectionPointCode, collectionType },
          shippingPreferences: ShippingPreferencesUtil.flattenPreferences(shippingPreferences),
          isTradeIn,
          tradeInDeviceDetails,
        },
        options: { bottomTabs: { visible: false, drawBehind: true } },
      });
    }
    // Stands outside the isHere check, so an order is also reported when its confirmation isn't
    // shown. The order number is the key, as the same order can arrive here again through
    // followOrder.
    reportOnce(orderNumber, () => {
      Analytics.trackTransaction(orderNumber, order);
      Recommendation.track(Recommendation.EVENTS.TRANSACTION, { ...order });
    });
  };

  // Settles with "returned" when the bank's page came to its end. Otherwise an alert asks the
  // customer, and the promise stays pending until one of its two choices answers "left" or
  // "again".
  const showBankPage = async (uri: string, orderNumber: string, isTabby = false): Promise<BankAnswer> => {
    if ((await openBankPage({ navigator, uri, orderNumber, isTabby })) === "returned") return "returned";
    return new Promise((resolve) => {
      // By then the checkout is gone: an alert tells what came of the order after all.
      const leave = () => {
        // With finally the waiting caller gets its answer even if the navigation fails.
        void goToCart().finally(() => resolve("left"));
        void tellNews(isTradeIn ? tradeInOrders() : firstOrders(), { orderNumber });
      };
      ThreeDSecure.cancellationAlert(leave, () => resolve("again"));
    });
  };
  const handleThreeDSecure = (page: string, orderNumber: string) => showBankPage(page, orderNumber);
  const handleRedirect = (page: string, { orderNumber, paymentMethodCode }: PaymentContext) =>
    showBankPage(page, orderNumber, paymentMethodCode === PaymentMethods.TABBY);

  // With credits on a device that isn't verified, the order waits for the verification modal,
  // which calls back with the same card and tenure. That call still sees this render's checkout,
  // where isDeviceVerified is false, so the third argument is what keeps the modal from opening a
  // second time.
  const placeOrder = (cardId?: string, tenure?: number, isVerified = false) => {
    const { useZarnCredit, isDeviceVerified, paymentMethod, zarnPayWallet, invoice } = checkout;
    if (useZarnCredit && !isDeviceVerified && !isVerified) {
      void navigator.showModal({
        screen: "zarn.EmailVerificationScreen",
        passProps: { onVerify: () => placeOrder(cardId, tenure, true) },
      });
      return;
    }
    // Later entries win over those of getOrderInfo. A given cardId therefore replaces the selected
    // card, while an undefined one spreads nothing and leaves the selected card in place.
    const info: CheckoutOrderInfo = {
      ...getOrderInfo(),
      emiPlan,
      applyCard,
      zarnpayWalletBalance:
        paymentMethod === PaymentMethods.ZARN_PAY_WALLET ? toAmount(zarnPayWallet?.balance) : undefined,
      total: toAmount(invoice?.total),
      paymentMethodEligibilityData: checkout.paymentMethodEligibilityData,
      ...(cardId && { paymentId: cardId }),
    };
    dispatch(
      CheckoutActions.placeOrder(
        info,
        cvv,
        handlePlaceOrderSuccess,
        handleThreeDSecure,
        tenure,
        handleRedirect,
        isHere,
      ),
    );
  };

  return {
    goToCart: () => void goToCart(),
    placeOrder,
    selectValuTenure: () =>
      void navigator.showModal({
        screen: "zarn.ValuTenuresScreen",
        passProps: {
          phone: checkout.shippingAddress?.phone,
          invoice: checkout.invoice,
          // The order waits until the modals are closed, because placing it may open a modal or a
          // bank page of its own. No card is named, so the selected one stays.
          onSelect: (tenure: number) => void closeModals().then(() => placeOrder(undefined, tenure)),
        },
      }),
    /** Comes back to the order that was left open. Without `isWaitedFor` it is asked about once. */
    followOrder: (isWaitedFor: boolean, onSuccess: OnOrderPlaced, onNothing: () => void) => {
      // Without a handler for the bank's page, a quiet look at the order can't open one over the
      // checkout.
      const showPage = isWaitedFor ? handleThreeDSecure : undefined;
      dispatch(
        CheckoutActions.getPlaceOrderStatus("", cvv, onSuccess, showPage, isTradeIn, isHere, onNothing),
      );
    },
    handlePlaceOrderSuccess,
  };
}

export type PlaceOrder = ReturnType<typeof usePlaceOrder>;
