export { useFormField } from "./useFormField";
