import { type RefObject, useEffect, useState } from "react";
import { Keyboard, type KeyboardMetrics, Platform, type View } from "react-native";

/** How much of a view the keyboard covers. Nothing where the window itself makes room for it. */
export function useKeyboardSpace(view: RefObject<View | null>, isActive: boolean): number {
  const [space, setSpace] = useState(0);
  useEffect(() => {
    if (!isActive) return;
    const [show, hide] =
      Platform.OS === "ios"
        ? (["keyboardWillShow", "keyboardWillHide"] as const)
        : (["keyboardDidShow", "keyboardDidHide"] as const);
    const makeRoom = ({ screenY }: KeyboardMetrics) =>
      view.current?.measureInWindow((_x, y, _width, height) => setSpace(Math.max(0, y + height - screenY)));
    // A sheet may come up over a field that is being typed into.
    const metrics = Keyboard.metrics();
    if (metrics) makeRoom(metrics);
    const subscriptions = [
      Keyboard.addListener(show, ({ endCoordinates }) => makeRoom(endCoordinates)),
      Keyboard.addListener(hide, () => setSpace(0)),
    ];
    return () => {
      for (const subscription of subscriptions) subscription.remove();
      setSpace(0);
    };
  }, [view, isActive]);
  return space;
}
