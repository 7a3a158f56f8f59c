export { MoneyContact, type MoneyContactProps } from "./MoneyContact";
