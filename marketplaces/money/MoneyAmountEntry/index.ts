export { MoneyAmountEntry, type MoneyAmountEntryProps } from "./MoneyAmountEntry";
export { amountGap } from "./styles";
export { readAmount } from "./typeAmount";
