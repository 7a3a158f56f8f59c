import { HeaderTypes } from "../../src/navigation/HeaderTypes";
import type { ParamsOf } from "../../src/navigation/ScreenParams";
import type { Screens } from "../../src/navigation/screens";
import { withNext } from "../../src/ordering/withNext";
import type { HTBasketScreenProps } from "./basket/HTBasketScreen";
import type { HTCheckoutScreenProps } from "./checkout/HTCheckoutScreen";
import type { HTOverlayScreenProps } from "./kit/HTOverlayScreen";
import type { HTStoreCategoryProps } from "./store/HTStoreCategory";
import type { HTStoreHomePageProps } from "./store/HTStoreHomePage";
import type { HTStoreListingScreenProps } from "./store/HTStoreListingScreen";
import type { HTStoreTopOffersProps } from "./store/HTStoreTopOffers";

declare module "../../src/navigation/ScreenParams" {
  interface ScreenParams {
    HTBasketScreen: ParamsOf<HTBasketScreenProps>;
    HTCheckoutScreen: ParamsOf<HTCheckoutScreenProps>;
    HTHeader: { storeName?: string };
    HTOrdersScreen: object;
    HTOverlayScreen: ParamsOf<HTOverlayScreenProps>;
    HTStoreCategory: ParamsOf<HTStoreCategoryProps>;
    HTStoreHomePage: ParamsOf<HTStoreHomePageProps>;
    HTStoreListingScreen: ParamsOf<HTStoreListingScreenProps>;
    HTStoreTopOffers: ParamsOf<HTStoreTopOffersProps>;
  }
}

const marketplace = "rerududire";
const header = HeaderTypes.BACK_NO_LOGO;

const loadOverlay = () => import("./kit/HTOverlayScreen");

export const screens: Screens = {
  HTBasketScreen: {
    load: () => import("./basket/HTBasketScreen"),
    header: HeaderTypes.BACK_NO_LOGO,
    marketplace,
  },
  HTCheckoutScreen: {
    load: withNext(() => import("./checkout/HTCheckoutScreen"), loadOverlay),
    header,
    marketplace,
  },
  HTHeader: { load: () => import("./basket/HTHeader"), marketplace },
  HTOrdersScreen: { load: () => import("./orders/HTOrdersScreen") },
  HTOverlayScreen: { load: loadOverlay, marketplace },
  HTStoreCategory: { load: () => import("./store/HTStoreCategory"), header, marketplace },
  HTStoreHomePage: { load: () => import("./store/HTStoreHomePage"), header, marketplace },
  HTStoreListingScreen: { load: () => import("./store/HTStoreListingScreen"), header, marketplace },
  HTStoreTopOffers: { load: () => import("./store/HTStoreTopOffers"), header, marketplace },
};
