/*
 * Asks for the setting once and then listens for changes, so a component follows it while it is on
 * the screen. Until the first answer comes the result is false.
 */
import { useEffect, useState } from "react";
import { AccessibilityInfo } from "react-native";

/** The phone is set to show less motion. */
export function useStillness(): boolean {
  const [prefersStillness, setStillness] = useState(false);
  useEffect(() => {
    // The answer may come after the component has gone, and is dropped then.
    let isMounted = true;
    void AccessibilityInfo.isReduceMotionEnabled().then((isReduced) => isMounted && setStillness(isReduced));
    const subscription = AccessibilityInfo.addEventListener("reduceMotionChanged", setStillness);
    return () => {
      isMounted = false;
      subscription.remove();
    };
  }, []);
  return prefersStillness;
}
