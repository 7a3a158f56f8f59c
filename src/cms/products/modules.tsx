import type { CmsModuleItem } from "../CmsPage";
import type { ModuleInputs, Modules } from "../moduleTable";
import { ProductCarouselModule } from "./ProductCarouselModule";

interface ProductRow extends CmsModuleItem {
  name?: string;
  numPerRow?: number;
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
};
