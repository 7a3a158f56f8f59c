export { LostOrder } from "./LostOrder";
