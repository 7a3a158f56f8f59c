import { useEffectEvent } from "react";
import { BackHandler } from "react-native";
import { useVisibleEffect } from "./useVisibleEffect";

/** What the phone's back key does while the screen is in front. What lies over it is left as usual. */
export function useBackKey(goBack?: () => void): void {
  const press = useEffectEvent(() => goBack?.());
  useVisibleEffect(() => {
    const subscription = BackHandler.addEventListener("hardwareBackPress", () => {
      press();
      return true;
    });
    return () => subscription.remove();
  }, []);
}
