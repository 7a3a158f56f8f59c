export { MoneyHomeScreen as default } from "./MoneyHomeScreen";
