/*
 * Carries an order from the press to the confirmation screen. The returned function dispatches the
 * order together with two callbacks, showOrder and showBankPage. Coming back from the bank
 * dispatches a status request with the same two callbacks, so a further bank page can follow
 * before the order is shown. These steps run long after the render that made them, which is why
 * they read the cart from the store when they need it.
 */
import { useStore } from "react-redux";
import { CartActions } from "../../../../../src/cart/CartActions";
import { dailyOrders } from "../../../../../src/checkout/firstOrders";
import { Marketplace } from "../../../../../src/marketplace/Marketplace";
import { openPayment } from "../../../../../src/marketplace/openPayment";
import type { ScreenNavigator } from "../../../../../src/navigation/ScreenNavigator";
import { tellNews } from "../../../../../src/ordering/tellNews";
import { openBankPage } from "../../../../../src/payment/openBankPage";
import { PaymentMethods } from "../../../../../src/payment/PaymentMethods";
import { ThreeDSecure } from "../../../../../src/payment/ThreeDSecure";
import type { AppStore } from "../../../../../src/store/appStore";
import type { DailyOrderAnswer } from "../../DailyCartData";

/** By then the server's cart is without what was ordered. */
const UNTIL_CART_IS_NEW = 4000;

/** Places the order, shows the bank's page where that is asked for, and then the order itself. */
export function usePlaceOrder(navigator: ScreenNavigator, cvv: string) {
  const store = useStore() as AppStore;

  const showOrder = (order: DailyOrderAnswer) => {
    const orderNumber = order.orderNr ?? "";
    // The marketplace is checked when the timer fires, since the customer may have moved to
    // another one within those four seconds.
    setTimeout(() => {
      if (Marketplace.isDaily()) store.dispatch(CartActions.getCartData());
    }, UNTIL_CART_IS_NEW);
    const { invoice, items, shippingAddress, paymentMethodCode, cardType, cardMask } = order;
    void navigator.push({
      screen: "zarn.OrderConfirmationScreen",
      passProps: {
        invoice,
        items,
        shippingAddress,
        paymentMethodCode,
        cardType,
        cardMask,
        orderNumber,
        isPhoneVerified: order.isPhoneVerified,
        shippingPreferences: order.shippingPreferences,
        banner: order.banner,
        dailyDeliverySlotGroup: order.deliverySlotGroup,
        processingMessage: order.message,
        orderStatus: order.status,
      },
      options: { bottomTabs: { visible: false, drawBehind: true } },
    });
  };

  /** The code belongs to the card, and goes out only where the bank asks for it. */
  const cvvToSend = () => (store.getState().cart.dailyPaymentCard?.isCvvRequired ? cvv : "");

  const showBankPage = async (uri: string | undefined, orderNumber: string) => {
    const visit = () => openBankPage({ navigator, uri: uri ?? "", orderNumber });
    // A missing address and a rejected visit both count as "left", so they take the same path as a
    // customer who gave up.
    const end = uri ? await openPayment.during(visit).catch(() => "left") : "left";
    // Returning does not prove payment, so the server is asked how the order stands.
    if (end === "returned") {
      store.dispatch(
        CartActions.dailyCartGetPlaceOrderStatus(orderNumber, cvvToSend(), showOrder, showBankPage),
      );
      return;
    }
    // Any other end fails the order in the store. The alert is given a callback that reloads the
    // cart.
    store.dispatch(CartActions.dailyCartPlaceOrderFailure());
    ThreeDSecure.dailyCancellationAlert(() => store.dispatch(CartActions.getCartData(undefined, true)));
    void tellNews(dailyOrders(), { orderNumber });
  };

  /** With what the phone's wallet has given, where that pays. */
  return (applePayToken?: string) => {
    // Read from the store rather than from the last render, so a second press sees the order even
    // before the button is redrawn.
    const { dailySelectedPaymentMethod: method, dailyPaymentCard: card, dailyOrder } = store.getState().cart;
    // A second finger orders nothing.
    if (dailyOrder) return;
    // A card pays by its id, and other methods by the token if there is one. With neither, an
    // empty object is sent instead of a paymentId that is undefined.
    const paymentId = method === PaymentMethods.CC ? card?.id : applePayToken;
    store.dispatch(
      CartActions.dailyCartPlaceOrder(paymentId ? { paymentId } : {}, cvvToSend(), showOrder, showBankPage),
    );
  };
}
