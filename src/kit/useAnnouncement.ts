import { useContext, useRef } from "react";
import { AccessibilityInfo } from "react-native";
import { CurrentScreen, useVisibleEffect } from "../navigation/useVisibleEffect";

/** Until then more may change. */
const REST = 400;

/**
 * Has a screen reader say what has changed on the screen: once, as it stands at last, and not what was there when the
 * screen opened or its tab was chosen again. While `words` are undefined nothing is known; after "" the first ones are said, too.
 */
export function useAnnouncement(words: string | undefined): void {
  const known = useRef(words);
  const isBack = useRef(false);
  const isTab = useContext(CurrentScreen)?.isTabScreen() ?? false;
  useVisibleEffect(
    () => () => {
      isBack.current = isTab;
    },
    [isTab],
  );
  useVisibleEffect(() => {
    if (words === undefined) return undefined;
    const timer = setTimeout(() => {
      const isNew = words !== known.current && known.current !== undefined && !isBack.current;
      known.current = words;
      isBack.current = false;
      if (isNew && words) AccessibilityInfo.announceForAccessibility(words);
    }, REST);
    return () => clearTimeout(timer);
  }, [words]);
}
