import type { ImageStyle, StyleProp, TextStyle, ViewStyle } from "react-native";
import type { ScreenNavigator } from "../../../navigation/ScreenNavigator";

export interface ReturnabilityProps {
  /** A button that unfolds what this means. */
  showMoreInfo?: boolean;
  navigator: ScreenNavigator;
  style?: StyleProp<ViewStyle>;
  textStyle?: StyleProp<TextStyle>;
  iconStyle?: StyleProp<ImageStyle>;
}

/** Says that an item can't be returned. */
export function Returnability(_props: ReturnabilityProps): null {
  return null;
}
