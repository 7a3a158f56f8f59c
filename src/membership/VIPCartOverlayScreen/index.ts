export type { VIPCartOverlayScreenProps } from "./VIPCartOverlayScreen";
export { VIPCartOverlayScreen as default } from "./VIPCartOverlayScreen";
