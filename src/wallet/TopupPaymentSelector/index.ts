export { TopupPaymentSelector } from "./TopupPaymentSelector";
