/*
 * Sends the session's eligibility payload to the path that the session names and turns the answer
 * into the first payment type and instalment on offer. Callers must tell an empty object, which
 * means that no check was asked for, from undefined, which means refused or failed and already
 * shown to the customer.
 */
import { Alert } from "react-native";
import { getDefaultApiError } from "../../api/getDefaultApiError";
import { showGenericError } from "../../api/showGenericError";
import { I18n } from "../../i18n/I18n";
import { type PaymentIntentRequest, PaymentService } from "../../payment/PaymentService";
import type { CheckoutSessionData } from "../CheckoutSessionData";

type Offer = Pick<PaymentIntentRequest, "paymentType" | "installments">;

/** What the provider of instalments offers this customer. Nothing, once it was said why, where it offers none. */
export async function checkEligibility(
  session: CheckoutSessionData | undefined,
  phone: string | undefined,
): Promise<Offer | undefined> {
  const { bnplEligibilityCheckApi: path, bnplEligibilityCheckPayload: payload } = session ?? {};
  if (!path) return {};
  try {
    // The phone comes after the spread, so it replaces one in the payload, even with undefined.
    const { data } = await PaymentService.checkBNPLEligibility(path, { ...payload, phone });
    if (data?.is_eligible_customer === true) {
      return { paymentType: data.available_payment_types?.[0], installments: data.installments?.[0] };
    }
    Alert.alert("", data?.message || I18n.t("payment_method_not_eligible"), [{ text: I18n.t("alert_ok") }]);
  } catch (error) {
    showGenericError(getDefaultApiError(error));
  }
  return undefined;
}
