import type { StyleProp, ViewStyle } from "react-native";
import type { ScreenNavigator } from "../../../navigation/ScreenNavigator";
import type { OfferData } from "../../ProductDetailData";

export interface VIPPreferencePDPProps {
  offer: OfferData;
  navigator: ScreenNavigator;
  curl: string;
  style?: StyleProp<ViewStyle>;
}

/** How members get the offer, and the way to the membership. */
export function VIPPreferencePDP(_props: VIPPreferencePDPProps): null {
  return null;
}
