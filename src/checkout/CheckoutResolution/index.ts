export { CheckoutResolution, type CheckoutResolutionProps } from "./CheckoutResolution";
