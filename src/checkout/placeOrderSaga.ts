/*
 * Places a checkout's order or comes back to an earlier one, and turns the outcome into store
 * actions and calls to the screen. A new order goes through orderOnce, an existing one through
 * followOrder; both get the kind of order, the visit's callbacks and a way to pay. That work runs
 * as plain promises inside call, so the sagas see only its result. They all hand it to conclude,
 * which picks the action to put.
 */
import { call, put } from "redux-saga/effects";
import { CustomerActions } from "../account/CustomerActions";
import { getDefaultApiError } from "../api/getDefaultApiError";
import { I18n } from "../i18n/I18n";
import type { OrderEnd, Pay, Visit } from "../ordering/OrderKind";
import { followOrder, placeOrder as orderOnce, refusalOf } from "../ordering/placeOrder";
import { textsOf } from "../ordering/tellOrderEnd";
import { type BankAnswer, bankSteps } from "../payment/bankSteps";
import { followPayment } from "../payment/followPayment";
import { PaymentMethods } from "../payment/PaymentMethods";
import { type PaymentIntentRequest, PaymentService } from "../payment/PaymentService";
import { appStore } from "../store/appStore";
import { CheckoutActions, type OrderVisit } from "./CheckoutActions";
import type { CheckoutOrderInfo, PlaceOrderResponse } from "./CheckoutData";
import { CheckoutService, CheckoutStatus } from "./CheckoutService";
import { firstOrders, orderOptions, tradeInOrders } from "./firstOrders";

/**
 * Taken from the action creators, so a changed creator shows up here as a type error.
 */
type Request<Name extends keyof typeof CheckoutActions> = ReturnType<(typeof CheckoutActions)[Name]>;

const ordersOf = (isTradeIn: boolean, cvv: string) => (isTradeIn ? tradeInOrders : firstOrders)(cvv);

/**
 * A visit that doesn't say whether the customer is still here counts as present.
 */
const visitOf = ({ isHere = () => true, onThreeDSecure }: OrderVisit): Visit => ({
  isHere,
  openPage: onThreeDSecure,
  // This is called from plain promise code, where put has no effect, so it dispatches on the store
  // directly.
  onLost: () =>
    appStore.dispatch(CheckoutActions.placeOrderFailure(I18n.t("lost_order_open"), { doubt: "sought" })),
});

/** What a failed request, or an answer that says no, comes to. */
function* fail(failure: unknown) {
  // The failure may be null or have no response; then the title is the order's and shouldGoToCart
  // is false.
  const { response } = (failure ?? {}) as { response?: { data?: PlaceOrderResponse | null } };
  const { action, status } = response?.data ?? {};
  const isPayment = status === CheckoutStatus.PAYMENT_FAILED;
  yield put(
    CheckoutActions.placeOrderFailure(getDefaultApiError(failure), {
      title: I18n.t(isPayment ? "payment_refused_title" : "order_refused_title"),
      shouldGoToCart: action === "goto-cart",
    }),
  );
}

function* tell(end: OrderEnd<PlaceOrderResponse>) {
  const [title, message] = textsOf(end);
  yield put(CheckoutActions.placeOrderFailure(message, { title }));
}

/**
 * Without a result there was nothing to follow: the screen hears of it through onNothing, and no
 * action is put.
 */
function* conclude(result: OrderEnd<PlaceOrderResponse> | undefined, { onSuccess, onNothing }: OrderVisit) {
  switch (result?.end) {
    case undefined:
      onNothing?.();
      break;
    case "placed":
      // An earlier order is no success of this visit: the customer is told about it, and onSuccess
      // isn't called.
      if (result.isEarlier) {
        yield* tell(result);
        break;
      }
      yield put(CheckoutActions.placeOrderSuccess());
      yield put(CustomerActions.getCustomerLoyalty());
      // The answer is spread last, so a number of its own replaces the one that was followed.
      onSuccess?.({ orderNr: result.orderNumber, ...result.order });
      break;
    case "declined":
      yield* fail(result.error);
      break;
    case "failed":
      // The order is wrapped like a failed request, so that fail can read its status and action.
      if (result.why === "failed") yield* fail({ response: { data: result.order } });
      else yield* tell(result);
      break;
    case "none":
    case "doubtful":
      yield* tell(result);
      break;
    case "open":
      // The number goes along as unpaidOrder only if the order can still be paid.
      yield put(
        CheckoutActions.placeOrderFailure(result.message, {
          doubt: "open",
          unpaidOrder: result.isPayable ? result.orderNumber : undefined,
        }),
      );
      break;
    case "refused":
    case "unclear":
      yield put(
        CheckoutActions.placeOrderFailure(result.message, { title: I18n.t("payment_refused_title") }),
      );
  }
}

/**
 * The secret is left out because it is known only once the order has been answered. The same
 * paymentId travels as applePayToken for Apple Pay and as idCustomerToken for any other method.
 */
