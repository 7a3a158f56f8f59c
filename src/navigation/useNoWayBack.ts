import { useEffect } from "react";
import { BackHandler } from "react-native";

/** Android's back press does nothing: what lies behind the screen has been sent. */
export function useNoWayBack(isSent = true): void {
  useEffect(() => {
    if (!isSent) return undefined;
    const subscription = BackHandler.addEventListener("hardwareBackPress", () => true);
    return () => subscription.remove();
  }, [isSent]);
}
