export { PaymentCardsSelect, type PaymentCardsSelectProps } from "./PaymentCardsSelect";
