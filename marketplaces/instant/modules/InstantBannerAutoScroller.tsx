import { BannerSliderModule } from "../../../src/cms/ads/BannerSliderModule";
import type { BannerRow } from "../../../src/cms/banners/CmsBanner";
import { ModuleWrapper } from "../../../src/cms/ModuleWrapper";
import type { ModuleInputs } from "../../../src/cms/moduleTable";

/** Banners that take turns by themselves, under the row's header. */
export function InstantBannerAutoScroller({ item, screenWidth, ...page }: ModuleInputs) {
  const { banners = [] }: BannerRow = item;
  if (banners.length === 0) return null;
  const { navigator, canonicalUrl, isHomeScreen, analytics, isViewable, isTrackable } = page;
  return (
    <ModuleWrapper item={item} navigator={navigator} canonicalUrl={canonicalUrl} isHomeScreen={isHomeScreen}>
      <BannerSliderModule
        data={item}
        navigator={navigator}
        canonicalUrl={canonicalUrl}
        isHomeScreen={isHomeScreen}
        analytics={analytics}
        isViewable={isViewable}
        isTrackable={isTrackable}
        effectiveScreenWidth={screenWidth}
      />
    </ModuleWrapper>
  );
}
