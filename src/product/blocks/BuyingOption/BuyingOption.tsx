import type { Ref } from "react";
import type { StyleProp, ViewStyle } from "react-native";
import type { ViewableRow } from "../../../kit/ViewableItemsHandler";
import type { BuyingOptionData } from "../../ProductDetailData";

export interface BuyingOptionProps {
  /** Told by the page's list when the block comes into view. */
  ref?: Ref<ViewableRow>;
  sku: string;
  buyingOptions: readonly BuyingOptionData[];
  /** Opens the product with the chosen option's offer. */
  loadBuyingOption?: (sku: string, offerCode: string) => void;
  style?: StyleProp<ViewStyle>;
}

/** The same product with other deliveries and from other marketplaces. */
export function BuyingOption(_props: BuyingOptionProps): null {
  return null;
}
