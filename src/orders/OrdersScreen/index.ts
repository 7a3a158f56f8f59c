export { OrdersScreen as default, type OrdersScreenProps } from "./OrdersScreen";
