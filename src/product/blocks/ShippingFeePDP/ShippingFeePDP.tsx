import type { ScreenNavigator } from "../../../navigation/ScreenNavigator";
import type { OfferTerms } from "../../ProductDetailData";

export interface ShippingFeePDPProps {
  /** The goods come from abroad. */
  isGlobal: boolean;
  /** Text with mark-up. */
  shippingFeeMessage?: string;
  shipmentInfo?: OfferTerms["shipping_banner_details"];
  navigator: ScreenNavigator;
}

/** What delivery costs; a press explains it. */
export function ShippingFeePDP(_props: ShippingFeePDPProps): null {
  return null;
}
