export { AccountPaymentCardsScreen as default } from "./AccountPaymentCardsScreen";
