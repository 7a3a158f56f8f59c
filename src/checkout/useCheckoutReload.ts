import { useEffect, useEffectEvent } from "react";
import { EventEmitter } from "../links/EventEmitter";
import { useLaterVisits } from "../navigation/laterVisits";
import type { ScreenNavigator } from "../navigation/ScreenNavigator";

/** Who joins the membership on the way pays less from then on, and who comes back later gets it on another day. */
export function useCheckoutReload(navigator: ScreenNavigator, reload: () => void): void {
  const loadAgain = useEffectEvent(reload);
  useLaterVisits(navigator, reload);
  useEffect(() => {
    const subscription = EventEmitter.onFullCheckoutReload(() => loadAgain());
    return () => subscription.remove();
  }, []);
}
