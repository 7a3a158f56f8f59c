import { useEffectEvent } from "react";
import { BackHandler } from "react-native";
import { useVisibleEffect } from "../../navigation/useVisibleEffect";

/** The phone's back key, while the screen is in front: the game's tabs all stay mounted. */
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
