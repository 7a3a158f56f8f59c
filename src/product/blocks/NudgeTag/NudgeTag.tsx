import type { StyleProp, TextStyle, ViewStyle } from "react-native";
import type { NudgeData } from "../../ProductDetailData";

export interface NudgeTagProps {
  nudges: readonly NudgeData[];
  /** How far below its place a reason comes in, and above it leaves. */
  offsetValue?: number;
  /** In ms. */
  enteringDuration?: number;
  exitingDuration?: number;
  iconWidth?: number;
  containerStyle?: StyleProp<ViewStyle>;
  textStyle?: StyleProp<TextStyle>;
}

/** Short reasons to buy, one after the other. */
export function NudgeTag(_props: NudgeTagProps): null {
  return null;
}
