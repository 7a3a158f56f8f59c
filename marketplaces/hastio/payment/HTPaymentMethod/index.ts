export { HTPaymentMethod } from "./HTPaymentMethod";
