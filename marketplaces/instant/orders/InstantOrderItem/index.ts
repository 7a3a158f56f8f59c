export { InstantOrderItem } from "./InstantOrderItem";
