export { SpinTheWheelRemainingSpins } from "./SpinTheWheelRemainingSpins";
