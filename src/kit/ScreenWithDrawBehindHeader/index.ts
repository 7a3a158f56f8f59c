export {
  ScreenWithDrawBehindHeader,
  type ScreenWithDrawBehindHeaderHandle,
  type ScreenWithDrawBehindHeaderProps,
} from "./ScreenWithDrawBehindHeader";
