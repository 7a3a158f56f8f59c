import type { ScreenNavigator } from "../../../navigation/ScreenNavigator";
import type { OfferData, ProductData } from "../../ProductDetailData";

export interface TradeInBannerProps {
  product: ProductData;
  offer?: OfferData;
  navigator: ScreenNavigator;
}

/** Invites to hand in an old device against the product. */
export function TradeInBanner(_props: TradeInBannerProps): null {
  return null;
}
