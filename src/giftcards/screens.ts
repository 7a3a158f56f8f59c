import type { Screens } from "../navigation/screens";

export const screens: Screens = {
  CashbackCampaignTermsScreen: { load: () => import("./CashbackCampaignTermsScreen") },
};
