export { type AdManagerRow, GoogleAdBannerModule } from "./GoogleAdBannerModule";
