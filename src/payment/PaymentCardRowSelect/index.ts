export { PaymentCardRowSelect, type PaymentCardRowSelectProps } from "./PaymentCardRowSelect";
