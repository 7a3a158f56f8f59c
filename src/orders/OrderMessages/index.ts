export { OrderMessages, type OrderMessagesProps } from "./OrderMessages";
