export { FormSubmitButton, type FormSubmitButtonProps } from "./FormSubmitButton";
