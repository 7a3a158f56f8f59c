/*
 * Shows a carousel of recommended products inside a module frame and reports the page view once
 * for its item. Products, their analytics and the loading state come from `useModuleProducts`.
 */
import { useEffect, useMemo } from "react";
import { Recommendation } from "../../analytics/Recommendation";
import { useModuleProducts } from "../../cms/Module";
import { ModuleWrapper } from "../../cms/ModuleWrapper";
import { linkContextOf, type ModuleInputs } from "../../cms/moduleTable";
import { productCarousel } from "../../cms/products/modules";
import { isFirstTime } from "../../cms/rowMemory";
import { I18n } from "../../i18n/I18n";

/** Products that suit the page. It reports the page to the recommendation service itself. */
export function RecommendedProducts(inputs: ModuleInputs) {
  const { item, canonicalUrl } = inputs;
  const { products, analytics, isLoading } = useModuleProducts(item, undefined, true);
  // The item's own header is spread last, so its title wins over the translated default.
  const moduleHeader = useMemo(
    () => ({ titleText: I18n.t("recommended_products"), ...item.moduleHeader }),
    [item],
  );
  const framed = useMemo(() => ({ ...item, moduleHeader }), [item, moduleHeader]);
  // The effect runs again when the row is mounted anew; the mark kept for `item` stops a second
  // report.
  useEffect(() => {
    if (!isFirstTime(item, "pageReport")) return;
    Recommendation.track(Recommendation.EVENTS.PAGE_STATIC, { canonical_url: canonicalUrl });
  }, [item, canonicalUrl]);

  // While loading, the frame stays; an empty answer removes the row. This has to follow the hooks,
  // which must run on every render.
  if (products.length === 0 && !isLoading) return null;
  return (
    <ModuleWrapper {...linkContextOf(inputs)} item={framed} isAwaited={isLoading}>
      {productCarousel({ ...inputs, products, carouselAnalyticsData: analytics }, moduleHeader)}
    </ModuleWrapper>
  );
}
