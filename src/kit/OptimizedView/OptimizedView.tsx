import { type ReactNode, useRef } from "react";
import { type LayoutChangeEvent, View } from "react-native";

export interface OptimizedViewProps {
  isVisible?: boolean;
  /** The size that the content is taken to have before it is first drawn. */
  width?: number;
  height?: number;
  children?: ReactNode;
}

/** Keeps the place of content that is off the screen without drawing it. */
export function OptimizedView({ isVisible = true, width = 10, height = 10, children }: OptimizedViewProps) {
  const size = useRef({ width, height });
  const measure = ({ nativeEvent: { layout } }: LayoutChangeEvent) => {
    // Nothing has a size while its screen or tab is hidden.
    if (layout.width || layout.height) size.current = { width: layout.width, height: layout.height };
  };
  // Always measured: a browser doesn't begin to later on.
  return (
    <View onLayout={measure} style={isVisible ? undefined : size.current}>
      {isVisible ? children : null}
    </View>
  );
}
