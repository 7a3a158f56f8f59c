/*
 * Registers the screens of this marketplace: their parameter types for the compiler and their
 * loaders for the app. The two parts list the same names and have to be kept in step by hand. The
 * props are imported as types only, which vanish at runtime, so a screen's code comes in through
 * its loader and not through this module. Some loaders are wrapped, to tie a screen to customers
 * or to name the screens that come next.
 */
import { forCustomers } from "../../src/account/forCustomers";
import { HeaderTypes } from "../../src/navigation/HeaderTypes";
import type { ParamsOf } from "../../src/navigation/ScreenParams";
import type { Screens } from "../../src/navigation/screens";
import { withNext } from "../../src/ordering/withNext";
import type { HTBasketScreenProps } from "./basket/HTBasketScreen";
import type { HTCheckoutScreenProps } from "./checkout/HTCheckoutScreen";
import type { HTOrderDetailsProps } from "./details/HTOrderDetails";
import type { HTPDFViewerScreenProps } from "./details/HTPDFViewerScreen";
import type { HTOverlayScreenProps } from "./kit/HTOverlayScreen";
import type { HTPaymentReviewProps } from "./payment/HTPaymentReview";
import type { HTChangeNumberScreenProps } from "./profile/HTChangeNumberScreen";
import type { HTVerifyNumberScreenProps } from "./profile/HTVerifyNumberScreen";
import type { HTReplacementScreenProps } from "./replacement/HTReplacementScreen";
import type { HTGlobalSearchResultsScreenProps } from "./search/HTGlobalSearchResultsScreen";
import type { HTSearchResultsScreenProps } from "./search/HTSearchResultsScreen";
import type { HTStoreSearchScreenProps } from "./search/HTStoreSearchScreen";
import type { HTStoreCategoryProps } from "./store/HTStoreCategory";
import type { HTStoreHomePageProps } from "./store/HTStoreHomePage";
import type { HTStoreListingScreenProps } from "./store/HTStoreListingScreen";
import type { HTStoreTopOffersProps } from "./store/HTStoreTopOffers";
import type { HTTrackOrderScreenProps } from "./tracking/HTTrackOrderScreen";

/**
 * Adds to the `ScreenParams` interface declared elsewhere instead of replacing it, so other
 * modules can add their own screens in the same way. The path has to lead to that module for the
 * two to merge.
 */
declare module "../../src/navigation/ScreenParams" {
  interface ScreenParams {
    /**
     * `object` stands for a screen that names no parameters of its own. Where there are some, they
     * are derived from the screen's props, so a changed prop shows up as a type error where the
     * screen is opened.
     */
    HTAccountScreen: object;
    HTBasketScreen: ParamsOf<HTBasketScreenProps>;
    HTChangeNumberScreen: ParamsOf<HTChangeNumberScreenProps>;
    HTCheckoutScreen: ParamsOf<HTCheckoutScreenProps>;
    HTEmptyAddressScreen: object;
    HTEmptyPaymentMethodScreen: object;
    HTGlobalSearchResultsScreen: ParamsOf<HTGlobalSearchResultsScreenProps>;
    /**
     * Written out in place, since no props type is imported for this one.
     */
    HTHeader: { storeName?: string };
    HTOrderDetails: ParamsOf<HTOrderDetailsProps>;
    HTOrdersScreen: object;
    HTOverlayScreen: ParamsOf<HTOverlayScreenProps>;
    HTPDFViewerScreen: ParamsOf<HTPDFViewerScreenProps>;
    HTPaymentReview: ParamsOf<HTPaymentReviewProps>;
    HTProfileScreen: object;
    HTReplacementScreen: ParamsOf<HTReplacementScreenProps>;
    HTSearchResultsScreen: ParamsOf<HTSearchResultsScreenProps>;
    HTSearchScreen: object;
    HTStoreCategory: ParamsOf<HTStoreCategoryProps>;
    HTStoreHomePage: ParamsOf<HTStoreHomePageProps>;
    HTStoreListingScreen: ParamsOf<HTStoreListingScreenProps>;
    HTStoreSearchScreen: ParamsOf<HTStoreSearchScreenProps>;
    HTStoreTopOffers: ParamsOf<HTStoreTopOffersProps>;
    HTTrackOrderScreen: ParamsOf<HTTrackOrderScreenProps>;
    HTVerifyNumberScreen: ParamsOf<HTVerifyNumberScreenProps>;
  }
}

