export { CheckoutScreen as default } from "./CheckoutScreen";
export type { CheckoutScreenProps } from "./CheckoutScreenProps";
