export { DailyOrderCard } from "./DailyOrderCard";
