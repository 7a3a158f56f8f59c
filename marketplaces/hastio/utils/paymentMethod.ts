import { PaymentMethod } from "../codes";
import { Icons } from "../theme/Icons";

interface PaidOrder {
  paymentMethodCode?: string;
  creditCardType?: string;
  creditCardMask?: string;
}

export function getPaymentMethodText(cardType = "", mask = ""): string {
  const isNamed = cardType === "Visa" || cardType === "Mastercard";
  return isNamed ? `${cardType} ending in ${mask.slice(-4)}` : "Credit Card";
}

/** What an order was paid with. The phone's wallet and cards share a code; only cards have a mask. */
export function getPaymentMethodTextAndIcon(order: PaidOrder) {
  const { paymentMethodCode, creditCardType, creditCardMask } = order;
  if (paymentMethodCode === PaymentMethod.nopayment) {
    return { text: "Paid with Zarn credit", icon: Icons.creditCard() };
  }
  if (paymentMethodCode !== PaymentMethod.Prepaid || !creditCardMask) {
    return { text: "Apple pay", icon: Icons.applePay() };
  }
  const icons = new Map([
    ["Visa", Icons.visa],
    ["Mastercard", Icons.masterCard],
  ]);
  const icon = icons.get(creditCardType ?? "") ?? Icons.creditCard;
  return { text: getPaymentMethodText(creditCardType, creditCardMask), icon: icon() };
}
