export { DailyItemsList, type DailyItemsListHandle } from "./DailyItemsList";
