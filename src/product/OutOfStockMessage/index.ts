export { OutOfStockMessage } from "./OutOfStockMessage";
