export { FormReasonPillsField } from "./FormReasonPillsField";
