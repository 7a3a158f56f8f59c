export {
  FeeBreakdownOverlayScreen as default,
  type FeeBreakdownOverlayScreenProps,
} from "./FeeBreakdownOverlayScreen";
