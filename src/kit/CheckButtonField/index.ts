export { CheckButtonField, type CheckButtonFieldProps } from "./CheckButtonField";
