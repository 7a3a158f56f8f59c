export { OrderDetailsScreen as default, type OrderDetailsScreenProps } from "./OrderDetailsScreen";
