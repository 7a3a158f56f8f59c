import { useEffect, useEffectEvent, useRef, useState } from "react";
import { Alert, Keyboard } from "react-native";
import { platform } from "../../../../platform";
import { Analytics } from "../../../../src/analytics/Analytics";
import { AnalyticsHelper } from "../../../../src/analytics/AnalyticsHelper";
import { getDefaultApiError } from "../../../../src/api/getDefaultApiError";
import { showGenericError } from "../../../../src/api/showGenericError";
import { I18n } from "../../../../src/i18n/I18n";
import type { ScreenNavigator } from "../../../../src/navigation/ScreenNavigator";
import type { OrderEnd } from "../../../../src/ordering/OrderKind";
import {
  followOrder,
  forgetOrder,
  isUnsettled,
  placeOrder,
  refusalOf,
} from "../../../../src/ordering/placeOrder";
import { tellNews } from "../../../../src/ordering/tellNews";
import { tellOrderEnd } from "../../../../src/ordering/tellOrderEnd";
import { isPaymentStatus } from "../../../../src/payment/isPaymentStatus";
import { type PaymentMethod, PaymentMethods } from "../../../../src/payment/PaymentMethods";
import { useAppDispatch } from "../../../../src/store/AppHooks";
import { appStore } from "../../../../src/store/appStore";
import { hasMembers } from "../../../../src/utils/hasMembers";
import { useIsHere } from "../../../../src/utils/useIsHere";
import { withoutNulls } from "../../../../src/utils/withoutNulls";
import { InstantOrderTrackingBackModes } from "../../instantConstants";
import {
  InstantCheckoutService,
  type InstantOrderStatus,
  type InstantPlacedOrder,
} from "../../orders/InstantCheckoutService";
import { instantOrders } from "../../orders/instantOrders";
import { attemptWith, type InstantAttempt, type InstantMeans } from "../../orders/instantPayment";
import { InstantCartActions } from "../InstantCartActions";
import type { InstantCartData } from "../InstantCartData";

type End = OrderEnd<InstantOrderStatus>;

/** Sends the cart off as the customer has seen it. */
async function send(cart: InstantCartData) {
  const answer = await InstantCheckoutService.placeOrder({ total: cart.orderTotal });
  const { success, order_nr: orderNr } = answer.data ?? {};
  if (success === false) throw refusalOf(answer.data);
  if (orderNr) {
    const items = cart.items.map((line) => ({
      ...line,
      skuConfig: line.sku,
      unitPrice: line.price,
      quantity: line.qty,
    }));
    const currencyCode = AnalyticsHelper.getCurrencyCode();
    const order = { currencyCode, orderNr, invoice: { total: cart.orderTotal }, items };
    Analytics.trackInstantTransaction(orderNr, order, cart.trackAdjustFirstOrderEvent);
  }
  return answer;
}

/**
 * "ready" to order; "busy" from the press until the server has told what came of it; "lost" while it is asked about an
 * order whose answer was lost; "open" where nobody knows yet: then there is no other order, only another question.
 */
export type OrderStage = "ready" | "busy" | "lost" | "open";

interface Occasion {
  /** Of an order that is being paid. */
  attempt?: InstantAttempt<InstantOrderStatus>;
  /** The customer is back, and hasn't asked. */
  isReturn?: boolean;
}

interface Cart {
  loadData: (isReload?: boolean) => void;
  choosePayment: () => void;
  /** Of the card, which was typed for one order. */
  forgetCode: () => void;
}

