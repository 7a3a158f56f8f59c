import { useState } from "react";
import { Platform } from "react-native";
import { Validation } from "../../../../src/kit/Validation";
import { type PaymentMethod, PaymentMethods } from "../../../../src/payment/PaymentMethods";
import { useCardCode } from "../../../../src/payment/useCardCode";
import { useAppSelector } from "../../../../src/store/AppHooks";
import { present } from "../../../../src/utils/present";

const { CC, COD, APPLE_PAY } = PaymentMethods;

/** How the customer wants to pay. It begins with how the cart is paid now. */
export function useChoice() {
  const details = useAppSelector(({ groceryCart }) => groceryCart.cartData.paymentDetails) ?? {};
  const cards = useAppSelector(({ paymentCard }) => paymentCard.cards);
  const offered = present(details.availablePaymentMethods);
  const methods = [CC, APPLE_PAY, COD].filter(
    (code) => offered.includes(code) && (code !== APPLE_PAY || Platform.OS === "ios"),
  );
  const [chosen, setMethod] = useState<string>();
  // The cart may be set to what this phone or today's list doesn't have.
  const selectedPaymentMethod: PaymentMethod | undefined =
    methods.find((code) => code === chosen) ??
    methods.find((code) => code === details.paymentMethodCode) ??
    methods[0];
  const [cardId, setCardId] = useState(details.paymentToken);
  const card = cards.find(({ id }) => id === cardId) ?? cards.find(({ isDefault }) => isDefault) ?? cards[0];
  const { cvv, setCvv } = useCardCode(card?.id);

  const isCard = selectedPaymentMethod === CC;
  const isCodeMissing = card?.isCvvRequired && Boolean(Validation.getCVVErrorFromType(cvv, card.ccType));
  return {
    methods,
    cards,
    selectedPaymentMethod,
    setMethod,
    card,
    setCardId,
    cvv,
    setCvv,
    /** Apple Pay is asked for its consent before it can be charged later. */
    isAppleNew: selectedPaymentMethod === APPLE_PAY && details.hasApplePaySubscription !== true,
    isComplete: isCard ? card !== undefined && !isCodeMissing : Boolean(selectedPaymentMethod),
  };
}
