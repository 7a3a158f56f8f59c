import { BackHandler } from "react-native";
import { useVisibleEffect } from "./useVisibleEffect";

/** Android's back press does nothing: what lies behind the screen has been sent. It leaves what opens from here. */
export function useNoWayBack(isSent = true): void {
  useVisibleEffect(() => {
    if (!isSent) return undefined;
    const subscription = BackHandler.addEventListener("hardwareBackPress", () => true);
    return () => subscription.remove();
  }, [isSent]);
}
