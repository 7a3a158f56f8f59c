export { BackgroundForm, type BackgroundFormProps } from "./BackgroundForm";
