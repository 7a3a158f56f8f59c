import type { StyleProp, ViewStyle } from "react-native";

export interface ValuCalloutSnippetProps {
  /** Text with mark-up. */
  installmentsText?: string;
  style?: StyleProp<ViewStyle>;
}

/** Splits the price with Valu. */
export function ValuCalloutSnippet(_props: ValuCalloutSnippetProps): null {
  return null;
}
