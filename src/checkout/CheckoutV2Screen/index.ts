export { CheckoutV2Screen as default } from "./CheckoutV2Screen";
