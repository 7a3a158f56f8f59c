import { call, put, type SagaReturnType } from "redux-saga/effects";
import { alone } from "../../../../src/api/alone";
import { getDefaultApiError } from "../../../../src/api/getDefaultApiError";
import { isRefusal } from "../../../../src/api/isRefusal";
import { ownerChanges, takeUntil } from "../../../../src/api/takeUntil";
import { CheckoutStatus } from "../../../../src/checkout/CheckoutService";
import { refusalOf } from "../../../../src/ordering/placeOrder";
import { followPayment, type StatusGroup } from "../../../../src/payment/followPayment";
import { DailyPaymentMethodActions, DailyPaymentMethodActionTypes } from "./DailyPaymentMethodActions";
import { type DailyPaymentMethodData, DailyPaymentMethodService } from "./DailyPaymentMethodService";

type Request = ReturnType<typeof DailyPaymentMethodActions.setPaymentMethod>;

const { INITIATED, PAYMENT_PENDING, AUTH_REQUIRED, CONFIRMED } = CheckoutStatus;

/** Whatever else the server says is a refusal. */
function groupOf({ status, redirect }: DailyPaymentMethodData, canShowPage: boolean): StatusGroup {
  if (status === INITIATED || status === PAYMENT_PENDING) return "pending";
  if (status === AUTH_REQUIRED && redirect && canShowPage) return "redirect";
  return status === CONFIRMED ? "paid" : "refused";
}

/** Sends the choice off once, and asks about it until the bank has agreed. */
async function register({ payload, onThreeDSecure }: Request) {
  const { setPaymentMethod, getPaymentMethodStatus } = DailyPaymentMethodService;
  let answer = (await setPaymentMethod(payload)).data ?? {};
  const { reference = "" } = answer;
  const tell = () => ({ data: { status: answer.status, redirect_url: answer.redirect } });
  const { end } = await followPayment({
    complete: async () => tell(),
    getStatus: async () => {
      answer = (await getPaymentMethodStatus(reference)).data ?? {};
      return tell();
    },
    groupOf: () => groupOf(answer, onThreeDSecure !== undefined),
    openPage: async (page) => (await onThreeDSecure?.(page, reference)) ?? "left",
    // Whoever shows the page has asked already.
    onPageClosed: (leave) => leave(),
  });
  if (end === "refused") throw refusalOf(answer);
  return { answer, isSet: end === "paid" };
}

function* setPaymentMethod(request: Request) {
  let result: SagaReturnType<typeof register> | undefined;
  let failure: unknown;
  try {
    result = yield call(register, request);
  } catch (error) {
    failure = error;
  }
  if (result?.isSet) {
    yield put(DailyPaymentMethodActions.paymentMethodSetSuccess());
    request.onSuccess?.(result.answer);
  } else {
    request.onFailure?.(failure ? getDefaultApiError(failure) : "", isRefusal(failure));
    yield put(DailyPaymentMethodActions.paymentMethodSetFailure());
  }
}

/** Sets how the first generation's groceries are paid. */
export function* dailyPaymentMethodWorker() {
  yield takeUntil(ownerChanges, DailyPaymentMethodActionTypes.DAILY_PAYMENT_METHOD_SET, (request: Request) =>
    alone(setPaymentMethod(request)),
  );
}
