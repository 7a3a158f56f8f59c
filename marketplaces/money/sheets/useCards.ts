import { useEffect, useMemo, useState } from "react";
import { useAPI } from "../../../src/api/useAPI";
import { useBeginAnew } from "../../../src/kit/FeedbackView";
import { PaymentCardService } from "../../../src/payment/PaymentCardService";
import type { SavedPaymentCard } from "../../../src/payment/SavedPaymentCard";
import { ScreenState } from "../../../src/store/states";
import { present } from "../../../src/utils/present";

/** A saved card with the code that was typed for it: one doesn't come without the other. */
export interface ChosenCard {
  id: string;
  cvv: string;
  brand?: string;
}

/** The customer's cards, the one that is to pay, and the panel in which they choose or add one. */
export function useCards(opensChooser: boolean) {
  const [answer, state, error, , reload] = useAPI(() => PaymentCardService.getPaymentCards(), undefined);
  useBeginAnew(state === ScreenState.ERROR);
  /** As they are since one was added. */
  const [newer, setNewer] = useState<SavedPaymentCard[]>();
  const cards = useMemo(() => newer ?? (answer && present(answer.data)), [newer, answer]);
  const [panel, setPanel] = useState<"form" | "chooser">();
  const [chosen, setChosen] = useState<ChosenCard>();
  const [added, setAdded] = useState<string>();

  useEffect(() => {
    if (opensChooser && cards && cards.length > 0) setPanel("chooser");
  }, [opensChooser, cards]);

  return {
    cards,
    error: state === ScreenState.ERROR ? error : undefined,
    isLoading: state === ScreenState.LOADING,
    reload,
    panel,
    openPanel: setPanel,
    closePanel: () => setPanel(undefined),
    add: (all: SavedPaymentCard[]) => {
      setPanel(undefined);
      setNewer(all);
      setAdded(all.find(({ id }) => !cards?.some((one) => one.id === id))?.id);
    },
    /** With which the chooser opens. */
    firstId: added ?? chosen?.id,
    chosen,
    choose: (card: ChosenCard) => {
      setPanel(undefined);
      setAdded(undefined);
      setChosen(card);
    },
  };
}
