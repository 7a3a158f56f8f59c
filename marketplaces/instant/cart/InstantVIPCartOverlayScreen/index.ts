export {
  InstantVIPCartOverlayScreen as default,
  type InstantVIPCartOverlayScreenProps,
} from "./InstantVIPCartOverlayScreen";
