import type { ModuleInputs, Modules } from "../moduleTable";
import { BannerModule } from "./BannerModule";

const banners = ({ item, screenWidth, ...page }: ModuleInputs) => (
  <BannerModule
    data={item}
    navigator={page.navigator}
    canonicalUrl={page.canonicalUrl}
    analytics={page.analytics}
    isHomeScreen={page.isHomeScreen}
    isViewable={page.isViewable}
    isTrackable={page.isTrackable}
    effectiveScreenWidth={screenWidth}
  />
);

export const modules: Modules = {
  bannerModule: banners,
  bannerModuleCarousel: banners,
  bannerModuleOverlay: banners,
  bannerModuleScroller: banners,
  bannerModuleStrip: banners,
};
