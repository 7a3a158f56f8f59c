import type { StyleProp, ViewStyle } from "react-native";
import type { ScreenNavigator } from "../../navigation/ScreenNavigator";

export interface TamaraCalloutSnippetProps {
  navigator: ScreenNavigator;
  amount?: number;
  pdpSku?: string;
  /** Text with mark-up. */
  installmentsText?: string;
  style?: StyleProp<ViewStyle>;
}

/** Splits the price with Tamara. */
export function TamaraCalloutSnippet(_props: TamaraCalloutSnippetProps): null {
  return null;
}
