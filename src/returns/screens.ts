import { HeaderTypes } from "../navigation/HeaderTypes";
import type { ParamsOf } from "../navigation/ScreenParams";
import type { Screens } from "../navigation/screens";
import type { StoreInfo } from "../navigation/storeInfo";
import type { ReturnableItemPolicyScreenProps } from "./ReturnableItemPolicyScreen";
import type { ReturnableListScreenProps } from "./ReturnableListScreen";
import type { ReturnDetailsScreenProps } from "./ReturnDetailsScreen";
import type { ReturnSellerMessagesScreenProps } from "./ReturnSellerMessagesScreen";
import type { ReturnsReasonInfoScreenProps } from "./ReturnsReasonInfoScreen";
import type { ReturnsSellerMessagesReportScreenProps } from "./ReturnsSellerMessagesReportScreen";
import type { ReturnsShipmentTrackingScreenProps } from "./ReturnsShipmentTrackingScreen";
import type { ReturnsStatusInfoScreenProps } from "./ReturnsStatusInfoScreen";
import type { ReturnsSubmitItemScreenProps } from "./ReturnsSubmitItemScreen";
import type { ReturnsSubmitItemSuccessScreenProps } from "./ReturnsSubmitItemSuccessScreen";
import type { ReturnsUpdateAddressScreenProps } from "./ReturnsUpdateAddressScreen";
import type { ReturnTrackingScreenProps } from "./ReturnTrackingScreen";

declare module "../navigation/ScreenParams" {
  interface ScreenParams {
    ReturnableItemPolicyScreen: ParamsOf<ReturnableItemPolicyScreenProps>;
    ReturnableListScreen: ParamsOf<ReturnableListScreenProps>;
    ReturnDetailsScreen: ParamsOf<ReturnDetailsScreenProps>;
    ReturnSellerMessagesScreen: ParamsOf<ReturnSellerMessagesScreenProps>;
    ReturnsListScreen: { headerSettings?: StoreInfo };
    ReturnsReasonInfoScreen: ParamsOf<ReturnsReasonInfoScreenProps>;
    ReturnsSellerMessagesReportOverlayScreen: ParamsOf<ReturnsSellerMessagesReportScreenProps>;
    ReturnsShipmentTrackingScreen: ParamsOf<ReturnsShipmentTrackingScreenProps>;
    ReturnsStatusInfoScreen: ParamsOf<ReturnsStatusInfoScreenProps>;
    ReturnsSubmitItemScreen: ParamsOf<ReturnsSubmitItemScreenProps>;
    ReturnsSubmitItemSuccessScreen: ParamsOf<ReturnsSubmitItemSuccessScreenProps>;
    ReturnsUpdateAddressScreen: ParamsOf<ReturnsUpdateAddressScreenProps>;
    ReturnTrackingScreen: ParamsOf<ReturnTrackingScreenProps>;
  }
}

const { BACK, CLOSE } = HeaderTypes;

export const screens: Screens = {
  ReturnableItemPolicyScreen: { load: () => import("./ReturnableItemPolicyScreen") },
  ReturnableListScreen: { load: () => import("./ReturnableListScreen"), header: CLOSE },
  ReturnDetailsScreen: { load: () => import("./ReturnDetailsScreen"), header: BACK },
  ReturnSellerMessagesScreen: { load: () => import("./ReturnSellerMessagesScreen"), header: BACK },
  ReturnsListScreen: { load: () => import("./ReturnsListScreen"), header: BACK },
  ReturnsReasonInfoScreen: { load: () => import("./ReturnsReasonInfoScreen") },
  ReturnsSellerMessagesReportOverlayScreen: { load: () => import("./ReturnsSellerMessagesReportScreen") },
  ReturnsShipmentTrackingScreen: { load: () => import("./ReturnsShipmentTrackingScreen"), header: BACK },
  ReturnsStatusInfoScreen: { load: () => import("./ReturnsStatusInfoScreen") },
  ReturnsSubmitItemScreen: { load: () => import("./ReturnsSubmitItemScreen"), header: BACK },
  ReturnsSubmitItemSuccessScreen: { load: () => import("./ReturnsSubmitItemSuccessScreen") },
  ReturnsUpdateAddressScreen: { load: () => import("./ReturnsUpdateAddressScreen"), header: CLOSE },
  ReturnTrackingScreen: { load: () => import("./ReturnTrackingScreen") },
};
