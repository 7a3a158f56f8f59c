import { useCallback, useEffect, useRef, useState } from "react";
import type { ScreenNavigator } from "../../navigation/ScreenNavigator";
import { PaymentCardService } from "../../payment/PaymentCardService";
import type { SavedPaymentCard } from "../../payment/SavedPaymentCard";
import { useCardCode } from "../../payment/useCardCode";
import { ScreenState } from "../../store/states";
import { present } from "../../utils/present";
import { useIsHere } from "../../utils/useIsHere";
import { useNewest } from "../../utils/useNewest";
import { withoutNulls } from "../../utils/withoutNulls";
import type { CardAndCode, CardOrderEnd, CheckoutVisit } from "./placeByCard";

export interface NewCard {
  createdCardId: string;
  cvv: string;
  /** What the server says of it. */
  card?: SavedPaymentCard;
}

const withAdded = (cards: readonly SavedPaymentCard[], added: readonly SavedPaymentCard[]) => [
  ...cards,
  ...added.filter(({ id }) => !cards.some((card) => card.id === id)),
];

/** The customer's cards, the code of the chosen one, and the order, of which there is one at a time. */
export function useCardCheckout(
  navigator: ScreenNavigator,
  order: (purchase: CardAndCode & CheckoutVisit) => Promise<CardOrderEnd>,
) {
  const [cards, setCards] = useState<readonly SavedPaymentCard[]>([]);
  const [selectedCard, setSelectedCard] = useState<SavedPaymentCard>();
  const [cardsState, setCardsState] = useState<ScreenState>(ScreenState.LOADING);
  const { cvv, setCvv } = useCardCode(selectedCard?.id);
  const [isLoading, setLoading] = useState(false);
  /** From the press to the outcome, also while the bank's page hides the spinner. */
  const [isPlacing, setPlacing] = useState(false);
  const [hasFailed, setFailed] = useState(false);
  const isAtWork = useRef(false);
  /** Cards that the customer doesn't keep aren't on the server's list. */
  const added = useRef<readonly SavedPaymentCard[]>([]);
  const isHere = useIsHere();
  const begin = useNewest();

  const fetchPaymentCards = useCallback(
    async (preferredId?: string) => {
      const isNewest = begin();
      setCardsState(ScreenState.LOADING);
      try {
        const { data } = await PaymentCardService.getPaymentCards();
        if (!isNewest()) return;
        const list = withAdded(withoutNulls(present(data?.data)), added.current);
        setCards(list);
        setSelectedCard(
          (last) =>
            list.find(({ id }) => id === preferredId) ??
            list.find(({ isDefault }) => isDefault) ??
            list[0] ??
            last,
        );
        setCardsState(ScreenState.SUCCESS);
      } catch {
        // What was there before stays.
        if (isNewest()) setCardsState(ScreenState.ERROR);
      }
    },
    [begin],
  );
  useEffect(() => void fetchPaymentCards(), [fetchPaymentCards]);

  const onSubmit = async (payer: CardAndCode) => {
    if (isAtWork.current) return;
    isAtWork.current = true;
    setPlacing(true);
    setLoading(true);
    setFailed(false);
    const purchase = { navigator, ...payer, isHere, onBusy: setLoading };
    const end = await order(purchase).catch((): CardOrderEnd => "failed");
    setLoading(false);
    setFailed(end === "failed");
    // What the status screen shows is never ordered again from here.
    if (end === "followed") return;
    isAtWork.current = false;
    setPlacing(false);
  };

  /** A card that was added to pay with pays at once. */
  const onSubmitForNewlyAddedCard = async ({ cvv: code, createdCardId, card }: NewCard) => {
    const paying = card ?? { id: createdCardId };
    added.current = [...added.current, paying];
    setCards((before) => withAdded(before, [paying]));
    setSelectedCard(paying);
    setCvv(code, createdCardId);
    await fetchPaymentCards(createdCardId);
    setTimeout(() => {
      if (isHere()) void onSubmit({ cvv: code, cardId: createdCardId });
    }, 0);
  };
  return {
    cards,
    cardsState,
    fetchPaymentCards,
    selectedCard,
    cvv,
    isLoading,
    isPlacing,
    hasFailed,
    onChangeCvv: setCvv,
    onSelectPaymentCard: setSelectedCard,
    onSubmit: (payer: CardAndCode) => void onSubmit(payer),
    onSubmitForNewlyAddedCard: (added: NewCard) => void onSubmitForNewlyAddedCard(added),
  };
}
