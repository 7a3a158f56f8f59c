export {
  InstantFloatingButtonOverlayScreen as default,
  type InstantFloatingButtonOverlayScreenProps,
} from "./InstantFloatingButtonOverlayScreen";
