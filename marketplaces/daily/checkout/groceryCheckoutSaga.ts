/*
 * Handles two checkout requests: registering a way to pay with the bank, and setting what pays for
 * the cart. Registering creates a subscription, follows it until the bank has decided and then
 * completes it at the shop; it reports through the action's callbacks and leaves the store alone.
 * Setting runs as a change of groceryBasket and puts the resulting cart, or a failure, into the
 * store before it calls back. Neither starts the other, so a caller that needs both dispatches the
 * second once the first has succeeded.
 */
import { all, call, put, type SagaReturnType, takeEvery } from "redux-saga/effects";
import { alone } from "../../../src/api/alone";
import { getDefaultApiError } from "../../../src/api/getDefaultApiError";
import { isRefusal } from "../../../src/api/isRefusal";
import { ownerChanges, takeUntil } from "../../../src/api/takeUntil";
import type { ChangeEnd } from "../../../src/basket/Basket";
import { I18n } from "../../../src/i18n/I18n";
import { followPayment, type PaymentEnd, type StatusGroup } from "../../../src/payment/followPayment";
import { PaymentMethods } from "../../../src/payment/PaymentMethods";
import { GroceryPaymentStatus } from "../../../src/store/statuses";
import { GroceryCartActions } from "../GroceryCartActions";
import { type GroceryCartAnswer, groceryBasket, isGroceryCart } from "../GroceryCartService";
import { stepsAtBank } from "./confirmWithBank";
import { GroceryCheckoutActions, GroceryCheckoutActionTypes } from "./GroceryCheckoutActions";
import type { GroceryPaymentMethodRequest } from "./GroceryCheckoutData";
import { GroceryCheckoutService } from "./GroceryCheckoutService";

type Request<Name extends keyof typeof GroceryCheckoutActions> = ReturnType<
  (typeof GroceryCheckoutActions)[Name]
>;

const { PAYMENT_PENDING, PAYMENT_READY_TO_REDIRECT, PAYMENT_CONFIRMED } = GroceryPaymentStatus;

/** Whatever else the bank says is a refusal. */
const groupsOf =
  (canShowPage: boolean) =>
  (status?: string): StatusGroup => {
    if (status === PAYMENT_PENDING) return "pending";
    // Without a handler for the bank's page this status falls through to "refused". useCartPayment
    // passes a handler for cards alone, so an Apple Pay registration that asks for a page ends
    // here as a refusal.
    if (status === PAYMENT_READY_TO_REDIRECT && canShowPage) return "redirect";
    return status === PAYMENT_CONFIRMED ? "paid" : "refused";
  };

/** Has the bank agree to what the shop charges later, and then the shop use it. */
function* createPaymentSubscription({ config }: Request<"createPaymentSubscription">) {
  const { paymentData, onSuccess, onFailure, onThreeDSecure } = config;
  const { createPaymentSubscription: create, getPaymentSubscriptionStatus } = GroceryCheckoutService;
  try {
    const first: SagaReturnType<typeof create> = yield call(create, paymentData);
    const reference = first.data?.reference ?? "";
    const { end }: PaymentEnd = yield call(followPayment, {
      // The subscription exists by now, so its answer is handed over as the first step instead of
      // being requested again. Later statuses are read by its reference.
      complete: async () => first,
      getStatus: () => getPaymentSubscriptionStatus(reference),
      groupOf: groupsOf(onThreeDSecure !== undefined),
      ...stepsAtBank(onThreeDSecure),
    });
    if (end !== "paid") {
      // useCartPayment tells these apart: undefined shows its general refusal text, an empty
      // string closes the modals without an error, and other text is shown as it is.
      const messages = { refused: undefined, left: "", unknown: I18n.t("grocery_card_unconfirmed") };
      onFailure(messages[end]);
      return;
    }
    // Must come after the bank's consent and before onSuccess. If it throws, the catch reports a
    // failure and onSuccess isn't called.
    yield call(GroceryCheckoutService.completePaymentSubscription, reference);
  } catch (error) {
    onFailure(getDefaultApiError(error));
    return;
  }
  onSuccess("idCustomerToken" in paymentData ? paymentData.idCustomerToken : undefined);
}

/**
 * Absent values are made equal before comparing: a null code matches NO_PAYMENT, and a null or
 * empty token matches an undefined one. Without this, a cart that was set as wanted could look
 * different.
 */
const isSetIn = (cart: GroceryCartAnswer, wanted: GroceryPaymentMethodRequest): boolean => {
  if (!isGroceryCart(cart)) return false;
  const { paymentMethodCode, paymentToken, useCredits } = cart.paymentDetails ?? {};
  const codeOf = (code: string | null | undefined) => code || PaymentMethods.NO_PAYMENT;
  return (
    codeOf(paymentMethodCode) === codeOf(wanted.paymentMethodCode) &&
    (paymentToken || undefined) === (wanted.paymentToken || undefined) &&
    Boolean(useCredits) === wanted.useCredits
  );
};

function* setPaymentMethod({ payload, onSuccess, onFailure }: Request<"setPaymentMethod">) {
  const end: ChangeEnd<GroceryCartAnswer> | undefined = yield call(
    [groceryBasket, groceryBasket.change],
    () => GroceryCheckoutService.setPaymentMethod(payload),
    (cart: GroceryCartAnswer) => isSetIn(cart, payload),
  );
  // With no end there is nothing to report: the store stays as it is and neither callback runs.
  if (!end) return;
  const cart = isGroceryCart(end.answer) ? end.answer : undefined;
  if (cart && !end.failure) {
    yield put(GroceryCheckoutActions.setPaymentMethodSuccess(cart));
    onSuccess?.();
    return;
  }
  // A cart that came along with a failure is still the newest one known, so it is stored before
  // the failure is put.
  if (cart) yield put(GroceryCartActions.getCartDataSuccess(cart));
  // It may have been set all the same: what pays is read before anything is ordered.
  else if (!isRefusal(end.failure)) yield put(GroceryCartActions.getCartData(true));
  yield put(GroceryCheckoutActions.setPaymentMethodFailure());
  onFailure?.(getDefaultApiError(end.failure));
}

const Types = GroceryCheckoutActionTypes;

export function* groceryCheckoutSaga() {
  yield all([
    takeEvery(Types.GROCERY_CHECKOUT_PAYMENT_METHOD_SET, (request: Request<"setPaymentMethod">) =>
      alone(setPaymentMethod(request)),
    ),
    takeUntil(
      ownerChanges,
      Types.GROCERY_CHECKOUT_CREATE_PAYMENT_SUBSCRIPTION,
      (request: Request<"createPaymentSubscription">) => alone(createPaymentSubscription(request)),
    ),
  ]);
}
