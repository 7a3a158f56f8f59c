/*
 * Gives a product tile its behaviour and leaves the drawing to the caller. Each render gathers the
 * tracking values from the item and the contexts around it, and the handlers for the cart, the
 * press and the lock share them. The stepper's quantity also goes along when the product is
 * opened. A horizontal tile passes less context on and doesn't call the tile's own onAddToCart.
 */
import { Analytics } from "../../../../src/analytics/Analytics";
import { AnalyticsBraze } from "../../../../src/analytics/AnalyticsBraze";
import { AnalyticsZAT } from "../../../../src/analytics/AnalyticsZAT";
import type { ProductTileProps } from "../../../../src/kit/ProductBox/ProductBoxProps";
import { currentPrice } from "../../../../src/utils/currentPrice";
import { useCartQuantity } from "../../cart/useCartQuantity";
import type { InstantHit } from "../../catalog/InstantHit";
import { openInstantProduct } from "../openInstantProduct";
import { showLockTooltip } from "../showLockTooltip";

export interface InstantTileProps extends Omit<ProductTileProps, "item"> {
  item: InstantHit;
}

interface Settings {
  /** The wide tile says less about where it stands. */
  isHorizontal?: boolean;
}

/** What a tile does: it changes the cart, opens its product, and explains why it is locked. */
export function useInstantTile(props: InstantTileProps, { isHorizontal = false }: Settings = {}) {
  const { item, navigator, parentContext, context, onAddToCart } = props;
  const { sku = "", price, sale_price, label, lockedProductDetails: lock } = item;
  const { td } = (props.analytics ?? {}) as { td?: unknown };
  // The first value that isn't null or undefined wins, so a position of 0 counts: index 0 with ix
  // 5 gives 0.
  const ix = item.index ?? item.ix ?? parentContext?.productIndex;
  const plx = parentContext?.plx;
  // The fallback to an empty string keeps the word "undefined" out of the tracking.
  const wc = String(context?.widgetCode ?? "");
  const discountCode = label?.config?.discount_code;

  const stepper = useCartQuantity({
    goods: { sku },
    most: item.max_qty,
    // Spreading false adds no fields, so for a horizontal tile ac and phid are absent, not empty.
    onAdd: (q) => {
      if (!isHorizontal) onAddToCart?.(sku, q, parentContext?.canonicalUrl);
      Analytics.trackInstantAddToCart({
        ...{ plx, sku, q, ix, wc, td, price: currentPrice(price, sale_price) },
        ...(!isHorizontal && {
          ac: String(context?.assetCode ?? ""),
          phid: parentContext?.previousHitId ?? "",
        }),
      });
    },
    onRemove: () => {
      AnalyticsZAT.track("remove_from_cart", { plx, sku, ix });
      AnalyticsBraze.track("remove_from_cart", { skuConfig: sku });
    },
  });

  const open = () => {
    props.trackClick?.();
    // Both sets of props below start from this, so the discount code, the navigator and td are the
    // same in each.
    const owner = { discountCode, parentNavigator: navigator, analytics: { td } };
    // The order of the spreads matters: an upright tile's context overrides fields of the same
    // name in parentContext, and ix comes last to override both.
    openInstantProduct(navigator, {
      item,
      quantity: stepper.quantity,
      productProps: { ...owner, parentContext: { ...parentContext, ...(!isHorizontal && context), ix } },
      summaryProps: owner,
    });
  };
  // The widget code is sent only for an upright tile in a carousel; otherwise it is blank.
  const explainLock = () =>
    showLockTooltip(navigator, { sku, lock, lc: "catalog", wc: !isHorizontal && props.isCarousel ? wc : "" });

  return { stepper, discountCode, analytics: { td }, open, explainLock };
}

export type InstantTile = ReturnType<typeof useInstantTile>;
