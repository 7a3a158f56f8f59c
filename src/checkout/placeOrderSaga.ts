import { call, put, select, spawn } from "redux-saga/effects";
import { CustomerActions } from "../account/CustomerActions";
import { I18n } from "../i18n/I18n";
import { PaymentMethods } from "../payment/PaymentMethods";
import type { PaymentIntentRequest } from "../payment/PaymentService";
import { CheckoutActions } from "./CheckoutActions";
import type { CheckoutOrderInfo, PlaceOrderResponse } from "./CheckoutData";
import { CheckoutService } from "./CheckoutService";
import {
  failureOf,
  followPlacedOrder,
  isRefused,
  orderOptions,
  type PlacedOrder,
  type PlacedOrderEnd,
  payPlacedOrder,
} from "./followPlacedOrder";
import { getOrderOwner } from "./getOrderOwner";
import { type SendingEnd, sendOrder } from "./sendOrder";
import { type UnsettledOrder, unsettledOrder } from "./unsettledOrder";

type Request<Name extends keyof typeof CheckoutActions> = ReturnType<(typeof CheckoutActions)[Name]>;

/** The screen asks what became of the order before it offers another. */
const lost = () => CheckoutActions.placeOrderFailure(I18n.t("lost_order_open"), false);

function* settle(owner: string, placed: PlacedOrder, work: () => Promise<PlacedOrderEnd>) {
  const { orderNumber, isTradeIn, onSuccess } = placed;
  const result: PlacedOrderEnd = yield call(work);
  if (result.end !== "open") yield call(unsettledOrder.forget, owner, orderNumber);
  // Who has signed in meanwhile has nothing to do with it.
  const present: string = yield select(getOrderOwner, isTradeIn);
  if (present !== owner) return;
  if (result.end !== "placed") {
    yield put(CheckoutActions.placeOrderFailure(result.message, result.shouldGoToCart));
    return;
  }
  yield put(CheckoutActions.placeOrderSuccess());
  yield put(CustomerActions.getCustomerLoyalty());
  onSuccess?.(result.order);
}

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

async function send(orderInfo: CheckoutOrderInfo, cvv: string) {
  const { tradeInPlaceOrder, placeOrder } = CheckoutService;
  const answer = await (orderInfo.tradeInRef ? tradeInPlaceOrder : placeOrder)(orderInfo, orderOptions(cvv));
  // Without a number there is no order whose payment could have failed.
  const { data } = answer;
  if (data && !data.orderNr && isRefused(data)) throw { response: { ...answer, status: 400 } };
  return answer;
}

export function* placeOrder(action: Request<"placeOrder">) {
  const { orderInfo, cvv, onSuccess, onThreeDSecure, onRedirect } = action;
  const isTradeIn = Boolean(orderInfo.tradeInRef);
  const order = { cvv, isTradeIn, onSuccess, onThreeDSecure, onRedirect };
  const owner: string = yield select(getOrderOwner, isTradeIn);

  const before: UnsettledOrder | undefined = yield call(unsettledOrder.read, owner);
  if (before && !before.orderNumber) {
    yield put(lost());
    return;
  }
  if (before?.orderNumber) {
    const earlier = { ...order, orderNumber: before.orderNumber, onThreeDSecure: undefined };
    const result: PlacedOrderEnd = yield call(followPlacedOrder, earlier);
    if (result.end !== "refused") {
      yield* settle(owner, earlier, async () => result);
      return;
    }
  }

  let sent: SendingEnd<PlaceOrderResponse | null>;
  try {
    sent = yield call(sendOrder<PlaceOrderResponse | null>, {
      owner,
      send: () => send(orderInfo, cvv),
      numberOf: (answer) => answer?.orderNr,
    });
  } catch (error) {
    const { message, shouldGoToCart } = failureOf(error);
    yield put(CheckoutActions.placeOrderFailure(message, shouldGoToCart));
    return;
  }
  if (sent.end === "lost") {
    yield put(lost());
    return;
  }
  const { orderNumber, answer } = sent;
  const placed = { ...order, orderNumber };
  const clientSecret = answer?.clientSecret;
  // Its number protects the order from here on: nobody has to wait until it is paid.
  yield spawn(settle, owner, placed, () => {
    if (!clientSecret) return followPlacedOrder(placed, answer ?? undefined);
    const payment = { ...paymentOf(orderInfo, action), clientSecret };
    return payPlacedOrder({ ...placed, ...payment }, payment);
  });
}

export function* getPlaceOrderStatus(order: Request<"getPlaceOrderStatus">) {
  yield* settle(yield select(getOrderOwner, order.isTradeIn), order, () => followPlacedOrder(order));
}

export function* getPaymentStatus(payment: Request<"getPaymentStatus">) {
  yield* settle(yield select(getOrderOwner, payment.isTradeIn), payment, () => payPlacedOrder(payment));
}
