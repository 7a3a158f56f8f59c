export { DailyItemsGroup } from "./DailyItemsGroup";
