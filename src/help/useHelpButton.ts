import { useEffect, useRef } from "react";
import type { StyleProp, TextStyle } from "react-native";
import type { ScreenNavigator } from "../navigation/ScreenNavigator";
import { SmartAssistUtil } from "./SmartAssistUtil";

/** Puts the way to the help into the screen's top bar, if there is one when the screen first appears. */
export function useHelpButton(
  navigator: ScreenNavigator,
  entryPointCode: string,
  textStyle?: StyleProp<TextStyle>,
): void {
  const hasAppeared = useRef(false);
  // biome-ignore lint/correctness/useExhaustiveDependencies: only the first appearance counts
  useEffect(() => {
    const subscription = navigator.onAppear(() => {
      if (!hasAppeared.current) SmartAssistUtil.addHelpHeaderButton(navigator, entryPointCode, textStyle);
      hasAppeared.current = true;
    });
    return () => subscription.remove();
  }, [navigator]);
}
