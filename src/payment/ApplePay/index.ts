export { ApplePay } from "./ApplePay";
