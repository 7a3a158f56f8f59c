import type { StyleProp, ViewStyle } from "react-native";
import type { ScreenNavigator } from "../../../../src/navigation/ScreenNavigator";
import type { GroceryCartData, GroceryDeliverySlot } from "../../GroceryCartData";

/** Where the customer came from, for events. */
export type GroceryTrackSource = "cart_screen" | "checkout_screen";

export interface GroceryExperienceSwitchProps {
  navigator: ScreenNavigator;
  /** The earliest time for which the shop orders by itself. */
  gmmSlot?: GroceryDeliverySlot | null;
  /** The first that the customer can order for. */
  manualCheckoutSlot?: GroceryDeliverySlot;
  trackSource?: GroceryTrackSource;
  /** The cart has changed its mode. */
  onChange?: (checkoutMode: string, cart?: GroceryCartData) => void;
  style?: StyleProp<ViewStyle>;
}
