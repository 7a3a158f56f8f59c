import type { ImageStyle, StyleProp, ViewStyle } from "react-native";
import type { ScreenNavigator } from "../../navigation/ScreenNavigator";
import type { ParentContext } from "../ProductBox/ParentContext";

export interface FavouriteProps {
  offerCode: string;
  /** Lists hold a product by this code, in whatever size and from whatever seller. */
  skuConfig: string;
  sku: string;
  navigator: ScreenNavigator;
  parentContext?: ParentContext;
  /** For analytics alone, as are the three below. */
  price?: number;
  salePrice?: number | null;
  storeCode?: string;
  flags?: readonly string[];
  /** Of the touch area, the icon and the frame around it. */
  style?: StyleProp<ViewStyle>;
  iconStyle?: StyleProp<ImageStyle>;
  containerStyle?: StyleProp<ViewStyle>;
}
