export type { VIPPartnerOverlayScreenProps } from "./VIPPartnerOverlayScreen";
export { VIPPartnerOverlayScreen as default } from "./VIPPartnerOverlayScreen";
