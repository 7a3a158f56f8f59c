/*
 * Registers the screens about returns: which parameters each one takes, and how it is loaded and
 * framed. The first half exists only for the type checker, the second is the table used at run
 * time, and both use the same keys. The screens' props are imported as types, which vanish when
 * compiled, so reading this table loads none of the screens. To add a screen, give it an entry in
 * both halves; navigation calls then name it with "zarn." in front of the key.
 */
import { forCustomers, sheetForCustomers } from "../account/forCustomers";
import { HeaderTypes } from "../navigation/HeaderTypes";
import type { ParamsOf } from "../navigation/ScreenParams";
import type { Screens } from "../navigation/screens";
import type { StoreInfo } from "../navigation/storeInfo";
import { withNext } from "../ordering/withNext";
import type { ReturnableItemPolicyScreenProps } from "./ReturnableItemPolicyScreen";
import type { ReturnableListScreenProps } from "./ReturnableListScreen";
import type { ReturnDetailsScreenProps } from "./ReturnDetailsScreen";
import type { ReturnSellerMessagesScreenProps } from "./ReturnSellerMessagesScreen";
import type { ReturnSuccessScreenProps } from "./ReturnSuccessScreen";
import type { ReturnsAcceptTermsScreenProps } from "./ReturnsAcceptTermsScreen";
import type { ReturnsFileScreenProps } from "./ReturnsFileScreen";
import type { ReturnsReasonInfoScreenProps } from "./ReturnsReasonInfoScreen";
import type { ReturnsScreenProps } from "./ReturnsScreen";
import type { ReturnsSelectAddressScreenProps } from "./ReturnsSelectAddressScreen";
import type { ReturnsSellerMessagesReportScreenProps } from "./ReturnsSellerMessagesReportScreen";
import type { ReturnsShipmentTrackingScreenProps } from "./ReturnsShipmentTrackingScreen";
import type { ReturnsStatusInfoScreenProps } from "./ReturnsStatusInfoScreen";
import type { ReturnsSubmitItemScreenProps } from "./ReturnsSubmitItemScreen";
import type { ReturnsSubmitItemSuccessScreenProps } from "./ReturnsSubmitItemSuccessScreen";
import type { ReturnsUpdateAddressScreenProps } from "./ReturnsUpdateAddressScreen";
import type { ReturnTrackingScreenProps } from "./ReturnTrackingScreen";

/**
 * Merges these entries into the shared ScreenParams interface, so that other code can look up
 * parameters by screen name, as returnWays does with ScreenParams["ReturnDetailsScreen"]. The
 * module path must keep pointing at the original declaration, or the entries would not be merged
 * into it.
 */
declare module "../navigation/ScreenParams" {
  interface ScreenParams {
    ReturnableItemPolicyScreen: ParamsOf<ReturnableItemPolicyScreenProps>;
    ReturnableListScreen: ParamsOf<ReturnableListScreenProps>;
    ReturnDetailsScreen: ParamsOf<ReturnDetailsScreenProps>;
    ReturnSellerMessagesScreen: ParamsOf<ReturnSellerMessagesScreenProps>;
    ReturnsAcceptTermsScreen: ParamsOf<ReturnsAcceptTermsScreenProps>;
    ReturnsFileScreen: ParamsOf<ReturnsFileScreenProps>;
    /**
     * Written out by hand, unlike its neighbours: the only parameter it declares is the optional
     * header.
     */
    ReturnsListScreen: { headerSettings?: StoreInfo };
    ReturnsReasonInfoScreen: ParamsOf<ReturnsReasonInfoScreenProps>;
    ReturnsScreen: ParamsOf<ReturnsScreenProps>;
    ReturnsSelectAddressScreen: ParamsOf<ReturnsSelectAddressScreenProps>;
    /**
     * Takes the same props as the entry above, because both names load the same component.
     */
    ReturnsSelectAddressScreenWithCancel: ParamsOf<ReturnsSelectAddressScreenProps>;
    /**
     * The key says Overlay but the props type doesn't; the key is the name to navigate to.
     */
    ReturnsSellerMessagesReportOverlayScreen: ParamsOf<ReturnsSellerMessagesReportScreenProps>;
    ReturnsShipmentTrackingScreen: ParamsOf<ReturnsShipmentTrackingScreenProps>;
    ReturnsStatusInfoScreen: ParamsOf<ReturnsStatusInfoScreenProps>;
    ReturnsSubmitItemScreen: ParamsOf<ReturnsSubmitItemScreenProps>;
    ReturnsSubmitItemSuccessScreen: ParamsOf<ReturnsSubmitItemSuccessScreenProps>;
    ReturnsUpdateAddressScreen: ParamsOf<ReturnsUpdateAddressScreenProps>;
    ReturnSuccessScreen: ParamsOf<ReturnSuccessScreenProps>;
    ReturnTrackingScreen: ParamsOf<ReturnTrackingScreenProps>;
  }
}

