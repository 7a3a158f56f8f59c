export { CheckoutV2Resolution } from "./CheckoutV2Resolution";
