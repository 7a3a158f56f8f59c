/*
 * Decides from the preview and the card state alone whether the order button may be enabled.
 */
import { Validation } from "../../kit/Validation";
import { PaymentMethods } from "../../payment/PaymentMethods";
import type { PaymentCardState } from "../../payment/paymentCard";
import { areCreditsEnough } from "../areCreditsEnough";
import type { CheckoutState } from "../checkout";
import { getZarnPayRemainingAmount } from "../getZarnPayRemainingAmount";

type Preview = Pick<
  CheckoutState,
  "paymentMethod" | "selectCards" | "cvvRequired" | "cardType" | "invoice" | "zarnPayWallet"
>;

/** Whether the chosen way to pay lacks nothing any more. */
export function canPlaceOrder(
  preview: Preview,
  { selectedPaymentCardId, cvv }: Pick<PaymentCardState, "selectedPaymentCardId" | "cvv">,
): boolean {
  const { paymentMethod, selectCards, cvvRequired, cardType, invoice, zarnPayWallet } = preview;
  // A selected card is enough unless a CVV is required. Then its length must suit the card type:
  // for AMEX "123" fails and "1234" passes.
  const isCardReady =
    Boolean(selectedPaymentCardId) && (!cvvRequired || !Validation.getCVVErrorFromType(cvv, cardType));
  switch (paymentMethod) {
    case PaymentMethods.CC:
      // Compared strictly with false, so an absent `selectCards` still demands a card.
      return isCardReady || selectCards === false;
    case PaymentMethods.ZARN_PAY_WALLET:
      // Either a ready card or a sufficient wallet will do: a balance of 50 against a total of 50
      // leaves 0, which passes.
      return isCardReady || getZarnPayRemainingAmount(invoice, zarnPayWallet) <= 0;
    case PaymentMethods.NO_PAYMENT:
      return areCreditsEnough(invoice);
    case PaymentMethods.COD:
    case PaymentMethods.VALU:
    case PaymentMethods.TABBY:
    case PaymentMethods.TAMARA:
      return true;
    default:
      // Apple Pay, an unknown method and no method at all end here.
      return false;
  }
}
