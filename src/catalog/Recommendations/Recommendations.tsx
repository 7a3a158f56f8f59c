import { useEffect, useState } from "react";
import { Recommendation } from "../../analytics/Recommendation";
import type { CmsModuleItem } from "../../cms/CmsPage";
import { ModuleHelper } from "../../cms/ModuleHelper";
import { ModuleWrapper } from "../../cms/ModuleWrapper";
import { I18n } from "../../i18n/I18n";
import { OptimizedFlatList } from "../../kit/OptimizedFlatList";
import { type CatalogHit, type ParentContext, ProductBox } from "../../kit/ProductBox";
import type { ScreenNavigator } from "../../navigation/ScreenNavigator";
import { StyleSheet } from "../../theme/StyleSheet";
import { ThemeManager } from "../../theme/ThemeManager";

interface Props {
  /** The row of the page, which names the listing that the products come from. */
  data: CmsModuleItem;
  navigator: ScreenNavigator;
  canonicalUrl?: string;
  parentContext?: ParentContext;
}

/** Products that suit the page. It reports the page to the recommendation service itself. */
export function Recommendations({ data, navigator, canonicalUrl, parentContext }: Props) {
  const [products, setProducts] = useState<readonly CatalogHit[]>([]);
  useEffect(() => {
    let isMounted = true;
    void ModuleHelper.getModuleProducts(data).then((answer) => {
      if (isMounted) setProducts(answer.products);
    });
    return () => {
      isMounted = false;
    };
  }, [data]);
  useEffect(
    () => Recommendation.track(Recommendation.EVENTS.PAGE_STATIC, { canonical_url: canonicalUrl }),
    [canonicalUrl],
  );

  if (products.length === 0) return null;
  const { metrics } = ThemeManager;
  const width = metrics.productBoxCarouselWidth();
  const picture = {
    width: metrics.productBoxCarouselImageWidth(),
    height: metrics.productBoxCarouselImageHeight(),
  };
  const moduleHeader = { titleText: I18n.t("recommended_products"), ...data.moduleHeader };
  return (
    <ModuleWrapper item={{ ...data, moduleHeader }} navigator={navigator} canonicalUrl={canonicalUrl}>
      <OptimizedFlatList
        horizontal
        showsHorizontalScrollIndicator={false}
        data={products}
        initialItemWidth={width}
        contentContainerStyle={styles.row}
        renderItem={({ item, index }) => (
          <ProductBox
            isCarousel
            item={item}
            navigator={navigator}
            style={{ width, marginEnd: 8 }}
            imageSizeStyle={picture}
            parentContext={{ ...parentContext, productIndex: index }}
          />
        )}
      />
    </ModuleWrapper>
  );
}

const styles = StyleSheet.create({ row: { paddingHorizontal: "$edgeSpacing" } });
