export { OrderCardV2, type OrderCardV2Props } from "./OrderCardV2";
