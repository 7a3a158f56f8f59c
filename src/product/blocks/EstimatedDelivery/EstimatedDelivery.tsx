import type { ReactNode, Ref } from "react";
import type { StyleProp, ViewStyle } from "react-native";
import { HtmlView } from "../../../kit/HtmlView";
import type { ViewableRow } from "../../../kit/ViewableItemsHandler";
import type { CountrySettings } from "../../../marketplace/settings";
import type { OfferData, ProductData } from "../../ProductDetailData";

export interface EstimatedDeliveryProps {
  /** Told by the page's list when the block comes into view. */
  ref?: Ref<ViewableRow>;
  offer?: OfferData;
  product: ProductData;
  country: CountrySettings;
  isDailyVip?: boolean;
  /** The page shows the members' delivery as the child. */
  showVipPreference?: boolean;
  style?: StyleProp<ViewStyle>;
  children?: ReactNode;
}

/** When the selected offer arrives. */
export function EstimatedDelivery({ offer, style }: EstimatedDeliveryProps) {
  return offer?.estimated_delivery ? (
    <HtmlView value={offer.estimated_delivery} style={[{ padding: 16, paddingBottom: 0 }, style]} />
  ) : null;
}
