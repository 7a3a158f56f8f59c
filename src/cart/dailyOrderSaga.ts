import { all, call, delay, put, type SagaReturnType, takeEvery } from "redux-saga/effects";
import { getDefaultApiError } from "../api/getDefaultApiError";
import { isRefusal } from "../api/isRefusal";
import { ResponseScreenTypes } from "../api/ResponseScreenTypes";
import { showGenericError } from "../api/showGenericError";
import type { PlaceOrderResponse } from "../checkout/CheckoutData";
import { CheckoutRequestConfig } from "../checkout/CheckoutRequestConfig";
import { CheckoutService, CheckoutStatus } from "../checkout/CheckoutService";
import { I18n } from "../i18n/I18n";
import { CartActions, CartActionTypes } from "./CartActions";
import { cartBasket } from "./CartService";

type PlaceOrder = ReturnType<typeof CartActions.dailyCartPlaceOrder>;
type FollowOrder = ReturnType<typeof CartActions.dailyCartGetPlaceOrderStatus>;

/** Milliseconds between two questions, and how long they go on. */
const PACE = 1000;
const PATIENCE = 120_000;

const optionsFor = (cvv: string) => ({ headers: CheckoutRequestConfig.checkoutCvvHeader(cvv) });

function* fail(message: string) {
  yield put(CartActions.dailyCartPlaceOrderFailure());
  showGenericError(message);
}

function* placeOrder({ orderInfo, cvv, onSuccess, onThreeDSecure }: PlaceOrder) {
  let order: PlaceOrderResponse;
  try {
    const { data }: SagaReturnType<typeof CheckoutService.placeOrder> = yield call(
      CheckoutService.placeOrder,
      orderInfo,
      // Not before the cart is as the customer left it.
      { ...optionsFor(cvv), ...cartBasket.next() },
    );
    order = data;
  } catch (error) {
    yield* fail(isRefusal(error) ? getDefaultApiError(error) : I18n.t("order_unconfirmed"));
    return;
  }
  const { screenType, orderNr = "" } = order ?? {};
  if (screenType === ResponseScreenTypes.RESOLUTION) {
    yield put(CartActions.setCartResolution(order));
  } else if (!order || (screenType && screenType !== ResponseScreenTypes.SUCCESS)) {
    yield* fail(getDefaultApiError());
  } else {
    const { dailyCartGetPlaceOrderStatus } = CartActions;
    yield* followOrder(dailyCartGetPlaceOrderStatus(orderNr, cvv, onSuccess, onThreeDSecure), order);
  }
}

/** Nothing when the answer was lost, which says nothing about the order. */
function* askStatus(orderNumber: string, cvv: string) {
  try {
    const { data }: SagaReturnType<typeof CheckoutService.getPlaceOrderStatus> = yield call(
      CheckoutService.getPlaceOrderStatus,
      orderNumber,
      optionsFor(cvv),
    );
    return data;
  } catch {
    return undefined;
  }
}

/** Asks until the order stands or falls. */
function* followOrder(request: FollowOrder, placed?: PlaceOrderResponse) {
  const { orderNumber, cvv, onSuccess, onThreeDSecure } = request;
  let order = placed ?? (yield* askStatus(orderNumber, cvv));
  for (let waited = 0; waited < PATIENCE; waited += PACE) {
    switch (order?.status) {
      case CheckoutStatus.CONFIRMED:
      case CheckoutStatus.PAYMENT_PROCESSING:
        yield put(CartActions.dailyCartPlaceOrderSuccess());
        onSuccess?.({ ...order });
        return;
      case CheckoutStatus.AUTH_REQUIRED:
        onThreeDSecure?.(order?.redirect, orderNumber);
        return;
      case CheckoutStatus.INITIATED:
      case CheckoutStatus.PAYMENT_PENDING:
        break;
      case CheckoutStatus.PAYMENT_FAILED:
      case CheckoutStatus.ERROR:
        yield* fail(getDefaultApiError({ response: { data: order } }));
        return;
      default:
        if (order) {
          yield* fail(getDefaultApiError());
          return;
        }
    }
    yield delay(PACE);
    order = yield* askStatus(orderNumber, cvv);
  }
  yield* fail(I18n.t("order_unconfirmed"));
}

export function* dailyOrderSaga() {
  yield all([
    takeEvery(CartActionTypes.CART_DAILY_PLACE_ORDER, placeOrder),
    takeEvery(CartActionTypes.CART_DAILY_GET_PLACE_ORDER_STATUS, (request: FollowOrder) =>
      followOrder(request),
    ),
  ]);
}
