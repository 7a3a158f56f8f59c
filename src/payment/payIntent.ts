import type { ScreenNavigator } from "../navigation/ScreenNavigator";
import { followPayment, type PaymentEnd } from "./followPayment";
import { PaymentMethods } from "./PaymentMethods";
import { type PaymentIntentRequest, PaymentService } from "./PaymentService";

/**
 * Makes what pays by the shared payment service, with the bank's page over the screen. Without a request the payment
 * was sent off before, and is only followed.
 */
export const payIntent =
  (navigator: ScreenNavigator, request?: Omit<PaymentIntentRequest, "clientSecret">) =>
  ({ clientSecret, orderNumber }: { clientSecret: string; orderNumber: string }): Promise<PaymentEnd> =>
    followPayment({
      navigator,
      orderNumber,
      isTabby: request?.paymentMethodCode === PaymentMethods.TABBY,
      getStatus: () => PaymentService.getStatus(clientSecret),
      complete:
        request && (() => PaymentService.completePaymentIntent({ clientSecret, orderNumber, ...request })),
    });
