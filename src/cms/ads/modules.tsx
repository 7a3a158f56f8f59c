import type { ModuleInputs, Modules } from "../moduleTable";
import { AdBannerModule } from "./AdBannerModule";
import { AdBannerSlider } from "./AdBannerSlider";
import { AdMultiProductsBannerModule, AdProductsListBannerModule, type AdProductsRow } from "./AdProducts";
import { BannerSliderModule } from "./BannerSliderModule";
import { ExternalVideoModule } from "./ExternalVideoModule";
import { GoogleAdBannerModule } from "./GoogleAdBannerModule";
import { CustomTabsModule, TabsModules } from "./TabsModules";

/** The inputs of the banner components, which call the row `data`. */
const bannerInputs = ({ item, screenWidth, ...inputs }: ModuleInputs) => ({
  data: item,
  navigator: inputs.navigator,
  canonicalUrl: inputs.canonicalUrl,
  analytics: inputs.analytics,
  isHomeScreen: inputs.isHomeScreen,
  isViewable: inputs.isViewable,
  isTrackable: inputs.isTrackable,
  effectiveScreenWidth: screenWidth,
});

const adBanners = (inputs: ModuleInputs) => <AdBannerModule {...bannerInputs(inputs)} />;
const contextualAdBanners = (inputs: ModuleInputs) => (
  <AdBannerModule {...bannerInputs(inputs)} isContextual />
);

const adProductsInputs = ({ item, ...inputs }: ModuleInputs) => ({
  payload: item as AdProductsRow,
  navigator: inputs.navigator,
  canonicalUrl: inputs.canonicalUrl,
  analytics: inputs.analytics,
  parentContext: inputs.parentContext,
  isViewable: inputs.isViewable,
});

const tabsInputs = (inputs: ModuleInputs) => ({
  item: inputs.item,
  navigator: inputs.navigator,
  canonicalUrl: inputs.canonicalUrl,
  analytics: inputs.analytics,
  storeCode: inputs.storeCode,
  isActiveScreen: inputs.isActiveScreen,
  isViewable: inputs.isViewable,
});

export const modules: Modules = {
  bannerSlider: (inputs) => <BannerSliderModule {...bannerInputs(inputs)} />,
  adBannerSlider: (inputs) => <AdBannerSlider {...bannerInputs(inputs)} />,
  adBannerModule: adBanners,
  adBannerModuleStrip: adBanners,
  adBannerModuleCarousel: adBanners,
  contextualAdBannerSlider: (inputs) => <AdBannerSlider {...bannerInputs(inputs)} isContextual />,
  contextualAdBannerModule: contextualAdBanners,
  contextualAdBannerModuleStrip: contextualAdBanners,
  contextualAdBannerModuleCarousel: contextualAdBanners,
  adMultiProductsBanner: (inputs) => (
    <AdMultiProductsBannerModule {...adProductsInputs(inputs)} isTrackable={inputs.isTrackable} />
  ),
  adProductsListBanner: (inputs) => <AdProductsListBannerModule {...adProductsInputs(inputs)} />,
  googleAdBannerModule: ({ item, ...inputs }) => (
    <GoogleAdBannerModule
      payload={item}
      navigator={inputs.navigator}
      canonicalUrl={inputs.canonicalUrl}
      analytics={inputs.analytics}
      isHomeScreen={inputs.isHomeScreen}
      isViewable={inputs.isViewable}
    />
  ),
  tabs: (inputs) => <TabsModules {...tabsInputs(inputs)} />,
  customTabs: (inputs) => <CustomTabsModule {...tabsInputs(inputs)} />,
  externalVideoModule: ({ item }) => <ExternalVideoModule data={item} />,
};
