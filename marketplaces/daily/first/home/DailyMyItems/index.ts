export { DailyMyItems } from "./DailyMyItems";
