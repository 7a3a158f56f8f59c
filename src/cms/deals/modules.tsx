/*
 * Ties the deal module types to functions that draw them, in the shape that `registerModules`
 * takes.
 */
import { linkContextOf, type ModuleInputs, type Modules } from "../moduleTable";
import { FlurraDealsModule } from "./FlurraDealsModule";
import { HeroOfferListModule } from "./HeroOfferListModule";
import { ImageSearchBannerModule } from "./ImageSearchBannerModule";
import { MegaDealsModule } from "./MegaDealsModule";

/**
 * Picks the shared props by name, so inputs such as `index` or `products` do not reach the deal
 * rows.
 */
const deals = (inputs: ModuleInputs) => ({
  ...linkContextOf(inputs),
  data: inputs.item,
  isHomeScreen: inputs.isHomeScreen,
  parentContext: inputs.parentContext,
  isTrackable: inputs.isTrackable,
});

/**
 * `satisfies` checks the keys against the known module types.
 */
export const modules = {
  hpMegaDealModule: (inputs) => <MegaDealsModule {...deals(inputs)} />,
  heroOfferList: (inputs) => <HeroOfferListModule {...deals(inputs)} />,
  flurraDealModule: (inputs) => <FlurraDealsModule {...deals(inputs)} isViewable={inputs.isViewable} />,
  imageSearchBannerModule: (inputs) => (
    <ImageSearchBannerModule
      {...linkContextOf(inputs)}
      payload={inputs.item}
      isViewable={inputs.isViewable}
    />
  ),
} satisfies Modules;
