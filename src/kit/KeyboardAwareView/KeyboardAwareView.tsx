import { createContext, useContext, useRef } from "react";
import { View, type ViewProps } from "react-native";
import { useKeyboardSpace } from "./useKeyboardSpace";

export interface KeyboardAwareViewProps extends ViewProps {
  /** What stands below the view anyway, and needs no room of its own. */
  bottomOffset?: number;
}

/** True inside a view that ends above the keyboard: nothing in it needs to make room once more. */
export const IsClearOfKeyboard = createContext(false);

/** Ends above the keyboard while that is open. */
export function KeyboardAwareView({ bottomOffset = 0, style, children, ...rest }: KeyboardAwareViewProps) {
  const view = useRef<View>(null);
  const isClear = useContext(IsClearOfKeyboard);
  const space = Math.max(0, useKeyboardSpace(view, !isClear) - bottomOffset);
  return (
    <View {...rest} ref={view} style={style}>
      <IsClearOfKeyboard value={true}>{children}</IsClearOfKeyboard>
      {space > 0 && <View style={{ height: space }} />}
    </View>
  );
}
