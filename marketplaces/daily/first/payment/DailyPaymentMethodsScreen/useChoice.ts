/*
 * Works out the way to pay from what was tapped here, what the cart has saved and what the shop
 * accepts. Only the tapped method and the card id are state of its own; the rest is derived on
 * each render, so a method that is no longer valid drops out by itself.
 */
import { useState } from "react";
import { Platform } from "react-native";
import { Validation } from "../../../../../src/kit/Validation";
import { PaymentMethods } from "../../../../../src/payment/PaymentMethods";
import { useCardCode } from "../../../../../src/payment/useCardCode";
import { useAppSelector } from "../../../../../src/store/AppHooks";
import { DailyPaymentsUtil } from "../../../checkout/DailyPaymentsUtil";
import type { DailyPaymentMethod } from "../../DailyCartData";

const { CC, APPLE_PAY, COD } = PaymentMethods;

/** How the customer wants to pay from now on. It begins with how the cart is paid now. */
export function useChoice(validPaymentMethods: readonly DailyPaymentMethod[]) {
  const savedPaymentMethod = useAppSelector(({ cart }) => cart.dailySelectedPaymentMethod);
  const savedCardId = useAppSelector(({ cart }) => cart.dailyPaymentCard?.id);
  const cards = useAppSelector(({ paymentCard }) => paymentCard.cards);
  const [selectedPaymentMethod, setSelectedPaymentMethod] = useState<string>();
  // The cart's card only gives the first value. Later changes in the cart don't move the choice.
  const [cardId, setCardId] = useState(savedCardId);

  const isValid = (code: string) => validPaymentMethods.some((method) => method.code === code);
  const hasCards = isValid(CC);
  const others = [APPLE_PAY, COD].filter(
    (code) => isValid(code) && (code !== APPLE_PAY || Platform.OS === "ios"),
  );
  const card = cards.find(({ id }) => id === cardId);
  const canBeChosen = (code: string | null | undefined) =>
    code === CC ? hasCards && card !== undefined : others.some((other) => other === code);
  // A tap wins over the saved method, yet both must be on offer. With "apple_pay" saved and an
  // Android phone in hand, this stays undefined until something is tapped.
  const method = [selectedPaymentMethod, savedPaymentMethod].find(canBeChosen);

  const { cvv, setCvv } = useCardCode(card?.id);
  const isCvvWanted = DailyPaymentsUtil.isPaymentMethodSubscribable(CC, validPaymentMethods);
  const isCvvMissing =
    method === CC && isCvvWanted && Validation.getCVVErrorFromType(cvv, card?.ccType) !== undefined;
  return {
    cards,
    hasCards,
    others,
    method,
    card: method === CC ? card : undefined,
    /** Only a card that the shop may charge later has its code checked now. */
    isCvvWanted,
    cvv,
    setCvv,
    isComplete: method !== undefined && !isCvvMissing,
    // Sets both: the id alone would leave cash in force if that was tapped before.
    chooseCard: (id: string) => {
      setSelectedPaymentMethod(CC);
      setCardId(id);
    },
    chooseOther: setSelectedPaymentMethod,
  };
}
