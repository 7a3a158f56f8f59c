/*
 * Loads what the checkout shows, the preview and the wallet, and starts the sagas that place and
 * follow an order. A preview may take three requests in turn: a provider's say on the customer,
 * the preview itself, then the payment cards. Results of previews and wallets go out through the
 * keep that takeNewest hands in, so that an overtaken request changes nothing.
 */
import { all, call, type SagaReturnType, takeEvery } from "redux-saga/effects";
import { getDefaultApiError } from "../api/getDefaultApiError";
import { ResponseScreenTypes } from "../api/ResponseScreenTypes";
import { showGenericError } from "../api/showGenericError";
import { type Keep, takeNewest } from "../api/takeNewest";
import { I18n } from "../i18n/I18n";
import { PaymentCardActions } from "../payment/PaymentCardActions";
import { PaymentCardService } from "../payment/PaymentCardService";
import { PaymentMethods } from "../payment/PaymentMethods";
import { isRecord } from "../utils/isRecord";
import { present } from "../utils/present";
import { withoutNulls } from "../utils/withoutNulls";
import { CheckoutActions, CheckoutActionTypes as Types } from "./CheckoutActions";
import type { CheckoutOrderInfo } from "./CheckoutData";
import { CheckoutRequestConfig } from "./CheckoutRequestConfig";
import { CheckoutService } from "./CheckoutService";
import { getPaymentStatus, getPlaceOrderStatus, placeOrder } from "./placeOrderSaga";

type Request<Name extends keyof typeof CheckoutActions> = ReturnType<(typeof CheckoutActions)[Name]>;

/**
 * A function and not a constant, so that each request reads the session's headers at the moment it
 * is sent.
 */
const withSession = () => ({ headers: CheckoutRequestConfig.checkoutSessionHeader() });

/** Some providers decide for themselves who may pay with them: they are asked before the order is shown. */
function* getPaymentMethodEligibiltyData(orderInfo: CheckoutOrderInfo) {
  const { paymentMethod } = orderInfo;
  if (paymentMethod !== PaymentMethods.TABBY && paymentMethod !== PaymentMethods.TAMARA) {
    return { paymentMethod };
  }
  try {
    const { data }: SagaReturnType<typeof CheckoutService.getPaymentMethodEligibilityData> = yield call(
      CheckoutService.getPaymentMethodEligibilityData,
      paymentMethod,
      orderInfo,
      withSession(),
    );
    // Only a literal true lets the method through. Any other answer shows a message and, like an
    // error, falls through to the return below.
    if (data?.is_eligible_customer === true) return { paymentMethod, paymentMethodEligibilityData: data };
    showGenericError(I18n.t("payment_method_not_eligible"));
  } catch (error) {
    showGenericError(getDefaultApiError(error));
  }
  // The preview is still asked for, without a payment method, so the customer sees the order and
  // can choose another.
  return { paymentMethod: PaymentMethods.NO_PAYMENT };
}

function* orderPreview(request: Request<"orderPreview">, keep: Keep) {
  const { orderInfo, dismissMessages, getPaymentCards } = request;
  // This stands outside the try because it deals with its own errors: a provider that fails costs
  // the payment method, not the preview.
  const { paymentMethod, paymentMethodEligibilityData } = yield* getPaymentMethodEligibiltyData(orderInfo);
  try {
    const { data }: SagaReturnType<typeof CheckoutService.orderPreview> = yield call(
      orderInfo.offerCode ? CheckoutService.tradeInOrderPreview : CheckoutService.orderPreview,
      { ...orderInfo, paymentMethod },
      dismissMessages,
      withSession(),
    );
    if (getPaymentCards) {
      const answer: SagaReturnType<typeof PaymentCardService.getPaymentCards> = yield call(
        PaymentCardService.getPaymentCards,
        withSession(),
      );
      // The cards are stored before the preview's success, so they are there once the screen shows
      // it.
      yield keep(PaymentCardActions.getPaymentCardsSuccess(withoutNulls(present(answer.data?.data))));
    }
    const { screenType } = data ?? {};
    if (screenType === ResponseScreenTypes.RESOLUTION) {
      yield keep(CheckoutActions.orderPreviewResolution(data));
    } else if (isRecord(data) && (!screenType || screenType === ResponseScreenTypes.SUCCESS)) {
      // The order of the spread matters. The method asked for is only a default that the server's
      // answer may replace, while the eligibility comes last and always wins.
      const preview = { paymentMethod, ...data, paymentMethodEligibilityData };
      yield keep(CheckoutActions.orderPreviewSuccess(preview));
    } else {
      // The answer is wrapped like a failed request's, the form in which errors reach
      // getDefaultApiError elsewhere here.
      yield keep(CheckoutActions.orderPreviewFailure(getDefaultApiError({ response: { data } })));
    }
  } catch (error) {
    yield keep(CheckoutActions.orderPreviewFailure(getDefaultApiError(error)));
  }
}

function* getZarnPayWallet({ onSuccess }: Request<"getZarnPayWallet">, keep: Keep) {
  try {
    const { data }: SagaReturnType<typeof CheckoutService.getZarnPayBalance> = yield call(
      CheckoutService.getZarnPayBalance,
      withSession(),
    );
    yield keep(CheckoutActions.getZarnPayWalletSuccess(data ?? {}));
  } catch {
    yield keep(CheckoutActions.getZarnPayWalletFailure());
    return;
  }
  // Called outside the try, so that an error thrown by the callback isn't taken for a wallet that
  // couldn't be loaded.
  onSuccess?.();
}

export function* checkoutSaga() {
  // takeEvery starts placeOrder for each tap, so two taps aren't kept apart here; that is left to
  // placeOrder.
  yield all([
    // An order takes the preview that the customer saw, not one that comes in later.
    takeNewest(Types.CHECKOUT_ORDER_PREVIEW, orderPreview, [
      Types.CHECKOUT_PLACE_ORDER,
      Types.CHECKOUT_CLEAR,
    ]),
    takeNewest(Types.CHECKOUT_GET_ZARN_PAY_WALLET, getZarnPayWallet, [Types.CHECKOUT_CLEAR]),
    takeEvery(Types.CHECKOUT_PLACE_ORDER, placeOrder),
    takeEvery(Types.CHECKOUT_GET_PLACE_ORDER_STATUS, getPlaceOrderStatus),
    takeEvery(Types.PAYMENT_GET_STATUS, getPaymentStatus),
  ]);
}
