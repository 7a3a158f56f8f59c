/*
 * Describes the offers of the block for analytics, once when they are seen and once when they are
 * added. `impressionOf` only builds a record and leaves the sending to its caller, while
 * `trackAdding` sends its event itself. Both name the same place and read the flags through the
 * same helpers, so the two kinds of record can be matched.
 */
import { Analytics } from "../../analytics/Analytics";
import { Recommendation } from "../../analytics/Recommendation";
import { ProductBoxHelper } from "../../kit/ProductBox/ProductBoxHelper";
import { ProductFlag } from "../../kit/ProductFlag";
import type { FbtOfferData } from "../../product/ProductDetailData";

const place = "page_detail_fbt";

/** An offer that the customer has seen. */
export const impressionOf = (
  { sku, offer_code, url, flags }: FbtOfferData,
  ix: number,
  page: { parentSku?: string; canonicalUrl?: string },
) => ({
  ix,
  pn: place,
  curl: page.canonicalUrl || "/",
  skuConfig: sku || "",
  offerCode: offer_code || "",
  url: url || "",
  isAd: false,
  pageNumber: 0,
  parent_sku_config: page.parentSku || "",
  is_dartex: ProductFlag.isDartex(flags),
  service_mode: ProductBoxHelper.getServiceMode(flags),
});

/** One of the offers that go to the cart together. */
export function trackAdding(
  offer: FbtOfferData,
  ix: number,
  { parentSku, storeCode }: { parentSku?: string; storeCode?: string },
): void {
  const { offer_code: offerCode, sku: skuConfig, price, sale_price, brand, flags } = offer;
  const event = {
    offerCode,
    skuConfig,
    eventLocation: place,
    parent_sku_config: parentSku || "",
    ix,
    isDartex: ProductFlag.isDartex(flags),
    serviceMode: ProductBoxHelper.getServiceMode(flags),
  };
  // A `sale_price` of null becomes undefined, while 0 is kept. The quantity is fixed at 1, so
  // three offers added together take three calls, each with its own `ix`.
  const product = { skuConfig, price, salePrice: sale_price ?? undefined, quantity: 1, brand };
  Analytics.trackAddToCart("cart", event, [product], storeCode);
  Recommendation.track(Recommendation.EVENTS.ADD_TO_CART, event);
}
