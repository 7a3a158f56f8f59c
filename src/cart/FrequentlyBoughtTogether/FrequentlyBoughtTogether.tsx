import type { StyleProp, ViewStyle } from "react-native";
import type { ParentContext } from "../../kit/ProductBox/ParentContext";
import type { ScreenNavigator } from "../../navigation/ScreenNavigator";
import type { FbtOfferData } from "../../product/ProductDetailData";

export interface FrequentlyBoughtTogetherProps {
  fbtOffers: readonly FbtOfferData[];
  navigator: ScreenNavigator;
  parentContext?: ParentContext;
  buyDisabled?: boolean;
  storeCode?: string;
  parentSku?: string;
  canonicalUrl?: string;
  style?: StyleProp<ViewStyle>;
}

/** What others buy with the product, for the cart in one press. */
export function FrequentlyBoughtTogether(_props: FrequentlyBoughtTogetherProps): null {
  return null;
}
