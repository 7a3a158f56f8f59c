import { getSelectedPaymentCard } from "../../payment/getSelectedPaymentCard";
import { PaymentMethods } from "../../payment/PaymentMethods";
import type { SavedPaymentCard } from "../../payment/SavedPaymentCard";
import type { VIPPaymentDetails } from "../TouchpointPages";

const { APPLE_PAY, CC } = PaymentMethods;

/** A saved card, or without one the phone's wallet. */
export interface ChosenPayment {
  paymentMethodCode: typeof CC | typeof APPLE_PAY;
  card?: SavedPaymentCard;
}

const byWallet: ChosenPayment = { paymentMethodCode: APPLE_PAY };

/** What pays unless the customer wants something else. Some phones would rather pay by their wallet. */
export function choosePayment(
  cards: readonly SavedPaymentCard[],
  proposed: VIPPaymentDetails | undefined,
  prefersWallet: boolean,
): ChosenPayment | undefined {
  const { idPaymentCard, paymentMethodCode: method } = proposed ?? {};
  if (method === APPLE_PAY) return byWallet;
  const proposedId = String(idPaymentCard ?? "");
  const chosenId = !method || method === CC ? getSelectedPaymentCard(cards, proposedId) : undefined;
  if (prefersWallet && chosenId !== proposedId) return byWallet;
  const card = chosenId === undefined ? undefined : cards.find(({ id }) => id === chosenId);
  return card && { paymentMethodCode: CC, card };
}
