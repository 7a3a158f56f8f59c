/*
 * Turns a wanted quantity into one of three cart actions: delete, set or add. The analytics calls
 * are made while the action is being built, before the caller dispatches it, so call this once for
 * each real change.
 */
import type { UnknownAction } from "redux";
import { Analytics } from "../../analytics/Analytics";
import { Recommendation } from "../../analytics/Recommendation";
import { CartActions, type OnDone } from "../../cart/CartActions";
import { ProductBoxHelper } from "../ProductBox/ProductBoxHelper";
import { ProductFlag } from "../ProductFlag";
import type { ProductBoxAddToCartProps } from "./ProductBoxAddToCartProps";

type Offer = Omit<ProductBoxAddToCartProps, "navigator" | "offerCode"> & { offerCode: string };

/**
 * An empty plx falls back to pageName as well as a missing one, while hitId becomes an empty text
 * only when it is null or undefined.
 */
const eventOf = ({ offerCode, skuConfig, flags, parentContext }: Offer) => ({
  offerCode,
  skuConfig,
  eventLocation: parentContext?.plx || parentContext?.pageName,
  widgetName: parentContext?.widgetName,
  hitId: parentContext?.hitId ?? "",
  isDartex: ProductFlag.isDartex(flags),
  serviceMode: ProductBoxHelper.getServiceMode(flags),
});

const { ADD_TO_CART, REMOVE_FROM_CART } = Recommendation.EVENTS;

/** The request for a new quantity; what is wanted is reported at once, whatever comes of it. */
export function cartChange(offer: Offer, wanted: number, inCart: number, onDone: OnDone): UnknownAction {
  const { offerCode, skuConfig, price, salePrice, brand, parentContext, recommendationToken } = offer;
  const event = eventOf(offer);
  // Zero is tested first, so it leads to a deletion whatever inCart says.
  if (wanted === 0) {
    Analytics.trackRemoveFromCart("cart", event, [{ skuConfig, price, salePrice, quantity: 1 }]);
    Recommendation.track(REMOVE_FROM_CART, event);
    return CartActions.deleteCartItem(offerCode, onDone);
  }
  // Going from 2 to 3 ends here, before the tracking below: only a first add, from 0, is reported
  // as an add to cart.
  if (inCart > 0) return CartActions.setCartItemQuantity(offerCode, wanted, onDone);
  Analytics.trackAddToCart("cart", event, [{ skuConfig, price, salePrice, quantity: wanted, brand }]);
  Recommendation.track(ADD_TO_CART, { ...event, recommendationToken });
  return CartActions.addToCart(offerCode, wanted, { parentContext }, onDone);
}
