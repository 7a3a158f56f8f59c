import { HeaderTypes } from "../navigation/HeaderTypes";
import type { ParamsOf } from "../navigation/ScreenParams";
import type { Screens } from "../navigation/screens";
import type { CampaignTerm } from "./CashbackCampaignTermsScreen";
import type { GiftCardsCategoryScreenProps } from "./GiftCardsCategoryScreen";
import type { GiftCardsLandingScreenProps } from "./GiftCardsLandingScreen";
import type { GiftCardsOrderDetailsScreenProps } from "./GiftCardsOrderDetailsScreen";
import type { GiftCardsOrderHistoryScreenProps } from "./GiftCardsOrderHistoryScreen";
import type { GiftCardsSearchByCategoryScreenProps } from "./GiftCardsSearchByCategoryScreen";

declare module "../navigation/ScreenParams" {
  interface ScreenParams {
    CashbackCampaignTermsScreen: { terms?: readonly CampaignTerm[] };
    GiftCardsCategoryScreen: ParamsOf<GiftCardsCategoryScreenProps>;
    GiftCardsCheckoutScreen: object;
    GiftCardsLandingScreen: ParamsOf<GiftCardsLandingScreenProps>;
    GiftCardsOrderDetailsScreen: ParamsOf<GiftCardsOrderDetailsScreenProps>;
    GiftCardsOrderHistoryScreen: ParamsOf<GiftCardsOrderHistoryScreenProps>;
    GiftCardsSearchByCategoryScreen: ParamsOf<GiftCardsSearchByCategoryScreenProps>;
  }
}

const { BACK, BACK_NO_LOGO } = HeaderTypes;

export const screens: Screens = {
  CashbackCampaignTermsScreen: { load: () => import("./CashbackCampaignTermsScreen") },
  GiftCardsCategoryScreen: { load: () => import("./GiftCardsCategoryScreen"), header: BACK_NO_LOGO },
  GiftCardsLandingScreen: { load: () => import("./GiftCardsLandingScreen"), header: BACK },
  GiftCardsOrderDetailsScreen: { load: () => import("./GiftCardsOrderDetailsScreen"), header: BACK_NO_LOGO },
  GiftCardsOrderHistoryScreen: { load: () => import("./GiftCardsOrderHistoryScreen"), header: BACK_NO_LOGO },
  GiftCardsSearchByCategoryScreen: {
    load: () => import("./GiftCardsSearchByCategoryScreen"),
    header: BACK_NO_LOGO,
  },
};
