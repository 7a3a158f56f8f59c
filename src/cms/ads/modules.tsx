/*
 * Maps the row types of advertisements, tabs and external videos to the components that draw them.
 * Each entry takes the common ModuleInputs and hands its component just the props it needs, mostly
 * through small helpers shared by related types. The satisfies check at the end holds the table to
 * the Modules type and still keeps its exact keys.
 */
import { bannerInputs } from "../banners/modules";
import { linkContextOf, type ModuleInputs, type Modules } from "../moduleTable";
import { AdBannerModule, AdBannerSlider } from "./AdBanners";
import { AdMultiProductsBannerModule, AdProductsListBannerModule, type AdProductsRow } from "./AdProducts";
import { BannerSliderModule } from "./BannerSliderModule";
import { ExternalVideoModule } from "./ExternalVideoModule";
import { GoogleAdBannerModule } from "./GoogleAdBannerModule";
import { CustomTabsModule, TabsModules } from "./TabsModules";

/**
 * Plain, strip and carousel rows share this renderer.
 */
const adBanners = (inputs: ModuleInputs) => <AdBannerModule {...bannerInputs(inputs)} />;
const contextualAdBanners = (inputs: ModuleInputs) => (
  <AdBannerModule {...bannerInputs(inputs)} isContextual />
);

/**
 * The cast is not checked at run time: the item is taken to have the shape of an AdProductsRow.
 */
const adProductsInputs = (inputs: ModuleInputs) => ({
  ...linkContextOf(inputs),
  payload: inputs.item as AdProductsRow,
  parentContext: inputs.parentContext,
  isViewable: inputs.isViewable,
});

/**
 * ModuleTabs passes storeCode and isActiveScreen on to the modules inside the tabs, so leaving
 * them out here would starve the nested rows and not the tabs themselves.
 */
const tabsInputs = (inputs: ModuleInputs) => ({
  ...linkContextOf(inputs),
  item: inputs.item,
  storeCode: inputs.storeCode,
  isActiveScreen: inputs.isActiveScreen,
  isViewable: inputs.isViewable,
});

export const modules = {
  bannerSlider: (inputs) => <BannerSliderModule {...bannerInputs(inputs)} />,
  adBannerSlider: (inputs) => <AdBannerSlider {...bannerInputs(inputs)} />,
  adBannerModule: adBanners,
  adBannerModuleStrip: adBanners,
  adBannerModuleCarousel: adBanners,
  // Drawn by the same component as adBannerSlider; isContextual is the only difference.
  contextualAdBannerSlider: (inputs) => <AdBannerSlider {...bannerInputs(inputs)} isContextual />,
  contextualAdBannerModule: contextualAdBanners,
  contextualAdBannerModuleStrip: contextualAdBanners,
  contextualAdBannerModuleCarousel: contextualAdBanners,
  // isTrackable is added here and not in the shared helper, so the products list below does not
  // receive it.
  adMultiProductsBanner: (inputs) => (
    <AdMultiProductsBannerModule {...adProductsInputs(inputs)} isTrackable={inputs.isTrackable} />
  ),
  adProductsListBanner: (inputs) => <AdProductsListBannerModule {...adProductsInputs(inputs)} />,
  googleAdBannerModule: (inputs) => (
    <GoogleAdBannerModule
      {...linkContextOf(inputs)}
      payload={inputs.item}
      isHomeScreen={inputs.isHomeScreen}
      isViewable={inputs.isViewable}
    />
  ),
  tabs: (inputs) => <TabsModules {...tabsInputs(inputs)} />,
  customTabs: (inputs) => <CustomTabsModule {...tabsInputs(inputs)} />,
  // Gets the row's data alone, with neither link context nor visibility.
  externalVideoModule: ({ item }) => <ExternalVideoModule data={item} />,
} satisfies Modules;
