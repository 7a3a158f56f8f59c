export type { VIPReferralsScreenProps } from "./VIPReferralsScreen";
export { VIPReferralsScreen as default } from "./VIPReferralsScreen";
