export { FormFocusManager } from "./FormFocusManager";
