/*
 * Loads the saved payment cards, keeps the chosen one with its code, and places the order. Loading
 * starts on mount and again after a card is added. Submitting passes a lock that is released after
 * a failure but stays shut once the order is handed over. A newly added card goes through both:
 * reload, then submit.
 */
import { useCallback, useEffect, useRef, useState } from "react";
import type { ScreenNavigator } from "../../navigation/ScreenNavigator";
import { PaymentCardService } from "../../payment/PaymentCardService";
import type { SavedPaymentCard } from "../../payment/SavedPaymentCard";
import { useCardCode } from "../../payment/useCardCode";
import { useIsHere } from "../../utils/useIsHere";
import { useNewest } from "../../utils/useNewest";
import { withoutNulls } from "../../utils/withoutNulls";
import type { GiftCardCategory, GiftCardOrderDraft } from "../GiftCardData";
import { buyGiftCards, type CardAndCode } from "./buyGiftCards";

interface Order {
  navigator: ScreenNavigator;
  orderDetails: GiftCardOrderDraft;
  selectedCategory: GiftCardCategory;
}

/** The customer's cards, the code of the chosen one, and the order, of which there is one at a time. */
export function useCheckout({ navigator, orderDetails, selectedCategory }: Order) {
  const [cards, setCards] = useState<readonly SavedPaymentCard[]>([]);
  const [selectedCard, setSelectedCard] = useState<SavedPaymentCard>();
  const [isLoadingCards, setLoadingCards] = useState(false);
  const { cvv, setCvv } = useCardCode(selectedCard?.id);
  const [isLoading, setLoading] = useState(false);
  /** From the press to the outcome, also while the bank's page hides the spinner. */
  const [isPlacing, setPlacing] = useState(false);
  // A ref, not state: two presses before the next render would both read the same old state and
  // order twice.
  const isAtWork = useRef(false);
  const isHere = useIsHere();
  const begin = useNewest();

  const fetchPaymentCards = useCallback(
    async (preferredId?: string) => {
      // When loads overlap, only the newest may change the list or end the loading state, so a
      // slow old answer can't overwrite a later one.
      const isNewest = begin();
      setLoadingCards(true);
      try {
        const { data } = await PaymentCardService.getPaymentCards();
        if (!isNewest()) return;
        const list = withoutNulls<SavedPaymentCard[]>(
          Array.isArray(data?.data) ? ([...data.data] as SavedPaymentCard[]) : [],
        );
        setCards(list);
        // The preferred card wins, then the default, then the first; an empty list leaves the last
        // choice standing. With cards a, b (default) and c, a preferredId of c picks c, and none
        // picks b.
        setSelectedCard(
          (last) =>
            list.find(({ id }) => id === preferredId) ??
            list.find(({ isDefault }) => isDefault) ??
            list[0] ??
            last,
        );
      } catch {
        // What was there before stays.
      }
      if (isNewest()) setLoadingCards(false);
    },
    [begin],
  );
  useEffect(() => void fetchPaymentCards(), [fetchPaymentCards]);

  const onSubmit = async (payer: CardAndCode) => {
    if (isAtWork.current) return;
    isAtWork.current = true;
    setPlacing(true);
    setLoading(true);
    // A rejection counts as not handed over, so the lock is released below and the customer can
    // try again.
    const isHandedOver = await buyGiftCards({
      navigator,
      orderDetails,
      selectedCategory,
      ...payer,
      isHere,
      onBusy: setLoading,
    }).catch(() => false);
    setLoading(false);
    // What the status screen shows is never ordered again from here.
    if (isHandedOver) return;
    isAtWork.current = false;
    setPlacing(false);
  };

  /** A card that was added to pay with pays at once. */
  const onSubmitForNewlyAddedCard = async ({
    cvv: code,
    createdCardId,
  }: {
    cvv: string;
    createdCardId: string;
  }) => {
    // The id goes along because the new card isn't selected until the reload has finished.
    setCvv(code, createdCardId);
    await fetchPaymentCards(createdCardId);
    // isHere is asked after the reload, so a customer who has left meanwhile orders nothing. A
    // failed reload is swallowed by fetchPaymentCards and doesn't stop the order, which needs only
    // the new id and code.
    setTimeout(() => {
      if (isHere()) void onSubmit({ cvv: code, cardId: createdCardId });
    }, 0);
  };
  return {
    cards,
    selectedCard,
    isLoadingCards,
    cvv,
    isLoading,
    isPlacing,
    onChangeCvv: setCvv,
    onSelectPaymentCard: setSelectedCard,
    onSubmit,
    onSubmitForNewlyAddedCard,
  };
}
