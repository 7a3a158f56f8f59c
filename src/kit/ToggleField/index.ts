export { ToggleField, type ToggleFieldProps } from "./ToggleField";
