import { useState } from "react";
import { type LayoutChangeEvent, View } from "react-native";

const SMALLEST = 44;

/**
 * Lets fingers hit a small control: spread `touchable` on it, and put `area` inside. Controls that
 * are large enough get nothing.
 */
export function useTouchArea() {
  const [missing, setMissing] = useState({ x: 0, y: 0 });
  const onLayout = ({ nativeEvent: { layout } }: LayoutChangeEvent) => {
    const x = Math.max(0, Math.ceil((SMALLEST - layout.width) / 2));
    const y = Math.max(0, Math.ceil((SMALLEST - layout.height) / 2));
    if (x !== missing.x || y !== missing.y) setMissing({ x, y });
  };
  const isSmall = missing.x > 0 || missing.y > 0;
  return {
    touchable: {
      onLayout,
      hitSlop: isSmall ? { left: missing.x, right: missing.x, top: missing.y, bottom: missing.y } : undefined,
    },
    /** For toolkits that let only a view's own children widen it. */
    area: isSmall ? (
      <View
        style={{
          position: "absolute",
          left: -missing.x,
          right: -missing.x,
          top: -missing.y,
          bottom: -missing.y,
        }}
      />
    ) : null,
  };
}