function paymentOf(
  { paymentMethod = "", paymentId, emiPlan, paymentMethodEligibilityData: offer }: CheckoutOrderInfo,
  { cvv, tenorMonth }: Pick<Request<"placeOrder">, "cvv" | "tenorMonth">,
): Omit<PaymentIntentRequest, "clientSecret"> {
  return {
    paymentMethodCode: paymentMethod,
    ...(paymentMethod === PaymentMethods.APPLE_PAY
      ? { applePayToken: paymentId }
      : { idCustomerToken: paymentId }),
    cvv,
    idEmiPlan: emiPlan,
    tenorMonth,
    paymentType: offer?.available_payment_types?.[0],
    installments: offer?.installments?.[0],
  };
}

type Paid = Parameters<Pay>[0];

/** Without a request the payment was sent off before. */
const payBy =
  (
    openPage: ((page: string, paid: Paid) => Promise<BankAnswer>) | undefined,
    request?: Omit<PaymentIntentRequest, "clientSecret">,
  ): Pay =>
  (paid) => {
    // The secret comes with the order to be paid, so payBy returns a function and pays nothing
    // itself.
    const { clientSecret } = paid;
    return followPayment({
      complete: request && (() => PaymentService.completePaymentIntent({ clientSecret, ...request })),
      getStatus: () => PaymentService.getStatus(clientSecret),
      ...bankSteps(openPage && ((page) => openPage(page, paid))),
    });
  };

/**
 * The service's methods are called detached from it, so they can't rely on "this".
 */
async function send(orderInfo: CheckoutOrderInfo, cvv: string) {
  const { tradeInPlaceOrder, placeOrder } = CheckoutService;
  const answer = await (orderInfo.tradeInRef ? tradeInPlaceOrder : placeOrder)(orderInfo, orderOptions(cvv));
  // Without a number there is no order whose payment could have failed.
  const { status, orderNr } = answer.data ?? {};
  const isRefused = status === CheckoutStatus.PAYMENT_FAILED || status === CheckoutStatus.ERROR;
  // An answer with status ERROR and no number is thrown as a refusal; with the number "N1" it is
  // returned, so that the order can be followed.
  if (!orderNr && isRefused) throw refusalOf(answer.data);
  return answer;
}

export function* placeOrder(action: Request<"placeOrder">) {
  // The cvv is used twice: in the options of the order's request and in the payment.
  const { orderInfo, cvv, onRedirect } = action;
  const isTradeIn = Boolean(orderInfo.tradeInRef);
  const payment = paymentOf(orderInfo, action);
  const result: OrderEnd<PlaceOrderResponse> | undefined = yield call(() =>
    orderOnce(ordersOf(isTradeIn, cvv), {
      ...visitOf(action),
      send: () => send(orderInfo, cvv),
      numberOf: (order) => order?.orderNr,
      // One that names a secret has to be paid, whatever its status says.
      orderOf: (order) =>
        order?.clientSecret ? { ...order, status: CheckoutStatus.PAYMENT_PENDING } : (order ?? undefined),
      pay: payBy(
        onRedirect && ((page, paid) => onRedirect(page, { ...payment, ...paid, isTradeIn })),
        payment,
      ),
    }),
  );
  yield* conclude(result, action);
}

/** Comes back to an order, or to the one that was left open. */
export function* getPlaceOrderStatus(action: Request<"getPlaceOrderStatus">) {
  // An empty order number becomes undefined, so that followOrder isn't given a number that names
  // nothing. Without onThreeDSecure there is no way to show the bank's page, and isAskedOnce is
  // set.
  const { orderNumber, cvv, isTradeIn, onThreeDSecure } = action;
  const result: OrderEnd<PlaceOrderResponse> | undefined = yield call(() =>
    followOrder(ordersOf(isTradeIn, cvv), {
      ...visitOf(action),
      orderNumber: orderNumber || undefined,
      isAskedOnce: !onThreeDSecure,
      pay: payBy(onThreeDSecure && ((page, paid) => onThreeDSecure(page, paid.orderNumber))),
    }),
  );
  yield* conclude(result, action);
}

export function* getPaymentStatus(action: Request<"getPaymentStatus">) {
  const { orderNumber, cvv, isTradeIn, onRedirect } = action;
  // No request is passed, so nothing is sent off again. Without onRedirect the bank's page counts
  // as left, and values of the paid order replace those of the action.
  const pay = payBy((page, paid) => onRedirect?.(page, { ...action, ...paid }) ?? Promise.resolve("left"));
  const result: OrderEnd<PlaceOrderResponse> | undefined = yield call(() =>
    followOrder(ordersOf(isTradeIn, cvv), { ...visitOf(action), orderNumber, pay }),
  );
  yield* conclude(result, action);
}
