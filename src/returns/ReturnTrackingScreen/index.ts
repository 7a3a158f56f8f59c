export { ReturnTrackingScreen as default, type ReturnTrackingScreenProps } from "./ReturnTrackingScreen";
