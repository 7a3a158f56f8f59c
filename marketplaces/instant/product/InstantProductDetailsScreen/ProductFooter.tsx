/*
 * Joins the chosen quantity, the cart's contents and the buy button of a product. A press adds the
 * chosen quantity to the cart or, where the product has modifier groups, calls `openChoice`
 * instead. From the press until `addToCart` calls back, further presses add nothing; success then
 * closes the overlay.
 */
import { useRef, useState } from "react";
import { Analytics } from "../../../../src/analytics/Analytics";
import { I18n } from "../../../../src/i18n/I18n";
import { useAppDispatch, useAppSelector } from "../../../../src/store/AppHooks";
import { present } from "../../../../src/utils/present";
import { InstantCartActions } from "../../cart/InstantCartActions";
import { BuyFooter } from "../BuyFooter";
import { useChosenQuantity } from "../useChosenQuantity";
import type { InstantProductDetailsV2Props } from "./InstantProductDetailsV2";

interface Props extends InstantProductDetailsV2Props {
  openChoice: () => void;
}

/** How many, and into the cart: on top of those that are there. */
export function ProductFooter(props: Props) {
  const { navigator, productDetails: product, parentContext = {}, analytics, closeOverlay } = props;
  const { sku, offerPrice, quantityMax: most = Number.POSITIVE_INFINITY } = product;
  const dispatch = useAppDispatch();
  // Looks at what the cart already holds, not at the quantity chosen here. With a maximum of 5 it
  // turns true at 5 in the cart; a sku that isn't there counts as 0.
  const isCartFull = useAppSelector(
    ({ instantCart }) => (instantCart.cartData.itemQtyMap.get(sku) ?? 0) >= most,
  );
  const { quantity, stepper } = useChosenQuantity(most);
  const [isLoading, setLoading] = useState(false);
  // Changes at once, unlike `isLoading`: a second press before the next render would still see the
  // old state, but finds this already true.
  const isAdding = useRef(false);
  // Links and other products' pages lead here too, and the cart takes it only with its choice.
  const isCustomizable = present(product.modifierGroups).length > 0;

  const add = () => {
    if (isAdding.current) return;
    isAdding.current = true;
    setLoading(true);
    dispatch(
      InstantCartActions.addToCart({ sku, qty: quantity }, (isDone) => {
        // Cleared after a failure too, so that the customer can press again.
        isAdding.current = false;
        setLoading(false);
        if (isDone) closeOverlay();
      }),
    );
    const { previousHitId: phid = "", widgetCode: wc = "", assetCode: ac = "" } = parentContext;
    const lcksku = product.lockedProductDetails?.modal?.trackingCode;
    // Sent whatever `isDone` turns out to be. `td` is compared with null, so a 0 is still sent,
    // while an empty `lcksku` is left out.
    Analytics.trackInstantAddToCart({
      ...{ plx: "page_detail", sku, q: quantity, phid, price: offerPrice, wc, ac },
      ...(lcksku && { lcksku }),
      ...(analytics?.td != null && { td: analytics.td }),
    });
  };
  return (
    <BuyFooter
      navigator={navigator}
      product={product}
      title={I18n.t("add_to_cart")}
      stepper={isCustomizable ? undefined : stepper}
      isCartFull={isCartFull}
      isLoading={isLoading}
      onPress={isCustomizable ? props.openChoice : add}
      onLeave={closeOverlay}
    />
  );
}
