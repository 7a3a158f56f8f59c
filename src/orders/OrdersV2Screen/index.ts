export { OrdersV2Screen as default } from "./OrdersV2Screen";
