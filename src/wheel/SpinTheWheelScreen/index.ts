export { SpinTheWheelScreen as default, type SpinTheWheelScreenProps } from "./SpinTheWheelScreen";
