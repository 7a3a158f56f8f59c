/*
 * Takes one basket from the button to a placed order. A press first settles the address and
 * validates the basket, then payment.prepare gets the payment ready, and its onReady saves the
 * payment, compares the total and sends the order. Both halves run through `during`, which lets
 * one piece of work go at a time and sets the stage that the screen draws. Refs carry the agreed
 * price, the basket's key and the server's last reply between these steps, because they must be
 * readable at once and not only after a render.
 */
import { useEffect, useRef, useState } from "react";
import { getDefaultApiError } from "../../../src/api/getDefaultApiError";
import { I18n } from "../../../src/i18n/I18n";
import type { ScreenNavigator } from "../../../src/navigation/ScreenNavigator";
import { LONGEST_ANSWERED_SEARCH } from "../../../src/ordering/findOrder";
import type { OrderEnd } from "../../../src/ordering/OrderKind";
import { followOrder, isUnsettled, placeOrder, refusalOf } from "../../../src/ordering/placeOrder";
import { tellOrderEnd } from "../../../src/ordering/tellOrderEnd";
import { useEarlierPayment } from "../../../src/ordering/useEarlierPayment";
import { useIsHere } from "../../../src/utils/useIsHere";
import { inCents } from "../basket/amounts";
import type { HTPlaceOrderData } from "../basket/HTBasketData";
import { basketAt } from "../basket/StoreBasket";
import { showCheckoutWarning, warningOf } from "../basket/showCheckoutWarning";
import { useHTBasket } from "../basket/useHTBasket";
import { showFeedBack } from "../kit/showFeedBack";
import { showMessage } from "../kit/showMessage";
import type { HTOrderData } from "../orders/HTOrderData";
import { basketKeyOf, hastioOrders } from "../orders/hastioOrders";
import { useHTPaymentChoice } from "../payment/useHTPaymentChoice";
import { isTelling } from "../tellFailure";
import { HTAnalytics } from "../utils/HTAnalytics";
import { dueOf } from "./amountDue";
import { handOver } from "./handOver";

/** "lost" while the server is asked about an order whose answer was lost. */
type Stage = "ready" | "busy" | "lost" | "placed";

/** What the server has said to an order without naming one. It may have placed it all the same. */
interface Reply {
  /** For the customer. */
  text: string;
  /** It has done what it could: there is no need to wait for more. */
  isFinal?: boolean;
}

/**
 * Only a status of exactly 500 counts here. Other failures leave no reply behind.
 */
const hasBrokenDown = (failure: unknown) =>
  (failure as { response?: { status?: number } }).response?.status === 500;

const sessionIn = (refusal: unknown) =>
  (refusal as { response?: { data?: HTPlaceOrderData | null } }).response?.data?.session;

