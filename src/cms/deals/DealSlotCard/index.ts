export { DEAL_WIDTH, DealSlotCard } from "./DealSlotCard";
