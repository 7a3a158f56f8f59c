export { GroceryPaymentCardsScreen as default } from "./GroceryPaymentCardsScreen";
