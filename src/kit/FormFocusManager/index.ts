export { type FocusableField, FormFocusManager } from "./FormFocusManager";
