import { useEffect, useEffectEvent } from "react";
import { AppState } from "react-native";
import type { Subscription } from "../../platform";
import { openPayment } from "../marketplace/openPayment";
import type { ScreenNavigator } from "./ScreenNavigator";

const HOUR = 3_600_000;
const dayOf = (time: number) => new Date(time).toDateString();

/**
 * Calls back when the customer returns to the app after an hour, or on another day: "tomorrow" is another day by then,
 * and the time to order for it may be over. Whoever pays meanwhile does so first. `absence` is for who needs longer than
 * an hour on the same day.
 */
export function onLaterVisit(run: () => void, absence = HOUR): Subscription {
  let leftAt: number | undefined;
  let isHere = true;
  const runIfHere = () => {
    if (isHere) run();
  };
  const subscription = AppState.addEventListener("change", (state) => {
    if (state !== "active") {
      leftAt ??= Date.now();
      return;
    }
    const isLater =
      leftAt !== undefined && (Date.now() - leftAt >= absence || dayOf(leftAt) !== dayOf(Date.now()));
    leftAt = undefined;
    if (isLater) openPayment.whenClosed(runIfHere);
  });
  return {
    remove: () => {
      isHere = false;
      subscription.remove();
    },
  };
}

/** Loads a screen that was left open again on such a return, or once it is seen after it. */
export function useLaterVisits(navigator: ScreenNavigator, loadAgain: () => void, absence?: number): void {
  const load = useEffectEvent(loadAgain);
  useEffect(() => {
    let isDue = false;
    const loadInSight = () => {
      if (!isDue || openPayment.isOpen() || !navigator.screenIsCurrentlyVisible()) return;
      isDue = false;
      load();
    };
    const subscriptions = [
      onLaterVisit(() => {
        isDue = true;
        loadInSight();
      }, absence),
      navigator.onAppear(loadInSight),
    ];
    return () => {
      for (const subscription of subscriptions) subscription.remove();
    };
  }, [navigator, absence]);
}
