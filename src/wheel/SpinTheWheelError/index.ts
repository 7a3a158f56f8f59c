export { SpinTheWheelError } from "./SpinTheWheelError";
