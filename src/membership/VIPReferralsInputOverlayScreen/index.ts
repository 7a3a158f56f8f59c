export type { VIPReferralsInputOverlayScreenProps } from "./VIPReferralsInputOverlayScreen";
export { VIPReferralsInputOverlayScreen as default } from "./VIPReferralsInputOverlayScreen";
