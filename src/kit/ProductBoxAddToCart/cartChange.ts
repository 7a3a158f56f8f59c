import type { UnknownAction } from "redux";
import { Analytics } from "../../analytics/Analytics";
import { CartActions, type OnDone } from "../../cart/CartActions";
import { ProductBoxHelper } from "../ProductBox/ProductBoxHelper";
import { ProductFlag } from "../ProductFlag";
import type { ProductBoxAddToCartProps } from "./ProductBoxAddToCartProps";

type Offer = Pick<
  ProductBoxAddToCartProps,
  "skuConfig" | "price" | "salePrice" | "brand" | "flags" | "parentContext"
> & { offerCode: string };

const eventOf = ({ offerCode, skuConfig, flags, parentContext }: Offer) => ({
  offerCode,
  skuConfig,
  eventLocation: parentContext?.plx || parentContext?.pageName,
  widgetName: parentContext?.widgetName,
  hitId: parentContext?.hitId ?? "",
  isDartex: ProductFlag.isDartex(flags),
  serviceMode: ProductBoxHelper.getServiceMode(flags),
});

/** The request for a new quantity; what is wanted is reported at once, whatever comes of it. */
export function cartChange(offer: Offer, wanted: number, inCart: number, onDone: OnDone): UnknownAction {
  const { offerCode, skuConfig, price, salePrice, brand, parentContext } = offer;
  if (wanted === 0) {
    Analytics.trackRemoveFromCart("cart", eventOf(offer), [{ skuConfig, price, salePrice, quantity: 1 }]);
    return CartActions.deleteCartItem(offerCode, onDone);
  }
  if (inCart > 0) {
    return CartActions.setCartItemQuantity(offerCode, wanted, onDone);
  }
  const product = { skuConfig, price, salePrice, quantity: wanted, brand };
  Analytics.trackAddToCart("cart", eventOf(offer), [product]);
  return CartActions.addToCart(offerCode, wanted, { parentContext }, onDone);
}
