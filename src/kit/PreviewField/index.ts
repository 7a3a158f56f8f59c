export { PreviewField, type PreviewFieldProps } from "./PreviewField";
