import { useCallback, useEffect, useRef } from "react";
import type { ScreenNavigator } from "../navigation/ScreenNavigator";
import { useAppSelector } from "../store/AppHooks";
import { CustomerState } from "../store/states";
import { useIsHere } from "../utils/useIsHere";

/**
 * The customer is in: back to what they were doing, once nothing lies over it any more. Whoever has closed the
 * screen meanwhile has given that up.
 */
export function useLeaveSignIn(navigator: ScreenNavigator, onSuccess?: () => void): () => Promise<void> {
  const isHere = useIsHere();
  return useCallback(async () => {
    if (!isHere()) return;
    await navigator.dismissModal().catch(() => undefined);
    if (typeof onSuccess === "function") onSuccess();
  }, [navigator, onSuccess, isHere]);
}

/** For the first screen: whoever went back to it while their code was being checked may be in by now. */
export function useLeaveOnceSignedIn(navigator: ScreenNavigator, onSuccess?: () => void): void {
  const leave = useLeaveSignIn(navigator, onSuccess);
  const isSignedIn = useAppSelector(({ customer }) => customer.status === CustomerState.SIGNED_IN);
  const wasSignedIn = useRef(isSignedIn);
  useEffect(() => {
    if (isSignedIn && !wasSignedIn.current && navigator.screenIsCurrentlyVisible()) void leave();
    wasSignedIn.current = isSignedIn;
  }, [isSignedIn, navigator, leave]);
}
