export {
  InstantOrderTrackingScreen as default,
  type InstantOrderTrackingScreenProps,
} from "./InstantOrderTrackingScreen";
