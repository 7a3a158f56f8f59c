/*
 * Registers product screens with the navigation: the parameters of each by declaration merging,
 * and a table that maps its name to a loader and, for some, a header. Each loader is a dynamic
 * import, so a screen's module is requested when its loader is called and not when this table is
 * read. The props come in through type-only imports, which are erased and so don't pull the
 * screens in early.
 */
import { HeaderTypes } from "../navigation/HeaderTypes";
import type { ParamsOf } from "../navigation/ScreenParams";
import type { Screens } from "../navigation/screens";
import type { DigitalAttachScreenProps } from "./DigitalAttachScreen";
import type { GlobalFeeDetailsScreenProps } from "./GlobalFeeDetailsScreen";
import type { ImageGalleryScreenProps } from "./ImageGalleryScreen";
import type { IntermediatePDPScreenProps } from "./IntermediatePDPScreen";
import type { PriceInfoScreenProps } from "./PriceInfoScreen";
import type { ProductOffersScreenProps } from "./ProductOffersScreen";
import type { ShippingFeePDPInfoScreenProps } from "./ShippingFeePDPInfoScreen";
import type { VersionGuideScreenProps } from "./VersionGuideScreen";

/**
 * Adds to the ScreenParams interface declared there instead of replacing it, so other modules can
 * add their own screens in the same way.
 */
declare module "../navigation/ScreenParams" {
  interface ScreenParams {
    DigitalAttachScreen: ParamsOf<DigitalAttachScreenProps>;
    GlobalFeeDetailsScreen: ParamsOf<GlobalFeeDetailsScreenProps>;
    ImageGalleryScreen: ParamsOf<ImageGalleryScreenProps>;
    IntermediatePDPScreen: ParamsOf<IntermediatePDPScreenProps>;
    /**
     * The one name here that differs from its module, which is PriceInfoScreen.
     */
    PriceInfoOverlayScreen: ParamsOf<PriceInfoScreenProps>;
    ProductOffersScreen: ParamsOf<ProductOffersScreenProps>;
    ShippingFeePDPInfoScreen: ParamsOf<ShippingFeePDPInfoScreenProps>;
    VersionGuideScreen: ParamsOf<VersionGuideScreenProps>;
  }
}

/**
 * A screen without a header entry leaves that choice to the reader of this table.
 */
export const screens: Screens = {
  DigitalAttachScreen: { load: () => import("./DigitalAttachScreen"), header: HeaderTypes.CLOSE },
  GlobalFeeDetailsScreen: { load: () => import("./GlobalFeeDetailsScreen") },
  ImageGalleryScreen: { load: () => import("./ImageGalleryScreen"), header: HeaderTypes.CLOSE },
  IntermediatePDPScreen: { load: () => import("./IntermediatePDPScreen") },
  PriceInfoOverlayScreen: { load: () => import("./PriceInfoScreen") },
  ProductOffersScreen: { load: () => import("./ProductOffersScreen"), header: HeaderTypes.BACK },
  ShippingFeePDPInfoScreen: { load: () => import("./ShippingFeePDPInfoScreen") },
  VersionGuideScreen: { load: () => import("./VersionGuideScreen") },
};
