import { useCallback, useEffect, useRef } from "react";
import type { ScreenNavigator } from "../navigation/ScreenNavigator";

/**
 * The customer is in: back to what they were doing, once nothing lies over it any more. Whoever has closed the
 * screen meanwhile has given that up.
 */
export function useLeaveSignIn(navigator: ScreenNavigator, onSuccess?: () => void): () => Promise<void> {
  const isOpen = useRef(true);
  useEffect(() => {
    isOpen.current = true;
    return () => {
      isOpen.current = false;
    };
  }, []);
  return useCallback(async () => {
    if (!isOpen.current) return;
    await navigator.dismissModal().catch(() => undefined);
    if (typeof onSuccess === "function") onSuccess();
  }, [navigator, onSuccess]);
}
