import { useState } from "react";
import { type LayoutChangeEvent, View } from "react-native";

const SMALLEST = 44;

/** Lets fingers hit a small control beside its edges. Controls that are large enough get nothing. */
export function useTouchArea(tellLayout?: (event: LayoutChangeEvent) => void) {
  const [missing, setMissing] = useState({ x: 0, y: 0 });
  const onLayout = (event: LayoutChangeEvent) => {
    tellLayout?.(event);
    const { width, height } = event.nativeEvent.layout;
    const x = Math.max(0, Math.ceil((SMALLEST - width) / 2));
    const y = Math.max(0, Math.ceil((SMALLEST - height) / 2));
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
