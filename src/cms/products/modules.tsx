/*
 * Maps the module names of a page to functions that turn the common inputs into an element. Each
 * entry picks the props its component needs out of the same inputs, so the components don't depend
 * on the table's input shape. Most components are imported directly, while two are loaded through
 * dynamic imports.
 */
import { lazyModule } from "../lazyModule";
import { linkContextOf, type ModuleInputs, type Modules } from "../moduleTable";
import { BannerCarouselModule } from "./BannerCarouselModule";
import { CustomProductListModule, type HeroProductList } from "./CustomProductListModule";
import { EasyBannerScrollerModule } from "./EasyBannerScrollerModule";
import { ExpandableImageModule } from "./ExpandableImageModule";
import { ExpandableTextModule } from "./ExpandableTextModule";
import { ItemCarouselModule } from "./ItemCarouselModule";
import { type PersonalizeShopping, PersonalizeShoppingModule } from "./PersonalizeShoppingModule";
import { ProductCarouselModule, type ProductRow } from "./ProductCarouselModule";
import { ProductHighlightModule } from "./ProductHighlightModule";
import { ProductListModule } from "./ProductListModule";
import { RecentlyViewedCarouselModule } from "./RecentlyViewedCarouselModule";
import type { StaticMap } from "./StaticMapModule";

/**
 * Just the type of this module is imported above. A plain import of the component would pull its
 * code, and the map it uses, into the first load.
 */
const StaticMapModule = lazyModule(async () => (await import("./StaticMapModule")).StaticMapModule);
const VIPSavingsBannerModule = lazyModule(
  async () => (await import("./VIPSavingsBannerModule")).VIPSavingsBannerModule,
);

/**
 * The header can be given apart from the row, so a caller can show the same carousel under another
 * one; left out or undefined, it is the row's own. The whole item also goes along as module data,
 * which the carousel uses as the key of its memory when no separate row is given.
 */
export function productCarousel(inputs: ModuleInputs, moduleHeader = inputs.item.moduleHeader) {
  const item: ProductRow = inputs.item;
  return (
    <ProductCarouselModule
      products={inputs.products}
      navigator={inputs.navigator}
      isInScreenBounds={inputs.isInScreenBounds}
      storeCode={inputs.storeCode}
      numPerRow={item.numPerRow}
      isHomeScreen={inputs.isHomeScreen}
      moduleHeader={moduleHeader}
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

/**
 * Serves two names that differ only in the case of two letters.
 */
const bannerCarousel = (inputs: ModuleInputs) => (
  <BannerCarouselModule {...linkContextOf(inputs)} data={inputs.item} />
);

export const modules = {
  // The arrow passes the inputs alone, so a second argument from a caller could never be taken for
  // the header.
  productCarousel: (inputs) => productCarousel(inputs),
  // Outlets need no component of their own: the carousel picks their look when its first product
  // has an outlet code.
  outletCarousel: (inputs) => productCarousel(inputs),
  productList: ({ item, products, carouselAnalyticsData, navigator }) => (
    <ProductListModule
      data={item}
      products={products}
      analyticsData={carouselAnalyticsData}
      navigator={navigator}
    />
  ),
  // Gets the whole list, though the module shows its first product only.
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
  // Takes just the items of the row; the cast tells the compiler of a field that the common row
  // type lacks, and checks nothing when it runs.
  heroProductList: (inputs) => (
    <CustomProductListModule {...linkContextOf(inputs)} items={(inputs.item as HeroProductList).items} />
  ),
  // No products are passed, as this module asks for its own.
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
  expandableImageModule: ({ item }) => <ExpandableImageModule data={item} />,
  expandableTextModule: ({ item }) => <ExpandableTextModule data={item} />,
  bannerPLPCarousel: bannerCarousel,
  bannerPlpCarousel: bannerCarousel,
  // The whole row goes along with the link context, since a press needs both.
  oneSavingsBannerModule: (inputs) => (
    <VIPSavingsBannerModule {...linkContextOf(inputs)} data={inputs.item} />
  ),
  easyBannerScroller: (inputs) => (
    <EasyBannerScrollerModule
      {...linkContextOf(inputs)}
      data={inputs.item}
      isHomeScreen={inputs.isHomeScreen}
      isViewable={inputs.isViewable}
      isTrackable={inputs.isTrackable}
    />
  ),
  // The annotation narrows the row to the two texts used here, and the rest of it stays behind.
  personalizeShoppingModuleV2: ({ item, navigator, parentContext }) => {
    const { title, subTitle }: PersonalizeShopping = item;
    return (
      <PersonalizeShoppingModule
        title={title}
        subTitle={subTitle}
        navigator={navigator}
        parentContext={parentContext}
      />
    );
  },
  // A row without pins passes undefined, which leaves out no kind of collection point; an empty
  // list would leave out both.
  staticMapWidget: ({ item, navigator }) => (
    <StaticMapModule navigator={navigator} showPins={(item as StaticMap).showPins} />
  ),
} satisfies Modules;
