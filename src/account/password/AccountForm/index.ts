export { type AccountField, AccountForm, type AccountFormProps } from "./AccountForm";
