export { FormAutoSave } from "./FormAutoSave";
