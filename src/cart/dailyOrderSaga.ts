import type { UnknownAction } from "redux";
import { all, call, put, takeEvery } from "redux-saga/effects";
import type {
  DailyOrderAnswer,
  DailySlotData,
  DailySlotGroups,
} from "../../marketplaces/daily/first/DailyCartData";
import { CustomerActions } from "../account/CustomerActions";
import { CustomerService } from "../account/CustomerService";
import { Analytics } from "../analytics/Analytics";
import { Recommendation } from "../analytics/Recommendation";
import { getDefaultApiError } from "../api/getDefaultApiError";
import { ResponseScreenTypes } from "../api/ResponseScreenTypes";
import { showGenericError } from "../api/showGenericError";
import type { PlaceOrderResponse } from "../checkout/CheckoutData";
import { CheckoutRequestConfig } from "../checkout/CheckoutRequestConfig";
import { CheckoutService } from "../checkout/CheckoutService";
import { dailyOrders } from "../checkout/firstOrders";
import { readCart } from "../checkout/orderList";
import { reportOnce } from "../checkout/reportOnce";
import { agreedTime } from "../delivery/agreedTime";
import { I18n } from "../i18n/I18n";
import type { OrderEnd, Visit } from "../ordering/OrderKind";
import { followOrder, forgetOrder, placeOrder, refusalOf } from "../ordering/placeOrder";
import { tellOrderEnd } from "../ordering/tellOrderEnd";
import { appStore } from "../store/appStore";
import { isRecord } from "../utils/isRecord";
import { toAmount } from "../utils/toAmount";
import { CartActions, CartActionTypes } from "./CartActions";
import type { CartData } from "./CartData";
import { cartBasket } from "./CartService";
import type { CartState } from "./cart";
import { sumOf } from "./sumOf";

type PlaceOrder = ReturnType<typeof CartActions.dailyCartPlaceOrder>;
type FollowOrder = ReturnType<typeof CartActions.dailyCartGetPlaceOrderStatus>;
type End = OrderEnd<PlaceOrderResponse> | undefined;

const isCartSeen = () => appStore.getState()?.cart.isCartScreenVisible ?? false;

const orderEndOf = (slot: DailySlotData | null | undefined) => slot?.deliverySlotExpires;

/** The cart comes as a whole, when it is opened for instance, or with the time that the customer wants. */
const timesShown: readonly string[] = [
  CartActionTypes.CART_GET_DATA_SUCCESS,
  CartActionTypes.CART_SET_DAILY_DELIVERY_SLOT_SUCCESS,
];

/** Follows when each group comes: as agreed, or as the customer has seen it since in the whole cart. */
function followTimes() {
  let agreed: DailySlotGroups = {};
  return {
    follow({ type }: UnknownAction): void {
      const groups = appStore.getState()?.cart.dailyDeliverySlotGroup ?? {};
      const isShown = timesShown.includes(type);
      const next = Object.entries(groups).map(([group, slot]) => [
        group,
        isShown ? slot : agreedTime(agreed[Number(group)], slot, orderEndOf),
      ]);
      agreed = Object.fromEntries(next);
    },
    /** The cart as the customer has it before them; nothing before there is one. */
    seenCart(): CartState | undefined {
      const cart = appStore.getState()?.cart;
      return cart?.count ? { ...cart, dailyDeliverySlotGroup: agreed } : undefined;
    },
  };
}

/** Some servers give a cart's time no code. Its name is in the customer's language. */
const timeOf = ({ deliveryDate, deliveryTimeSlotCode, deliveryTimeSlotName }: DailySlotData) =>
  [deliveryDate, deliveryTimeSlotCode || deliveryTimeSlotName].join();

const timesOf = (groups: DailySlotGroups | null | undefined): string =>
  Object.entries(groups ?? {})
    .map(([group, slot]) => [group, timeOf(slot ?? {})].join())
    .join(" ");

/** Whom the server has forgotten gets a guest's cart, which says nothing of their own. */
async function checkCustomer(): Promise<void> {
  let error = I18n.t("daily_cart_sign_in");
  try {
    if ((await CustomerService.getCustomer()).data?.id) return;
  } catch (failure) {
    error = getDefaultApiError(failure);
  }
  appStore.dispatch(CustomerActions.checkSession());
  throw refusalOf({ error });
}

/**
 * The request says neither sum nor place nor time. Another phone may have changed them a moment ago, and the time may
 * have passed: then the customer sees that first.
 */
async function checkCart({ invoice, dailyAddress, dailyDeliverySlotGroup }: CartState): Promise<void> {
  const read = await cartBasket.load().catch((error) => {
    throw refusalOf({ error: getDefaultApiError(error) });
  });
  if (!isRecord(read)) throw refusalOf({});
  if ("screenType" in read && read.screenType === ResponseScreenTypes.RESOLUTION) throw refusalOf(read);
  const cart = read as CartData;
  const isSameSum = sumOf(cart.invoice) === sumOf(invoice);
  const isSameTime = timesOf(cart.deliverySlotGroup) === timesOf(dailyDeliverySlotGroup);
  if (isSameSum && isSameTime && cart.address?.id === dailyAddress?.id) return;
  await checkCustomer();
  appStore.dispatch(CartActions.getCartDataSuccess(cart));
  throw refusalOf({ error: I18n.t(toAmount(cart.cartCount) ? "daily_cart_changed" : "daily_cart_gone") });
}

