export { CashbackCampaignModule } from "./CashbackCampaignModule";
