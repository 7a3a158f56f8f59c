import type { Screens } from "../navigation/screens";
import type { CampaignTerm } from "./CashbackCampaignTermsScreen";

declare module "../navigation/ScreenParams" {
  interface ScreenParams {
    CashbackCampaignTermsScreen: { terms?: readonly CampaignTerm[] };
  }
}

export const screens: Screens = {
  CashbackCampaignTermsScreen: { load: () => import("./CashbackCampaignTermsScreen") },
};
