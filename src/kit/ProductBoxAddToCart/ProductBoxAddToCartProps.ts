/*
 * The props of the cart button, which cartChange also takes, without the navigator, to build its
 * requests and analytics events.
 */
import type { StyleProp, ViewStyle } from "react-native";
import type { ScreenNavigator } from "../../navigation/ScreenNavigator";
import type { ParentContext } from "../ProductBox/ParentContext";

export interface ProductBoxAddToCartProps {
  offerCode: string | undefined;
  skuConfig?: string;
  price?: number;
  salePrice?: number | null;
  brand?: string;
  flags?: readonly string[];
  /** The least that can be ordered of the offer. */
  quantityMin?: number;
  recommendationToken?: string;
  parentContext?: ParentContext;
  onATCDone?: () => void;
  /**
   * Only the visibility check is asked for, so any object with that one method will do, such as a
   * stub.
   */
  navigator: Pick<ScreenNavigator, "screenIsCurrentlyVisible">;
  themeColor?: string;
  closedZeroQuantityStyle?: StyleProp<ViewStyle>;
  closedNonZeroQuatityStyle?: StyleProp<ViewStyle>;
  detailViewStyle?: StyleProp<ViewStyle>;
}
