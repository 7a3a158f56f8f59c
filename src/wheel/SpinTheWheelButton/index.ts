export { SpinTheWheelButton } from "./SpinTheWheelButton";
