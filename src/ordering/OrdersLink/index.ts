export { OrdersLink } from "./OrdersLink";
