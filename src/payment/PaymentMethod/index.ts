export { PaymentMethod, type PaymentMethodProps } from "./PaymentMethod";
