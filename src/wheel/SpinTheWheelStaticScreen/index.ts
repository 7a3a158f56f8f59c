export {
  SpinTheWheelStaticScreen as default,
  type SpinTheWheelStaticScreenProps,
} from "./SpinTheWheelStaticScreen";
