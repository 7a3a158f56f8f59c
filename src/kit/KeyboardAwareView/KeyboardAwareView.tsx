import { useRef } from "react";
import { View, type ViewProps } from "react-native";
import { useKeyboardSpace } from "./useKeyboardSpace";

export interface KeyboardAwareViewProps extends ViewProps {
  /** What stands below the view anyway, and needs no room of its own. */
  bottomOffset?: number;
}

/** Ends above the keyboard while that is open. */
export function KeyboardAwareView({ bottomOffset = 0, style, children, ...rest }: KeyboardAwareViewProps) {
  const view = useRef<View>(null);
  const space = Math.max(0, useKeyboardSpace(view) - bottomOffset);
  return (
    <View {...rest} ref={view} style={style}>
      {children}
      {space > 0 && <View style={{ height: space }} />}
    </View>
  );
}
