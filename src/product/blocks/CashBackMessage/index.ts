export { CashBackMessage, type CashBackMessageProps } from "./CashBackMessage";
