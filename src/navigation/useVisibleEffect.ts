import { createContext, type DependencyList, useContext, useLayoutEffect } from "react";
import type { ScreenNavigator } from "./ScreenNavigator";

/** The navigator of the screen around a component; null outside of screens, as in stories. */
export const CurrentScreen = createContext<ScreenNavigator | null>(null);

/**
 * An effect for clocks and endless motion: it ends when another screen covers this one or its tab is left, and
 * begins anew when the customer comes back.
 */
export function useVisibleEffect(begin: () => (() => void) | undefined, dependencies: DependencyList): void {
  const navigator = useContext(CurrentScreen);
  // biome-ignore lint/correctness/useExhaustiveDependencies: the caller's are checked where it calls
  useLayoutEffect(() => {
    if (!navigator) return begin();
    let end: (() => void) | undefined;
    const stop = () => {
      end?.();
      end = undefined;
    };
    const subscriptions = [
      navigator.onAppear(() => {
        stop();
        end = begin();
      }),
      navigator.onDisappear(stop),
    ];
    return () => {
      for (const subscription of subscriptions) subscription.remove();
      stop();
    };
  }, [navigator, ...dependencies]);
}
