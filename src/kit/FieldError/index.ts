export { FieldError } from "./FieldError";