async function send({ orderInfo, cvv }: PlaceOrder, seen: CartState | undefined) {
  if (seen) await checkCart(seen);
  const headers = CheckoutRequestConfig.checkoutCvvHeader(cvv);
  // Not before the cart is as the customer left it.
  const answer = await CheckoutService.placeOrder(orderInfo, { headers, ...cartBasket.next() });
  const { screenType = "" } = answer.data ?? {};
  // Only a question to the customer is for their eyes.
  if (screenType === ResponseScreenTypes.RESOLUTION) throw refusalOf(answer.data);
  if (screenType && screenType !== ResponseScreenTypes.SUCCESS) throw refusalOf({});
  return answer;
}

/** Comes back to an order that was left open, perhaps at the bank's page. */
function askAgain({ cvv, onSuccess, onThreeDSecure }: PlaceOrder | FollowOrder, end: NonNullable<End>): void {
  const orderNumber = "orderNumber" in end ? (end.orderNumber ?? "") : "";
  appStore.dispatch(CartActions.dailyCartGetPlaceOrderStatus(orderNumber, cvv, onSuccess, onThreeDSecure));
}

/** Each order counts once, whether or not the customer has waited for it. */
function report({ orderNumber, order }: { orderNumber: string; order: PlaceOrderResponse }): void {
  const currencyCode = appStore.getState()?.settings.country.currencyCode;
  reportOnce(orderNumber, () => {
    Analytics.trackTransaction(orderNumber, { currencyCode, ...order });
    Recommendation.track(Recommendation.EVENTS.TRANSACTION, { ...order });
  });
}

/** Runs an order until it stands or falls, or its bank wants to see the customer. */
function* conclude(request: PlaceOrder | FollowOrder, work: (visit: Visit) => Promise<End>) {
  let [isAtBank, isHere] = [false, true];
  const result: End = yield call(work, {
    isHere: () => {
      isHere = isCartSeen();
      return isHere;
    },
    onLost: () => void appStore.dispatch(CartActions.dailyCartOrderLost()),
    // The screen shows the bank's page itself, and asks again when that is closed.
    openPage: async (page, orderNumber) => {
      isAtBank = true;
      request.onThreeDSecure?.(page, orderNumber);
      return "left";
    },
  });
  if (isAtBank) return;
  if (result?.end === "placed" && !result.isEarlier) report(result);
  if (!result || !isHere) {
    // Who looks at something else by now has been told by an alert.
    yield put(CartActions.dailyCartPlaceOrderFailure());
    if (result?.end === "placed") readCart();
    return;
  }
  if (result.isEarlier || result.end === "open" || result.end === "doubtful") {
    yield put(CartActions.dailyCartPlaceOrderFailure());
    const goOn = () => askAgain(request, result);
    const giveUp = () => void forgetOrder(dailyOrders());
    tellOrderEnd(dailyOrders(), result, { askAgain: goOn, pay: goOn, giveUp });
    // It may have been ordered in another window, and what it held is gone from this one, too.
    if (result.end === "placed") readCart();
    return;
  }
  if (result.end === "placed") {
    yield put(CartActions.dailyCartPlaceOrderSuccess());
    request.onSuccess?.(result.order as DailyOrderAnswer);
    return;
  }
  if (result.end === "declined") {
    const { response } = result.error as { response?: { data?: PlaceOrderResponse } };
    if (response?.data?.screenType === ResponseScreenTypes.RESOLUTION) {
      yield put(CartActions.setCartResolution(response.data));
      return;
    }
  }
  yield put(CartActions.dailyCartPlaceOrderFailure());
  if (result.end === "declined") showGenericError(getDefaultApiError(result.error));
  else showGenericError(result.end === "none" ? I18n.t("lost_order_none") : result.message);
}

export function* dailyOrderSaga() {
  const times = followTimes();
  yield all([
    takeEvery(Object.values(CartActionTypes), times.follow),
    takeEvery(CartActionTypes.CART_DAILY_PLACE_ORDER, (request: PlaceOrder) => {
      const seen = times.seenCart();
      return conclude(request, (visit) =>
        placeOrder(dailyOrders(request.cvv), {
          ...visit,
          send: () => send(request, seen),
          numberOf: (order) => order?.orderNr,
          orderOf: (order) => order ?? undefined,
        }),
      );
    }),
    takeEvery(CartActionTypes.CART_DAILY_GET_PLACE_ORDER_STATUS, (request: FollowOrder) =>
      conclude(request, (visit) =>
        followOrder(dailyOrders(request.cvv), { ...visit, orderNumber: request.orderNumber }),
      ),
    ),
  ]);
}
