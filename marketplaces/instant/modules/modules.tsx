/*
 * Maps the type of a CMS item to the component that draws it. The entries are plain functions that
 * return an element, so a caller can run them without breaking the rules of hooks: the hooks
 * belong to the component that React mounts afterwards.
 */
import type { Modules } from "../../../src/cms/moduleTable";
import { InstantATCBannerSliderModule } from "./InstantATCBannerSliderModule";
import { InstantBannerAutoScroller } from "./InstantBannerAutoScroller";
import { InstantBestsellersModule } from "./InstantBestsellersModule";
import { InstantCartRecommendationsModule } from "./InstantCartRecommendationsModule";
import { InstantProductBoxModule } from "./InstantProductBoxModule";
import { InstantReorderModule } from "./InstantReorderModule";
import { InstantWordPillModule } from "./InstantWordPillModule";
import { ProductCarouselInstantModule } from "./ProductCarouselInstantModule";
import { ZarnInInstantModule } from "./ZarnInInstantModule";

/**
 * `satisfies` checks the entries against `Modules` and types `inputs`, but keeps the exact keys,
 * which `keyof typeof modules` relies on.
 */
export const modules = {
  instantProductBox: (inputs) => <InstantProductBoxModule {...inputs} />,
  instantReorder: (inputs) => <InstantReorderModule {...inputs} />,
  instantRec: (inputs) => <InstantCartRecommendationsModule {...inputs} />,
  // Shares its component with `instantRec`.
  instantRecV2: (inputs) => <InstantCartRecommendationsModule {...inputs} />,
  bannerCarouselATC: (inputs) => <InstantATCBannerSliderModule {...inputs} />,
  // Shares its component with `bannerCarouselATC`, and the item's type then settles whether
  // products or bundles are sold.
  bannerBundleCarousel: (inputs) => <InstantATCBannerSliderModule {...inputs} />,
  instantBannerAutoScroller: (inputs) => <InstantBannerAutoScroller {...inputs} />,
  trendingWordsModule: (inputs) => <InstantWordPillModule {...inputs} />,
  bestSellerModule: (inputs) => <InstantBestsellersModule {...inputs} />,
  zarnInInstantModule: (inputs) => <ZarnInInstantModule {...inputs} />,
  productCarouselInstant: (inputs) => <ProductCarouselInstantModule {...inputs} />,
} satisfies Modules;
