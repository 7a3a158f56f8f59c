export {
  type CampaignTerm,
  CashbackCampaignTermsScreen,
  CashbackCampaignTermsScreen as default,
} from "./CashbackCampaignTermsScreen";
