import { I18n } from "../../i18n/I18n";
import type { ParentContext } from "../../kit/ProductBox/ParentContext";
import { Toast } from "../../kit/Toast";
import type { ScreenNavigator } from "../../navigation/ScreenNavigator";
import type { FbtOfferData, ProductData, SelectedAttachments } from "../../product/ProductDetailData";

export interface QuickCartProps {
  title?: string;
  skuConfig?: string;
  offerCode?: string;
  /** How many were added. */
  quantity: number;
  navigator: ScreenNavigator;
  onClose: () => void;
  recommendationToken?: string;
  product?: ProductData;
  /** Plans that the customer added from here. */
  onApplyAttachments?: (selected: SelectedAttachments) => void;
  fbtOffers?: readonly FbtOfferData[];
  parentContext?: ParentContext;
  storeCode?: string;
  trackingParams?: { eventLocation?: string };
}

/** Confirms that a product is in the cart. */
export function QuickCart({ onClose }: QuickCartProps) {
  return <Toast position="top" message={I18n.t("added_to_cart")} onHide={onClose} />;
}
