export type { VIPOffersScreenProps } from "./VIPOffersScreen";
export { VIPOffersScreen as default } from "./VIPOffersScreen";
