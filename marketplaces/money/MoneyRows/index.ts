export { type MoneyRow, MoneyRows, type MoneyRowsProps } from "./MoneyRows";
