export { ActiveOrders } from "./ActiveOrders";
