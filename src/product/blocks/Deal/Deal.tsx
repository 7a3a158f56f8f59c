import type { StyleProp, ViewStyle } from "react-native";

export interface DealProps {
  gross?: number;
  net?: number;
  dealStarts?: string;
  expires?: string;
  fontSize?: number;
  hideClaimText?: boolean;
  style?: StyleProp<ViewStyle>;
}

/** How long a running deal lasts, and how much of it is left. */
export function Deal(_props: DealProps): null {
  return null;
}
