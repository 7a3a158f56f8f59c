/*
 * Makes the membership's screens known to the navigation, once for the type checker and once for
 * the running app. The augmentation of `ScreenParams` ties a screen's name to the parameters it
 * takes, and the `screens` table ties the same name to the code that loads it. A screen's module
 * is fetched by a dynamic import when its `load` runs, and the props come in as types alone, so
 * importing the table pulls in none of the screens. A new screen needs an entry under the same
 * name in both places.
 */
import { forCustomers } from "../account/forCustomers";
import { HeaderTypes } from "../navigation/HeaderTypes";
import type { ParamsOf } from "../navigation/ScreenParams";
import type { Screens } from "../navigation/screens";
import { withNext } from "../ordering/withNext";
import type { VIPCancelledOverlayScreenProps } from "./VIPCancelledOverlayScreen";
import type { VIPCartOverlayScreenProps } from "./VIPCartOverlayScreen";
import type { VIPChangePlanScreenProps } from "./VIPChangePlanScreen";
import type { VIPLearnMoreScreenProps } from "./VIPLearnMoreScreen";
import type { VIPManageMembershipScreenProps } from "./VIPManageMembershipScreen";
import type { VIPOffersScreenProps } from "./VIPOffersScreen";
import type { VIPPartnerOverlayScreenProps } from "./VIPPartnerOverlayScreen";
import type { VIPPaymentCardFormScreenProps } from "./VIPPaymentCardFormScreen";
import type { VIPPaymentScreenProps } from "./VIPPaymentScreen";
import type { VIPReferralsInputOverlayScreenProps } from "./VIPReferralsInputOverlayScreen";
import type { VIPReferralsScreenProps } from "./VIPReferralsScreen";
import type { VIPSavingsOverviewScreenProps } from "./VIPSavingsOverviewScreen";
import type { VIPSubscriptionScreenProps } from "./VIPSubscriptionScreen";

/**
 * Merges into the existing interface instead of declaring a new module, because the imports above
 * make this a module itself. The path has to resolve to the same file as the `ParamsOf` import.
 */
declare module "../navigation/ScreenParams" {
  interface ScreenParams {
    VIPCancelledOverlayScreen: ParamsOf<VIPCancelledOverlayScreenProps>;
    /**
     * No props type stands behind this one: `object` takes whatever isn't a primitive, so the
     * checker won't notice a wrong or missing parameter here.
     */
    VIPCancelMembershipScreen: object;
    VIPCartOverlayScreen: ParamsOf<VIPCartOverlayScreenProps>;
    VIPChangePlanScreen: ParamsOf<VIPChangePlanScreenProps>;
    VIPLearnMoreScreen: ParamsOf<VIPLearnMoreScreenProps>;
    VIPManageMembershipScreen: ParamsOf<VIPManageMembershipScreenProps>;
    VIPOffersScreen: ParamsOf<VIPOffersScreenProps>;
    VIPPartnerOverlayScreen: ParamsOf<VIPPartnerOverlayScreenProps>;
    VIPPaymentCardFormScreen: ParamsOf<VIPPaymentCardFormScreenProps>;
    VIPPaymentScreen: ParamsOf<VIPPaymentScreenProps>;
    VIPReferralsInputOverlayScreen: ParamsOf<VIPReferralsInputOverlayScreenProps>;
    VIPReferralsScreen: ParamsOf<VIPReferralsScreenProps>;
    VIPSavingsOverviewScreen: ParamsOf<VIPSavingsOverviewScreenProps>;
    VIPSubscriptionScreen: ParamsOf<VIPSubscriptionScreenProps>;
  }
}

/** Most draw a header of their own. */
export const screens: Screens = {
  VIPCancelledOverlayScreen: { load: withNext(() => import("./VIPCancelledOverlayScreen")) },
  VIPCancelMembershipScreen: { load: () => import("./VIPCancelMembershipScreen") },
  VIPCartOverlayScreen: { load: () => import("./VIPCartOverlayScreen") },
  VIPChangePlanScreen: { load: withNext(() => import("./VIPChangePlanScreen")) },
  VIPLearnMoreScreen: { load: withNext(() => import("./VIPLearnMoreScreen")) },
  VIPManageMembershipScreen: { load: withNext(() => import("./VIPManageMembershipScreen")) },
  VIPOffersScreen: { load: () => import("./VIPOffersScreen") },
  VIPPartnerOverlayScreen: { load: withNext(() => import("./VIPPartnerOverlayScreen")) },
  VIPPaymentCardFormScreen: forCustomers({
    // `forCustomers` wraps the whole entry, header included, whereas `withNext` wraps only a
    // `load` function; the two can't be swapped for one another.
    load: () => import("./VIPPaymentCardFormScreen"),
    header: HeaderTypes.CLOSE_NO_LOGO,
  }),
  VIPPaymentScreen: { load: withNext(() => import("./VIPPaymentScreen")) },
  VIPReferralsInputOverlayScreen: { load: () => import("./VIPReferralsInputOverlayScreen") },
  VIPReferralsScreen: { load: () => import("./VIPReferralsScreen") },
  VIPSavingsOverviewScreen: { load: () => import("./VIPSavingsOverviewScreen") },
  VIPSubscriptionScreen: { load: withNext(() => import("./VIPSubscriptionScreen")) },
};
