import { BannerSliderModule } from "../../../src/cms/ads/BannerSliderModule";
import { bannerInputs } from "../../../src/cms/banners/modules";
import { ModuleWrapper } from "../../../src/cms/ModuleWrapper";
import type { ModuleInputs } from "../../../src/cms/moduleTable";

/** Banners that take turns by themselves, under the row's header. */
export const InstantBannerAutoScroller = (inputs: ModuleInputs) => (
  <ModuleWrapper
    item={inputs.item}
    navigator={inputs.navigator}
    canonicalUrl={inputs.canonicalUrl}
    isHomeScreen={inputs.isHomeScreen}
  >
    <BannerSliderModule {...bannerInputs(inputs)} />
  </ModuleWrapper>
);
