import type { ScreenNavigator } from "../../../navigation/ScreenNavigator";
import type { OrderItemData } from "../../../orders/OrderItemData";
import type { Attachments, SelectedAttachments } from "../../ProductDetailData";

export interface DigitalAttachTagProps {
  /** The plans of the product, by offer. */
  productAttachments?: Attachments;
  offerCode?: string;
  currencyName?: string;
  /** The plan that the cart holds already. */
  cartAttachments?: OrderItemData["attachments"];
  onApplyAttachments?: (selected: SelectedAttachments) => void;
  onAddPlanPress?: () => void;
  navigator: ScreenNavigator;
}

/** The plan that goes with a product, or the way to add one. */
export function DigitalAttachTag(_props: DigitalAttachTagProps): null {
  return null;
}
