export { MoneyAccountScreen as default } from "./MoneyAccountScreen";
