import { showGenericError } from "../../api/showGenericError";
import { ApplePayManager } from "../../payment/ApplePayManager";

/** It stands for the customer's consent; the plan's price is charged later. */
const invoice = { total: 1 };

/** Has the phone's wallet agree. Answers what pays, or nothing; `leave` ends the wait. */
export function askWallet(currencyCode: string): { token: Promise<string | undefined>; leave: () => void } {
  let leave = () => {};
  const token = new Promise<string | undefined>((resolve) => {
    const finish = (answer?: string) => {
      for (const subscription of subscriptions) subscription.remove();
      resolve(answer);
    };
    const subscriptions = [
      ApplePayManager.onPaymentSuccess(finish),
      ApplePayManager.onPaymentFailure((message) => {
        showGenericError(message);
        finish();
      }),
    ];
    leave = () => finish();
    void ApplePayManager.initializePayment({ invoice, currencyCode }).then(leave);
  });
  return { token, leave };
}
