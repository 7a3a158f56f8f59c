export type { HTStoreListingScreenProps } from "./HTStoreListingScreen";
export { HTStoreListingScreen as default } from "./HTStoreListingScreen";
