export { ReviewContactSupport } from "./ReviewContactSupport";
