/*
 * Tells by text and icon how an order was paid. Credit is ruled out first, then the phone's
 * wallet, and what remains is a card, described by its brand and last digits.
 */
import { I18n } from "../../../src/i18n/I18n";
import { lastDigits } from "../../../src/utils/lastDigits";
import { PaymentMethod } from "../codes";
import { Icons } from "../theme/Icons";

interface PaidOrder {
  paymentMethodCode?: string;
  creditCardType?: string;
  creditCardMask?: string;
}

export function getPaymentMethodText(cardType = "", mask = ""): string {
  // The spelling must match exactly, here and in the icon map below; any other brand gets the
  // general card text.
  const isNamed = cardType === "Visa" || cardType === "Mastercard";
  return isNamed
    ? I18n.t("card_ending_in", { brand: cardType, digits: lastDigits(mask) })
    : I18n.t("ht_order_details_card");
}

/** What an order was paid with. The phone's wallet and cards share a code; only cards have a mask. */
export function getPaymentMethodTextAndIcon(order: PaidOrder) {
  const { paymentMethodCode, creditCardType, creditCardMask } = order;
  if (paymentMethodCode === PaymentMethod.nopayment) {
    return { text: I18n.t("ht_order_details_credits"), icon: Icons.creditCard() };
  }
  // Another code, a missing code or a prepaid order without a mask ends here. Prepaid "Visa" with
  // "4***1234" goes on and reads "Visa ending in 1234".
  if (paymentMethodCode !== PaymentMethod.Prepaid || !creditCardMask) {
    return { text: I18n.t("ht_order_details_apple_pay"), icon: Icons.applePay() };
  }
  const icons = new Map([
    ["Visa", Icons.visa],
    ["Mastercard", Icons.masterCard],
  ]);
  const icon = icons.get(creditCardType ?? "") ?? Icons.creditCard;
  return { text: getPaymentMethodText(creditCardType, creditCardMask), icon: icon() };
}
