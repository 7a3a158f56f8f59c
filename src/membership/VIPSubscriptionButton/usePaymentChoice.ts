import { useEffect, useRef, useState } from "react";
import { Platform } from "react-native";
import { useOwner } from "../../account/useOwner";
import { getDefaultApiError } from "../../api/getDefaultApiError";
import { isSignInWanted } from "../../api/isSignInWanted";
import { showGenericError } from "../../api/showGenericError";
import type { SavedPaymentCard } from "../../payment/SavedPaymentCard";
import { useAppSelector } from "../../store/AppHooks";
import { CustomerState, ScreenState } from "../../store/states";
import { useLatest } from "../../utils/useLatest";
import { useNewest } from "../../utils/useNewest";
import { loadCards } from "../loadCards";
import type { VIPPaymentDetails } from "../TouchpointPages";
import { VIPService } from "../VIPService";
import { type ChosenPayment, choosePayment } from "./choosePayment";

interface Inputs {
  cards?: readonly SavedPaymentCard[];
  defaultPaymentDetails?: VIPPaymentDetails;
  preFilledCvv?: string;
  changeScreenState: (state: ScreenState) => void;
}

export interface CheckedPayment extends ChosenPayment {
  /** The bank has agreed before. */
  isProved: boolean;
}

/**
 * What pays for the membership: what the screen proposes, once the server has said whether the bank must agree first.
 * While it is at work nothing changes; afterwards the screen's newest proposal is looked at.
 */
export function usePaymentChoice(inputs: Inputs, isAtWork: () => boolean) {
  const { cards, defaultPaymentDetails: proposed, preFilledCvv = "" } = inputs;
  const latest = useLatest(inputs);
  const prefersWallet =
    useAppSelector(({ settings }) => settings.country.code !== "SA") && Platform.OS === "ios";
  const isSignedIn = useAppSelector(({ customer }) => customer.status === CustomerState.SIGNED_IN);
  const owner = useOwner()?.id;
  const known = useRef<readonly SavedPaymentCard[]>([]);
  const [choice, setChoice] = useState<CheckedPayment>();
  const [hasFailed, setFailed] = useState(false);
  const isAwaited = useRef(false);
  const begin = useNewest();

  // Whoever signs in next has other cards.
  const proposal = [owner, proposed?.paymentMethodCode, proposed?.idPaymentCard].join("/");
  const [typed, setTyped] = useState({ proposal, cvv: preFilledCvv });
  const current = typed.proposal === proposal ? typed : { proposal, cvv: preFilledCvv };
  // Who comes back to a card types its code again.
  if (current !== typed) setTyped(current);
  const { cvv } = current;

  const check = async () => {
    const isNewest = begin();
    const show = (state: ScreenState) => latest.current.changeScreenState(state);
    const settle = (found?: CheckedPayment, isFailure = false) => {
      isAwaited.current = false;
      setChoice(found);
      setFailed(isFailure);
      show(ScreenState.SUCCESS);
    };
    isAwaited.current = true;
    show(ScreenState.RELOADING);
    // Without a list the wallet may still pay.
    const list = known.current.length > 0 ? known.current : await loadCards().catch(() => []);
    if (!isNewest()) return;
    known.current = list;
    const found = choosePayment(list, latest.current.defaultPaymentDetails, prefersWallet);
    if (!found) {
      settle();
      return;
    }
    try {
      const { data } = await VIPService.checkPayment(found.paymentMethodCode, found.card?.id);
      if (isNewest()) settle({ ...found, isProved: data === true });
    } catch (failure) {
      if (!isNewest()) return;
      settle(undefined, true);
      if (!isSignInWanted(failure)) showGenericError(getDefaultApiError(failure));
    }
  };

  const checked = useRef<string>(undefined);
  /** Looks at the proposal unless that has happened. */
  const keepUp = () => {
    if (!isSignedIn || isAtWork() || checked.current === proposal) return;
    checked.current = proposal;
    void check();
  };
  // biome-ignore lint/correctness/useExhaustiveDependencies: the list that was loaded is the last customer's
  useEffect(() => {
    known.current = cards ?? [];
  }, [cards, owner]);
  useEffect(keepUp);

  return {
    choice,
    cvv,
    setCvv: (text: string) => setTyped({ proposal, cvv: text }),
    /** The last check came to nothing, and can be taken again. */
    hasFailed,
    check,
    /** What is shown may change at any moment. */
    isChecking: () => isAwaited.current,
    markProved: () => setChoice((last) => last && { ...last, isProved: true }),
  };
}
