export { PhoneLine } from "./PhoneLine";
