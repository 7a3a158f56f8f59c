import { useEffect, useEffectEvent } from "react";
import { EventEmitter } from "../links/EventEmitter";

/** Who joins the membership on the way pays less from then on. */
export function useCheckoutReload(reload: () => void): void {
  const loadAgain = useEffectEvent(reload);
  useEffect(() => {
    const subscription = EventEmitter.onFullCheckoutReload(() => loadAgain());
    return () => subscription.remove();
  }, []);
}
