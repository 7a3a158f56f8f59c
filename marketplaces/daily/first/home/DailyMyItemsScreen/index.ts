export { DailyMyItemsScreen as default } from "./DailyMyItemsScreen";