/**
 * Taken out of HeaderTypes once, so that the entries below stay short.
 */
const { BACK, BACK_NO_LOGO, CLOSE, CLOSE_NO_LOGO } = HeaderTypes;

/**
 * Each load is a function around import(), so a screen's code is fetched when load is called and
 * not when the table is built. The imported module has to offer the screen as its default export,
 * as the index files do. ReturnsSubmitItemScreen names a second import through withNext: its
 * success screen, which also has an entry of its own. Where no header is given, the entry leaves
 * that key out altogether.
 */
export const screens: Screens = {
  ReturnableItemPolicyScreen: { load: () => import("./ReturnableItemPolicyScreen") },
  ReturnableListScreen: forCustomers({ load: () => import("./ReturnableListScreen"), header: CLOSE }),
  ReturnDetailsScreen: forCustomers({ load: () => import("./ReturnDetailsScreen"), header: BACK }),
  ReturnSellerMessagesScreen: forCustomers({
    load: () => import("./ReturnSellerMessagesScreen"),
    header: BACK,
  }),
  ReturnsAcceptTermsScreen: { load: () => import("./ReturnsAcceptTermsScreen") },
  ReturnsFileScreen: forCustomers({ load: () => import("./ReturnsFileScreen"), header: CLOSE_NO_LOGO }),
  ReturnsListScreen: forCustomers({ load: () => import("./ReturnsListScreen"), header: BACK }),
  ReturnsReasonInfoScreen: { load: () => import("./ReturnsReasonInfoScreen") },
  ReturnsScreen: forCustomers({ load: () => import("./ReturnsScreen"), header: BACK_NO_LOGO }),
  ReturnsSelectAddressScreen: forCustomers({
    // The form to push: its header has a back button.
    load: () => import("./ReturnsSelectAddressScreen"),
    header: BACK_NO_LOGO,
  }),
  ReturnsSelectAddressScreenWithCancel: forCustomers({
    // Loads the same module as the entry above, but with a header for closing, which suits the
    // modal that ReturnsSummary opens. A change to that component shows under both names.
    load: () => import("./ReturnsSelectAddressScreen"),
    header: CLOSE_NO_LOGO,
  }),
  ReturnsSellerMessagesReportOverlayScreen: sheetForCustomers({
    // Registered through sheetForCustomers, like ReturnTrackingScreen, and without a header type.
    // returnWays opens that one with showOverlay, not with push.
    load: () => import("./ReturnsSellerMessagesReportScreen"),
  }),
  ReturnsShipmentTrackingScreen: forCustomers({
    // returnWays pushes this one with the tabs hidden; that option comes with the call and isn't
    // part of this entry.
    load: () => import("./ReturnsShipmentTrackingScreen"),
    header: BACK,
  }),
  ReturnsStatusInfoScreen: { load: () => import("./ReturnsStatusInfoScreen") },
  ReturnsSubmitItemScreen: forCustomers({
    load: withNext(
      () => import("./ReturnsSubmitItemScreen"),
      () => import("./ReturnsSubmitItemSuccessScreen"),
    ),
    header: BACK,
  }),
  ReturnsSubmitItemSuccessScreen: { load: () => import("./ReturnsSubmitItemSuccessScreen") },
  ReturnsUpdateAddressScreen: { load: () => import("./ReturnsUpdateAddressScreen"), header: CLOSE },
  ReturnSuccessScreen: { load: () => import("./ReturnSuccessScreen") },
  ReturnTrackingScreen: sheetForCustomers({ load: () => import("./ReturnTrackingScreen") }),
};
