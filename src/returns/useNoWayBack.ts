import { useEffect } from "react";
import { BackHandler } from "react-native";

/** Android's back press does nothing: behind the screen is a form that has been sent. */
export function useNoWayBack(): void {
  useEffect(() => {
    const subscription = BackHandler.addEventListener("hardwareBackPress", () => true);
    return () => subscription.remove();
  }, []);
}
