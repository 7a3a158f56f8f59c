export type { HTStoreTopOffersProps, StoreOffers } from "./HTStoreTopOffers";
export { HTStoreTopOffers as default } from "./HTStoreTopOffers";
