import type { ModuleInputs, Modules } from "../moduleTable";
import { FlurraDealsModule } from "./FlurraDealsModule";
import { HeroOfferListModule } from "./HeroOfferListModule";
import { ImageSearchBannerModule } from "./ImageSearchBannerModule";
import { MegaDealsModule } from "./MegaDealsModule";

const deals = (inputs: ModuleInputs) => ({
  data: inputs.item,
  navigator: inputs.navigator,
  canonicalUrl: inputs.canonicalUrl,
  analytics: inputs.analytics,
  isHomeScreen: inputs.isHomeScreen,
  parentContext: inputs.parentContext,
  isTrackable: inputs.isTrackable,
});

export const modules: Modules = {
  hpMegaDealModule: (inputs) => <MegaDealsModule {...deals(inputs)} />,
  heroOfferList: (inputs) => <HeroOfferListModule {...deals(inputs)} />,
  flurraDealModule: (inputs) => <FlurraDealsModule {...deals(inputs)} isViewable={inputs.isViewable} />,
  imageSearchBannerModule: (inputs) => (
    <ImageSearchBannerModule
      payload={inputs.item}
      navigator={inputs.navigator}
      canonicalUrl={inputs.canonicalUrl}
      analytics={inputs.analytics}
      isViewable={inputs.isViewable}
    />
  ),
};
