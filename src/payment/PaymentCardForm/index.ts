export { PaymentCardForm, type PaymentCardFormProps } from "./PaymentCardForm";
