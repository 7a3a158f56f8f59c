/*
 * Works out how many of the product may still be bought and sends the chosen quantity and
 * modifiers to the cart. A line that the customer came from is changed; otherwise a new one is
 * added and tracked. The screen closes when the cart reports success, and after a failure it stays
 * open for another try.
 */
import { useRef, useState } from "react";
import { Analytics } from "../../../../src/analytics/Analytics";
import { useAppDispatch, useAppSelector } from "../../../../src/store/AppHooks";
import { countOf } from "../../cart/countOf";
import { InstantCartActions } from "../../cart/InstantCartActions";
import { useChosenQuantity } from "../../product/useChosenQuantity";
import type { CustomizedProductProps } from "./CustomizedProduct";

/** Puts a product as it was chosen into the cart, or in the place of the line that the customer came from. */
export function useCustomizedLine(props: CustomizedProductProps) {
  const { product, itemCode, qtyInCart, parentContext, analytics, close } = props;
  // Without a maximum the quantity is unbounded, and stays so after the subtraction below.
  const { sku, offerPrice, quantityMax = Number.POSITIVE_INFINITY } = product;
  const dispatch = useAppDispatch();
  // The most that there may be is counted over all choices.
  const elsewhere = useAppSelector(({ instantCart }) =>
    countOf(
      instantCart.cartData.itemsMap.get(sku)?.filter((line) => !itemCode || line.itemCode !== itemCode),
    ),
  );
  // With a quantityMax of 5 and 2 in other lines, 3 are left for this one. The line being changed
  // isn't subtracted, as its quantity is about to be replaced. At 0 or below the cart counts as
  // full.
  const most = quantityMax - elsewhere;
  const { quantity, stepper } = useChosenQuantity(most, qtyInCart || 1);
  const [isLoading, setLoading] = useState(false);
  // A ref, because it changes at once: a second press before the next render would still see the
  // old isLoading and send the line twice.
  const isSending = useRef(false);

  const addOrUpdateItemInCart = (modifiers: readonly string[]) => {
    if (isSending.current) return;
    isSending.current = true;
    setLoading(true);
    // Has to be called on failure too, without an argument; otherwise isSending stays set and
    // further presses are ignored.
    const onDone = (isDone?: true) => {
      isSending.current = false;
      setLoading(false);
      if (isDone) close();
    };
    const line = { sku, qty: quantity, modifiers };
    // Both are needed: the code to find the line, and a quantity above 0 to show that there is
    // one. This way returns early, so a change isn't tracked as an addition.
    if (qtyInCart && itemCode) {
      dispatch(InstantCartActions.setCustomizationQty({ ...line, itemCode }, onDone));
      return;
    }
    dispatch(InstantCartActions.addCustomizationToCart(line, onDone));
    Analytics.trackInstantAddToCart({
      ...{
        plx: "page_detail",
        sku,
        q: quantity,
        phid: parentContext?.previousHitId ?? "",
        price: offerPrice,
      },
      ...(analytics?.td != null && { td: analytics.td }),
    });
  };
  return { stepper, isCartFull: most <= 0, isLoading, addOrUpdateItemInCart };
}
