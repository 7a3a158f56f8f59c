import { useState } from "react";
import {
  type LayoutChangeEvent,
  type StyleProp,
  StyleSheet,
  type TouchableOpacityProps,
  View,
  type ViewStyle,
} from "react-native";

const SMALLEST = 44;
/** The room is measured from inside a control's borders, which take their part of it. */
const BORDERS = 4;

const missingOf = (size: number) => (size < SMALLEST ? Math.ceil((SMALLEST + BORDERS - size) / 2) : 0);

const missingOfLength = (length: unknown) => (typeof length === "number" ? missingOf(length) : 0);

/** What the style already says need not be measured, which would draw the control a second time. */
function missingOfStyle(style: TouchableOpacityProps["style"]) {
  const { width, height } = StyleSheet.flatten(style as StyleProp<ViewStyle>) ?? {};
  return { x: missingOfLength(width), y: missingOfLength(height) };
}

/** Lets fingers hit a small control beside its edges. Controls that are large enough get nothing. */
export function useTouchArea({ onLayout: tellLayout, style }: TouchableOpacityProps) {
  const [missing, setMissing] = useState(() => missingOfStyle(style));
  const onLayout = (event: LayoutChangeEvent) => {
    tellLayout?.(event);
    const { width, height } = event.nativeEvent.layout;
    const x = missingOf(width);
    const y = missingOf(height);
    if (x !== missing.x || y !== missing.y) setMissing({ x, y });
  };
  const { x, y } = missing;
  if (!x && !y) return { touchable: { onLayout, hitSlop: undefined }, area: null };
  return {
    touchable: { onLayout, hitSlop: { left: x, right: x, top: y, bottom: y } },
    /** For toolkits that let only a view's own children widen it. */
    area: <View style={{ position: "absolute", left: -x, right: -x, top: -y, bottom: -y }} />,
  };
}
