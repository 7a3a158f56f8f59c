import { useEffect, useEffectEvent } from "react";
import { openPayment } from "../marketplace/openPayment";

/** A checkout that was left may still be at work on its order: the next one looks again when that is over. */
export function useEarlierPayment(lookAgain: () => void): void {
  const look = useEffectEvent(lookAgain);
  useEffect(() => {
    if (!openPayment.isOpen()) return;
    let isHere = true;
    openPayment.whenClosed(() => {
      if (isHere) look();
    });
    return () => {
      isHere = false;
    };
  }, []);
}
