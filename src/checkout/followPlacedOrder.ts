import { ApiClient } from "../api/ApiClient";
import { getDefaultApiError } from "../api/getDefaultApiError";
import { isRefusal } from "../api/isRefusal";
import { I18n } from "../i18n/I18n";
import { openPayment } from "../marketplace/openPayment";
import { followPayment, isAskedAgain } from "../payment/followPayment";
import { type PaymentIntentRequest, PaymentService } from "../payment/PaymentService";
import type { PaymentContext } from "./CheckoutActions";
import type { PlaceOrderResponse } from "./CheckoutData";
import { CheckoutRequestConfig } from "./CheckoutRequestConfig";
import { CheckoutService, CheckoutStatus } from "./CheckoutService";

export type PlacedOrder = Omit<PaymentContext, "clientSecret" | "paymentMethodCode">;

interface Failure {
  message: string;
  /** The order can't go on from the checkout. */
  shouldGoToCart: boolean;
}

/** After "refused" there is no order and nothing was paid. After "open" there may be: the server is asked first. */
export type PlacedOrderEnd =
  { end: "placed"; order: PlaceOrderResponse } | ({ end: "refused" | "open" } & Failure);

/** Milliseconds between two questions, and how long they go on until the customer is asked. */
const PACE = 1000;
const PATIENCE = 120_000;
/** How often an order that was just taken is asked about without a pause. */
const QUICK_ROUNDS = 3;

export const orderOptions = (cvv: string) => {
  const { checkoutSessionHeader, checkoutCvvHeader } = CheckoutRequestConfig;
  return { headers: { ...checkoutSessionHeader(), ...checkoutCvvHeader(cvv) } };
};

const open = (message = I18n.t("payment_unconfirmed_message")): PlacedOrderEnd => ({
  end: "open",
  message,
  shouldGoToCart: false,
});

/** What a failed request, or an answer that says no, comes to. */
export function failureOf(failure: unknown): Failure {
  const { response } = (failure ?? {}) as { response?: { data?: PlaceOrderResponse | null } };
  return { message: getDefaultApiError(failure), shouldGoToCart: response?.data?.action === "goto-cart" };
}

const statusOf = (error: unknown) =>
  (error as { response?: { status?: number } } | undefined)?.response?.status;

/** Whoever goes on to another marketplace meanwhile has the order here all the same. */
interface Here {
  baseURL?: string;
}
const fromHere = <Order extends PlacedOrder>(order: Order): Order & Here => ({
  ...order,
  baseURL: ApiClient.defaults.baseURL,
});

async function askStatus(placed: PlacedOrder & Here): Promise<PlaceOrderResponse> {
  const { orderNumber, cvv, isTradeIn, baseURL } = placed;
  const { getTradeInPlaceOrderStatus, getPlaceOrderStatus } = CheckoutService;
  const ask = isTradeIn ? getTradeInPlaceOrderStatus : getPlaceOrderStatus;
  return (await ask(orderNumber, { ...orderOptions(cvv), baseURL })).data ?? {};
}

export const isRefused = ({ status }: PlaceOrderResponse): boolean =>
  status === CheckoutStatus.PAYMENT_FAILED || status === CheckoutStatus.ERROR;

/** Nothing while the order still waits for something. */
function endOf(order: PlaceOrderResponse): PlacedOrderEnd | undefined {
  if (isRefused(order)) return { end: "refused", ...failureOf({ response: { data: order } }) };
  switch (order.status) {
    case CheckoutStatus.CONFIRMED:
      return { end: "placed", order };
    case CheckoutStatus.INITIATED:
    case CheckoutStatus.PAYMENT_PENDING:
    case CheckoutStatus.AUTH_REQUIRED:
      return undefined;
    default:
      return open(I18n.t("common_something_went_wrong"));
  }
}

async function followStatus(
  placed: PlacedOrder & Here,
  answer?: PlaceOrderResponse,
  isPaid = false,
): Promise<PlacedOrderEnd> {
  const { orderNumber, onThreeDSecure } = placed;
  let waited = 0;
  for (let round = 0, order = answer; ; round += 1, order = undefined) {
    order ??= await askStatus(placed);
    const end = endOf(order);
    if (end) return end;
    // Nobody is there to wait for it, or to see the bank's page.
    if (!onThreeDSecure) return open();

    const { status, redirect, clientSecret } = order;
    if (status === CheckoutStatus.AUTH_REQUIRED) {
      if (!redirect || (await onThreeDSecure(redirect, orderNumber)) === "left") return open();
      waited = 0;
    } else if (clientSecret && !isPaid) {
      // The app was closed while this payment was under way.
      const onRedirect = (page: string) => onThreeDSecure(page, orderNumber);
      return followIntent({ ...placed, clientSecret, paymentMethodCode: "", onRedirect });
    } else if (waited >= PATIENCE) {
      if (!(await isAskedAgain())) return open();
      waited = 0;
    } else if (status === CheckoutStatus.PAYMENT_PENDING || round >= QUICK_ROUNDS) {
      await new Promise<void>((resolve) => setTimeout(resolve, PACE));
      waited += PACE;
    }
  }
}

/** Sends the payment off, if there is a request for it, and follows it; the order has the last word. */
async function followIntent(
  payment: PaymentContext & Here,
  request?: PaymentIntentRequest,
): Promise<PlacedOrderEnd> {
  const { clientSecret, onRedirect } = payment;
  const result = await followPayment({
    complete: request && (() => PaymentService.completePaymentIntent(request)),
    getStatus: () => PaymentService.getStatus(clientSecret),
    openPage: async (page) => (await onRedirect?.(page, payment)) ?? "left",
    // Whoever showed the page has asked the customer already.
    onPageClosed: (leave) => leave(),
  });
  if (result.end === "paid") return followStatus(payment, undefined, true);
  return result.end === "refused"
    ? { end: "refused", message: result.message, shouldGoToCart: false }
    : open();
}

/**
 * Runs with the app's screens held in place, and takes a lost answer for no refusal. A server may not know an order
 * yet that was only just placed: "not found" means that there is none only where nobody waits for it any more.
 */
async function follow(
  { onThreeDSecure }: PlacedOrder,
  work: () => Promise<PlacedOrderEnd>,
): Promise<PlacedOrderEnd> {
  const close = openPayment.begin();
  try {
    return await work();
  } catch (error) {
    if (!isRefusal(error)) return open();
    const isGone = statusOf(error) === 404 && !onThreeDSecure;
    return { end: isGone ? "refused" : "open", ...failureOf(error) };
  } finally {
    close();
  }
}

/** Follows an order until the server says what became of it. */
export const followPlacedOrder = (placed: PlacedOrder, answer?: PlaceOrderResponse) =>
  follow(placed, () => followStatus(fromHere(placed), answer));

/** Pays an order first. Without a request the payment was sent off before. */
export const payPlacedOrder = (payment: PaymentContext, request?: PaymentIntentRequest) =>
  follow(payment, () => followIntent(fromHere(payment), request));
