import type { Ref } from "react";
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
  const showVipPreference = Boolean(offer.shipping_preferences_vip?.length);
  return (
    <EstimatedDelivery
      key={offer.offer_code + product.sku}
      ref={ref}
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
