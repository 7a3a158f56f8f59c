export { VIPSavingsBannerModule } from "./VIPSavingsBannerModule";
