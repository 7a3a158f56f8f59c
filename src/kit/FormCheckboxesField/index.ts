export { FormCheckboxesField, type FormCheckboxesFieldProps } from "./FormCheckboxesField";
