export type { HTOverlayScreenProps, OverlayOptions } from "./HTOverlayScreen";
export { HTOverlayScreen as default } from "./HTOverlayScreen";
