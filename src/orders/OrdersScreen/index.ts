export { type OrdersHandle, OrdersScreen as default, type OrdersScreenProps } from "./OrdersScreen";
