export { type SavingsBanner, VIPSavingsBannerModule } from "./VIPSavingsBannerModule";
