import { HeaderTypes } from "../../src/navigation/HeaderTypes";
import type { ParamsOf } from "../../src/navigation/ScreenParams";
import type { Screens } from "../../src/navigation/screens";
import type { HTBasketScreenProps } from "./basket/HTBasketScreen";
import type { HTOverlayScreenProps } from "./kit/HTOverlayScreen";
import type { HTStoreCategoryProps } from "./store/HTStoreCategory";
import type { HTStoreHomePageProps } from "./store/HTStoreHomePage";
import type { HTStoreListingScreenProps } from "./store/HTStoreListingScreen";
import type { HTStoreTopOffersProps } from "./store/HTStoreTopOffers";

declare module "../../src/navigation/ScreenParams" {
  interface ScreenParams {
    HTBasketScreen: ParamsOf<HTBasketScreenProps>;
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

export const screens: Screens = {
  HTBasketScreen: {
    load: () => import("./basket/HTBasketScreen"),
    header: HeaderTypes.BACK_NO_LOGO,
    marketplace,
  },
  HTHeader: { load: () => import("./basket/HTHeader"), marketplace },
  HTOrdersScreen: { load: () => import("./orders/HTOrdersScreen") },
  HTOverlayScreen: { load: () => import("./kit/HTOverlayScreen"), marketplace },
  HTStoreCategory: { load: () => import("./store/HTStoreCategory"), header, marketplace },
  HTStoreHomePage: { load: () => import("./store/HTStoreHomePage"), header, marketplace },
  HTStoreListingScreen: { load: () => import("./store/HTStoreListingScreen"), header, marketplace },
  HTStoreTopOffers: { load: () => import("./store/HTStoreTopOffers"), header, marketplace },
};
