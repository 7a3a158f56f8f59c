import { useRef, useState } from "react";
import { getDefaultApiError } from "../../../src/api/getDefaultApiError";
import { showGenericError } from "../../../src/api/showGenericError";
import type { InTurn } from "../../../src/utils/inTurn";
import { hasExpired } from "../basketFailures";
import type { FoodAnswer } from "../FoodApi";
import type { FoodCheckoutSessionData } from "../FoodCheckoutSessionData";
import { FoodCheckoutService } from "../FoodServices";
import { readBasket } from "../readBasket";
import { changedSessionCodeOf } from "../restaurant/sessionCode";

export interface BasketOwner {
  /** Empty while there is no basket. */
  sessionCode?: string;
  onUpdateSessionSuccess?: (session: FoodCheckoutSessionData) => void;
  onSessionExpire?: () => void;
  /** Whoever closes the screen before its answer has come may go on with another dish: that one has to wait. */
  inTurn?: InTurn;
}

type Change = (sessionCode: string) => Promise<{ data: FoodAnswer<FoodCheckoutSessionData> }>;

/** Changes the basket of the page that a screen was opened from, one change at a time, and hands each answer back. */
export function useBasketChange(owner: BasketOwner) {
  const sessionCode = useRef(owner.sessionCode ?? "");
  const isBusy = useRef(false);
  const [isChanging, setChanging] = useState(false);

  const take = (answer: FoodCheckoutSessionData) => {
    const session = readBasket(answer);
    sessionCode.current = changedSessionCodeOf(session);
    owner.onUpdateSessionSuccess?.(session);
    return session;
  };
  const forget = () => {
    sessionCode.current = "";
    owner.onSessionExpire?.();
  };
  /** After a failure: the change may have been made and only its answer been lost, or the basket been ordered. */
  const readAgain = async (): Promise<FoodCheckoutSessionData | undefined> => {
    if (!sessionCode.current) return undefined;
    const answer = await FoodCheckoutService.getCheckoutSession(sessionCode.current).catch(() => undefined);
    const session = answer?.data?.data;
    if (session?.orderNr) forget();
    return session && !session.orderNr ? take(session) : undefined;
  };

  /**
   * Ends with the new basket, or with nothing where that failed, which the customer has been told. `isMade` says
   * whether a basket has the change.
   */
  const changeBasket = async (
    change: Change,
    isMade: (session: FoodCheckoutSessionData) => boolean,
  ): Promise<FoodCheckoutSessionData | undefined> => {
    if (isBusy.current) return undefined;
    isBusy.current = true;
    setChanging(true);
    const { inTurn = (work) => work() } = owner;
    const session = await inTurn(async () => {
      try {
        const { data } = await change(sessionCode.current);
        return take(data.data);
      } catch (failure) {
        if (hasExpired(failure)) forget();
        const session = await readAgain();
        if (session && isMade(session)) return session;
        showGenericError(getDefaultApiError(failure));
        return undefined;
      }
    });
    isBusy.current = false;
    setChanging(false);
    return session;
  };
  return { isChanging, changeBasket };
}
