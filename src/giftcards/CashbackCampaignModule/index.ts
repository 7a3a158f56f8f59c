export { type CashbackCampaign, CashbackCampaignModule } from "./CashbackCampaignModule";
