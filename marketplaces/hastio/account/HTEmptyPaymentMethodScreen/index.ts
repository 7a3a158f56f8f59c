export { HTEmptyPaymentMethodScreen as default } from "./HTEmptyPaymentMethodScreen";
