export { SpinTheWheelLoader } from "./SpinTheWheelLoader";
