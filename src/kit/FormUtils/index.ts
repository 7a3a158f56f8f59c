export { FormUtils, type PhoneParts } from "./FormUtils";
export { inputSettings } from "./inputSettings";
