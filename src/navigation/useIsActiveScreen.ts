import { useEffect, useState } from "react";
import type { ScreenNavigator } from "./ScreenNavigator";

/** Whether the customer sees this screen, for what must rest while they don't. */
export function useIsActiveScreen(
  navigator: Pick<ScreenNavigator, "onAppear" | "onDisappear">,
  isActiveAtFirst = false,
): boolean {
  const [isActive, setActive] = useState(isActiveAtFirst);
  useEffect(() => {
    const subscriptions = [
      navigator.onAppear(() => setActive(true)),
      navigator.onDisappear(() => setActive(false)),
    ];
    return () => {
      for (const subscription of subscriptions) subscription.remove();
    };
  }, [navigator]);
  return isActive;
}
