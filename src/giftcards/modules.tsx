import type { Modules } from "../cms/moduleTable";
import { CashbackCampaignModule } from "./CashbackCampaignModule";

export const modules: Modules = {
  campaignSpendingModule: ({ item, navigator }) => (
    <CashbackCampaignModule item={item} navigator={navigator} />
  ),
};
