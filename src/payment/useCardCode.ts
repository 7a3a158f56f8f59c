import { useState } from "react";
import { FormUtils } from "../kit/FormUtils";

/** The security code that was typed. It belongs to one card, and is forgotten as soon as another is chosen. */
export function useCardCode(chosenCardId: string | undefined) {
  const [typed, setTyped] = useState({ cvv: "", cardId: chosenCardId });
  const cvv = typed.cardId === chosenCardId ? typed.cvv : "";
  /** A card that was just added is named: it is chosen a moment later. */
  const setCvv = (text: string, cardId = chosenCardId) =>
    setTyped({ cvv: FormUtils.toLatinDigits(text), cardId });
  return { cvv, setCvv };
}
