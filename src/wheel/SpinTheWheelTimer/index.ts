export { SpinTheWheelTimer } from "./SpinTheWheelTimer";
