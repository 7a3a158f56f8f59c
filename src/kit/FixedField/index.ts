export { FixedField, type FixedFieldProps } from "./FixedField";
