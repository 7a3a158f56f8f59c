export { CheckoutV2PaymentMethod } from "./CheckoutV2PaymentMethod";
