export {
  ScreenWithDrawBehindHeader,
  type ScreenWithDrawBehindHeaderProps,
} from "./ScreenWithDrawBehindHeader";