/** One basket, its payment, and the one order that comes of both. */
export function useHTCheckout(navigator: ScreenNavigator, storeCode: string) {
  const htBasket = useHTBasket({ storeCode, navigator });
  const { basket, fetchBasket, followAddress } = htBasket;
  const [stage, setStage] = useState<Stage>("ready");
  // A ref and not a state, so that a second press before the next render already sees it.
  const isAtWork = useRef(false);
  /** What the customer has seen, and agreed to pay. */
  const agreed = useRef(0);
  /** The basket that an order has come of, or may have. */
  const ordered = useRef("");
  const reply = useRef<Reply>(undefined);
  const isHere = useIsHere();
  const due = dueOf(basket);

  // Coming back from another screen may follow a change of the address there, so both the basket
  // and its address are brought up to date.
  useEffect(() => {
    const subscription = navigator.onAppear(() => {
      void fetchBasket();
      void followAddress();
    });
    return () => subscription.remove();
  }, [navigator, fetchBasket, followAddress]);
  useEarlierPayment(() => void fetchBasket());

  /** While one press is at work another does nothing. */
  const during = async (work: () => Promise<unknown>) => {
    if (isAtWork.current) return;
    isAtWork.current = true;
    // A reply belongs to one attempt. An old one would lend its text, or its isFinal, to the next
    // order.
    reply.current = undefined;
    setStage("busy");
    try {
      await work();
    } finally {
      isAtWork.current = false;
      // "placed" has to outlast the work, or the checkout would come back to life under the
      // success overlay.
      if (isHere()) setStage((now) => (now === "placed" ? now : "ready"));
    }
  };

  const showPaymentError = (text = "") =>
    showMessage(navigator, {
      msg: text,
      title: I18n.t("ht_checkout_failed"),
      action: onRetryPress,
      buttonText: I18n.t("ht_checkout_retry"),
      cancelBtnTitle: I18n.t("ht_checkout_cancel"),
      cancelAction: payment.reset,
    });

  // Shows the warning if there is one, and returns whether it did, so that callers know not to go
  // on or tell anything else.
  const handleCartStatus = (answer: Parameters<typeof warningOf>[0]) => {
    const warning = warningOf(answer);
    if (warning) showCheckoutWarning(navigator, warning, { storeCode, fetchBasket });
    return warning !== undefined;
  };

  const conclude = (end: OrderEnd<HTOrderData> | undefined) => {
    // Comes before the check for a customer who has left, so their order is counted too. An
    // earlier order that was merely found isn't.
    if (end?.end === "placed" && !end.isEarlier) HTAnalytics.ZAT.track("purchaseOrder_click");
    // Who has left is told by an alert.
    if (!end || !isHere()) return;
    if (end.isEarlier || end.end === "open" || end.end === "doubtful") {
      tellOrderEnd(hastioOrders, end, { askAgain: lookAgain });
    } else if (end.end === "placed") {
      setStage("placed");
      handOver(navigator, end.orderNumber);
    } else if (end.end === "declined") {
      // A refusal may carry a session with a warning, such as a closed store. That replaces the
      // payment error, so just one message is shown.
      if (!handleCartStatus(sessionIn(end.error))) showPaymentError(getDefaultApiError(end.error));
    } else if (end.end === "none") showPaymentError(reply.current?.text ?? I18n.t("lost_order_none"));
    else showPaymentError(end.message);
  };

  /** Who has had a reply hasn't lost the connection, unless looking for the order takes too long. */
  const onLost = () => {
    // The reply is remembered to tell whether the timer still belongs to the same attempt. If the
    // work has ended, or a new press has reset the reply, the stage stays as it is.
    const { current } = reply;
    const show = () => {
      if (isAtWork.current && current === reply.current) setStage("lost");
    };
    if (current) setTimeout(show, LONGEST_ANSWERED_SEARCH);
    else show();
  };
  const visit = { isHere, onLost };
  /** Asks what became of an order that nobody knows the end of. */
  const lookAgain = () =>
    void during(async () =>
      conclude(await followOrder(hastioOrders, { ...visit, basket: ordered.current, isAskedOnce: true })),
    );

  const editCartPayment = () => {
    const { card, walletAmount, applePayToken } = payment.chosen;
    return htBasket.editPayment(undefined, card, walletAmount, applePayToken);
  };

  /** The answer holds an order, or the basket with the reason why there is none. */
  const send = async () => {
    try {
      const data = await htBasket.placeOrder();
      // A warning is thrown as a refusal and ends as "declined". Without one nobody knows whether
      // there is an order, so the search goes on, but with a reply that marks it as final.
      if (!data?.order) {
        if (warningOf(data?.session)) throw refusalOf(data);
        reply.current = { text: "", isFinal: true };
      }
      return { data };
    } catch (failure) {
      if (hasBrokenDown(failure)) reply.current = { text: getDefaultApiError(failure) };
      // Thrown on, because placeOrder has to see the failure to look for the order.
      throw failure;
    }
  };
  const orders: typeof hastioOrders = {
    ...hastioOrders,
    // Reads the reply at the time of asking, since `send` sets it only after this object was made.
    askBasket: async (...asked) => {
      const answer = (await hastioOrders.askBasket?.(...asked)) ?? { canOrder: false };
      return { ...answer, isFinal: reply.current?.isFinal };
    },
  };

  const processPlaceOrder = () =>
    during(async () => {
      // The payment has to be saved before the totals are compared, because the saving is what
      // brings the server's newest price.
      const isSaved = await editCartPayment();
      if (!isHere()) return;
      if (!isSaved) {
        if (!isTelling(navigator)) showPaymentError();
      } else if (inCents(dueOf(basketAt(storeCode).latest)) !== inCents(agreed.current)) {
        showFeedBack(navigator, I18n.t("ht_checkout_new_total_hint"), I18n.t("ht_checkout_new_total"));
      } else {
        conclude(
          await placeOrder(orders, {
            ...visit,
            basket: ordered.current,
            send,
            numberOf: (answer) => answer?.order?.orderNr,
            orderOf: (answer) => answer?.order,
          }),
        );
      }
    });

  const handleCTAButonAction = async (seen = due) => {
    // Set before the question below, which asks about this very basket.
    if (basket) ordered.current = basketKeyOf(storeCode, basket.checkoutSessionCode);
    // While an earlier order of this basket has no known end, a press only looks for it and can't
    // send a second one.
    if (await isUnsettled(hastioOrders, ordered.current)) return lookAgain();
    let isFit = false;
    await during(async () => {
      agreed.current = seen;
      const onFailure = () => {
        if (isHere() && !isTelling(navigator)) showPaymentError();
      };
      // A truthy result ends the attempt with isFit still false, so no payment is prepared.
      if (await htBasket.correctAddress(onFailure)) return;
      const answer = await htBasket.validateBasket();
      if (answer) isFit = !handleCartStatus(answer);
      else onFailure();
    });
    // Has to wait until `during` is over: onReady starts another `during`, which would do nothing
    // while isAtWork is still set.
    if (isFit && isHere()) payment.prepare();
  };

  const onRetryPress = () => void handleCTAButonAction();

  const payment = useHTPaymentChoice({
    navigator,
    orderDetails: basket,
    due,
    onReady: () => void processPlaceOrder(),
    // The amount approved with Apple Pay becomes the agreed one, in place of the total on the
    // screen.
    onApplePay: (approved) => void handleCTAButonAction(approved),
  });

  return { htBasket, payment, stage: payment.isLoading ? "busy" : stage, handleCTAButonAction };
}
