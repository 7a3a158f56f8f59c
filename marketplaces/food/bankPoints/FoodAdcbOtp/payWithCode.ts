import { isRefusal } from "../../../../src/api/isRefusal";
import { groupOfPayment } from "../../checkout/paymentStatus";
import { FoodCheckoutService } from "../../FoodCheckoutService";

/**
 * Confirms a payment. A code whose answer was lost may have paid, and is refused when it is sent again: only the payment
 * itself knows.
 */
export async function payWithCode(clientSecret: string, otpCode: string): Promise<unknown> {
  try {
    return await FoodCheckoutService.paymentOtp({ clientSecret, otpCode });
  } catch (error) {
    const answer = await FoodCheckoutService.getPaymentIntent(clientSecret).catch(() => undefined);
    const group = groupOfPayment(answer?.data?.status);
    const isOver = isRefusal(error) ? group === "paid" : answer && group !== "redirect";
    if (!isOver) throw error;
    return answer;
  }
}
