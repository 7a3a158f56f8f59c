export { SpinTheWheelSpinner, type SpinTheWheelSpinnerHandle } from "./SpinTheWheelSpinner";
