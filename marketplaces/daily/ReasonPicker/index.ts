export { ReasonPicker } from "./ReasonPicker";
