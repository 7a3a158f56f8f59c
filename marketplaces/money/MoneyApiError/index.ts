export { MoneyApiError, type MoneyApiErrorProps } from "./MoneyApiError";
