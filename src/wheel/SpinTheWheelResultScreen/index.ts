export {
  SpinTheWheelResultScreen as default,
  type SpinTheWheelResultScreenProps,
} from "./SpinTheWheelResultScreen";
