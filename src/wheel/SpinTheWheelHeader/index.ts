export { SpinTheWheelHeader } from "./SpinTheWheelHeader";
