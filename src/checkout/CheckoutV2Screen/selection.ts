import { Validation } from "../../kit/Validation";
import { PaymentMethods } from "../../payment/PaymentMethods";
import { present } from "../../utils/present";
import type { CheckoutSessionData } from "../CheckoutSessionData";

/** How the customer pays, as the session has it. */
export function selectionOf(session: CheckoutSessionData | undefined) {
  const method = present(session?.paymentMethods).find(({ status }) => status === "active");
  const card =
    method?.code === PaymentMethods.CC
      ? present(method.cards).find(({ isSelected }) => isSelected)
      : undefined;
  const plan = present(card?.emiPlans).find(({ isSelected }) => isSelected);
  return { method, card, plan };
}

/** A card has to be chosen, and its code typed where the bank wants it. */
export function canPlaceOrder(session: CheckoutSessionData | undefined, cvv: string): boolean {
  const { method, card } = selectionOf(session);
  if (!method) return false;
  if (method.code !== PaymentMethods.CC) return true;
  if (!card || !session?.isCvvRequired) return Boolean(card);
  return card.type ? !Validation.getCVVErrorFromType(cvv, card.type) : /^\d{3,4}$/.test(cvv);
}