/** The one order that comes out of a cart. */
export function useInstantOrder(navigator: ScreenNavigator, { loadData, choosePayment, forgetCode }: Cart) {
  const dispatch = useAppDispatch();
  const [stage, setStage] = useState<OrderStage>("ready");
  const isAtWork = useRef(false);
  /** The open order may be of another cart than the one that is shown. */
  const isEarlier = useRef(false);
  const isHere = useIsHere();
  const visit = { isHere, onLost: () => setStage("lost") };

  const goToTracking = (orderNr: string) => {
    forgetCode();
    return navigator.push({
      screen: "zarn.InstantOrderTrackingScreen",
      passProps: {
        orderNr,
        allowPopGesture: false,
        backMode: InstantOrderTrackingBackModes.GO_TO_HOME,
        reloadCart: true,
      },
      options: { bottomTabs: { visible: false, drawBehind: true } },
    });
  };

  /** Says why there is no order, with what the customer can do about it. */
  const refuse = (error: unknown) => {
    const { data } = (error as { response?: { data?: InstantPlacedOrder } }).response ?? {};
    const modal = withoutNulls(data?.error_modal);
    if (!hasMembers(modal)) return showGenericError(getDefaultApiError(error));
    const { iconUrl, message, ctaCode, closeText } = modal;
    void navigator.showOverlay({
      screen: "zarn.InstantTooltipScreen",
      passProps: {
        modal: { ...modal, icon: iconUrl, subtitle: message, ctaUrl: ctaCode, skipText: closeText },
        ctaIsDeeplink: false,
        isCenterAligned: true,
        canBeClosed: !modal.ctaText && !closeText,
        iconStyle: { height: 64 },
        onPress: choosePayment,
      },
    });
  };

  /** The server takes the payment back, too, where it still can. */
  const giveUp = async () => {
    await forgetOrder(instantOrders);
    dispatch(InstantCartActions.resetSession());
    setStage("ready");
  };

  const goOn = (orderNumber: string, attempt: InstantAttempt<InstantOrderStatus>) => {
    const { kind, pay } = attempt;
    void work(() => followOrder(kind, { ...visit, orderNumber, pay }), { attempt });
  };

  /** An order that was left at the bank's page, perhaps before the app was closed. */
  const payNow = (orderNumber: string) => {
    const attempt = attemptWith({ navigator, kind: instantOrders, termsOf: (status) => status });
    goOn(orderNumber, attempt);
  };

  /** The order waits, but nothing was paid: the same payment once more where there is what pays it, or none. */
  const offerPayment = (
    { orderNumber, message }: Extract<End, { end: "refused" | "unclear" }>,
    attempt: InstantAttempt<InstantOrderStatus>,
  ) =>
    Alert.alert(
      I18n.t("common_something_went_wrong"),
      isPaymentStatus(message) ? I18n.t("payment_refused") : message,
      [
        {
          text: I18n.t("common_cancel"),
          style: "cancel",
          onPress: giveUp,
        },
        ...(attempt.hasMeans ? [{ text: I18n.t("retry"), onPress: () => goOn(orderNumber, attempt) }] : []),
      ],
      { cancelable: false },
    );

  const tellOpen = (end: Extract<End, { end: "open" }>) => {
    const { orderNumber } = end;
    if (!orderNumber || end.isPayable) return tellEnd(end);
    const isCash = appStore.getState()?.instantCart.cartData?.paymentMethodCode === PaymentMethods.COD;
    const [title, text] = isCash
      ? [I18n.t("instant_cash_unconfirmed_title"), I18n.t("instant_cash_unconfirmed")]
      : [I18n.t("payment_unconfirmed_title"), I18n.t("instant_order_unconfirmed")];
    Alert.alert(title, text, [
      { text: I18n.t("instant_follow_order"), onPress: () => void goToTracking(orderNumber) },
      { text: I18n.t("payment_unconfirmed_check"), onPress: lookAgain },
    ]);
  };

  const tellEnd = (end: End) => {
    const number = "orderNumber" in end ? end.orderNumber : undefined;
    const pay = number ? () => payNow(number) : undefined;
    tellOrderEnd(instantOrders, end, { askAgain: lookAgain, pay, giveUp: () => void giveUp() });
  };

  const conclude = async (end: End | undefined, { attempt, isReturn }: Occasion) => {
    // Who has left for another marketplace has been told.
    if (!isHere()) return;
    isEarlier.current ||= isReturn === true || end?.isEarlier === true;
    const isNews = isEarlier.current || !navigator.screenIsCurrentlyVisible();
    isEarlier.current &&= end?.end === "open";
    // What was ordered is still shown until the tracking covers it: it can't be ordered again.
    if (end?.end === "placed" && !isNews) await goToTracking(end.orderNumber).catch(() => undefined);
    const hasLeft = attempt?.hasLeft() === true;
    setStage(end?.end === "open" && !hasLeft ? "open" : "ready");
    if (!end || (end.end === "open" && isReturn) || (end.end === "placed" && !isNews)) return;
    if (end.end === "open" && hasLeft) {
      dispatch(InstantCartActions.resetSession());
      void tellNews(instantOrders, end);
      return;
    }
    if ((end.end === "refused" || end.end === "unclear") && attempt) return void offerPayment(end, attempt);
    if (end.end === "open" && !isNews) return tellOpen(end);
    if (end.end === "declined") refuse(end.error);
    else if (end.end === "failed" && !isNews) showGenericError(end.message);
    else tellEnd(end);
    loadData(true);
  };

  /** One press, one order, whatever else happens to the cart meanwhile. */
  const work = async (task: () => Promise<End | undefined>, occasion: Occasion = {}) => {
    if (isAtWork.current) return;
    isAtWork.current = true;
    setStage("busy");
    try {
      await conclude(await task(), occasion);
    } catch (error) {
      // Nobody knows how far it came.
      platform.crashReporter.captureException(error);
      setStage("open");
    } finally {
      isAtWork.current = false;
    }
  };

  const ask = () => followOrder(instantOrders, { ...visit, isAskedOnce: true });
  const lookAgain = () => void work(ask);

  const order = (typed: Pick<InstantMeans, "cvv" | "applePayToken">) => {
    const cart = appStore.getState()?.instantCart.cartData;
    if (!cart) return;
    Keyboard.dismiss();
    const attempt = attemptWith({
      navigator,
      kind: instantOrders,
      termsOf: (status) => status,
      means: {
        ...typed,
        paymentMethodCode: (cart.paymentMethodCode || undefined) as PaymentMethod | undefined,
        idCustomerToken: cart.paymentToken || undefined,
      },
    });
    const { kind, pay } = attempt;
    const numberOf = (answer: InstantPlacedOrder | null) => answer?.order_nr;
    void work(() => placeOrder(kind, { ...visit, send: () => send(cart), numberOf, pay }), { attempt });
  };

  /** An order that was left open is settled before there is another. That it is still open is known already. */
  const comeBack = useEffectEvent(async () => {
    if (isAtWork.current || !(await isUnsettled(instantOrders))) return;
    void work(ask, { isReturn: true });
  });
  useEffect(() => {
    const subscription = navigator.onAppear(() => void comeBack());
    return () => subscription.remove();
  }, [navigator]);

  return { stage, order, lookAgain };
}
