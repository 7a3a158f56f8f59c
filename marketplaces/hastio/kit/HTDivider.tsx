/*
 * Draws a line one unit thick, whose length the caller gives.
 */
import { type StyleProp, View, type ViewStyle } from "react-native";
import { HTColors } from "../theme/tokens";

export interface HTDividerProps {
  length: number;
  alignment?: "vertical" | "horizontal";
  customStyle?: StyleProp<ViewStyle>;
}

/** A thin line between two facts, or between two rows. */
export function HTDivider({ length, alignment, customStyle }: HTDividerProps) {
  // Horizontal unless told otherwise: length 12 gives 12 by 1, and "vertical" gives 1 by 12.
  const size = alignment === "vertical" ? { width: 1, height: length } : { width: length, height: 1 };
  return <View style={[{ backgroundColor: HTColors.indicatorBackground }, size, customStyle]} />;
}
