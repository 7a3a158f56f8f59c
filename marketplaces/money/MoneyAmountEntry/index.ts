export { MoneyAmountEntry, type MoneyAmountEntryProps } from "./MoneyAmountEntry";
export { readAmount } from "./typeAmount";
