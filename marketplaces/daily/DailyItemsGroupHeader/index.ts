export { DailyItemsGroupHeader } from "./DailyItemsGroupHeader";
