export { SpinTheWheelLogo } from "./SpinTheWheelLogo";
