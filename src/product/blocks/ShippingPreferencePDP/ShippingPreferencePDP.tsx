import type { StyleProp, ViewStyle } from "react-native";
import type { ScreenNavigator } from "../../../navigation/ScreenNavigator";
import type { OfferData } from "../../ProductDetailData";

export interface ShippingPreferencePDPProps {
  offer: OfferData;
  navigator: ScreenNavigator;
  style?: StyleProp<ViewStyle>;
}

/** How the offer is sent. */
export function ShippingPreferencePDP(_props: ShippingPreferencePDPProps): null {
  return null;
}
