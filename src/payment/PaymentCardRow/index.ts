export { PaymentCardRow, type PaymentCardRowProps } from "./PaymentCardRow";
