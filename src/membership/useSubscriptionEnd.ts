import { useRef } from "react";
import { EventEmitter } from "../links/EventEmitter";
import { useIsHere } from "../utils/useIsHere";
// Tells the end where no toast does.
import "./notices";

/**
 * What a screen with a subscribe button does when that reports the end. `leave` closes the screen, once, and not where
 * the customer has closed it before; the news goes out all the same.
 */
export function useSubscriptionEnd(leave: () => void) {
  const isHere = useIsHere();
  const hasLeft = useRef(false);
  const close = () => {
    if (hasLeft.current || !isHere()) return;
    hasLeft.current = true;
    leave();
  };
  return {
    close,
    hasLeft: () => hasLeft.current,
    onSuccess: (title?: string, message?: string) => {
      close();
      EventEmitter.vipMembershipChanged(title, message);
    },
    onFailure: (title?: string, message?: string) => {
      close();
      EventEmitter.vipMembershipFailed(title, message);
    },
  };
}
