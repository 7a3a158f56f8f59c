import { useEffect, useEffectEvent } from "react";
import { BackHandler } from "react-native";
import type { ScreenNavigator } from "../navigation/ScreenNavigator";
import { useLeaving } from "./byCard/useLeaving";

/** Leads from a placed order to the home, or where a link says. Android's back press goes home, too. */
export function useWayHome(navigator: ScreenNavigator): (link?: string) => void {
  const leave = useLeaving(navigator);
  const pressBack = useEffectEvent(() => {
    // What was opened from here is left as usual.
    if (!navigator.screenIsCurrentlyVisible()) return false;
    leave("/");
    return true;
  });
  useEffect(() => {
    const subscription = BackHandler.addEventListener("hardwareBackPress", () => pressBack());
    return () => subscription.remove();
  }, []);
  return (link = "/") => leave(link);
}
