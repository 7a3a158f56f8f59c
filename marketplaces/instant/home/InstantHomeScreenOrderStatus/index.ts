export { InstantHomeScreenOrderStatus } from "./InstantHomeScreenOrderStatus";
