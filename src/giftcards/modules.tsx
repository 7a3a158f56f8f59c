/*
 * Offers the gift card module for campaigns to the table of content modules, and loads its code
 * only on demand.
 */
import { lazyModule } from "../cms/lazyModule";
import type { Modules } from "../cms/moduleTable";

const CashbackCampaignModule = lazyModule(
  async () => (await import("./CashbackCampaignModule")).CashbackCampaignModule,
);

export const modules = {
  campaignSpendingModule: ({ item, navigator }) => (
    <CashbackCampaignModule item={item} navigator={navigator} />
  ),
} satisfies Modules;
