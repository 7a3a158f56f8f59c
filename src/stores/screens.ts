/*
 * Registers the screens of this folder under their names, with the parameters that each takes and
 * the way to load it. The screens' own modules are imported here for their types alone, which
 * leaves the loading to the import calls.
 */
import { forCustomers } from "../account/forCustomers";
import { HeaderTypes } from "../navigation/HeaderTypes";
import type { ParamsOf } from "../navigation/ScreenParams";
import type { Screens } from "../navigation/screens";
import type { ContactInfo } from "./ContactInfoScreen";
import type { SellerRatingInfoScreenProps } from "./SellerRatingInfoScreen";
import type { SellerScreenProps } from "./SellerScreen";

/**
 * Merges with the shared interface. A name here has to match its key in screens below.
 */
declare module "../navigation/ScreenParams" {
  interface ScreenParams {
    FollowedStoresScreen: object;
    SellerScreen: ParamsOf<SellerScreenProps>;
    SellerRatingInfoScreen: ParamsOf<SellerRatingInfoScreenProps>;
    ContactInfoScreen: ContactInfo;
  }
}

export const screens: Screens = {
  FollowedStoresScreen: forCustomers({
    // The module is asked for when load is called.
    load: () => import("./FollowedStoresScreen"),
    header: HeaderTypes.BACK,
  }),
  SellerScreen: { load: () => import("./SellerScreen"), header: HeaderTypes.BACK },
  SellerRatingInfoScreen: { load: () => import("./SellerRatingInfoScreen") },
  ContactInfoScreen: { load: () => import("./ContactInfoScreen") },
};
