/*
 * Gives a button what it needs to put one item of an offer into the cart: a function to press and
 * a flag for the loader. A press goes straight to adding or, in the daily marketplace, through
 * InitUtil first. Adding dispatches the cart action and then sends two reports, and the action's
 * callback makes the button ready again.
 */
import { useRef, useState } from "react";
import { InitUtil } from "../../../account/InitUtil";
import { Analytics } from "../../../analytics/Analytics";
import { Recommendation } from "../../../analytics/Recommendation";
import { CartActions } from "../../../cart/CartActions";
import { ProductBoxHelper } from "../../../kit/ProductBox/ProductBoxHelper";
import { ProductFlag } from "../../../kit/ProductFlag";
import { Marketplace } from "../../../marketplace/Marketplace";
import { useAppDispatch } from "../../../store/AppHooks";
import type { ProductOfferProps } from "./ProductOffer";

type Props = Pick<ProductOfferProps, "offer" | "parentContext" | "storeCode" | "brand" | "navigator">;

/** Puts one of an offer into the cart. */
export function useAddOffer({ offer, parentContext, storeCode, brand, navigator }: Props) {
  const dispatch = useAppDispatch();
  const [isLoading, setLoading] = useState(false);
  // A ref changes at once, while the state is seen only after the next draw, so a second press in
  // between would slip past a check of isLoading.
  const isAdding = useRef(false);

  const add = () => {
    // A second finger may be quicker than the loader.
    if (isAdding.current) return;
    isAdding.current = true;
    setLoading(true);
    // The only place where both marks are cleared. Until the action calls it, further presses are
    // dropped.
    const onDone = () => {
      isAdding.current = false;
      setLoading(false);
    };
    const { offer_code: offerCode, sku_config: skuConfig, price, sale_price: salePrice, flags } = offer;
    // Without a store code, or with an empty one, the options are an empty object and not a field
    // without a value.
    dispatch(CartActions.addToCart(offerCode, 1, { parentContext }, onDone, storeCode ? { storeCode } : {}));
    const parameters = {
      offerCode,
      skuConfig,
      eventLocation: "buybox_page",
      isDartex: ProductFlag.isDartex(flags),
      serviceMode: ProductBoxHelper.getServiceMode(flags),
    };
    const item = { skuConfig, price, salePrice, quantity: 1, brand };
    // Sent right after the dispatch, without waiting for onDone.
    Analytics.trackAddToCart("cart", parameters, [item], storeCode ?? "");
    Recommendation.track(Recommendation.EVENTS.ADD_TO_CART, parameters);
  };
  // In the daily marketplace add runs only if InitUtil calls it. It is also given addToCart
  // itself, so that the whole step can be started again from the top.
  const addToCart = () => {
    if (Marketplace.isDaily()) InitUtil.handleRequiredInfo(navigator, addToCart, add);
    else add();
  };
  return { addToCart, isLoading };
}
