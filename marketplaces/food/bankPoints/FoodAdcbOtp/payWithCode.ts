import { isRefusal } from "../../../../src/api/isRefusal";
import { FoodPaymentStatus } from "../../../../src/store/statuses";
import { FoodCheckoutService } from "../../FoodCheckoutService";

const waiting: readonly unknown[] = [
  FoodPaymentStatus.AUTH_REQUIRED,
  FoodPaymentStatus.PAYMENT_READY_TO_REDIRECT,
];

/** Confirms a payment. A code whose answer was lost may have paid: only the payment itself knows. */
export async function payWithCode(clientSecret: string, otpCode: string): Promise<unknown> {
  try {
    return await FoodCheckoutService.paymentOtp({ clientSecret, otpCode });
  } catch (error) {
    if (isRefusal(error)) throw error;
    const answer = await FoodCheckoutService.getPaymentIntent(clientSecret);
    if (waiting.includes(answer.data?.status)) throw error;
    return answer;
  }
}
