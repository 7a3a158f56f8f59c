/*
 * Keeps one basket at hand and shows a banner leading to it. It starts with what fetchHomeActive
 * brings, and every cart change announced by the emitter then fetches the basket of the store
 * named in the event.
 */
import { useEffect } from "react";
import { EventEmitter } from "../../../../src/links/EventEmitter";
import type { ScreenNavigator } from "../../../../src/navigation/ScreenNavigator";
import { HTActiveCartBanner } from "../../basket/HTActiveCartBanner";
import type { HTBasketData, HTBasketSummary } from "../../basket/HTBasketData";
import { useHTBasket } from "../../basket/useHTBasket";

/**
 * The basket is spread first, so the flat fields after it win over any of the same name. Missing
 * store or discount info gives undefined.
 */
const summaryOf = (basket: HTBasketData): HTBasketSummary => ({
  ...basket,
  storeCode: basket.storeInfo?.storeCode,
  storeName: basket.storeInfo?.name,
  productCount: basket.products?.length,
  sessionCode: basket.checkoutSessionCode,
  orderDiscountItem: basket.discountInfo?.orderDiscountInventory,
});

/** The way to the basket that was changed last, of whichever store. */
export function ChangedBasketBanner({ navigator }: { navigator: ScreenNavigator }) {
  const { basket, isLoading, fetchBasket, fetchHomeActive } = useHTBasket({ storeCode: "", navigator });
  // Subscribes before the first fetch, so a change announced while that fetch runs is still heard.
  useEffect(() => {
    const subscription = EventEmitter.onHTCartChange((storeCode) => void fetchBasket(storeCode));
    void fetchHomeActive();
    return () => subscription.remove();
  }, [fetchBasket, fetchHomeActive]);
  // No basket, or one without products, shows no banner.
  return basket?.products?.length ? (
    <HTActiveCartBanner basketMini={summaryOf(basket)} navigator={navigator} isLoading={isLoading[""]} />
  ) : null;
}
