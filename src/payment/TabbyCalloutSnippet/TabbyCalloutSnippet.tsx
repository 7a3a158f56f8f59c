import type { StyleProp, ViewStyle } from "react-native";
import type { ScreenNavigator } from "../../navigation/ScreenNavigator";

export interface TabbyCalloutSnippetProps {
  navigator: ScreenNavigator;
  pdpSku?: string;
  /** Text with mark-up. */
  installmentsText?: string;
  style?: StyleProp<ViewStyle>;
}

/** Splits the price with Tabby. */
export function TabbyCalloutSnippet(_props: TabbyCalloutSnippetProps): null {
  return null;
}
