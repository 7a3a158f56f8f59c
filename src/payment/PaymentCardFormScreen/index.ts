export { PaymentCardFormScreen as default, type PaymentCardFormScreenProps } from "./PaymentCardFormScreen";
