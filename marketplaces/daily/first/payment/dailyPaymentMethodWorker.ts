/*
 * Sends the chosen way to pay to the server, follows it until the outcome is known and reports
 * back through the callbacks that came with the action. The register function talks to the server
 * and throws on a refusal; the setPaymentMethod saga turns its result or its error into one
 * callback and one store action.
 */
import { call, put, type SagaReturnType } from "redux-saga/effects";
import { alone } from "../../../../src/api/alone";
import { getDefaultApiError } from "../../../../src/api/getDefaultApiError";
import { isRefusal } from "../../../../src/api/isRefusal";
import { ownerChanges, takeUntil } from "../../../../src/api/takeUntil";
import { CheckoutStatus } from "../../../../src/checkout/CheckoutService";
import { I18n } from "../../../../src/i18n/I18n";
import { refusalOf } from "../../../../src/ordering/placeOrder";
import { followPayment, type StatusGroup } from "../../../../src/payment/followPayment";
import { stepsAtBank } from "../../checkout/confirmWithBank";
import { DailyPaymentMethodActions, DailyPaymentMethodActionTypes } from "./DailyPaymentMethodActions";
import { type DailyPaymentMethodData, DailyPaymentMethodService } from "./DailyPaymentMethodService";

type Request = ReturnType<typeof DailyPaymentMethodActions.setPaymentMethod>;

const { INITIATED, PAYMENT_PENDING, AUTH_REQUIRED, CONFIRMED } = CheckoutStatus;

/** Whatever else the server says is a refusal. */
function groupOf({ status, redirect }: DailyPaymentMethodData, canShowPage: boolean): StatusGroup {
  if (status === INITIATED || status === PAYMENT_PENDING) return "pending";
  // A page can be shown only with an address and someone to open it. If either is missing, the
  // status falls through to a refusal.
  if (status === AUTH_REQUIRED && redirect && canShowPage) return "redirect";
  return status === CONFIRMED ? "paid" : "refused";
}

/** Sends the choice off once, and asks about it until the bank has agreed. */
async function register({ payload, onThreeDSecure }: Request) {
  const { setPaymentMethod, getPaymentMethodStatus } = DailyPaymentMethodService;
  // Each later status replaces this answer, and tell and groupOf read the newest one. An empty
  // reply has no status and so counts as refused.
  let answer = (await setPaymentMethod(payload)).data ?? {};
  const { reference = "" } = answer;
  const tell = () => ({ data: { status: answer.status, redirect_url: answer.redirect } });
  const { end } = await followPayment({
    // The choice has already been sent above, so this step only hands over its answer instead of
    // sending it again.
    complete: async () => tell(),
    getStatus: async () => {
      answer = (await getPaymentMethodStatus(reference)).data ?? {};
      return tell();
    },
    groupOf: () => groupOf(answer, onThreeDSecure !== undefined),
    ...stepsAtBank(onThreeDSecure && ((page) => onThreeDSecure(page, reference))),
  });
  // An unknown end is returned, not thrown, as nobody has refused anything.
  if (end === "refused") throw refusalOf(answer);
  return { answer, end };
}

function* setPaymentMethod(request: Request) {
  let result: SagaReturnType<typeof register> | undefined;
  let failure: unknown;
  try {
    result = yield call(register, request);
  } catch (error) {
    failure = error;
  }
  if (result?.end === "paid") {
    yield put(DailyPaymentMethodActions.paymentMethodSetSuccess());
    request.onSuccess?.(result.answer);
  } else {
    const message = result?.end === "unknown" ? I18n.t("daily_payment_unconfirmed") : "";
    // An error brings its own message, an unknown end the one about a missing confirmation. With
    // an empty message the screen shows no alert.
    request.onFailure?.(failure ? getDefaultApiError(failure) : message, isRefusal(failure));
    yield put(DailyPaymentMethodActions.paymentMethodSetFailure());
  }
}

/** Sets how the first generation's groceries are paid. */
export function* dailyPaymentMethodWorker() {
  yield takeUntil(ownerChanges, DailyPaymentMethodActionTypes.DAILY_PAYMENT_METHOD_SET, (request: Request) =>
    alone(setPaymentMethod(request)),
  );
}
