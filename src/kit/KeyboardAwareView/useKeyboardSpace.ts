import { type RefObject, useEffect, useState } from "react";
import { Keyboard, type KeyboardEvent, Platform, type View } from "react-native";

/** How much of a view the keyboard covers. Nothing where the window itself makes room for it. */
export function useKeyboardSpace(view: RefObject<View | null>, isActive = true): number {
  const [space, setSpace] = useState(0);
  useEffect(() => {
    if (!isActive) return;
    const [show, hide] =
      Platform.OS === "ios"
        ? (["keyboardWillShow", "keyboardWillHide"] as const)
        : (["keyboardDidShow", "keyboardDidHide"] as const);
    const makeRoom = ({ endCoordinates }: KeyboardEvent) =>
      view.current?.measureInWindow((_x, y, _width, height) =>
        setSpace(Math.max(0, y + height - endCoordinates.screenY)),
      );
    const subscriptions = [
      Keyboard.addListener(show, makeRoom),
      Keyboard.addListener(hide, () => setSpace(0)),
    ];
    return () => {
      for (const subscription of subscriptions) subscription.remove();
    };
  }, [view, isActive]);
  return space;
}
