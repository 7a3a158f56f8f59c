export { MoneyFaqsScreen as default } from "./MoneyFaqsScreen";
