import type { ScreenNavigator } from "../../../../../src/navigation/ScreenNavigator";
import type { OfferData, ProductData } from "../../../../../src/product/ProductDetailData";

interface Props {
  product: ProductData;
  offer?: OfferData;
  navigator: ScreenNavigator;
  isActiveScreen?: boolean;
}

/** The way to have a product come again and again. Nothing until the shop offers it. */
export const DailyProductSubscription = (_props: Props) => null;
