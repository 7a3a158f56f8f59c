import { useEffect, useMemo } from "react";
import { Recommendation } from "../../analytics/Recommendation";
import { useModuleProducts } from "../../cms/Module";
import { ModuleWrapper } from "../../cms/ModuleWrapper";
import type { ModuleInputs } from "../../cms/moduleTable";
import { ProductCarouselModule } from "../../cms/products/ProductCarouselModule";
import { isFirstTime } from "../../cms/rowMemory";
import { I18n } from "../../i18n/I18n";

/** Products that suit the page. It reports the page to the recommendation service itself. */
export function Recommendations(inputs: ModuleInputs) {
  const { item, navigator, canonicalUrl, isHomeScreen, parentContext, isInScreenBounds } = inputs;
  const { products, analytics } = useModuleProducts(item, undefined, true);
  const framed = useMemo(
    () => ({ ...item, moduleHeader: { titleText: I18n.t("recommended_products"), ...item.moduleHeader } }),
    [item],
  );
  useEffect(() => {
    if (!isFirstTime(item, "pageReport")) return;
    Recommendation.track(Recommendation.EVENTS.PAGE_STATIC, { canonical_url: canonicalUrl });
  }, [item, canonicalUrl]);

  if (products.length === 0) return null;
  return (
    <ModuleWrapper
      item={framed}
      navigator={navigator}
      canonicalUrl={canonicalUrl}
      isHomeScreen={isHomeScreen}
    >
      <ProductCarouselModule
        products={products}
        navigator={navigator}
        isInScreenBounds={isInScreenBounds}
        isHomeScreen={isHomeScreen}
        canonicalUrl={canonicalUrl}
        parentContext={parentContext}
        carouselAnalyticsData={analytics}
        moduleHeader={framed.moduleHeader}
        moduleType={item.type}
        productUrl={item.productUrl}
        moduleData={item}
      />
    </ModuleWrapper>
  );
}