/**
 * Shared by the entries below that belong to the marketplace. The account, orders and search
 * screens are registered without it. The replacement tests pass the same string when they show
 * their screen.
 */
const marketplace = "rerududire";
/**
 * The header type for the entries that name one; those without the key leave the choice to
 * whatever reads the registry.
 */
const header = HeaderTypes.BACK_NO_LOGO;

/**
 * Named because it is used three times: for the overlay screen itself, and as a next screen of
 * both checkout and payment review.
 */
const loadOverlay = () => import("./kit/HTOverlayScreen");
/**
 * Shared in the same way by the tracking screen, checkout and payment review, so a moved module
 * needs its path changed once.
 */
const loadTracking = () => import("./tracking/HTTrackOrderScreen");

/**
 * Each `load` is a function, so building this map imports no screen; `import()` runs when the
 * function is called. Checkout and payment review hand `withNext` their own loader first and then
 * those of the overlay and of tracking. Basket and checkout are the two entries that go through
 * `forCustomers`. To add a screen, give it an entry here and its parameters in `ScreenParams`
 * above.
 */
export const screens: Screens = {
  HTAccountScreen: { load: () => import("./account/HTAccountScreen") },
  HTBasketScreen: forCustomers({ load: () => import("./basket/HTBasketScreen"), header, marketplace }),
  HTChangeNumberScreen: { load: () => import("./profile/HTChangeNumberScreen"), marketplace },
  HTCheckoutScreen: forCustomers({
    load: withNext(() => import("./checkout/HTCheckoutScreen"), loadOverlay, loadTracking),
    header,
    marketplace,
  }),
  HTEmptyAddressScreen: { load: () => import("./account/HTEmptyAddressScreen"), marketplace },
  HTEmptyPaymentMethodScreen: { load: () => import("./account/HTEmptyPaymentMethodScreen"), marketplace },
  HTGlobalSearchResultsScreen: {
    // The path is a literal, as in the other loaders, because a bundler has to find the module
    // without running the code.
    load: () => import("./search/HTGlobalSearchResultsScreen"),
    header,
    marketplace,
  },
  HTHeader: { load: () => import("./basket/HTHeader"), marketplace },
  HTOrderDetails: { load: () => import("./details/HTOrderDetails"), marketplace },
  HTOrdersScreen: { load: () => import("./orders/HTOrdersScreen") },
  HTOverlayScreen: { load: loadOverlay, marketplace },
  HTPDFViewerScreen: { load: () => import("./details/HTPDFViewerScreen"), marketplace },
  HTPaymentReview: {
    load: withNext(() => import("./payment/HTPaymentReview"), loadOverlay, loadTracking),
    marketplace,
  },
  HTProfileScreen: { load: () => import("./profile/HTProfileScreen"), marketplace },
  HTReplacementScreen: { load: () => import("./replacement/HTReplacementScreen"), marketplace },
  HTSearchResultsScreen: { load: () => import("./search/HTSearchResultsScreen"), header, marketplace },
  HTSearchScreen: { load: () => import("./search/HTSearchScreen") },
  HTStoreCategory: { load: () => import("./store/HTStoreCategory"), header, marketplace },
  HTStoreHomePage: { load: () => import("./store/HTStoreHomePage"), header, marketplace },
  HTStoreListingScreen: { load: () => import("./store/HTStoreListingScreen"), header, marketplace },
  HTStoreSearchScreen: { load: () => import("./search/HTStoreSearchScreen"), header, marketplace },
  HTStoreTopOffers: { load: () => import("./store/HTStoreTopOffers"), header, marketplace },
  HTTrackOrderScreen: { load: loadTracking, marketplace },
  HTVerifyNumberScreen: { load: () => import("./profile/HTVerifyNumberScreen"), marketplace },
};
