import type { CmsModuleItem } from "../CmsPage";
import type { ModuleInputs, Modules } from "../moduleTable";
import { CustomProductListModule, type HeroProduct } from "./CustomProductListModule";
import { ItemCarouselModule } from "./ItemCarouselModule";
import { ProductCarouselModule } from "./ProductCarouselModule";
import { ProductHighlightModule } from "./ProductHighlightModule";
import { ProductListModule } from "./ProductListModule";
import { RecentlyViewedCarouselModule } from "./RecentlyViewedCarouselModule";

interface ProductRow extends CmsModuleItem {
  name?: string;
  numPerRow?: number;
  /** Of the hero products. */
  items?: readonly HeroProduct[];
}

function productCarousel(inputs: ModuleInputs) {
  const item: ProductRow = inputs.item;
  return (
    <ProductCarouselModule
      products={inputs.products}
      navigator={inputs.navigator}
      isInScreenBounds={inputs.isInScreenBounds}
      storeCode={inputs.storeCode}
      numPerRow={item.numPerRow}
      isHomeScreen={inputs.isHomeScreen}
      moduleHeader={item.moduleHeader}
      name={item.name}
      moduleType={item.type}
      widgetCode={item.widgetCode}
      productUrl={item.productUrl}
      canonicalUrl={inputs.canonicalUrl}
      parentContext={inputs.parentContext}
      carouselAnalyticsData={inputs.carouselAnalyticsData}
      moduleData={item}
    />
  );
}

export const modules: Modules = {
  productCarousel,
  outletCarousel: productCarousel,
  productList: ({ item, products, carouselAnalyticsData, navigator }) => (
    <ProductListModule
      data={item}
      products={products}
      analyticsData={carouselAnalyticsData}
      navigator={navigator}
    />
  ),
  productHighlight: ({ item, products, carouselAnalyticsData, navigator }) => (
    <ProductHighlightModule
      products={products}
      analyticsData={carouselAnalyticsData}
      widgetCode={item.widgetCode}
      navigator={navigator}
    />
  ),
  itemCarousel: ({ item, products, carouselAnalyticsData, parentContext, navigator }) => (
    <ItemCarouselModule
      data={item}
      products={products}
      analyticsData={carouselAnalyticsData}
      parentContext={parentContext}
      navigator={navigator}
    />
  ),
  heroProductList: ({ item, ...page }) => (
    <CustomProductListModule
      items={(item as ProductRow).items}
      navigator={page.navigator}
      canonicalUrl={page.canonicalUrl}
      analytics={page.analytics}
    />
  ),
  recentlyViewed: (inputs) => (
    <RecentlyViewedCarouselModule
      item={inputs.item}
      navigator={inputs.navigator}
      storeCode={inputs.storeCode}
      isInScreenBounds={inputs.isInScreenBounds}
      canonicalUrl={inputs.canonicalUrl}
      isHomeScreen={inputs.isHomeScreen}
      parentContext={inputs.parentContext}
    />
  ),
};
