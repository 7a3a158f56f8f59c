import { useEffect, useEffectEvent } from "react";
import type { ScreenNavigator } from "../navigation/ScreenNavigator";

/** Runs when the screen comes into view, and each time that it comes back. */
export function useAppearance(navigator: ScreenNavigator, componentDidAppear: () => void): void {
  const appear = useEffectEvent(componentDidAppear);
  useEffect(() => {
    const subscription = navigator.onAppear(() => appear());
    return () => subscription.remove();
  }, [navigator]);
}
