import { useRef } from "react";
import { EventEmitter } from "../../links/EventEmitter";
import type { ScreenNavigator } from "../../navigation/ScreenNavigator";

/** Leaves an order that is over, along with its checkout, once. A link says where to. */
export function useLeaving(navigator: ScreenNavigator): (link?: string) => void {
  const hasLeft = useRef(false);
  const leave = async (link?: string) => {
    if (hasLeft.current) return;
    hasLeft.current = true;
    await navigator.popToRoot();
    if (link) EventEmitter.handleDeepLink({ link, payload: "inAppDeepLink" });
  };
  return (link) => void leave(link);
}
