/*
 * Shows the estimated delivery of an offer, with the shipping preferences inside it, and passes on
 * to it what the list says about visibility. The list holds one lasting handle, while the block
 * behind that handle is replaced with each offer or product. Two refs bridge the gap: one holds
 * the present block, the other the last visibility heard.
 */
import { type Ref, useCallback, useImperativeHandle, useRef } from "react";
import type { ViewableRow } from "../../../kit/ViewableItemsHandler";
import { useAppSelector } from "../../../store/AppHooks";
import { EstimatedDelivery } from "../../blocks/EstimatedDelivery";
import { ShippingPreferencePDP } from "../../blocks/ShippingPreferencePDP";
import { VIPPreferencePDP } from "../../blocks/VIPPreferencePDP";
import type { OfferData } from "../../ProductDetailData";
import type { ProductPage } from "../page";

interface Props {
  ref: Ref<ViewableRow>;
  page: ProductPage;
  offer: OfferData;
}

/** When it comes, and how. */
export function DeliveryRow({ ref, page, offer }: Props) {
  const { product, navigator, canonicalUrl } = page;
  const country = useAppSelector(({ settings }) => settings.country);
  const isDailyVip = useAppSelector(({ cart }) => cart.isDailyVip);
  const reference = useViewableBlock(ref);
  // An empty list counts as none, and the ordinary preferences are shown instead.
  const showVipPreference = Boolean(offer.shipping_preferences_vip?.length);
  // The key mounts the block anew for another offer or SKU, so nothing it keeps in its state
  // carries over.
  return (
    <EstimatedDelivery
      key={offer.offer_code + product.sku}
      ref={reference}
      offer={offer}
      product={product}
      country={country}
      isDailyVip={isDailyVip}
      showVipPreference={showVipPreference}
    >
      {showVipPreference ? (
        <VIPPreferencePDP offer={offer} navigator={navigator} curl={canonicalUrl} />
      ) : (
        <ShippingPreferencePDP offer={offer} navigator={navigator} />
      )}
    </EstimatedDelivery>
  );
}

/** The list tells a row only of changes: a block that takes another's place while it is seen has to be told as well. */
function useViewableBlock(ref: Ref<ViewableRow>) {
  const block = useRef<ViewableRow>(null);
  const isViewable = useRef(false);
  // The handle is made once and reads the refs when it is called, so it reaches whichever block is
  // there by then.
  useImperativeHandle(
    ref,
    () => ({
      onViewableChanged: (isNow) => {
        isViewable.current = isNow;
        block.current?.onViewableChanged?.(isNow);
      },
    }),
    [],
  );
  // Has to stay the same function: React calls a changed ref callback with null and then with the
  // block again, which would report the block as seen after each render.
  const reference = useCallback((next: ViewableRow | null) => {
    block.current = next;
    if (isViewable.current) next?.onViewableChanged?.(true);
  }, []);
  return reference;
}
