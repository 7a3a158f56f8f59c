export { DailyCartScreen as default } from "./DailyCartScreen";
