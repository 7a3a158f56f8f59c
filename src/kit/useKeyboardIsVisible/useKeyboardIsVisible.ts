/*
 * Follows the keyboard's events for as long as the component is mounted, and calls `onShow` each
 * time that the keyboard comes up.
 */
import { useEffect, useEffectEvent, useState } from "react";
import { Keyboard, Platform } from "react-native";

export function useKeyboardIsVisible(onShow?: () => void): boolean {
  const [isVisible, setVisible] = useState(false);
  // Sees the `onShow` of the latest render, so the subscriptions below needn't be renewed when the
  // caller passes a new function.
  const show = useEffectEvent(() => {
    setVisible(true);
    onShow?.();
  });
  useEffect(() => {
    // Android doesn't send the "will" events. On iOS they come before the keyboard moves, so the
    // layout can change along with it.
    const isIos = Platform.OS === "ios";
    const subscriptions = [
      Keyboard.addListener(isIos ? "keyboardWillShow" : "keyboardDidShow", () => show()),
      Keyboard.addListener(isIos ? "keyboardWillHide" : "keyboardDidHide", () => setVisible(false)),
    ];
    return () => {
      for (const subscription of subscriptions) subscription.remove();
    };
  }, []);
  return isVisible;
}
