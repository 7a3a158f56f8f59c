export { OrderStatus } from "./OrderStatus";
