export { AdMultiProductsBannerModule } from "./AdMultiProductsBannerModule";
export { AdProductsListBannerModule } from "./AdProductsListBannerModule";
export type { AdProductsRow } from "./records";
