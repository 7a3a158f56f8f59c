export type { VIPCancelledOverlayScreenProps } from "./VIPCancelledOverlayScreen";
export { VIPCancelledOverlayScreen as default } from "./VIPCancelledOverlayScreen";
