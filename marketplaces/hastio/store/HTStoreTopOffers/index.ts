export type { HTStoreTopOffersProps } from "./HTStoreTopOffers";
export { HTStoreTopOffers as default } from "./HTStoreTopOffers";
