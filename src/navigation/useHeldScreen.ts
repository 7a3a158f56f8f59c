import { useEffect } from "react";
import { platform } from "../../platform";
import { ButtonsSet } from "./ButtonsSet";
import type { ScreenNavigator } from "./ScreenNavigator";
import { useNoWayBack } from "./useNoWayBack";

/** Keeps the customer on a screen, whose bar loses its buttons, until an answer has told what became of their press. */
export function useHeldScreen(navigator: ScreenNavigator, isHeld: boolean): void {
  useNoWayBack(isHeld);
  useEffect(() => {
    if (!isHeld) return undefined;
    const set = (popGesture: boolean, topBar: ReturnType<typeof ButtonsSet.buttons>) =>
      platform.navigation.mergeOptions(navigator.componentId, { popGesture, topBar });
    set(false, { leftButtons: [], rightButtons: [] });
    return () => set(true, ButtonsSet.buttons(navigator.screenHeader()));
  }, [navigator, isHeld]);
}
